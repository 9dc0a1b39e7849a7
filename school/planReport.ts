/*
 * Sums up a student's week of plan tasks for the report. The tasks of each day are gathered first,
 * and nearly all figures are then filtered or added up from that one list; the change also needs
 * the week before, and the longest run needs every day since the plan began. Nothing is stored, so
 * a later call counts again from the check-ins.
 */
import type {StudySummary} from '../src/services/studyPlanRecords.ts';
import {questionsOn} from './bank/attempts.ts';
import {papers, questionsOf} from './bank/catalog.ts';
import {encouragements} from './data/plan.ts';
import type {Asked} from './endpoint.ts';
import {dayAt, daysFrom, numberOf, tasksOn, type Checkable, type StudyPlan} from './planDays.ts';
import {lessonOf} from './study/lessons.ts';

const LIVE_SECONDS = 7200;
const count = (tasks: Checkable[]) => tasks.filter(({isChecked}) => isChecked).length;
/**
 * A whole percentage: 5 of 7 tasks give 71. A list without tasks gives 0 instead of dividing by
 * zero.
 */
const share = (tasks: Checkable[]) => (tasks.length ? Math.round((count(tasks) * 100) / tasks.length) : 0);
const sum = (all: number[]) => all.reduce((total, one) => total + one, 0);

/** The longest run of plan days on which something was checked in; days of rest don't break it. */
function longestRun(days: Checkable[][]): number {
  let [run, longest] = [0, 0];
  // Days without tasks are dropped first, so checked, rest, checked, missed, checked gives a
  // longest run of 2.
  for (const tasks of days.filter(({length}) => length > 0)) {
    run = count(tasks) ? run + 1 : 0;
    longest = Math.max(longest, run);
  }
  return longest;
}

const questionsIn = ({task, resourceType}: Checkable): number => {
  if (!task) return 0;
  // For type 1 the jumpID picks the set of questions and the resourceID the knowledge point within
  // it.
  if (resourceType === 1) return questionsOf(task.jumpID).filter(({knowledgeID}) => knowledgeID === task.resourceID).length;
  // The paper of a type 4 task must be in the catalog, as a missing one is not caught here. Other
  // types count no questions.
  return resourceType === 4 ? questionsOn(papers.get(task.resourceID)!).length : 0;
};

/** The report of the week that ends on a Sunday, counted from its check-ins. */
export function summaryOf(asked: Asked, plan: StudyPlan, endDate: string): StudySummary {
  const weekFrom = (first: number) => daysFrom(dayAt(first), dayAt(first + 6)).map((day) => tasksOn(asked, plan, day));
  // With n as the number of the end date, this week runs from n - 6 to n and the one before from n
  // - 13 to n - 7.
  const week = weekFrom(numberOf(endDate) - 6);
  const tasks = week.flat();
  const done = tasks.filter(({isChecked}) => isChecked);
  const ofType = (type: number, all = done) => all.filter(({resourceType}) => resourceType === type);
  // A difference in points, not a ratio: 71 after 50 is shown as +21%, and a fall brings its own
  // minus sign.
  const change = share(tasks) - share(weekFrom(numberOf(endDate) - 13).flat());
  return {
    overview: {
      checkedNum: done.length,
      targetNum: tasks.length,
      checkedRatio: `${share(tasks)}%`,
      checkedRatioChanged: `${change > 0 ? '+' : ''}${change}%`,
      maxContinuousNum: longestRun(daysFrom(plan.first, endDate).map((day) => tasksOn(asked, plan, day))),
      finishedQuestionNum: sum(done.map(questionsIn)),
      finishedExamMockNum: ofType(6).length,
      liveWatchTime: ofType(3).length * LIVE_SECONDS,
      videoWatchTime: sum(ofType(2).map(({task}) => lessonOf(task?.resourceID).duration)),
    },
    dailyCheckedNumList: week.map((all, index) => ({date: `周${'一二三四五六日'.charAt(index)}`, checkedNum: count(all)})),
    checkedNumListGroupByType: [3, 4, 2, 1, 6]
      .map((type) => ({resourceType: type, checkedNum: ofType(type).length, targetNum: ofType(type, tasks).length}))
      .filter(({targetNum}) => targetNum > 0),
    encourageText: encouragements[numberOf(endDate) % encouragements.length]!,
  };
}
