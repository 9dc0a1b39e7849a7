import {ExamType} from '../../../../services/examEnums';
import {Entry, Mode} from '../../../../services/questionEnums';
import type {DoQuestionParams} from '../../params';

type Opened = Pick<DoQuestionParams, 'entry' | 'startPracticingMode' | 'type' | '_type'>;

const isOneOf =
  (...entries: string[]) =>
  ({entry}: Pick<Opened, 'entry'>): boolean =>
    entries.includes(entry);

/** A paper, sat or practised. */
export const isPaper = isOneOf(Entry.ExamMock, Entry.ClassHomework, Entry.StudyTest, Entry.QuestionDay);
/** A paper with a timer that is handed in as a whole. */
export const isSat = (params: Opened): boolean => isPaper(params) && !params.startPracticingMode;
/** The papers without notes, clearing and the answer switch; a placement test is none of them. */
export const isExamEntry = isOneOf(Entry.ExamMock, Entry.ClassHomework, Entry.QuestionDay);
/** The papers that another device may take over. */
export const isWatched = isOneOf(Entry.ExamMock, Entry.ClassHomework);
/** A handed-in paper. */
export const isRecord = isOneOf(Entry.ExamMockRecord, Entry.ClassHomeworkRecord, Entry.QuestionDayRecord);

/** Each question is answered afresh, whatever was answered before. */
export const isAnew = (params: DoQuestionParams): boolean =>
  params.mode === Mode.WrongTopic || params.entry === Entry.QuestionDay || Boolean(isPaper(params) && params.isReset);

const isHomeworkEntry = isOneOf(Entry.ClassHomework, Entry.ClassHomeworkRecord);
export const isHomework = (params: Opened): boolean =>
  isHomeworkEntry(params) || [params.type, params._type].some((type) => Number(type) === ExamType.Homework);

/** Opens the paper of a record once more. */
export const redoParams = (params: DoQuestionParams): DoQuestionParams => ({
  id: Number(params.examId),
  entry: isHomework(params) ? Entry.ClassHomework : Entry.ExamMock,
  subjectID: params.subjectID,
  isReset: true,
});
