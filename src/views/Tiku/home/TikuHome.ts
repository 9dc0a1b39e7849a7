import {tikuApi} from '../../../services/tikuApi';
import type {Subject} from '../../../services/tikuRecords';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';
import {studyProductStore, tikuSubjectStore} from '../../../utils/storage/tikuStores';
import {Store} from '../../../utils/Store';
import {storeDispatcher} from '../../../utils/storeDispatcher';
import {experienceNumber, freeTrialNumber} from '../freeTrial';
import type {TikuParams} from '../params';
import {fetchSubjectInfo, type SubjectInfo} from './subjectInfo';

interface HomeState {
  /** The subject that is shown; 0: none. */
  subjectID: number;
  /** 0: not bought, -1: not known yet. */
  access: number;
  /** 0 until it is found. */
  examID: number;
  /** All subjects of the exam. */
  subjects: Subject[];
  /** The shown subject is being asked for. */
  isLoading: boolean;
  /** What has been told of each subject since the page opened. */
  infos: Record<number, SubjectInfo>;
  trials: Record<number, {experienceNumber?: number; freeTrialNumber?: number}>;
  /** The free-trial bar. It stays while the next subject is on its way. */
  hasTrialBar: boolean;
}

const UNKNOWN = -1;

/** The student's home in the question bank: one subject of an exam, and the way to the others. */
export class TikuHome extends Store<HomeState> {
  private classID: number;
  private isOpen = false;
  private loads = 0;

  constructor({subjectID, classID = 0, isFreeTrial = false}: TikuParams) {
    super({
      subjectID: Number(subjectID) || 0,
      access: isFreeTrial ? 0 : UNKNOWN,
      examID: 0,
      subjects: [],
      isLoading: true,
      infos: {},
      trials: {},
      hasTrialBar: isFreeTrial,
    });
    this.classID = classID;
  }

  /** Loads for this student, until the returned function closes the page. */
  open(uid: string): () => void {
    this.isOpen = true;
    Storage.set('isFirstTiku', 1).catch(harmless);
    if (this.state.subjectID) this.tellApp();
    void this.findClass(uid).then(this.refresh);
    return () => {
      this.isOpen = false;
    };
  }

  /** Another subject of the exam; the device remembers the choice. */
  selectTiku = (subject: Subject): Promise<void> => {
    tikuSubjectStore.set({examID: subject.parentID, subjectID: subject.id}).catch(harmless);
    return this.show(subject.id);
  };

  /** Shows a subject at once with what is known of it. */
  show(subjectID: number): Promise<void> {
    this.set({subjectID, access: this.state.infos[subjectID]?.access ?? UNKNOWN});
    this.tellApp();
    return this.refresh();
  }

  /** Asks for the shown subject again. Answers count only until the next load begins. */
  refresh = async (): Promise<void> => {
    const {subjectID, infos, subjects} = this.state;
    const load = ++this.loads;
    this.set({isLoading: true});
    if (!subjects.some(({id}) => id === subjectID)) void this.findExam();
    void this.countTried(subjectID);
    const info = await fetchSubjectInfo(subjectID, this.classID, infos[subjectID]);
    if (!this.isOpen || load !== this.loads) return;

    // Until the school has said it, the page goes by what it was opened with.
    const {access = this.state.access} = info;
    this.set({isLoading: false, access, hasTrialBar: access === 0, infos: {...this.state.infos, [subjectID]: info}});
    this.tellApp();
    if (access !== 0) return;
    const number = await freeTrialNumber(subjectID);
    // A lost count leaves what is known.
    if (number !== undefined) this.count(subjectID, {freeTrialNumber: number});
  };

  /** Other screens and the purchase prompt go by the app's current subject. */
  private tellApp(): void {
    const {subjectID, access} = this.state;
    storeDispatcher.dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID}}).catch(harmless);
    storeDispatcher.dispatch({type: 'app/MODIFY_ACCESS', payload: {access}}).catch(harmless);
  }

  private async findClass(uid: string): Promise<void> {
    this.classID ||= (await studyProductStore.get(uid).catch(harmless))?.id ?? 0;
  }

  /** Without its exam the page still serves the one subject. */
  private async findExam(): Promise<void> {
    const {subjectID} = this.state;
    if (!subjectID) return;
    try {
      const {info} = await tikuApi.getSubjectInfo({subjectID});
      const {subjects = []} = await tikuApi.getSubjects({subjectID: info.parentID});
      if (subjectID === this.state.subjectID) this.set({examID: info.parentID, subjects});
    } catch {}
  }

  private async countTried(subjectID: number): Promise<void> {
    this.count(subjectID, {experienceNumber: await experienceNumber(subjectID)});
  }

  private count(subjectID: number, counted: HomeState['trials'][number]): void {
    const {trials} = this.state;
    this.set({trials: {...trials, [subjectID]: {...trials[subjectID], ...counted}}});
  }
}
