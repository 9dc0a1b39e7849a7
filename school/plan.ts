/*
 * Serves a student's running study plan: calendar, daily tasks, check-ins, weekly report, PDF,
 * class progress and the judgement at the end. Handlers that show the plan's days first pass
 * planOf, which refuses unless the plan runs, and then have the groups of a day worked out afresh
 * by groupsOn. What lasts stands on the StudyPlan itself, in turned, teachers, changed, hasReport
 * and evaluated, which handlers alter in place. Reading can alter it too: opening a changed day or
 * a report takes its mark away.
 */
import {Buffer} from 'node:buffer';

import type {EvaluatePlanTemplate, GivenPlanEvaluation, PlanEvaluateInfo} from '../src/services/eduApi.ts';
import type {StudyPlanStatus} from '../src/services/studyPlanApi.ts';
import type {PlanListDay, StudySummary, StudyTaskList, UnCheckTaskSection} from '../src/services/studyPlanRecords.ts';
import type {StudyProgressOverview} from '../src/services/studyProgressApi.ts';
import type {Named} from '../src/services/userApi.ts';
import {subjects} from './bank/catalog.ts';
import {timeText} from './clock.ts';
import {classes, teachers, type StudyClass} from './data/catalogue.ts';
import {CATEGORY, TEACHER} from './data/ids.ts';
import {encouragements} from './data/plan.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {dayAt, daysFrom, groupsOn, numberOf, tasksIn, tasksOn, type StudyPlan} from './planDays.ts';
import {pdfOf} from './planPdf.ts';
import {summaryOf} from './planReport.ts';
import {courseOf, lessonOf, portraitOf} from './study/lessons.ts';
import {classesOf} from './study/owned.ts';
import {studyCourse} from './study/progress.ts';

const today = () => timeText().slice(0, 10);
/**
 * Status 10 is the one that counts as running. A plan with another status ends in the same 404 as
 * no plan at all.
 */
const planOf = (asked: Asked): StudyPlan => {
  const plan = asked.state.plans[signedIn(asked).info.uid];
  return plan?.status.status === 10 ? plan : refuse(404, '还没有学习计划');
};

/** A status that was set for the whole school goes before the student's own. */
export const planStatusOf = ({state, student}: Asked): StudyPlanStatus => {
  // One of the two numbers being other than 0 is enough for the school's status to win. Otherwise
  // the student's own is taken, and somebody without a plan gets the school's object with its
  // zeros.
  const isSet = state.studyPlan.status || state.studyPlan.appendStatus;
  return (!isSet && state.plans[student?.info.uid ?? '']?.status) || state.studyPlan;
};

/** Days of the past with something left to do. */
function openDays(asked: Asked, plan: StudyPlan, from = plan.first): UnCheckTaskSection[] {
  // The range is cut to the plan's start and stops at yesterday, so a plan that began today yields
  // no days. A group with one open task is kept whole, its checked tasks included, which is why
  // getUnCheckTaskNum filters once more.
  return daysFrom(from < plan.first ? plan.first : from, dayAt(numberOf(today()) - 1))
    .map((planDate) => ({
      planDate,
      taskCombinationList: groupsOn(asked, plan, planDate).filter((group) => tasksIn(group).some(({isChecked}) => !isChecked)),
    }))
    .filter(({taskCombinationList}) => taskCombinationList.length > 0);
}
const DAYS_A_PAGE = 3;

function listOf(asked: Asked, plan: StudyPlan, start: string, end: string): PlanListDay[] {
  // The dates are compared as text, which works for full ISO dates. The span need only touch the
  // plan: days outside it have no groups and fall out in the last filter. An empty end sorts
  // before the plan's first day and is refused.
  if (!/^\d{4}-\d\d-\d\d$/.test(start) || end < plan.first || start > plan.last) refuse(404, '这段时间没有学习计划');
  // A live's info is its time of day, cut from startTime; other groups get an empty text. An exam
  // group has none of the three infos, so its name falls back to subjectName.
  return daysFrom(start, end)
    .map((date) => ({
      date,
      taskList: groupsOn(asked, plan, date).map(({id, type, isChecked, liveInfo, knowledgeInfo, materialInfo, subjectName = '', children = []}) => ({
        id,
        type,
        isChecked,
        name: liveInfo?.lessonTitle ?? knowledgeInfo?.name ?? materialInfo?.name ?? subjectName,
        info: liveInfo?.startTime?.slice(11, 16) ?? '',
        children: children.map((task) => ({id: task.id, resourceType: task.resourceType, isChecked: task.isChecked, resourceName: task.name})),
      })),
    }))
    .filter(({taskList}) => taskList.length > 0);
}

/** The school draws a page of its site as a PDF, for who is named by the token in the page's address. */
function drawPdf(asked: Asked): Response {
  // A plus sign of the code arrives as a blank.
  const page = new URL(Buffer.from((asked.query.url ?? '').replaceAll(' ', '+'), 'base64').toString());
  const {start = '', end = '', token = ''} = Object.fromEntries(page.searchParams);
  // The token leads to a uid and the uid to a student. An unknown token leads to nobody, and so to
  // the 403.
  const student = asked.state.students.find(({info}) => info.uid === asked.state.tokens[token]);
  if (page.origin !== asked.root || !student) return new Response('', {status: 403});
  // The plan wanted is that of the student named by the token, not of whoever sent the request, so
  // planOf and listOf get a copy of the request with the student exchanged.
  const who = {...asked, student};
  // Day 0 of the count was a Thursday, so adding 4 makes 0 a Sunday, the first sign of the text;
  // day 20819 gives 5, a Friday. Lives and materials get a line of their own because they are
  // tasks themselves, while other groups show just their children.
  const days = listOf(who, planOf(who), start, end).flatMap(({date, taskList}) => [
    {text: `${date}  周${'日一二三四五六'.charAt((numberOf(date) + 4) % 7)}`, isTitle: true},
    ...taskList.flatMap(({name, type, children = []}) => [
      ...(type === 'live' || type === 'material' ? [{text: name}] : []),
      ...children.map(({resourceName, isChecked}) => ({text: `${isChecked ? '✓' : '○'} ${resourceName}`})),
    ]),
  ]);
  const title = {text: `${student.info.nickname}的学习计划  ${start} 至 ${end}`, isTitle: true};
  return new Response(pdfOf([title, ...days]) as BodyInit, {headers: {'content-type': 'application/pdf'}});
}

const managed = (asked: Asked): StudyClass[] => classesOf({...asked, student: signedIn(asked)}).filter(({isManaged}) => isManaged);
/**
 * Class 3 has the service number 103. groupsOn writes serviceClassroomID by the same rule, so the
 * two have to change together.
 */
const serviceClass = ({id}: StudyClass) => 100 + id;

function progress(asked: Asked): StudyProgressOverview {
  // Looks among the student's own managed classes, so the number of another class ends in a 404.
  const one = managed(asked).find((each) => serviceClass(each) === Number(asked.query.classroomID)) ?? refuse(404, '班级不存在');
  const list = subjects
    .filter(({id, year}) => one.subjects.includes(id) && Number(year) === Number(asked.query.examYear))
    .map(({id, name}) => {
      const taught = one.courses.map(courseOf).filter((course) => course.subjectID === id);
      const own = taught.map((course) => studyCourse(asked, course));
      // Sums one figure over the student's courses in this subject. The progress below is weighted
      // by lessons: 10 lessons at 50 and 30 at 90 give (500 + 2700) / 40 = 80, where a plain mean
      // would say 70.
      const total = (pick: (course: (typeof own)[number]) => number) => own.reduce((sum, course) => sum + pick(course), 0);
      const [must, more] = [total((course) => course.mustLearnLessonNum), total((course) => course.selectLearnLessonNum)];
      return {
        id,
        name,
        courseOverviewList: [
          {isMustLearn: 1 as const, count: must, actualCount: must, studyProgress: total((course) => course.mustLearnStudyProgress * course.mustLearnLessonNum) / must},
          {isMustLearn: 0 as const, count: more, actualCount: more, studyProgress: total((course) => course.selectLearnStudyProgress * course.selectLearnLessonNum) / more},
        ],
      };
    });
  return {list, statisticEndTime: `${today()} 09:00:00`};
}

/** The plan that ends with the class, to be judged then. */
function templates(asked: Asked): EvaluatePlanTemplate[] {
  // Read without planOf, which would refuse: a student whose plan does not run has nothing to
  // judge and gets an empty list.
  const plan = asked.state.plans[signedIn(asked).info.uid];
  if (plan?.status.status !== 10) return [];
  const teacher = teachers.find(({id}) => id === TEACHER.head)!;
  // evaluateStatus turns from 1 to 2 once evaluated holds an entry for this template, which
  // addPlanEvaluateInfo puts there.
  return [
    {
      templateId: 1,
      teacherId: teacher.id,
      teacherName: teacher.name,
      teacherAvatar: portraitOf(teacher, asked.root),
      examTypeId: CATEGORY.junior,
      examTypeName: '初级会计职称',
      evaluateStatus: plan.evaluated.some(({templateId}) => templateId === 1) ? 2 : 1,
      endDate: `${plan.last} 23:59:59`,
    },
  ];
}

/** The running study plan: its days, check-ins and reports. */
export const plan: Endpoints = {
  'GET /api/v1/edu/studyPlan/getStudyPlanMonthCalendarInfo'(asked) {
    const own = planOf(asked);
    const {month = today().slice(0, 7)} = asked.query;
    // Day 31 is asked for in every month. Node reads the 31st of April as 1 May, and the filter
    // drops the days that ran over.
    const days = daysFrom(`${month}-01`, `${month}-31`.slice(0, 10)).filter((day) => day.startsWith(month));
    // Days without tasks have to go first, since every is true for an empty list and they would
    // count as fully checked.
    const planned = days.filter((day) => tasksOn(asked, own, day).length > 0);
    return {
      startMonth: own.first.slice(0, 7),
      endMonth: own.last.slice(0, 7),
      hasPlanDays: planned,
      fullCheckedDays: planned.filter((day) => tasksOn(asked, own, day).every(({isChecked}) => isChecked)),
      recentUpdateDays: days.filter((day) => own.changed.has(day)),
      hasStudyWeekReport: own.hasReport,
    };
  },
  'GET /api/v1/edu/studyPlan/getStudyPlanDayCalendarInfo'(asked): {encourageText: string} {
    planOf(asked);
    // The day's number picks the text, so a day keeps its text from call to call. With 10 texts,
    // day 20819 takes index 9.
    return {encourageText: encouragements[numberOf(asked.query.day ?? today()) % encouragements.length]!};
  },
  'GET /api/v1/edu/studyPlan/getStudyTaskList'(asked): StudyTaskList {
    const own = planOf(asked);
    const {date = today()} = asked.query;
    // Who opens a changed day has seen what is new in its month.
    if (own.changed.has(date)) own.changed = new Set([...own.changed].filter((day) => day.slice(0, 7) !== date.slice(0, 7)));
    // Goes by the tasks and not by the group's own isChecked, which is 0 for knowledge and exam
    // groups whatever their tasks say.
    const list = groupsOn(asked, own, date).map((group) => ({...group, hasFinished: tasksIn(group).every(({isChecked}) => isChecked) ? 1 : 0}) as const);
    const tasks = list.flatMap(tasksIn);
    return {list, checkedNum: tasks.filter(({isChecked}) => isChecked).length, targetNum: tasks.length};
  },
  'GET /api/v1/edu/studyPlan/getWeekStudyPlanList'(asked): {list: PlanListDay[]} {
    const {start = '', end = ''} = asked.query;
    return {list: listOf(asked, planOf(asked), start, end)};
  },
  'GET /api/v1/edu/studyPlan/getStudySummary'(asked): StudySummary {
    const own = planOf(asked);
    const {endDate = today()} = asked.query;
    if (endDate < own.first) refuse(404, '周报还未生成');
    // Comes after the check of the date, so a refused request does not use up the mark of a new
    // report.
    own.hasReport = false;
    return summaryOf(asked, own, endDate);
  },
  'GET /api/v1/edu/studyPlan/getCheckInConfirmMessage'(asked) {
    const id = Number(asked.query.id);
    // The id holds the day: 2081902 / 100 rounds down to 20819, so the tasks of one day have to be
    // built and not those of the whole plan.
    const task = tasksOn(asked, planOf(asked), dayAt(Math.floor(id / 100))).find((each) => each.id === id)?.task;
    // A lesson below 80 is the one case that asks for confirmation. A live, a material or an
    // unknown id has no task here, so its resourceType is undefined and it passes with empty
    // texts.
    const isEnough = task?.resourceType !== 2 || task.studyProgress >= 80;
    if (isEnough) return {message: '', targetProgress: '', watchDuration: '', totalDuration: ''};
    const {duration} = lessonOf(task.resourceID);
    const minutes = (seconds: number) => `${Math.round(seconds / 60)}分钟`;
    // A lesson of 2400 seconds watched to 50 percent shows 20 minutes out of 40.
    return {
      message: '这节课的学习进度还没有达到{targetProgress}，确认打卡吗？',
      targetProgress: '80%',
      watchDuration: minutes((duration * task.studyProgress) / 100),
      totalDuration: minutes(duration),
    };
  },
  'POST /api/v1/edu/studyPlan/setStudyPlanTaskCheckStatus'(asked) {
    const own = planOf(asked);
    const {id, isChecked} = asked.body;
    const task = tasksOn(asked, own, dayAt(Math.floor(id / 100))).find((each) => each.id === id) ?? refuse(404, '任务不存在');
    // The next line flips the state, so a repeated request with the same wish has to stop here or
    // it would undo the first.
    if (task.isChecked === isChecked) return;
    // turned holds the departures from a task's default. Taking back a past task adds its id;
    // checking it in again finds the id and deletes it.
    if (!own.turned.delete(id)) own.turned.add(id);
  },
  'POST /api/v1/edu/studyPlan/changeKnowledgeTeacher': (asked) =>
    void planOf(asked).teachers.set(asked.body.id, asked.body.recordTeacherID),

  'GET /api/v1/edu/studyPlan/getUnCheckTaskNum': (asked): number =>
    openDays(asked, planOf(asked)).flatMap(({taskCombinationList}) => taskCombinationList.flatMap(tasksIn)).filter(({isChecked}) => !isChecked).length,
  'GET /api/v1/edu/studyPlan/getUnCheckTask'(asked): UnCheckTaskSection[] {
    // A page is three days with something open, not three calendar days. Without a startDate it
    // begins at the plan's first day.
    return openDays(asked, planOf(asked), asked.query.startDate).slice(0, DAYS_A_PAGE);
  },

  'GET /papi/v1/pdf/generatePDFByUrl': drawPdf,
  'GET /onlineConfigurationFile/:film': () => new Response(null, {status: 302, headers: {location: '/static/video/lesson.mp4'}}),

  'GET /api/v1/edu/serviceClassroom/getUserServiceClassroomList': (asked): {list: Named[]} => ({
    list: managed(asked).map((one) => ({id: serviceClass(one), name: one.title})),
  }),
  'GET /api/v1/edu/studyProgress/getExamYearList'(asked): {list: Named[]} {
    // An unknown class has no subjects and gives an empty list, where getStudyProgressOverview
    // refuses. The set below leaves one entry for a year that several subjects share.
    const one = classes.find((each) => serviceClass(each) === Number(asked.query.classroomID));
    const years = subjects.filter(({id}) => one?.subjects.includes(id)).map(({year}) => Number(year));
    return {list: [...new Set(years)].map((year) => ({id: year, name: `${year}年`}))};
  },
  'GET /api/v1/edu/studyProgress/getStudyProgressOverview': progress,

  'GET /api/v1/edu/evaluate/getToEvaluatePlanTemplateList': templates,
  'POST /api/v1/edu/evaluate/addPlanEvaluateInfo'(asked) {
    const own = planOf(asked);
    for (const given of asked.body as unknown as PlanEvaluateInfo[]) {
      const {examTypeName, teacherName, teacherAvatar} = templates(asked).find(({templateId}) => templateId === given.templateId) ?? refuse(404, '计划不存在');
      // The template's names are spread in last and win over any that were sent along.
      own.evaluated.push({...given, examTypeName, teacherName, teacherAvatar});
    }
  },
  'POST /api/v1/edu/evaluate/getPlanEvaluateInfo': (asked): GivenPlanEvaluation[] =>
    planOf(asked).evaluated.filter(({templateId}) => asked.body.templateIdList.includes(templateId)),
};
