import {orNone, type Failure} from '../../../hooks/useFailure';
import type {AgreementArticle, ExamCategory} from '../../../models/app/types';
import {classApi} from '../../../services/classApi';
import type {CourseSubjectGroups, StudyLearnInfo} from '../../../services/classRecords';
import {commonStudyPlanApi, studyPlanApi} from '../../../services/studyPlanApi';
import type {StudyClass} from '../../../services/userApi';
import {harmless} from '../../../utils/harmless';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';
import {noSections, replaysOf, sectionsOf, type Reading, type SectionName, type Sections} from './sections';
import {getTikuType} from './tikuTitle';

/** The chosen class, as far as it is known. */
export type ChosenClass = Pick<StudyClass, 'id' | 'title'> & Partial<StudyClass>;

export interface StudyState extends Sections {
  /** Covers the tab until the first answer of a visit or choice. */
  loading: boolean;
  /** The drawer is open. */
  showMenu: boolean;
  /** The list in the drawer. */
  listing: Reading;
  curClass?: ChosenClass;
  /** Where the student stands, by name: others may come and go before it. */
  section?: SectionName;
  /** How often the page had to go back to its top. */
  tops: number;
  /** How many choices of the student have brought all that belongs to them. */
  arrivals: number;
  studyPlanStatus: number;
  planNum: number;
  contractNum: number;
  /** Agreements that wait for the student. */
  signInfo: AgreementArticle[];
}

const initial: StudyState = {
  ...noSections,
  loading: true,
  showMenu: false,
  listing: {loading: true},
  curClass: undefined,
  section: undefined,
  tops: 0,
  arrivals: 0,
  studyPlanStatus: 0,
  planNum: 0,
  contractNum: 0,
  signInfo: [],
};

/** Takes changes for as long as its load is the newest; tells whether it did. */
export type Keep<State> = (changes: Partial<State>) => boolean;

/** The drawer closes before the tab gets busy. */
const PAUSE = 400;

/** What the forms of the study tab have in common. Each lives as long as its student looks at it. */
export abstract class StudyTab<More extends object = object> extends Store<StudyState & More> {
  protected isOpen = false;
  /** The student has chosen something that has not arrived as a whole. */
  protected isChanged = false;
  /** What else goes with a choice, and what is there without one. */
  protected readonly unchosen: Partial<More> = {};
  private categories: readonly ExamCategory[] = [];
  private loads = 0;
  private lists = 0;
  private plan?: Promise<unknown>;
  private shown = '';
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    protected readonly uid: string,
    more: More,
  ) {
    super({...initial, ...more});
  }

  /** Asks for everything again: at the start, and each time the student comes back from another screen. */
  abstract refresh: () => void;
  /**
   * Asks again for what he may have changed in another app, or in a page or player of the host. He finds the tab as he
   * left it: nothing opens that he has closed, nobody is moved to another class, and on a bad line he hears nothing of it.
   */
  abstract reread: () => void;

  open(): () => void {
    this.isOpen = true;
    this.refresh();
    return () => {
      this.isOpen = false;
      clearTimeout(this.timer);
    };
  }

  knowCategories(categories: readonly ExamCategory[]): void {
    this.categories = categories;
  }

  closeMenu = (): void => this.put({showMenu: false});
  select(section?: SectionName): void {
    this.put({section});
  }
  goToTop = (): void => this.put({tops: this.state.tops + 1});
  /** The first section, from its top. */
  reset = (): void => {
    this.put({section: undefined});
    this.goToTop();
  };

  /** The student's standing in the class, and his answered questions. */
  getClassroomInfo = async (): Promise<void> => {
    const {classID} = this.state;
    if (!classID) return;
    const answer = await classApi.getClassroomInfo({id: classID}).catch(harmless);
    if (classID !== this.state.classID) return;
    const {userLevel, unQaRead} = answer?.classroomInfo ?? this.state;
    this.put({loading: false, userLevel, unQaRead: unQaRead || 0});
  };

  protected put(changes: Partial<StudyState>): void {
    if (this.isOpen) this.set(changes as Partial<StudyState & More>);
  }

  /** Ends when nothing is under way that leads the student elsewhere. */
  protected async settle(): Promise<unknown> {
    return undefined;
  }

  protected later(act: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(act, PAUSE);
  }

  /**
   * Begins a load of what `choice` names. What it brings counts until the next load begins, so that a late answer
   * never stands under another title. Another choice first clears away what the last one showed.
   */
  protected begin(choice: string): Keep<StudyState & More> {
    const load = ++this.loads;
    if (choice !== this.shown) this.put({...noSections, curClass: undefined, ...this.unchosen});
    else if (this.state.reading.error) this.put({reading: {loading: true}});
    this.shown = choice;
    return (changes) => {
      const counts = this.isOpen && load === this.loads;
      if (counts) this.set(changes);
      return counts;
    };
  }

  /**
   * Reads what the student owns. Only the newest answer counts, and a failure leaves the last one: to a student on a
   * bad line nothing would look bought. `show` gets no answer where the school says that there is nothing.
   */
  protected async readList<Answer>(answer: Promise<Answer>, isVisit: boolean, show: (answer?: Answer) => void): Promise<void> {
    const list = ++this.lists;
    const isNewest = () => this.isOpen && list === this.lists;
    if (this.state.listing.error) this.put({listing: {loading: true}});
    try {
      const owned = await answer.catch(orNone);
      if (!isNewest()) return;
      this.put({listing: {loading: false}, loading: false});
      show(owned);
    } catch (failure) {
      if (!isNewest()) return;
      this.put({listing: {loading: false, error: failure as Failure}, loading: false});
      if (isVisit) Toast.showError(failure);
    }
  }

  protected loadPlan(): void {
    this.plan = Promise.all([
      studyPlanApi.getStudyPlanStatus().then(({status, planNum, contractNum}) => {
        this.put({studyPlanStatus: status || 0, planNum: planNum || 0, contractNum: contractNum || 0});
      }).catch(harmless),
      commonStudyPlanApi.getCommonStudyPlanStatus().then((signInfo) => this.put({signInfo}), harmless),
    ]);
  }

  /** Shows what a class or subject holds, and looks up the name of the last practice's subject. */
  protected showLearned(info: StudyLearnInfo, keep: Keep<StudyState>, onLost?: (failure: unknown) => void): void {
    if (!keep({...sectionsOf(info), loading: false}) || !info?.exam) return;
    void getTikuType(info.exam.subjectID || 0, this.categories, onLost).then((tiku) => tiku && this.showTiku(tiku, keep), harmless);
  }

  /** Says that nothing could be read, unless there is something from before: that stays. */
  protected missLearned(error: Failure, keep: Keep<StudyState>): boolean {
    return keep({loading: false, ...(this.state.reading.loading && {reading: {loading: false, error}})});
  }

  protected showTiku({name}: {examID: number; subjectID: number; name?: string}, keep: Keep<StudyState>): void {
    if (name) keep({tikuTitle: name});
  }

  /** The replays have a request of their own. After a failure those that were there stay. */
  protected async readReplays(answer: Promise<CourseSubjectGroups>, keep: Keep<StudyState>): Promise<void> {
    if (this.state.replays.error) keep({replays: {loading: true}});
    try {
      keep({livePlayBackArr: replaysOf(await answer.catch(orNone)), replays: {loading: false}});
    } catch (error) {
      if (this.state.replays.loading) keep({replays: {loading: false, error: error as Failure}});
    }
  }

  /** The tour points at what it finds: it waits until nothing more will move, or come above it. After a failure there is little to find. */
  protected async arrive(keep: Keep<StudyState>, parts: Promise<unknown>[]): Promise<void> {
    await Promise.all([...parts, this.plan]);
    await this.settle();
    if (!this.isChanged || this.state.reading.error || !keep({})) return;
    this.isChanged = false;
    this.put({arrivals: this.state.arrivals + 1});
  }
}
