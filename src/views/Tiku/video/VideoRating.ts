import {commentApi} from '../../../services/commentApi';
import {Writes} from '../../../services/Writes';
import {harmless} from '../../../utils/harmless';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';

const PAUSE = 500;

/** Whether the student finds a film useful. */
export class VideoRating extends Store<{like?: boolean}> {
  private pause?: ReturnType<typeof setTimeout>;
  private isAgain = false;
  /** Each change starts from what the one before has left. */
  private readonly writes = new Writes();

  constructor(private readonly videoId: number) {
    super({});
  }

  readonly load = async () => {
    const rated = await commentApi.getVideoLikes({video_id: this.videoId}).catch(harmless);
    if (rated) this.set({like: rated.like_info?.like});
  };

  /** The first tap counts at once; further ones in the next half second count as one. */
  readonly toggleLike = () => {
    this.isAgain = this.pause !== undefined;
    if (!this.pause) this.run();
  };

  private run() {
    void this.writes.add(() => this.send()).catch(harmless);
    this.pause = setTimeout(() => {
      this.pause = undefined;
      if (this.isAgain) this.run();
      this.isAgain = false;
    }, PAUSE);
  }

  private async send() {
    const isTakenBack = this.state.like === true;
    try {
      // The school reads the flag the other way round.
      await commentApi.setVideoLikes({video_id: this.videoId, like: isTakenBack});
      this.set({like: isTakenBack ? undefined : true});
    } catch {
      Toast.showError('点赞失败');
    }
  }
}
