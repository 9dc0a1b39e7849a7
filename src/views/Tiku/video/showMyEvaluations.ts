import {ImShow} from '../../../host/ImShow';
import {checkLogin} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {isIOS, isPortrait} from '../../../utils/device/deviceUtils';
import {orientation} from '../../../utils/device/orientation';

/** The phone takes so long to turn. */
const TURN = 500;

/** Opens the student's own evaluations, upright. */
export function showMyEvaluations(): void {
  const open = () => void checkLogin({routeName: 'MyEvaluation'});
  if (isPortrait()) return open();
  if (isIOS()) void ImShow.switchLandscapeAndPortrait?.('1');
  else orientation.lockToPortrait();
  const here = fromHere();
  setTimeout(() => here.isHere() && open(), TURN);
}
