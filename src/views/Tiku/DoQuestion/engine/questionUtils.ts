import {ChoiceEnum, QuestionTypeEnum} from '../../../../services/questionEnums';
import {bookedBy, isWrittenIn} from '../renderers/journal';
import type {AnswerStatus, Question, QuestionOption} from '../types';

const {SingleChoice, MultiChoice, Judge, ShortAnswer, Completion, Journalizing, Comprehensive, Practical} = QuestionTypeEnum;

export const isChoice = (type: number): boolean => [SingleChoice, MultiChoice, Judge].includes(type);
/** One tap is the whole answer. */
export const isOneTap = (type: number): boolean => [SingleChoice, Judge].includes(type);
const isInWords = (type: number) => [ShortAnswer, Completion, Journalizing].includes(type);

/** `res`: exactly the right options are chosen. `isPart`: some of them, and no wrong one. */
export function compareChoices(options: QuestionOption[] = []): {res: boolean; isPart: boolean; corNum: number} {
  const right = options.filter(({isTrue}) => isTrue === 1);
  const chosen = options.filter(({checked}) => checked === 1);
  const corNum = chosen.filter((option) => right.includes(option)).length;
  const isClean = corNum > 0 && corNum === chosen.length;
  return {res: isClean && corNum === right.length, isPart: isClean && corNum < right.length, corNum};
}

/** Whether a field is right. An empty one never is, even where the right answer is empty. */
function isField({value = '', content = ''}: QuestionOption, questTypeID: number): boolean {
  if (!value.trim()) return false;
  if (questTypeID !== Journalizing) return value.trim() === content;
  return isWrittenIn(value) && bookedBy(value) === bookedBy(content);
}

/** Judges a question by its options, or by its first field. */
export const questionIsCorrect = ({questTypeID, answers}: Question): boolean =>
  isChoice(questTypeID) ? compareChoices(answers).res : Boolean(answers?.[0] && isField(answers[0], questTypeID));

/** A sub-question needs all its fields right; one whose right answer is "*" never is. */
const judgeSub = (sub: Question): Question => {
  if (isChoice(sub.questTypeID)) return {...sub, isCorrect: compareChoices(sub.answers).res};
  return sub.answers ? {...sub, isCorrect: sub.answers.every((field) => field.content !== '*' && isField(field, sub.questTypeID))} : sub;
};

/** Judges the sub-questions that `isJudged` names, and the comprehensive question by all of them. */
export function subQuestionIsCorrect(question: Question, isJudged: (sub: Question, index: number) => boolean): Question {
  const subQuests = question.subQuests?.map((sub, index) => (isJudged(sub, index) ? judgeSub(sub) : sub));
  return subQuests ? {...question, subQuests, isCorrect: subQuests.every(({isCorrect}) => isCorrect)} : question;
}

/** A sixth option has no letter. */
const letters = (options: QuestionOption[], isNamed: (option: QuestionOption) => unknown) =>
  options.map((option, index) => (isNamed(option) ? (ChoiceEnum[index] ?? '') : '')).join('');
const isWritten = (type: number) => type === Completion || type === ShortAnswer;

export const getRightAnswer = ({questTypeID, answers = []}: Question): string =>
  isWritten(questTypeID) ? answers.map(({content = ''}) => content).join('') : letters(answers, ({isTrue}) => isTrue);

export const getUserAnswer = ({questTypeID, answers = []}: Question): string =>
  isWritten(questTypeID) ? answers.map(({value = ''}) => value).join('') : letters(answers, ({checked}) => checked);

export function getUserAnswerCorrect(question: Question): Exclude<AnswerStatus, 'done'> {
  const {questTypeID, answers = []} = question;
  if (isChoice(questTypeID)) {
    if (!answers.some(({checked}) => checked)) return 'undo';
    return compareChoices(answers).res ? 'right' : 'wrong';
  }
  const own = getUserAnswer(question);
  if (!own) return 'undo';
  return own === getRightAnswer(question) ? 'right' : 'wrong';
}

/** A comprehensive question is answered by any of its sub-questions, a journal entry not by its empty rows. */
export const getHasDone = ({questTypeID, answers = [], subQuests}: Question): boolean => {
  if (subQuests?.length) return subQuests.some(getHasDone);
  return answers.some(({checked, value}) => checked || (questTypeID === Journalizing ? isWrittenIn(value) : value));
};

const given = ({questTypeID, answers = []}: Question) =>
  answers.map(({id, checked, value}) => (isInWords(questTypeID) ? {id, value} : {id, checked: checked ? 1 : 0}));

/** A sub-question's answer also carries what was right when it was given. */
const givenToSub = ({id, questTypeID, answers = []}: Question) => ({
  questionID: id,
  answer: answers.map((option) =>
    isInWords(questTypeID)
      ? {id: option.id, value: option.value ?? '', content: option.content ?? ''}
      : {id: option.id, checked: option.checked ? 1 : 0, isTrue: option.isTrue},
  ),
});

/** The answer as JSON text, whether there is one or not. */
export function answerText(question: Question): string {
  const {questTypeID, subQuests = []} = question;
  if (questTypeID === Comprehensive && subQuests.length) {
    return JSON.stringify(subQuests.filter(({answers}) => answers?.length).map(givenToSub));
  }
  return JSON.stringify(questTypeID === Comprehensive || questTypeID === Practical ? '' : given(question));
}

/** The answer as a question and the school keep it: "" while unanswered. */
export const userAnswerOf = (question: Question): string => (getHasDone(question) ? answerText(question) : '');

type SavedOption = Pick<QuestionOption, 'checked' | 'value'>;
interface SavedPart {
  /** Earlier versions of the app kept ids as texts. */
  questionID: number | string;
  answer?: SavedOption[];
  answers?: SavedOption[];
}

/** By position: the ids may have changed since. */
const mergeOptions = (options: QuestionOption[] = [], saved: SavedOption[] = []) =>
  options.map((option, index) => {
    const {checked, value} = saved[index] ?? {};
    return {...option, ...(checked !== undefined && {checked}), ...(value !== undefined && {value})};
  });

/** Puts a saved answer back into its question. */
export function formatUserAnswersQuestion(question: Question, text: string): Question {
  const saved = JSON.parse(text || '""') as SavedOption[] | SavedPart[] | '';
  if (!saved) return question;
  if (!question.subQuests?.length) return {...question, answers: mergeOptions(question.answers, saved as SavedOption[])};
  const subQuests = question.subQuests.map((sub) => {
    const part = (saved as SavedPart[]).find(({questionID}) => String(questionID) === String(sub.id));
    return part ? {...sub, answers: mergeOptions(sub.answers, part.answers ?? part.answer)} : sub;
  });
  return {...question, subQuests};
}

/** Notes the same on a question and on its sub-questions. */
export const mark = ({subQuests, ...question}: Question, notes: Partial<Question>): Question => ({
  ...question,
  ...notes,
  ...(subQuests && {subQuests: subQuests.map((sub) => ({...sub, ...notes}))}),
});

/** A question that was answered in an earlier practice shows its analysis, but one on a case only when no part is left to answer. */
export const withAnalysis = (question: Question): Question =>
  mark(question, {isAnalysisMode: question.isAnalysisMode || !question.subQuests?.some((sub) => sub.answers?.length && !getHasDone(sub))});
