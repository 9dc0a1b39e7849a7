import {fromHere} from '../../../../navigation/fromHere';
import {countAsTried} from '../../../../services/practiceAnswers';
import {presentStudent} from '../../../../services/presentStudent';
import {questionApi} from '../../../../services/questionApi';
import {Entry, QuestionTypeEnum} from '../../../../services/questionEnums';
import {tikuApi} from '../../../../services/tikuApi';
import {OTHER_DEVICE, type Letter, type Outbox} from '../../../../shared/study/outbox';
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';
import {Store} from '../../../../utils/Store';
import type {DoQuestionParams} from '../../params';
import type {AnswerStatus, Question, QuestionOption} from '../types';
import {answeredStatus} from './card';
import {CheckIn} from './CheckIn';
import {isAnew, isPaper, isSat} from './entries';
import {tellMistake} from './feedback';
import {lastPlace} from './lastPlace';
import {holds} from './opening';
import {Panels} from './Panels';
import {
  formatUserAnswersQuestion,
  getHasDone,
  isOneTap,
  mark,
  questionIsCorrect,
  subQuestionIsCorrect,
  userAnswerOf,
  withAnalysis,
} from './questionUtils';
import {isToSend, letterOf, type Occasion} from './recording';
import {stateAtOpening, type SessionState} from './sessionState';

/** The chosen option takes its colour before anything else moves. */
const COLOURED = 50;
/** In a practice the student also sees whether it was right. */
const READ = 500;
const DOUBLE_TAP = 500;
/** By then a page has come to rest, and a double tap on the one before is over. */
const TURNED = 400;
/** Seconds that a clock may be off. */
const EXACT = 5;
/** "1": the student knows how a multiple choice is handed in. */
export const GUIDED = 'MultiChoiceSubmitGuide';

/**
 * One opening of the answering screen: its questions with what the student answers, where they stand,
 * and what the school hears of it.
 */
export class Session extends Store<SessionState> {
  readonly panels = new Panels();
  readonly checkIn = new CheckIn();
  readonly isSat: boolean;
  /** Seconds left of a sat paper. */
  remaining = 0;
  /** Of the record that "继续" reopens; 0: none. */
  continueLearnID = 0;
  private memorizedFrom?: number;
  private moreToggledAt = 0;
  /** Questions whose answer of an earlier practice has come, or is on its way. */
  private readonly restored = new Set<number>();
  /** Those where it is on its way, got lost, or was never asked for. */
  private readonly lacking = new Set<number>();
  /**
   * Questions that the student changed here since the school last heard of them. Only their answers go out: of any other
   * question the school may have a newer answer from another device.
   */
  private readonly changed = new Set<number>();
  /** Questions whose answers went out once, without a student's name. */
  private readonly nameless = new Set<number>();
  /** The question of a sat paper that the school heard of last, and the seconds left by then. */
  private told = {id: 0, remaining: 0};
  private isTellingPlace = false;
  /** Another device has the paper: where this one stands counts no more. */
  private isTakenOver = false;
  private turning?: ReturnType<typeof setTimeout>;
  /** Whose answers these are; "" for a visitor, and until the school has said who has signed in. */
  uid = '';
  /** The student has left the list, cleared its answers or handed them in. */
  isOver = false;

  constructor(
    readonly params: DoQuestionParams,
    /** The list's own, else the current one. */
    readonly subjectID: number,
    readonly outbox: Outbox,
    /** A partner's student. */
    readonly isQELTA = false,
    /** The screen's own way on, whatever has opened above it. */
    readonly here = fromHere(),
  ) {
    super(stateAtOpening(params));
    this.isSat = isSat(params);
  }

  get question(): Question | undefined {
    return this.state.questions[this.state.curIndex];
  }

  /** The student hands an answer in by "查看解析", which neither a sat paper nor a review has. */
  get isPractice(): boolean {
    return !this.isSat && !this.params.isAnalysisMode;
  }

  /** The question that shows can't be left yet: see `holds`. */
  get isHeld(): boolean {
    return holds(this.question, this.params);
  }

  /** The running attempt at a sat paper. */
  private get examTempID(): number {
    return this.state.paper?.examTempInfo?.id ?? 0;
  }

  /** Seconds that the student has spent on a sat paper, with all its pauses left out. */
  get spent(): number {
    return this.state.spentBefore + this.state.timer - this.remaining;
  }

  readonly tick = (remaining: number): void => {
    this.remaining = remaining;
  };

  /** Another device of the student has opened the paper. */
  readonly giveWay = (): void => {
    this.isTakenOver = true;
    this.panels.open('otherDevice');
  };

  readonly goTo = (index: number): void => {
    const {curIndex, questions} = this.state;
    if (index === curIndex || !questions[index]) return;
    this.set({curIndex: index, isTurning: true});
    clearTimeout(this.turning);
    this.turning = setTimeout(() => this.set({isTurning: false}), TURNED);
    void this.record(curIndex, 'left');
    void this.tellPlace(curIndex);
    void this.guide();
  };

  /** Tells, once on this phone, how a practice takes the answer of a multiple choice. */
  readonly guide = async (): Promise<void> => {
    if (!this.isPractice || this.state.isMemorizationMode || this.panels.state.shown) return;
    if (this.question?.questTypeID !== QuestionTypeEnum.MultiChoice) return;
    if ((await Storage.getStorageValue(GUIDED).catch(() => '1')) !== '1') this.panels.open('guide');
  };

  /** A quick double tap opens the panel and doesn't close it again. */
  readonly toggleMore = (): void => {
    if (Date.now() - this.moreToggledAt <= DOUBLE_TAP) return;
    this.moreToggledAt = Date.now();
    this.panels.toggle('more');
  };

  /** Asks to check in before the student goes on; false: nothing is due. */
  readonly offerCheckIn = (next: () => void): boolean => {
    if (!this.checkIn.isDue) return false;
    this.checkIn.next = next;
    this.panels.open('checkIn');
    return true;
  };

  /** A new answer list of a question. */
  readonly answer = (index: number, answers: QuestionOption[]): void => {
    const before = this.state.questions[index];
    if (!before) return;
    const isInstant = isOneTap(before.questTypeID);
    // One tap answers the whole question: a practice shows the analysis at once.
    const opens = isInstant && !this.isSat && !before.isAnalysisMode;
    const question = {...before, answers, isAnalysisMode: before.isAnalysisMode || opens};
    this.keep(index, {...question, isCorrect: questionIsCorrect(question)});
    void this.record(index, 'answered');
    if (opens) setTimeout(() => void tellMistake(question), COLOURED);
    const goesOn = this.isSat ? isInstant : opens && this.state.isAutoNext && !isPaper(this.params);
    if (goesOn) setTimeout(() => index === this.state.curIndex && this.goTo(index + 1), this.isSat ? COLOURED : READ);
  };

  readonly answerSub = (index: number, subQuests: Question[], subIndex: number): void => {
    const question = this.state.questions[index];
    if (!question) return;
    this.keep(index, subQuestionIsCorrect({...question, subQuests}, (_, place) => place === subIndex));
    void this.record(index, 'answered');
  };

  /** Opens or hides the analysis. To see it counts as having done the question. */
  readonly toggleAnalysis = (index: number): void => {
    const question = this.state.questions[index];
    if (!question) return;
    const isAnalysisMode = !question.isAnalysisMode;
    if (!question.isDone) this.changed.add(question.id);
    this.change(index, {...mark(question, {isAnalysisMode}), isDone: 1});
    if (!isAnalysisMode) return;
    if (question.isAnswerLost) void this.restore(index);
    void tellMistake(question);
    void this.record(index, 'analysed');
  };

  /** Off leads back to where it was switched on, unless the student stands on the first page. */
  readonly memorize = (isOn: boolean): void => {
    const {curIndex, questions} = this.state;
    if (!questions.length) return;
    const flag = {isMemorizationMode: isOn};
    this.set({...flag, questions: questions.map((question) => mark(question, flag))});
    if (isOn) this.memorizedFrom = curIndex;
    else if (this.memorizedFrom !== undefined && curIndex > 0) this.goTo(this.memorizedFrom);
  };

  readonly keepFavourite = (id: number, isCollected: boolean): void =>
    this.set({favourites: {...this.state.favourites, [id]: isCollected}});

  /** Puts back what the student answered in an earlier practice. */
  readonly restore = async (index: number): Promise<void> => {
    const question = this.state.questions[index];
    if (!question?.isDone || this.isSat || this.params.isAnalysisMode || isAnew(this.params)) return;
    // What stands there is newer than what the school holds.
    if ((getHasDone(question) && !question.isAnswerLost) || this.restored.has(question.id)) return;
    const {id} = question;
    this.restored.add(id);
    this.lacking.add(id);
    const text = await tikuApi.getQuestionAnswerRecord({questionId: id}).then((saved) => saved ?? '', harmless);
    const now = this.state.questions[index];
    if (!now) return;
    // Whoever has answered again in the meantime keeps the new answer; in a case, that to each part.
    const answered = now.subQuests?.filter(getHasDone) ?? [];
    if (getHasDone(now) && !answered.length) return;
    const isAnswerLost = text === undefined;
    // The next look at it asks again.
    (isAnswerLost ? this.restored : this.lacking).delete(id);
    if (!text) return this.change(index, mark(now, {isAnswerLost}));
    try {
      const earlier = mark(formatUserAnswersQuestion(now, text), {isAnswerLost});
      if (!answered.length) return this.change(index, withAnalysis(earlier));
      const subQuests = earlier.subQuests?.map((sub) => answered.find((part) => part.id === sub.id) ?? sub);
      this.change(index, {...earlier, subQuests});
    } catch {
      // A text that nobody can read leaves the question as it is.
    }
  };

  /** How often the question was answered, here and everywhere. The newest answer counts, so it has to arrive first. */
  readonly loadStatistic = async (index: number): Promise<void> => {
    const {id} = this.state.questions[index] ?? {};
    if (id === undefined) return;
    await this.outbox.flush();
    const statistic = await questionApi.GetQuestionInfo(id).catch(harmless);
    const question = this.state.questions[index];
    if (statistic && question) this.change(index, mark(question, {statistic}));
  };

  /** The list is this student's. What he answered before he signed in goes out once more, now in his name. */
  readonly giveTo = (uid: string): void => {
    // A visitor's list came without the parts of its cases that this student may have answered before.
    if (!this.uid) this.state.questions.forEach(({id}) => this.lacking.add(id));
    this.uid ||= uid;
    for (const question of this.state.questions) {
      if (!this.nameless.delete(question.id)) continue;
      // One that still waits would also arrive in his name, without the earlier parts of its case.
      this.outbox.forget('', 'practice', [question.id]);
      void this.outbox.send(this.letterOf(question, uid));
    }
  };

  /** The student leaves; what was not sent yet goes out. */
  readonly leave = (): void => {
    if (this.isOver) return;
    void this.record(this.state.curIndex, 'left');
    this.isOver = true;
    void this.tellPlace(this.state.curIndex);
  };

  /** The answers have been cleared or handed in: nothing more is to be sent of them. */
  readonly finish = (): void => {
    this.isOver = true;
    this.changed.clear();
    this.nameless.clear();
    if (this.isSat) lastPlace.forget(this.examTempID);
    this.outbox.forget(this.uid, this.isSat ? this.examTempID : 'practice', this.state.questions.map(({id}) => id));
  };

  private keep(index: number, question: Question) {
    this.changed.add(question.id);
    const isDone = getHasDone(question) || question.isAnalysisMode ? 1 : 0;
    const answered: Question = {...question, isDone, userAnswer: userAnswerOf(question)};
    this.change(index, answered, answeredStatus(answered, this.isSat ? 'exam' : 'practice'));
  }

  private change(index: number, question: Question, status?: AnswerStatus) {
    const {questions, card} = this.state;
    this.set({questions: replaceAt(questions, index, question), ...(status && {card: replaceAt(card, index, status)})});
  }

  /**
   * A sat paper opens again on the page that the student left last, with the time that he had, also if he only read there.
   * The school takes a place only with an answer, so it gets the one that it has already. That letter carries no student's
   * name: the outbox tries it once and never keeps it.
   */
  private async tellPlace(index: number) {
    const {uid, params, subjectID, examTempID, remaining, spent, told} = this;
    const question = this.state.questions[index];
    if (!question || !this.isSat || this.isTakenOver) return;
    lastPlace.keep({examTempID, questionID: question.id, remainTime: remaining, spent});
    // An answer has just told the same; or the last such letter is still on its way, and a later page will tell its place.
    if ((told.id === question.id && told.remaining - remaining < EXACT) || (this.isTellingPlace && !this.isOver)) return;
    // An answer that this app can't read would go out empty, and replace the one that the school holds.
    if (question.userAnswer && !getHasDone(question)) return;
    this.told = {id: question.id, remaining};
    this.isTellingPlace = true;
    const isOwn = uid !== '' && (await presentStudent().catch(harmless)) === uid;
    // As it stands by now: the student may have come back to it.
    const letter = letterOf(this.state.questions[index] ?? question, {uid: '', params, subjectID, examTempID, remainTime: remaining});
    const failure = isOwn ? await this.outbox.send(letter) : undefined;
    if (failure?.code === OTHER_DEVICE) this.isTakenOver = true;
    this.isTellingPlace = false;
  }

  private letterOf(question: Question, uid: string): Letter {
    const {params, subjectID, examTempID, remaining, lacking} = this;
    return letterOf(question, {uid, params, subjectID, examTempID, remainTime: remaining, lacksEarlier: lacking.has(question.id)});
  }

  private async record(index: number, occasion: Occasion) {
    const {params, subjectID} = this;
    const {id, isDone} = this.state.questions[index] ?? {};
    if (id === undefined || this.isOver || !this.changed.has(id)) return;
    if (isDone && params.entry === Entry.Free) countAsTried(subjectID, id).catch(harmless);
    this.uid ||= await presentStudent().catch(() => '');

    // As it stands by now.
    const question = this.state.questions[index];
    if (!question || !this.changed.has(id)) return;
    const letter = this.letterOf(question, this.uid);
    if ('snapshot' in letter) lastPlace.keep({...letter.snapshot, spent: this.spent});
    if (!isToSend(occasion, question, params)) return isToSend('left', question, params) ? this.outbox.keepDraft(letter) : this.outbox.dropDraft(letter);
    this.changed.delete(id);
    if (letter.uid) this.nameless.delete(id);
    else this.nameless.add(id);
    this.told = {id, remaining: this.remaining};
    // Only on the page of the answer the student is told that another device has the paper.
    await this.outbox.send(letter, occasion === 'left' ? undefined : () => void (this.isOver || this.giveWay()));
  }
}

const replaceAt = <Value>(list: Value[], index: number, value: Value): Value[] => list.map((old, place) => (place === index ? value : old));
