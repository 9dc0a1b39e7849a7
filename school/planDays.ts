/*
 * Works out what a student has to do on a day of his plan. groupsOn collects a maker for each
 * group, gives it an id by day and place, and the makers fill in progress from handed-in papers,
 * answers and watched lessons. tasksIn and tasksOn flatten the groups into what can be checked in.
 * No task is stored: a day yields the same ids again as long as its lives stay the same, and the
 * plan's turned and teachers refer to tasks and groups by those ids.
 */
import type {GivenPlanEvaluation} from '../src/services/eduApi.ts';
import type {StudyPlanStatus} from '../src/services/studyPlanApi.ts';
import type {PlanTask, PlanTaskGroup} from '../src/services/studyPlanRecords.ts';
import {notebook} from './bank/asked.ts';
import {questionsOn} from './bank/attempts.ts';
import {papers, points, questionsOf} from './bank/catalog.ts';
import {answered} from './bank/notebook.ts';
import {DAY, textOf, timeText} from './clock.ts';
import {teachers} from './data/catalogue.ts';
import {CLASS, COURSE, LIVE, SUBJECT, TEACHER} from './data/ids.ts';
import {materials} from './data/plan.ts';
import type {Asked} from './endpoint.ts';
import {courseOf, portraitOf} from './study/lessons.ts';
import {studyLive} from './study/liveRecords.ts';
import {lessonAbout} from './study/pointStudy.ts';
import {isOver, type Live} from './study/timetable.ts';

/** A student's plan. Its days follow from the class's lessons, lives and papers; kept is only what became of them. */
export interface StudyPlan {
  status: StudyPlanStatus;
  /**
   * Both ends belong to the plan. They are ISO dates, so they can be compared as text.
   */
  first: string;
  last: string;
  /** The day on which the school opened: it has a task of every kind. */
  today: string;
  /** Tasks that somebody has checked in, or taken back, since. */
  turned: Set<number>;
  /** The chosen teacher of a knowledge point, by the group of its tasks. */
  teachers: Map<number, number>;
  /** Days that were changed, and not looked at since. */
  changed: Set<string>;
  /**
   * Tells that a weekly report waits to be read; getStudySummary turns it off.
   */
  hasReport: boolean;
  evaluated: GivenPlanEvaluation[];
}

/**
 * A date without a time is read as UTC, so the division leaves no rest and dayAt gives the same
 * day back in any time zone.
 */
export const numberOf = (day: string): number => Date.parse(day) / DAY;
export const dayAt = (number: number): string => new Date(number * DAY).toISOString().slice(0, 10);
/**
 * Both ends are included, so days 20819 to 20821 are three. A last day before the first gives an
 * empty list.
 */
export const daysFrom = (first: string, last: string): string[] =>
  Array.from({length: Math.max(0, numberOf(last) - numberOf(first) + 1)}, (_, index) => dayAt(numberOf(first) + index));

/** A plan that began `before` days ago. */
export function newPlan({status = 10, before = 0} = {}): StudyPlan {
  const today = timeText().slice(0, 10);
  const from = (days: number) => dayAt(numberOf(today) + days);
  // Tomorrow and the day after start out as changed. A plan that begins today has no days behind
  // it and so no report.
  return {
    status: {status, appendStatus: 0, unAgreedArticleList: []},
    first: from(-before),
    last: from(44),
    today,
    turned: new Set(),
    teachers: new Map(),
    changed: new Set([from(1), from(2)]),
    hasReport: before > 0,
    evaluated: [],
  };
}

/** Student 1001 is in the middle of his plan, 1003 waits for his; the others have none. */
export const samplePlans = (): Record<string, StudyPlan> => ({1001: newPlan({before: 58}), 1003: newPlan({status: 5})});

/** So many days ago the student left out the recorded lesson. */
const leftOut = [1, 3, 8, 20, 45];
const {accounting, law} = SUBJECT;
const recordTeachers = [TEACHER.accounting, TEACHER.intermediate, TEACHER.training];
/**
 * Goes round the list: number 7 of 3 entries takes index 1, and the next day the next entry. The
 * list must not be empty, or the result is undefined despite its type.
 */
const pick = <One>(all: readonly One[], number: number): One => all[number % all.length]!;

/** What a student has to do on a day, in groups. A task's id holds its day: 2081903 is the third of day 20819. */
export function groupsOn(asked: Asked, plan: StudyPlan, day: string): PlanTaskGroup[] {
  if (day < plan.first || day > plan.last) return [];
  const number = numberOf(day);
  // 0 is Sunday, as day 0 was a Thursday. Day 20819 gives 20823 % 7 = 5, a Friday.
  const weekday = (number + 4) % 7;
  const isToday = day === plan.today;
  const isLeftOut = leftOut.includes(numberOf(plan.today) - number);
  // By default a task before plan.today is checked, except the one ending in 02 on a left-out day,
  // and later tasks are open. An id in turned reverses that: a past task is open again, a later
  // one is checked.
  const isChecked = (id: number) => (day < plan.today && !(isLeftOut && id % 100 === 2)) !== plan.turned.has(id);
  // The same default without turned, so taking a check-in back opens a task but leaves its
  // progress at 100.
  const wasDone = (id: number) => day < plan.today && !(isLeftOut && id % 100 === 2);
  const watchedShare = (id: number) =>
    asked.state.watched.findLast(({uid, lessonID}) => uid === asked.student?.info.uid && lessonID === id)?.progress ?? 0;

  // facts is spread first, so the id, the check and the full progress of a done task win over it.
  const task = (id: number, facts: Omit<PlanTask, 'id' | 'isChecked' | 'isMustLearn'>): PlanTask => ({
    ...facts,
    id,
    studyProgress: wasDone(id) ? 100 : facts.studyProgress,
    isChecked: isChecked(id) ? 1 : 0,
    isMustLearn: facts.resourceType === 2 ? 0 : 1,
  });
  const paper = (id: number, resourceType: 4 | 6, paperID: number, isHeld = false): PlanTask => {
    const {name, subjectID, answerType, parts} = papers.get(paperID)!;
    // The newest record counts. 15 right of 20 done gives 75, and Math.max keeps a sheet with
    // nothing done from dividing by 0.
    const record = asked.state.bank.handedIn.findLast((each) => each.uid === asked.student?.info.uid && each.paperID === paperID);
    return task(id, {
      resourceType,
      resourceID: paperID,
      jumpID: subjectID,
      name,
      info: `共 ${questionsOn({parts}).length} 题`,
      studyProgress: record ? 100 : 0,
      answerType,
      disabled: isHeld ? 1 : 0,
      homework_accuracy: record ? Math.round((record.sheet.result.yesNum * 100) / Math.max(1, record.sheet.result.doneNum)) : 80,
    });
  };

  const knowledge = (id: number, subjectID: number, courseID: number): PlanTaskGroup => {
    // The day's number moves on by one a day, so the subject's points take turns and start again
    // after the last.
    const point = pick(points.filter((each) => each.subjectID === subjectID), number);
    const lesson = lessonAbout(courseOf(courseID), point)!;
    const questions = questionsOf(subjectID).filter(({knowledgeID}) => knowledgeID === point.id);
    const done = questions.filter(({question}) => answered(notebook(asked), question.id).verdict !== 'undone').length;
    // The group's own isChecked stays 0, as its two children are what is checked in. Its id is the
    // key in plan.teachers, so a chosen teacher holds for the group of this day alone.
    return {
      id,
      type: 'knowledge',
      isChecked: 0,
      knowledgeInfo: {
        subjectName: subjectID === law ? '经济法基础' : '初级会计实务',
        name: point.name,
        weight: point.importance,
        recordTeacherList: recordTeachers.map((teacherID) => {
          const teacher = teachers.find((each) => each.id === teacherID)!;
          return {id: teacherID, name: teacher.name, avatar: portraitOf(teacher, asked.root)};
        }),
        recordTeacherID: plan.teachers.get(id) ?? TEACHER.accounting,
        recordTeacherSelectType: plan.teachers.has(id) ? '上次选择' : '常用老师',
      },
      children: [
        task(id + 1, {
          resourceType: 1,
          resourceID: point.id,
          jumpID: subjectID,
          name: `${point.name} 专项练习`,
          info: `共 ${questions.length} 题`,
          studyProgress: questions.length ? Math.round((done * 100) / questions.length) : 0,
        }),
        task(id + 2, {
          resourceType: 2,
          resourceID: lesson.id,
          jumpID: courseID,
          serviceClassroomID: 100 + CLASS,
          name: lesson.title,
          info: `第 ${lesson.number} 讲 · ${Math.round(lesson.duration / 60)} 分钟`,
          studyProgress: watchedShare(lesson.id),
        }),
      ],
    };
  };

  const live = (id: number, held: Live): PlanTaskGroup => {
    const record = studyLive(asked, held);
    const hasHomework = held.lessonID % 2 === 0;
    // The live itself has the group's id and its homework the next one. A lesson with an even id
    // has homework, which is listed but disabled until the live is over.
    return {
      id,
      type: 'live',
      isChecked: isChecked(id) ? 1 : 0,
      subjectName: '直播课',
      liveInfo: {
        ...record,
        startTime: textOf(held.start),
        endTime: textOf(held.end),
        info: `${record.nickname} · 2 小时`,
        status: isOver(held) ? 3 : 1,
        studyProgress: wasDone(id) ? 100 : watchedShare(held.lessonID),
        isMustLearn: 1,
      },
      // Homework is set after the live.
      children: hasHomework ? [paper(id + 1, 4, courseOf(held.courseID).subjectID! * 100 + (isToday ? 64 : 61), !isOver(held))] : [],
    };
  };

  const material = (id: number): PlanTaskGroup => ({
    id,
    type: 'material',
    isChecked: isChecked(id) ? 1 : 0,
    subjectName: '学习资料',
    materialInfo: {...pick(materials, number), studyProgress: wasDone(id) ? 100 : 0, isMustLearn: 0},
  });
  // Saturdays lie 7 days apart and 7 % 3 is 1, so the three papers take turns: day 20820 takes 2
  // and day 20827 takes 11.
  const exam = (id: number): PlanTaskGroup => ({
    id,
    type: 'examMock',
    isChecked: 0,
    subjectName: '阶段测试',
    children: [paper(id + 1, 6, accounting * 100 + (isToday ? 1 : pick([2, 11, 12], number)))],
  });

  // Functions are collected instead of groups, because an id needs the group's place in the day.
  const makers: ((id: number) => PlanTaskGroup)[] = [];
  // Knowledge has to come first, so that its lesson ends in 02, the ending that isChecked looks
  // for. A left-out day gets it at the weekend too, or it would have no lesson to leave out.
  if (isToday || isLeftOut || [1, 3, 5].includes(weekday)) makers.push((id) => knowledge(id, accounting, COURSE.accounting));
  else if ([2, 4].includes(weekday)) makers.push((id) => knowledge(id, law, COURSE.law));
  for (const held of livesOn(asked, day, isToday)) makers.push((id) => live(id, held));
  if (isToday || weekday === 2) makers.push(material);
  if (isToday || weekday === 6) makers.push(exam);
  // On day 20819 the second group is 2081910 and its first child 2081911. That leaves room for ten
  // groups a day with up to nine children; an eleventh would take ids of the next day, and a
  // check-in finds its day by dividing the id by 100.
  const groups = makers.map((make, place) => make(number * 100 + place * 10));
  // Several lives stand under one heading.
  return groups.map((group, place) => (group.subjectName === groups[place - 1]?.subjectName ? {...group, subjectName: ''} : group));
}

/** The first day also has the running live, the next one, and a replay. */
function livesOn({state}: Asked, day: string, isToday: boolean): Live[] {
  const shown: number[] = [LIVE.over, LIVE.running, LIVE.soon];
  const own = state.lives.filter(({courseID}) => courseID === COURSE.accountingLive || courseID === COURSE.lawLive);
  if (isToday) return own.filter(({id}) => shown.includes(id));
  // The running live and the next one belong to the opening day and are left out of the day on
  // which they start. LIVE.over is still listed on its own day.
  return own.filter(({id, start}) => textOf(start).startsWith(day) && ![LIVE.running, LIVE.soon].includes(id as never));
}

/** What can be checked in: the live or the material itself, and what belongs to a group. */
export interface Checkable {
  id: number;
  isChecked: boolean;
  resourceType: number;
  /**
   * Absent for a live or a material, which is checked in as a whole group.
   */
  task?: PlanTask;
}
/**
 * A live counts beside its homework and so can give two entries. The numbers 3 and 7 are set here
 * because such a group has no resourceType of its own.
 */
export const tasksIn = ({id, type, isChecked, children = []}: PlanTaskGroup): Checkable[] => [
  ...(type === 'live' || type === 'material' ? [{id, isChecked: Boolean(isChecked), resourceType: type === 'live' ? 3 : 7}] : []),
  ...children.map((task) => ({id: task.id, isChecked: Boolean(task.isChecked), resourceType: task.resourceType, task})),
];
export const tasksOn = (asked: Asked, plan: StudyPlan, day: string): Checkable[] => groupsOn(asked, plan, day).flatMap(tasksIn);
