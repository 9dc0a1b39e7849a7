/*
 * Checks the study plan through the app's own api clients against a test school: its lessons, its
 * end, its accuracy and its statuses. Each test makes a school with useSchool and signs a student
 * in before it calls, since the answers depend on who is signed in.
 */
import {examNoticeApi} from '../src/services/noticeApi';
import {studyPlanApi} from '../src/services/studyPlanApi';
import {tikuApi} from '../src/services/tikuApi';
import {signInAs, useSchool} from '../src/testing/school';
import {papers} from './bank/catalog';
import {timeText} from './clock';
import {sampleSheet} from './data/history';
import {CATEGORY, PAPER} from './data/ids';
import {lessonOf} from './study/lessons';
import {pointsOf} from './study/points';

const dayAfter = (days: number) => timeText(-days).slice(0, 10);
const tasksOn = async (date: string) => (await studyPlanApi.getStudyTaskList({date})).list;

test('a knowledge point comes with the lesson that teaches it', async () => {
  signInAs(useSchool(), '1001');
  const groups = (await Promise.all(Array.from({length: 30}, (_, days) => tasksOn(dayAfter(days))))).flat();
  const taught = groups.flatMap(({knowledgeInfo, children = []}) => {
    const lesson = children.find(({resourceType}) => resourceType === 2);
    return knowledgeInfo && lesson ? [{name: knowledgeInfo.name, by: pointsOf(lessonOf(lesson.resourceID)).map(({name}) => name)}] : [];
  });
  // Without this the next check would pass on an empty list. Thirty days hold at least 20 from
  // Monday to Friday, and groupsOn gives each of those a knowledge group.
  expect(taught.length).toBeGreaterThan(10);
  expect(taught.filter(({name, by}) => !by.includes(name))).toEqual([]);
});

test('a plan ends before the exam', async () => {
  signInAs(useSchool(), '1001');
  const {leftDay} = (await examNoticeApi.examTime({id: CATEGORY.junior}))!;
  const {list = []} = await studyPlanApi.getStudyPhaseList();
  const ends = list.flatMap(({studyPhaseList = []}) => studyPhaseList).map(({date = ''}) => date.slice(-10));
  expect(ends.at(-1)! < dayAfter(leftDay)).toBe(true);
  expect(await tasksOn(dayAfter(leftDay - 1))).not.toEqual([]);
  // groupsOn gives nothing after plan.last, which newPlan sets 44 days ahead, so the empty day 45
  // fits a leftDay of 45.
  expect(await tasksOn(dayAfter(leftDay))).toEqual([]);
});

test('a paper of the plan tells how many answers were right, not how many points they earned', async () => {
  signInAs(useSchool(), '1001');
  const paper = papers.get(PAPER.mock)!;
  // Every fourth of 20 answers is wrong.
  await tikuApi.addExamMockRecord({id: paper.id, ...sampleSheet(paper, 4, 600)});
  // Read after the paper is handed in, because the progress comes from the record. 15 right of 20
  // is 75; a paper without a record would show 80.
  const tasks = (await tasksOn(dayAfter(0))).flatMap(({children = []}) => children);
  expect(tasks.find(({resourceID}) => resourceID === paper.id)).toMatchObject({studyProgress: 100, homework_accuracy: 75});
});

test('who changes his application while he waits gets his plan, and nobody else\'s changes', async () => {
  jest.useFakeTimers({advanceTimers: true});
  const school = useSchool();
  const statusOf = async (uid: string) => {
    signInAs(school, uid);
    return (await studyPlanApi.getStudyPlanStatus()).status;
  };
  expect(await statusOf('1003')).toBe(5);
  await studyPlanApi.submitStudentInfo();
  await jest.advanceTimersByTimeAsync(5000);
  // The order matters: statusOf signs its student in, so asking for 1003 last leaves him signed in
  // for openStudyPlan below.
  expect([await statusOf('1001'), await statusOf('1003')]).toEqual([10, 8]);
  await studyPlanApi.openStudyPlan();
  expect(await statusOf('1003')).toBe(10);
  jest.useRealTimers();
});
