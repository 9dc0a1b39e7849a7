import type {Failure} from '../../../hooks/useFailure';
import {enterRecordLesson, navigate} from '../../../navigation';
import {classApi} from '../../../services/classApi';
import type {ClassBulletin} from '../../../services/classRecords';
import {migrationApi} from '../../../services/migrationApi';
import {popupApi} from '../../../services/popupApi';
import {studyCourseApi} from '../../../services/studyCourseApi';
import {tikuApi} from '../../../services/tikuApi';
import type {SubjectStatistic} from '../../../services/tikuRecords';
import {userApi, type StudyResource} from '../../../services/userApi';
import {harmless} from '../../../utils/harmless';
import {studyProductStore} from '../../../utils/storage/tikuStores';
import {Toast} from '../../../utils/Toast';
import {ClassMigration} from './ClassMigration';
import {inDrawerOrder, refusalOf, type DrawerClass} from './drawerClasses';
import {StudyTab, type ChosenClass, type Keep, type StudyState} from './StudyTab';

type OwnCourse = StudyResource['course'][number];
/** A row of the drawer: a class, a single course or a single question bank. */
export type DrawerItem = {type: 'class'; item: DrawerClass} | {type: 'course' | 'tiku'; item: OwnCourse};

interface ClassState {
  title: string;
  studyClass: DrawerClass[];
  studyCourse: OwnCourse[];
  studyTiku: OwnCourse[];
  /** The notice and the picture with which a class opens, until they are closed. */
  bulletin?: ClassBulletin;
  popup?: string;
  /** The exam of the last practice. */
  examID: number;
  /** The figures of its subject, in the partner's tab. */
  staticData?: SubjectStatistic;
}

const unchosen = {bulletin: undefined, popup: undefined, staticData: undefined, examID: 0};
const refuse = (text: string) => Toast.show({text, position: 'bottom', type: 'fail'});

/** The study tab by class, also in the plainer form for a partner's students. */
export class ClassTab extends StudyTab<ClassState> {
  protected readonly unchosen = unchosen;
  readonly migration = new ClassMigration({
    changeClass: (joined, left) => {
      void this.getStudyResource();
      // Who has meanwhile opened another class stays there.
      if (Number(this.state.curClass?.id) === left) this.updateClass(joined);
    },
    openMenu: () => this.put({showMenu: true}),
  });
  private choices = 0;
  private visits = 0;
  /** The notices of the newest visit still come when the sections are read anew meanwhile. */
  private notices?: Promise<unknown>;
  /** The drawer has opened by itself, for no class was chosen. */
  private asksForClass = false;
  /** Running questions whether a class has closed. There is one at a time for each class, since its answer may move the student. */
  private readonly checks = new Map<number, Promise<void>>();

  constructor(
    uid: string,
    private readonly isPartner = false,
  ) {
    super(uid, {...unchosen, title: '', studyClass: [], studyCourse: [], studyTiku: []});
  }

  refresh = (): void => {
    if (!this.isPartner) this.loadPlan();
    void this.readSubjectId();
    void this.getStudyResource();
  };

  reread = (): void => {
    const {classID} = this.state;
    if (!this.isPartner) this.loadPlan();
    void this.getStudyResource(false);
    if (!classID) return;
    const keep = this.begin(String(classID));
    void this.arrive(keep, this.getSections(classID, keep, false));
  };

  toggleMenu = (): void => {
    const {listing, studyClass, studyCourse} = this.state;
    if (listing.error || (!studyClass.length && !studyCourse.length)) void this.getStudyResource();
    this.put({showMenu: true});
  };

  /** Whoever opens the tab may ask for the choice first. */
  openMenu = (): void => this.put({showMenu: true});
  closeBulletin = (): void => this.set({bulletin: undefined});
  closePopup = (): void => this.set({popup: undefined});

  /** A choice in the drawer. */
  categoryClicked = (row: DrawerItem): void => {
    if (this.isPartner) {
      if (this.openItem(row)) this.put({showMenu: false});
      return;
    }
    const isClass = row.type === 'class';
    if (isClass) this.put({showMenu: false});
    this.later(() => {
      this.reset();
      this.put({loading: isClass});
      this.loadPlan();
      if (!this.openItem(row)) this.put({loading: false, showMenu: true});
    });
  };

  /** False: the class is refused. */
  private openItem({type, item}: DrawerItem): boolean {
    if (type === 'class') return this.changeClass(item);
    if (type === 'course') void enterRecordLesson({courseID: item.id});
    else navigate('Tiku', {subjectID: item.subjectID, classID: this.state.classID});
    return true;
  }

  private changeClass(item: DrawerClass): boolean {
    const refusal = refusalOf(item);
    if (!refusal) {
      this.updateClass(item);
      if (item.status === 'closed') this.checkIsClose(item);
      return true;
    }
    if (refusal === 'ended') refuse('此班级已经过期,请重新选择');
    else if (refusal === 'closed') refuse('此班级已经关闭,请重新选择');
    else void migrationApi.checkMigrationClassroom({id: item.id}).then(({title}) => refuse(`此班级迁移到${title}`), harmless);
    return false;
  }

  private updateClass(chosen: ChosenClass): void {
    this.choices++;
    this.isChanged = true;
    studyProductStore.set(this.uid, chosen).catch(harmless);
    this.showClass(chosen);
  }

  private showClass(chosen: ChosenClass): void {
    const classID = Number(chosen.id);
    const keep = this.begin(String(classID));
    keep({classID, curClass: chosen, title: chosen.title});
    this.getLearnInfo(classID, keep);
  }

  private async readSubjectId(): Promise<void> {
    const {choices} = this;
    const failed = {};
    const stored = await studyProductStore.get<ChosenClass>(this.uid).catch(() => failed);
    if (stored === failed || !this.isOpen || choices !== this.choices) return;
    const chosen = stored as ChosenClass | undefined;
    const isAnswered = this.asksForClass;
    this.asksForClass = !chosen?.id;
    if (!chosen?.id) return this.put({showMenu: true});
    // The student has chosen it on another page.
    if (isAnswered) this.closeMenu();
    // The drawer knows more of a class than what was stored.
    const known = this.state.studyClass.find(({id}) => id === Number(chosen.id));
    this.showClass(known ?? chosen);
    if (!this.state.showMenu) this.checkIsClose(chosen);
  }

  /** On a visit the drawer opens for who has lost his class; later he may have closed it. */
  private async getStudyResource(isVisit = true): Promise<void> {
    await this.readList(userApi.studyResource(), isVisit, (owned) => {
      const {course = [], class: classes = []} = owned ?? {};
      const studyClass = inDrawerOrder(classes);
      const own = studyClass.find(({id}) => id === Number(this.state.curClass?.id));
      this.set({
        studyClass,
        studyCourse: course.filter(({courseType}) => courseType === 'live' || courseType === 'normal'),
        ...(owned && {studyTiku: course.filter(({courseType}) => courseType === 'exam')}),
        ...(own && {curClass: own}),
      });
      if (!own && isVisit && !this.isPartner) this.put({showMenu: true});
    });
    if (!this.isPartner && !this.state.curClass) this.put({showMenu: true});
  }

  private getLearnInfo(id: number, keep: Keep<StudyState & ClassState>): void {
    const visit = ++this.visits;
    const open = (notice: Pick<ClassState, 'bulletin' | 'popup'>) => this.isOpen && visit === this.visits && this.set(notice);
    this.notices = Promise.all([
      classApi.getNewsDialog({id}).then((bulletin) => bulletin?.content && open({bulletin}), harmless),
      popupApi.getPopup({classroom_id: id, plat: 2}).then((popup) => popup?.image && open({popup: popup.image}), harmless),
    ]);
    void this.arrive(keep, this.getSections(id, keep));
  }

  /** All that shows in the page itself; a notice would open above it. */
  private getSections(id: number, keep: Keep<StudyState & ClassState>, isVisit = true): Promise<unknown>[] {
    const learned = classApi[this.isPartner ? 'learnInfo' : 'learnInfoV2']({id, isLiveAll: 1}).then(
      (info) => this.showLearned(info, keep, isVisit ? Toast.showError : undefined),
      (failure: Failure) => {
        if (this.missLearned(failure, keep) && this.isPartner && isVisit) Toast.showError(failure, undefined, 'fail');
      },
    );
    return [...(this.isPartner ? [] : [this.getReplays(id, keep)]), learned, this.getClassroomInfo()];
  }

  private getReplays(classroomID: number, keep: Keep<StudyState & ClassState>): Promise<void> {
    const all = {examYear: -1, isMustLearn: -1, subjectID: -1, classroomType: 1, courseTypeList: ['live' as const]};
    return this.readReplays(studyCourseApi.getCourseListGroupBySubject({classroomID, ...all}), keep);
  }

  protected override showTiku(tiku: {examID: number; subjectID: number; name?: string}, keep: Keep<StudyState & ClassState>): void {
    super.showTiku(tiku, keep);
    const {examID, subjectID} = tiku;
    keep({examID});
    if (!this.isPartner || !subjectID) return;
    void tikuApi.getSubjectStatistic({subjectID}).then((staticData) => keep({staticData}), harmless);
  }

  protected override settle(): Promise<unknown> {
    return Promise.all([this.notices, ...this.checks.values()]);
  }

  private checkIsClose(own: ChosenClass): void {
    const id = Number(own.id);
    if (!this.checks.has(id)) this.checks.set(id, this.leaveClosed(own, id).finally(() => this.checks.delete(id)));
  }

  /** The students of a closed class go on in another one. */
  private async leaveClosed(own: ChosenClass, id: number): Promise<void> {
    const isCurrent = () => this.isOpen && Number(this.state.curClass?.id) === id;
    try {
      const end = await classApi.checkIsClose({id}).catch(harmless);
      if (!end?.closed || !isCurrent()) return;
      if (end.migrate) return this.put({showMenu: true});
      const targets = await classApi.migrateList({id});
      const [only] = targets;
      if (!only || !isCurrent()) return;
      if (targets.length > 1) this.migration.showWithClassId(own, targets);
      else await this.migration.moveTo(own, only);
    } catch (failure) {
      if ((failure as {code?: number}).code !== 404 || !isCurrent()) return;
      Toast.show({text: `班级${own.title}已过期~`});
      this.put({showMenu: true});
    }
  }
}
