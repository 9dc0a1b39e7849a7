import type {Failure} from '../../../hooks/useFailure';
import {inTime} from '../../../host/inTime';
import {LiveShow} from '../../../host/LiveShow';
import {navigate} from '../../../navigation';
import {tellWhenClosed} from '../../../navigation/backInApp';
import {legacyLiveApi} from '../../../services/legacyLiveApi';
import {liveApi, type LiveInfo, type LiveRoomAccess} from '../../../services/liveApi';
import {getRemainingTime} from '../../../utils/dates/dateUtils';
import {NETWORK_FAILURE} from '../../../utils/request/fetchRequest';
import {mayPass} from '../../../utils/request/mayPass';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';
import {accessAuth, judgeState, states, type LiveAccessState} from './access';

interface DoorState {
  loading: boolean;
  info?: LiveInfo;
  /** "01:59:30", or that it is on air. */
  countdown: string;
  /** What is said at the door. */
  shown?: LiveAccessState;
  /** The key to the room, once the school has given it. */
  access?: LiveRoomAccess;
}
interface Visitor {
  isSignedIn: () => boolean;
  /** Nothing lies over the page: only then does the door open by itself. */
  isThere: () => boolean;
}

const ON_AIR = '直播进行中';

/** The lives in which the student has been: who comes back to a door of theirs stays before it. Two reminders may have opened two. */
const entered = new Set<number>();

/** The door of one live: it counts down, asks for the key, and opens by itself when the live begins. */
export class LiveDoor extends Store<DoorState> {
  private newest = 0;
  private timer?: ReturnType<typeof setInterval>;
  private isOpening = false;
  /** The door opens by itself only once: the student may still be in the room, for not every host tells when he leaves it. */
  private hasOpened = false;

  constructor(
    private readonly liveID: number,
    private readonly visitor: Visitor,
  ) {
    super({loading: true, countdown: ''});
  }

  /**
   * `quiet`: the student sees the page meanwhile, and no message repeats what it says already. When the answer gets lost the
   * page stays as it is, and only the caller hears of it.
   * Resolves with false when a newer load has taken the place of this one.
   */
  readonly load = async ({quiet = false} = {}): Promise<boolean> => {
    const own = ++this.newest;
    if (!quiet) this.set({loading: true});
    try {
      const info = await liveApi.getLiveInfo({ID: this.liveID});
      if (own !== this.newest) return false;
      this.stop();
      this.set({info});
      if (info) {
        if (!this.tell()) this.timer = setInterval(this.tick, 1000);
        await this.ask(quiet);
      } else this.set({shown: states.outOfService});
    } catch (failure) {
      if (own !== this.newest) return false;
      if (quiet && mayPass(failure as Failure)) throw failure;
      this.set({shown: states.outOfService});
      if (!quiet) Toast.showError(failure, 'top', 'warning');
    } finally {
      if (own === this.newest) this.set({loading: false});
    }
    return own === this.newest;
  };

  /** The student is back: the door opens where the live has begun while he was signing in, or elsewhere. */
  readonly comeBack = (): void => {
    if (this.state.countdown === ON_AIR && !entered.has(this.liveID)) void this.enter();
  };

  /** Answers that are still on their way find nobody. */
  readonly close = (): void => {
    this.newest++;
    this.stop();
  };

  readonly enter = (): Promise<void> | void => {
    const {access} = this.state;
    if (!access || this.isOpening) return;
    this.hasOpened = true;
    entered.add(this.liveID);
    if (access.ccId) {
      return navigate('LiveWelcome', {
        UserID: access.ccId,
        RoomID: access.roomId,
        ViewerName: access.viewName,
        PlayPass: access.playPass,
        Title: access.title,
        ReceivingInformation: access.receivingInformation,
        ReceivingIntro: access.receivingIntro,
        MediaId: this.liveID,
        LiveId: access.liveId,
        RecordId: access.recordId,
      });
    }
    return this.openRoom(access);
  };

  private async openRoom({accessToken = '', title}: LiveRoomAccess) {
    this.isOpening = true;
    const visit = LiveShow.LiveShow?.({accessToken, title, type: 'live'}).catch((failure) => Toast.showError(failure));
    tellWhenClosed(visit);
    await inTime(visit);
    this.isOpening = false;
  }

  private stop() {
    clearInterval(this.timer);
  }

  /** Shows the time that is left. True: none is. */
  private tell(): boolean {
    const left = getRemainingTime(this.state.info?.start_time ?? '').join(':');
    const isOnAir = left === '00:00:00';
    this.set({countdown: isOnAir ? ON_AIR : left});
    return isOnAir;
  }

  private readonly tick = () => {
    if (!this.tell()) return;
    this.stop();
    void this.ask();
  };

  private async ask(quiet = false) {
    const own = this.newest;
    const {livePlatform, start_time: start = ''} = this.state.info ?? {};
    const {isSignedIn, isThere} = this.visitor;
    const id = this.liveID;
    try {
      const access = await (Number(livePlatform) === 1 ? liveApi.appEnterLiveRoom({id}) : legacyLiveApi.getAccessToken({id}));
      if (own !== this.newest) return;
      this.set({access, shown: {...judgeState(isSignedIn(), start), code: 200}});
      if (this.state.countdown === ON_AIR && isThere() && !this.hasOpened) void this.enter();
    } catch (failure) {
      if (own !== this.newest) return;
      if (quiet && mayPass(failure as Failure)) throw failure;
      const {code, msg} = failure as Failure;
      const isLost = !code || code === NETWORK_FAILURE.code;
      this.set({shown: isLost ? states.outOfService : accessAuth(isSignedIn(), code, msg)});
      if (!quiet) Toast.showError(failure, 'top', 'warning');
    }
  }
}
