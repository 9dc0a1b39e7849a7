import type {Question, QuestionOption} from '../../../services/questionRecords';
import type {studyPlanApi} from '../../../services/studyPlanApi';
import type {Letter} from '../../../shared/study/outbox';

export type HomeworkReport = Awaited<ReturnType<typeof studyPlanApi.getHomeworkReportQuestions>>;
export type ReportAnswers = Parameters<typeof studyPlanApi.postFinishHomeworkReport>[0]['answer'];

const optionsOf = ({answers}: Question): QuestionOption[] => answers ?? [];
const lettersOf = (question: Question, isIn: (option: QuestionOption) => boolean) =>
  optionsOf(question)
    .map((option, place) => (isIn(option) ? String.fromCharCode(65 + place) : ''))
    .join('');

export const chosenLetters = (question: Question): string => lettersOf(question, ({checked}) => Boolean(checked));
export const rightLetters = (question: Question): string => lettersOf(question, ({isTrue}) => isTrue === 1);

/** All right options and no others; a question without options can't be right. */
export const isRight = (question: Question): boolean =>
  optionsOf(question).length > 0 && optionsOf(question).every(({checked, isTrue}) => Boolean(checked) === (isTrue === 1));

/** The answers as the school keeps them: the chosen options whole. */
export const answersOf = (asked: Question[]): ReportAnswers =>
  Object.fromEntries(
    asked
      .filter(({id}) => id !== null && id !== undefined)
      .map((question) => {
        const chosen = optionsOf(question).filter(({checked}) => checked);
        return [question.id, {is_right: isRight(question), answer: JSON.stringify(chosen.map((option) => ({...option, checked: true})))}];
      }),
  );

/** A question with the answer that the school has kept of it. */
export function answeredAs(question: Question, kept?: {answer: string}): Question {
  let chosen: unknown;
  try {
    chosen = JSON.parse(kept?.answer ?? '');
  } catch {}
  // Earlier versions of the app kept them as texts.
  const ids = Array.isArray(chosen) ? (chosen as (QuestionOption | null)[]).map((option) => String(option?.id)) : [];
  return {...question, isDone: 1, answers: optionsOf(question).map((option) => ({...option, checked: ids.includes(String(option.id)) ? 1 : 0}))};
}

export const FINISHED = 1;

/** The practice as the student has finished it, also while the school has not heard of that. */
export function withUnsent(report: HomeworkReport, unsent: Letter[]): HomeworkReport {
  const own = unsent.flatMap((letter) => ('report' in letter ? [letter.report] : [])).find(({exercises_id: id}) => String(id) === String(report.exercises?.id));
  return own ? {...report, exercises: {...report.exercises, status: FINISHED, answer_map: own.answer}} : report;
}
