import {QuestionTypeEnum} from '../../../services/questionEnums';
import type {Question} from '../../../services/questionRecords';
import {studyPlanApi, type KnowledgeRecommendation} from '../../../services/studyPlanApi';
import type {Outbox} from '../../../shared/study/outbox';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';
import {answeredAs, answersOf, FINISHED, isRight, type HomeworkReport} from './report';

/** What stands in the conversation, from top to bottom. `place` is that of the question. */
export type RePracticeMessage =
  | {type: 'Title' | 'AllQuestionsRight' | 'RecommendedCourses'}
  | {type: 'Question' | 'UserReplied' | 'TeacherReplied' | 'Analysis'; place: number}
  | {type: 'RehearseWrong' | 'RehearseRight'};

interface State {
  questions: Question[];
  messages: RePracticeMessage[];
  /** The question that is asked now, or was asked last. */
  curIndex: number;
  /** What the student should learn again. */
  weakPoints: KnowledgeRecommendation[];
}

/** Answered wrongly in this homework, or in an earlier one. */
const MISTAKES = [1, 2];

type Exercises = Partial<HomeworkReport['exercises']>;

function transitionTo({id}: Question, {question_list = []}: Exercises): RePracticeMessage {
  const from = question_list.find((entry) => entry.id === id)?.from_type ?? 0;
  return {type: MISTAKES.includes(from) ? 'RehearseWrong' : 'RehearseRight'};
}

/** A conversation that has come to its end, from the answers that the school has kept. */
function retold(list: Question[], exercises: Exercises): State {
  const questions = list.map((question) => answeredAs(question, exercises.answer_map?.[question.id]));
  const last = questions.length - 1;
  const messages = questions.flatMap((question, place): RePracticeMessage[] => [
    ...(place > 0 ? [transitionTo(question, exercises)] : []),
    {type: 'Question', place},
    {type: 'UserReplied', place},
    {type: 'TeacherReplied', place},
    ...(place === last && questions.every(isRight) ? [{type: 'AllQuestionsRight'} as const] : []),
    {type: 'Analysis', place},
  ]);
  return {questions, curIndex: last, messages: [{type: 'Title'}, ...messages], weakPoints: []};
}

/** Walks the student once more through the questions of a homework. One that was finished before shows as it went. */
export class RePractice extends Store<State> {
  private readonly exercises: Exercises;

  constructor(
    {question_list: questions, exercises = {} as HomeworkReport['exercises']}: HomeworkReport,
    private readonly uid: string,
    private readonly outbox: Outbox,
  ) {
    super(
      exercises.status === FINISHED
        ? retold(questions, exercises)
        : {questions, curIndex: 0, messages: [{type: 'Title'}, {type: 'Question', place: 0}], weakPoints: []},
    );
    this.exercises = exercises;
  }

  /** Once the page is there: a finished practice has its recommendations, too. */
  readonly start = () => {
    if (this.exercises.status === FINISHED && !this.state.questions.every(isRight)) void this.recommend();
  };

  /** Some question was answered wrongly in this very homework. */
  get hasMistakes(): boolean {
    return this.exercises.question_list?.some(({from_type}) => from_type === 1) ?? false;
  }

  /** A single choice is an answer at once. */
  readonly choose = (place: number, optionId: number) => {
    const question = this.state.questions[place];
    if (!question || question.isDone) return;
    const answers = question.answers?.map((option) => (option.id === optionId ? {...option, checked: option.checked ? 0 : 1} as const : option));
    this.replaceQuestion(place, {...question, answers});
    if (question.questTypeID !== QuestionTypeEnum.MultiChoice) this.reply(place);
  };

  readonly reply = (place: number) => {
    const question = this.state.questions[place];
    if (!question || question.isDone) return;
    this.replaceQuestion(place, {...question, isDone: 1});
    this.say({type: 'UserReplied', place}, {type: 'TeacherReplied', place}, {type: 'Analysis', place});
    const next = place + 1;
    const following = this.state.questions[next];
    if (following) {
      this.say(transitionTo(following, this.exercises), {type: 'Question', place: next});
      this.set({curIndex: next});
      return;
    }
    void this.report();
    if (this.state.questions.every(isRight)) this.say({type: 'AllQuestionsRight'});
    else void this.recommend();
  };

  private get answers() {
    return {exercises_id: this.exercises.id ?? 0, answer: answersOf(this.state.questions)};
  }

  private async report() {
    const failure = await this.outbox.send({uid: this.uid, report: this.answers});
    if (failure) Toast.showNote({text: failure.msg || '错题再练提交失败！'});
  }

  private async recommend() {
    try {
      const weakPoints = await studyPlanApi.postGetHomeworkReportCourse(this.answers);
      this.set({weakPoints});
      if (weakPoints.length) this.say({type: 'RecommendedCourses'});
    } catch {
      Toast.showNote({text: '获取推荐课程失败！'});
    }
  }

  private say(...messages: RePracticeMessage[]) {
    this.set({messages: [...this.state.messages, ...messages]});
  }

  private replaceQuestion(place: number, question: Question) {
    this.set({questions: this.state.questions.map((each, index) => (index === place ? question : each))});
  }
}
