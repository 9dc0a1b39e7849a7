import {turn} from '../../../components/VideoPlayer/fullScreen';
import {checkLogin} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {isPad, isPortrait} from '../../../utils/device/deviceUtils';

/** The phone takes so long to turn. */
const TURN = 500;

/** Opens the student's own evaluations, upright on a phone. */
export function showMyEvaluations(): void {
  const open = () => void checkLogin({routeName: 'MyEvaluation'});
  if (isPad || isPortrait()) return open();
  turn(false);
  const here = fromHere();
  setTimeout(() => here.isHere() && open(), TURN);
}
