/*
 * Serves the daily practice: its subjects, the paper of a day, the handed-in record and the
 * figures around it. A subject and a day together make a paper's id, and by that id the student's
 * record is found again, so there is no separate list of days done. The status and the share
 * figures both go through ofCategory, while the paper and its report use paperOfDay. Without a day
 * in the query, today is meant.
 */
import type {DailyTypeTally, ExamPaper, ExamRecordDetail} from '../src/services/questionRecords.ts';
import type {DailyPracticeStatus, DailyShareStats, DailySubject, GradeReport} from '../src/services/tikuRecords.ts';
import {questionsOn, type HandedIn} from './bank/attempts.ts';
import {examOfCategory, points, questions, subjects} from './bank/catalog.ts';
import {classScores} from './bank/classmates.ts';
import {dailyPaper, dailyPaperID, dailySubjects, dayOfDaily, isDaily, subjectOfDaily} from './bank/daily.ts';
import {timeText} from './clock.ts';
import {EXAM} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {beginExam, handIn, ownRecords, recordDetail} from './papers.ts';

/** A category's newest subjects that have a daily practice. */
function offered(category?: string): DailySubject[] {
  // A missing or unknown category falls back to EXAM.junior.
  const all = dailySubjects(examOfCategory[category ?? ''] ?? EXAM.junior);
  // Without subjects the maximum is -Infinity, and the answer is an empty list.
  const newest = Math.max(...all.map(({year}) => Number(year)));
  return all.filter(({year}) => year === newest).map(({id, name}) => ({subject_id: id, subject_name: name}));
}

/**
 * Here examId carries the number of a subject, whereas in ofCategory the same name carries a
 * category.
 */
const paperOfDay = ({query}: Asked) => dailyPaper(dailyPaperID(Number(query.examId), query.day ?? timeText()));
function recordOfDay(asked: Asked): HandedIn {
  const {id} = paperOfDay(asked);
  return ownRecords(asked).find(({paperID}) => paperID === id) ?? refuse(404, '当天还没有练习记录');
}

/**
 * The lower bound of 1 keeps an empty sheet from dividing by zero; 8 right of 10 give 0.8.
 */
const rightRate = ({sheet: {result}}: HandedIn) => result.yesNum / Math.max(result.questNum, 1);
const percent = (rate: number) => `${Math.round(rate * 100)}%`;

/** What the student did of a category: with a subject of that one alone. */
function ofCategory(asked: Asked): {paperID: number; own: HandedIn[]; record?: HandedIn} {
  const {examId, subjectId, day = timeText()} = asked.query;
  // A missing subjectId becomes NaN and a 0 is falsy too, so both fall back to the first subject
  // offered, or to 0 when there is none.
  const chosen = Number(subjectId) || (offered(examId)[0]?.subject_id ?? 0);
  const exam = subjects.find(({id}) => id === chosen)?.parentID;
  // Takes in the daily papers of all subjects under the same parent, so practice in a sister
  // subject counts towards the days as well.
  const own = ownRecords(asked).filter(
    ({paperID}) => isDaily(paperID) && subjects.some(({id, parentID}) => id === subjectOfDaily(paperID) && parentID === exam),
  );
  const paperID = dailyPaperID(chosen, day);
  // Unlike own, the record belongs to just this subject and day; it is undefined until the paper
  // is handed in.
  return {paperID, own, record: own.find((handedIn) => handedIn.paperID === paperID)};
}
/**
 * Two subjects practised on the same day count as one day.
 */
const daysOf = (own: HandedIn[]) => new Set(own.map(({paperID}) => dayOfDaily(paperID))).size;

/** Ten questions a day. */
export const questionDay: Endpoints = {
  'GET /api/v1/questionDayV2/examSubject': ({query}): DailySubject[] => offered(query.cid),
  'GET /api/v1/questionDayV2/info': (asked): ExamPaper => beginExam(asked, paperOfDay(asked)),
  'GET /api/v1/questionDayV2/getRecord': (asked): ExamRecordDetail => recordDetail(asked, paperOfDay(asked), recordOfDay(asked)),
  'POST /api/v1/questionDayV2/:id/record': (asked): number => handIn(asked, dailyPaper(asked.body.examInfo.examID)),
  'GET /api/v1/questionDayV2/isAddRecord'(asked): DailyPracticeStatus {
    const {paperID, own, record} = ofCategory(asked);
    // The key must match the one setRemind writes: uid, a space, then the id, which comes from the
    // path there and from examId here.
    const reminder = asked.state.bank.reminders[`${asked.student?.info.uid} ${asked.query.examId}`];
    const scores = classScores(questionsOn(dailyPaper(paperID)));
    // The scores are out of 100 while percent takes a fraction, hence the second division: an
    // average of 72 becomes 0.72 and then 72%. The student himself adds one to person once he has
    // a record.
    return {
      totalDays: daysOf(own),
      isAdd: Boolean(record),
      isRemind: reminder?.status ?? 2,
      setRemind: reminder?.time ?? '',
      person: scores.length - (paperID % 90) + (record ? 1 : 0),
      isFinish: record ? 1 : 0,
      rightRate: percent(record ? rightRate(record) : 0),
      avgRightRate: percent(scores.reduce((sum, score) => sum + score, 0) / scores.length / 100),
    };
  },
  'GET /api/v1/questionDayV2/report'(asked): GradeReport {
    const record = recordOfDay(asked);
    const tallies = record.sheet.part.map(({partInfo, state}): DailyTypeTally => {
      // Unanswered questions count as neither: with 8 done and 6 right, 2 are wrong, however many
      // the part holds.
      return {question_type: partInfo.id, right: state.yesNum, wrong: state.doneNum - state.yesNum};
    });
    // A description kept with the sheet goes before the tallies. The rate is sent as a number such
    // as 0.8, despite the name of its field.
    return {info: record.sheet.descJson ?? JSON.stringify(tallies), rightRateStr: rightRate(record)};
  },
  'POST /api/v1/questionDayV2/:id/setRemind'(asked) {
    const {status, remindTime} = asked.body;
    asked.state.bank.reminders[`${signedIn(asked).info.uid} ${asked.path.id}`] = {status, time: remindTime};
  },
  'GET /api/v1/questionDayV2/shareConfig'(asked): DailyShareStats {
    const {paperID, own, record} = ofCategory(asked);
    const scores = classScores(questionsOn(dailyPaper(paperID)));
    // Before the practice is handed in, the figures show ten questions and zeros.
    const {questNum = 10, yesNum = 0, doneNum = 0, userScore = 0} = record?.sheet.result ?? {};
    // defeatRate is a fraction, and only lower scores count: 10 of 40 below the student's give
    // 0.25, and equal ones add nothing.
    return {
      clockInNum: daysOf(own),
      defeatRate: scores.filter((score) => score < userScore).length / scores.length,
      questionNum: questNum,
      right: yesNum,
      wrong: doneNum - yesNum,
      answerTime: record?.sheet.state.answerTime ?? 0,
    };
  },
  'GET /api/v1/questionDayV2/getKnowledge'({query}): {name: string}[] {
    // The subject comes from subjectId here, not from examId as in paperOfDay.
    const today = questionsOn(dailyPaper(dailyPaperID(Number(query.subjectId), query.day ?? timeText())));
    // This asked is a set of knowledge ids, not the request. Questions that share a point leave
    // one entry.
    const asked = new Set(today.map(({id}) => questions.get(id)?.knowledgeID));
    return points.filter(({id}) => asked.has(id)).map(({name}) => ({name}));
  },
};
