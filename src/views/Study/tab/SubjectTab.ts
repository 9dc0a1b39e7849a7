import {orRefused, type Failure} from '../../../hooks/useFailure';
import {askFirst} from '../../../navigation/askFirst';
import {fromHere} from '../../../navigation/fromHere';
import {classApi} from '../../../services/classApi';
import type {StudyCategory, StudySubject} from '../../../services/classRecords';
import {studyCourseApi} from '../../../services/studyCourseApi';
import {showNotPurchased} from '../../../shared/study/showNotPurchased';
import {harmless} from '../../../utils/harmless';
import {soundAnswer} from '../../../utils/request/soundAnswer';
import {studyProductStore} from '../../../utils/storage/tikuStores';
import {firstFilled, type SectionName} from './sections';
import {StudyTab} from './StudyTab';

interface Choice {
  selectedCategory: StudyCategory | null;
  selectedSubject: StudySubject | null;
}
interface SubjectState extends Choice {
  plmCategory: StudyCategory[];
  /** How many choices the student has made. */
  choices: number;
}

const noChoice: Choice = {selectedCategory: null, selectedSubject: null};

const ownedFirst = (category: StudyCategory): StudyCategory => {
  const subjects = category.subjects ?? [];
  return {...category, subjects: [...subjects.filter(({isBuy}) => isBuy), ...subjects.filter(({isBuy}) => !isBuy)]};
};

/** The choice as it is in a newer list; nothing when it has gone. */
function findChoice(all: readonly StudyCategory[], {examID}: StudyCategory, {subjectID}: StudySubject): [StudyCategory, StudySubject] | undefined {
  const category = all.find((each) => each.examID === examID);
  const subject = category?.subjects.find((each) => each.subjectID === subjectID);
  return category && subject && [category, subject];
}

/** The study tab by exam category and subject. */
export class SubjectTab extends StudyTab<SubjectState> {
  /** A choice opens at its first section with something in it, as soon as that is known, unless the student has opened one himself. */
  private isLabelOpen = false;
  /** Subjects that are not owned offer themselves once, until an owned one has been chosen in the drawer. */
  private isOnlyShowBuyNow = true;
  /** Asks which class the choice belongs to, and what has become of the question. */
  private readClass: () => Promise<unknown> = () => Promise.resolve();
  private ownClass: Promise<unknown> = Promise.resolve();
  /** The list that is on its way. */
  private newList?: Promise<unknown>;
  /** The student has chosen before it came: what he owns of his choice, it may know better. */
  private isEarlyChoice = false;

  constructor(uid: string) {
    super(uid, {...noChoice, plmCategory: [], choices: 0});
  }

  refresh = (): void => this.read();
  // All of it only reads. The drawer opens where nothing is chosen any more, and without a choice nobody can have closed it.
  reread = (): void => this.read(false);

  toggleMenu = (): void => {
    const {listing, plmCategory} = this.state;
    if (listing.error || !plmCategory.length) void this._getCat();
    this.put({showMenu: true});
  };

  /** A choice in the drawer. */
  choose = (category: StudyCategory, subject: StudySubject): void => {
    this.categoryClicked(category, subject);
    this.isOnlyShowBuyNow = true;
    void this.offer();
  };

  /** A choice in the row of the category's subjects. */
  chooseSubject = (subject: StudySubject): void => {
    const {selectedCategory} = this.state;
    if (!selectedCategory) return;
    this.categoryClicked(selectedCategory, subject);
    if (this.isOnlyShowBuyNow) void this.offer();
  };

  override select(section?: SectionName): void {
    this.isLabelOpen = false;
    super.select(section);
  }

  /** Opens what belongs to the class, as soon as the school has named it. A lost answer is asked for again. */
  inClass = async (open: (classID: number) => unknown): Promise<void> => {
    if (this.state.classID) return void open(this.state.classID);
    await askFirst(
      () => this.ownClass.catch(() => (this.ownClass = this.readClass())),
      () => open(this.state.classID),
    );
  };

  /** Offers a subject that is not owned, once the list that is on its way has said so, too. */
  private async offer(): Promise<void> {
    const {choices} = this.state;
    const here = fromHere();
    await this.settle();
    const {selectedCategory, selectedSubject, listing} = this.state;
    // His sign-in may have ended meanwhile, or he has changed to the other form of the tab.
    const isStill = this.isOpen && here.isHere() && choices === this.state.choices;
    if (!isStill || listing.error || selectedSubject?.isBuy !== false) return;
    this.isOnlyShowBuyNow = false;
    showNotPurchased({tryItNowNoAction: true, categoryIDFromStudy: selectedCategory?.examID});
  }

  /** A subject may offer itself once the list has come, and that comes before the tour. */
  protected override async settle(): Promise<void> {
    while (this.newList) await this.newList;
  }

  private read(isVisit = true): void {
    void this._getCat(isVisit);
    this.loadPlan();
    void this.readSubjectId();
  }

  private async _getCat(isVisit = true): Promise<void> {
    const list = this.readList(classApi.getCat(), isVisit, (owned = []) => {
      this.set({plmCategory: owned.map(ownedFirst)});
      const {selectedCategory, selectedSubject} = this.state;
      if (selectedCategory && selectedSubject) this.renew(selectedCategory, selectedSubject, this.isEarlyChoice);
      this.isEarlyChoice = false;
    });
    this.newList = list;
    await list;
    if (list === this.newList) this.newList = undefined;
  }

  /**
   * Goes on with the choice as the newest list has it, also at the next start. Where it has gone, or the student has bought
   * or lost it since he chose, he is asked anew.
   */
  private renew(category: StudyCategory, subject: StudySubject, isEarly = false): boolean {
    const [newCategory, newSubject] = findChoice(this.state.plmCategory, category, subject) ?? [];
    const isSame = newCategory?.user_type === category.user_type && newSubject?.isBuy === subject.isBuy;
    if (!newCategory || !newSubject || !(isSame || isEarly)) {
      this.dropChoice();
      return false;
    }
    this.set({selectedCategory: newCategory, selectedSubject: newSubject});
    this.saveSubjectId(newCategory, newSubject);
    return true;
  }

  private dropChoice(): void {
    this.begin('');
    this.set({...noChoice, showMenu: true, loading: false});
  }

  private async readSubjectId(): Promise<void> {
    const {choices} = this.state;
    const keys = [`new_study_category${this.uid}`, `new_study_subject${this.uid}`];
    const stored = await Promise.all(keys.map((key) => studyProductStore.get<string>(key))).catch(harmless);
    if (!stored || !this.isOpen || choices !== this.state.choices) return;
    const [category, subject] = stored.map((text) => (text ? soundAnswer(JSON.parse(text)) : undefined)) as [StudyCategory?, StudySubject?];
    if (!category || !subject) return this.dropChoice();
    if (!this.state.plmCategory.length) this.set({selectedCategory: category, selectedSubject: subject});
    else if (!this.renew(category, subject)) return;
    this.getLearnInfo(category, subject);
  }

  private categoryClicked(category: StudyCategory, subject: StudySubject): void {
    // The school may have booked a purchase only now.
    if (this.state.listing.error || subject.isBuy === false) void this._getCat(false);
    this.isEarlyChoice = Boolean(this.newList);
    this.isChanged = this.isLabelOpen = true;
    // From now on nothing of the last choice may show or arrive.
    this.begin(`${category.examID} ${subject.subjectID}`);
    const choices = this.state.choices + 1;
    this.set({selectedCategory: category, selectedSubject: subject, choices, showMenu: false, loading: true});
    this.saveSubjectId(category, subject);
    this.later(() => {
      this.put({tops: this.state.tops + 1});
      this.loadPlan();
      this.getLearnInfo(category, subject);
    });
  }

  private saveSubjectId(category: StudyCategory, subject: StudySubject): void {
    studyProductStore.set(`new_study_category${this.uid}`, JSON.stringify(category)).catch(harmless);
    studyProductStore.set(`new_study_subject${this.uid}`, JSON.stringify(subject)).catch(harmless);
  }

  private getLearnInfo({examID}: StudyCategory, {subjectID}: StudySubject): void {
    const keep = this.begin(`${examID} ${subjectID}`);
    const all = {examYear: -1, isMustLearn: -1, classroomType: 1, courseTypeList: ['live' as const]};

    this.readClass = async () => {
      const curClass = await studyCourseApi.postStudyClassInfo({exam_type: examID, subject_id: subjectID}).catch(orRefused);
      if (curClass && keep({curClass, classID: Number(curClass.id) || 0})) await this.getClassroomInfo();
    };
    this.ownClass = this.readClass();
    const replays = this.readReplays(studyCourseApi.newGetCourseListGroupBySubject({exam_type_id: examID, subjectID, ...all}), keep);
    const learned = classApi.postLearnInfo({exam_type_id: examID, subject_id: subjectID}).then(
      (info) => this.showLearned(info, keep),
      (failure: Failure) => this.missLearned(failure, keep),
    );
    void Promise.all([replays, learned]).then(() => {
      if (!this.isLabelOpen || this.state.reading.error) return;
      if (keep({section: firstFilled(this.state)})) this.isLabelOpen = false;
    });
    void this.arrive(keep, [this.ownClass.catch(harmless), replays, learned]);
  }
}
