import {AppSet} from '../../../host/AppSet';
import {inTime} from '../../../host/inTime';
import type {AppModelState} from '../../../models/app/state';
import {goWebview} from '../../../navigation';
import {openMiniProgram} from '../../../navigation/miniProgram';
import {homeApi, windowPopApi, type AppMarketEvaluation, type FormTask, type WindowPopPicture} from '../../../services/homeApi';
import {waitSignApi, type WaitSignInfo} from '../../../services/waitSignApi';
import {ask} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';
import {Store} from '../../../utils/Store';
import {dueFormTasks} from './formTasks';
import {HomeDialogQueue, PAUSE, type Turn} from './HomeDialogQueue';

interface State {
  /** The picture that is up. */
  picture?: WindowPopPicture;
  signInfo?: WaitSignInfo;
  /** The form that is offered now. */
  task?: FormTask;
  isReviewing: boolean;
}

const OPENED = 1;
const CLOSED = 2;
const WEB_PAGE = 1;
const MINI_PROGRAM = 2;
const RELEASED = 2;
/** Milliseconds that a mini program takes to cover Home. */
const MINI_PROGRAM_OPENS = 3000;

const nothing = () => undefined;
const inSeconds = () => Math.floor(Date.now() / 1000);
const lastReview = (uid: string) => `LATESTTIME${uid}`;

/**
 * What Home shows over itself, one after the other: up to two pictures, an agreement to sign, forms to fill in, then
 * the wish for a review, or else the host's own reminder.
 */
export class PopupChain extends Store<State> {
  readonly queue = new HomeDialogQueue((turn) => this.take(turn));
  /** Those that wait: one turn shows them all, so that nothing comes between. */
  private pictures: WindowPopPicture[] = [];
  private remindsAfterPictures = false;
  /** Until the first pictures have been asked for; only then agreements are looked for. */
  private isFirst = true;
  private hasSignData = false;
  private tasks: FormTask[] = [];
  private hasFetchedTasks = false;
  private fetching?: Promise<void>;
  private review?: AppMarketEvaluation;
  /** A form was opened as a web page: from then on each page that closes leads on. */
  private followsWebPages = false;

  constructor(private readonly app: () => AppModelState) {
    super({isReviewing: false});
  }

  private category?: number;

  /** At each load of a category. */
  async start(categoryId: number): Promise<void> {
    this.category = categoryId;
    if (this.isFirst && this.mayShow() && this.app().login) void this.lookForAgreement();
    const {haveUpdate} = (await Storage.get<{haveUpdate?: boolean}>('haveUpdate').catch(harmless)) ?? {};
    // The new version asks for attention itself.
    if (haveUpdate) return;

    const info = await windowPopApi.getWindowPopInfo({categoryId, isExamReminder: -1}).catch(harmless);
    // The host's question about the clipboard stands above everything.
    const isHostAsking = String(await inTime(AppSet.isShowPasteboardDialogs?.())) === 'true';
    if (this.category !== categoryId || (info && isHostAsking)) return;
    const isFirst = this.isFirst;
    this.isFirst = false;
    if (!this.mayShow()) return;
    const pictures = [info?.examReminder, info?.pop].filter((picture) => picture !== undefined);
    if (pictures.length > 0) this.show(pictures);
    else if (!info && isFirst && !this.hasSignData) this.remind();
  }

  /** Agreements of the study plan and an expired sign-in come first. */
  private mayShow = () => this.app().unAgreedArticleList.length === 0 && !ask('getTokenOverdue');

  /** Those of a category chosen meanwhile take the place of what is up. */
  private show(pictures: WindowPopPicture[]) {
    this.pictures = pictures;
    this.remindsAfterPictures = pictures.length === 1;
    if (this.state.picture) this.showNext();
    else this.queue.ask('homeDialog');
  }

  private showNext = () => this.set({picture: this.pictures.shift()});

  private async lookForAgreement() {
    const signInfo = await waitSignApi.getUserWaiteSign().catch(harmless);
    this.hasSignData = Boolean(signInfo?.objectId);
    if (!this.hasSignData) return;
    this.set({signInfo});
    this.queue.ask('singDialog');
  }

  /** A picture has gone. After two of them the chain ends. */
  readonly checkAgainShow = (): void => {
    if (this.pictures.length > 0) return void setTimeout(this.showNext, PAUSE);
    this.queue.release('homeDialog');
    if (this.remindsAfterPictures && this.app().login) this.remind();
  };

  /** The forms, and what follows them; the school is asked for them once on this road. */
  readonly remind = (): void => {
    if (this.tasks.length > 0 || (this.hasFetchedTasks && !this.fetching)) this.queue.ask('tail');
    else void this.fetchTasks();
  };

  /** No study plan waits for the student: the forms may come. */
  readonly skip = (): void => {
    if (this.tasks.length > 0) this.queue.ask('tail');
    else void this.fetchTasks();
  };

  /** One request at a time: `dueFormTasks` notes each form as shown, so a second request wouldn't bring it. */
  private fetchTasks(): Promise<void> {
    this.hasFetchedTasks = true;
    this.fetching ??= dueFormTasks()
      .then((tasks) => {
        const isNew = ({id}: FormTask) => this.tasks.every((known) => known.id !== id);
        this.tasks.push(...tasks.filter(isNew));
      }, harmless)
      .then(() => {
        this.fetching = undefined;
        this.queue.ask('tail');
      });
    return this.fetching;
  }

  private take(turn: Turn) {
    if (turn === 'homeDialog') return this.showNext();
    if (turn !== 'tail') return;
    const [task] = this.tasks;
    if (task) return this.set({task});
    if (this.review?.isPop === true) return this.set({isReviewing: true});
    void AppSet.showFormPush?.();
    this.queue.release('tail');
  }

  /** The student has closed a form, or opened it. */
  readonly leaveTask = (opens: boolean): void => {
    const {task} = this.state;
    if (!task) return;
    this.tasks = this.tasks.filter((each) => each !== task);
    homeApi.postSetUserFormStatus({form_id: task.form_id, task_id: task.id, is_write: opens ? OPENED : CLOSED}).catch(harmless);
    this.set({task: undefined});
    this.afterTask = () => this.queue.ask('tail');
    if (!opens) return;

    const {link_type: type, link_url: url, app_original_id: program} = task.form.form_link;
    this.afterTask = nothing;
    if (type === WEB_PAGE) {
      this.followsWebPages = true;
      void goWebview({url, needLogin: true});
    } else if (type === MINI_PROGRAM) {
      void openMiniProgram(program, url, RELEASED);
      setTimeout(() => this.queue.ask('tail'), MINI_PROGRAM_OPENS);
    }
  };
  private afterTask: () => void = nothing;

  /** The form or the wish for a review has gone. */
  readonly releaseTail = (): void => {
    this.queue.release('tail');
    const next = this.afterTask;
    this.afterTask = nothing;
    next();
  };

  readonly webPageClosed = (): void => {
    if (this.followsWebPages) this.queue.ask('tail');
  };

  /** Asks whether the student should be asked for a review; that comes when its turn has come. */
  readonly checkReview = async (uid: string): Promise<void> => {
    const latestTime = await Storage.getStorageValue(lastReview(uid)).then((time) => parseInt(time ?? '', 10), inSeconds);
    this.review = (await homeApi.postAppMarketEvaluate({latestTime}).catch(harmless)) ?? this.review;
  };

  readonly decide = (choice: 'praise' | 'complain' | 'later'): void => {
    const {popId} = this.review ?? {};
    const uid = Number(this.app().user.uid) || 0;
    Storage.setStorageValue(lastReview(String(uid)), String(inSeconds())).catch(harmless);
    this.review = undefined;
    this.set({isReviewing: false});
    if (choice === 'praise') {
      if (popId) homeApi.getRecordWindowPopData({popId}).catch(harmless);
      void AppSet.goToReview?.();
    }
    if (choice === 'complain') void goWebview({url: appConfig.FEEDBACK_FORM_URL, needLogin: true});
  };
}
