import {globalFlags} from '../../utils/globalFlags';
import {appConfig} from '../../utils/request/appConfig';
import {network} from '../../utils/request/network';
import {useStore} from '../../utils/Store';
import type {Player} from './Player';

/** How long a video plays over mobile data before the player asks. */
const GRACE = 2000;

/** False for a file on the phone, also when a server on the phone hands it out. The school's own server is never that. */
export const needNet = (url: string): boolean =>
  url.startsWith(`${appConfig.BASE_URL}/`) || !/^(file|http:\/\/localhost(?=[:/]|$))/.test(url);

/** Whether the student has agreed, in any player: none asks again in this run. */
export const useMobileDataAllowed = (): boolean => useStore(globalFlags, ({hasConfirmUseCellure}) => hasConfirmUseCellure === true);

const hasToAsk = ({props}: Player): boolean =>
  props.mobileNetNeedTip !== false && network.current() === 'cellular' && !globalFlags.state.hasConfirmUseCellure;

/** Stops a video that has lost its connection, and asks when one goes on over mobile data. */
export function followConnection(player: Player): () => void {
  const follow = () => {
    if (network.isOnline()) player.set({hasNetwork: true, ...(hasToAsk(player) && {isNetworkChange: true})});
    else if (needNet(player.state.videoUrl)) player.set({hasNetwork: false, isPaused: true});
  };
  if (!network.isOnline()) follow();
  return network.subscribe(follow);
}

/** A video that has just loaded over mobile data plays for a moment, then waits for the answer. */
export function askForMobileData(player: Player) {
  setTimeout(() => {
    if (needNet(player.state.videoUrl) && hasToAsk(player)) player.set({isNetworkChange: true, isPaused: true});
  }, GRACE);
}

/** The answers to the question: 1 plays on, 2 stops. */
export function NetworkChanged(player: Player, code: 1 | 2) {
  player.set({isNetworkChange: false});
  if (code === 2) return player.pause();
  globalFlags.set({hasConfirmUseCellure: true});
  player.play();
}
