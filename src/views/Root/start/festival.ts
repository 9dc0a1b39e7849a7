import {Dress} from '../../../shared/festival/Dress';
import {GetBottomConfig, ImageConfigRefresh, runHomeConfig} from '../../../shared/festival/HomeConfigUtils';
import {listen} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {homeDress} from '../../Home/skin';

/** The icons of the tabs and the colours of their names. */
export const tabsDress = new Dress(GetBottomConfig, null);

const dress = () => [homeDress, tabsDress].forEach((part) => void part.read().catch(harmless));

/** Dresses the tabs and Home while the start advert shows, and again whenever the school changes the skin. */
export function followFestival(): () => void {
  const changes = listen(ImageConfigRefresh, dress);
  dress();
  runHomeConfig().catch(harmless);
  return () => changes.remove();
}
