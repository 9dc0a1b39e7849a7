/*
 * Leads a student from agreements and contract through the application to an open plan. The
 * application is kept by uid in `state.enrolments` and filled in one answer at a time through
 * `keep`, which is blocked while agreements wait. `settle` clears accepted papers and moves the
 * status on. Submitting requires a complete application and starts a short timer that stands for
 * the teachers' work; opening the plan then clears the waiting status.
 */
import type {AgreementArticle} from '../src/models/app/types.ts';
import type {ArticleAndPolicyItem, PolicyDetail} from '../src/services/articleAndPolicyApi.ts';
import type {PlacementExamEntry} from '../src/services/studyPlanExamApi.ts';
import type {PreparationCategory, SavedApplication, StudyPlanBookInfo} from '../src/services/studyPlanRecords.ts';
import type {ExamStudyHour, Kept, StudySetting} from '../src/services/studyPlanSettingApi.ts';
import {questionsOn} from './bank/attempts.ts';
import {papers} from './bank/catalog.ts';
import {timeText} from './clock.ts';
import {articles} from './data/articles.ts';
import {exams, noHours, type Enrolment} from './data/enrolment.ts';
import {PAPER} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {ownRecords} from './papers.ts';
import {planStatusOf} from './plan.ts';
import {newPlan} from './planDays.ts';
import {classesOf} from './study/owned.ts';

/**
 * Creates the record on first use and returns the stored object itself, so callers save an answer
 * just by changing it.
 */
const own = (asked: Asked): Enrolment => {
  const {uid, name, mobile} = signedIn(asked).info;
  // An account without a mobile number starts with an empty name.
  return (asked.state.enrolments[uid] ??= {exam: {}, student: {name: mobile && name}, setting: {StudyHour: [], AlertTime: '', serviceOption: 0}});
};

/** What the student has accepted or signed no longer waits; after the last one he may apply for a plan. */
function settle({state}: Asked, isDone: (paper: AgreementArticle) => boolean) {
  const isOpen = (paper: AgreementArticle) => !isDone(paper);
  const {status, appendStatus, unAgreedArticleList} = state.studyPlan;
  const waiting = (unAgreedArticleList ?? []).filter(isOpen);
  // Moves 1 to 2 once no agreement waits. With one left, 1 stays 1, and a later status such as 8
  // is left alone. Contracts are not counted.
  const next = (now: number) => (now === 1 && !waiting.length ? 2 : now);
  state.studyPlan = {...state.studyPlan, status: next(status), appendStatus: next(appendStatus), unAgreedArticleList: waiting};
  state.contracts = state.contracts.filter(isOpen);
}

/** Where each answer is kept. */
const keep: Record<string, (enrolment: Enrolment, value: never) => void> = {
  name: ({student}, value) => void (student.name = value),
  idCard: ({student}, value) => void (student.idCard = value),
  educationLevelID: ({student}, value) => void (student.educationLevelID = value),
  preparationNum: ({exam}, value) => void (exam.preparationNum = value),
  accountWorkYears: ({exam}, value) => void (exam.accountWorkYears = value),
  preparationCity: ({exam}, value) => void (exam.preparationCity = value),
  preparationExamSubject({exam, setting}, value: number[]) {
    // `value` holds subject ids. Exams are copied with just their chosen subjects, and those left
    // with none are dropped; the shared `exams` list stays unchanged.
    const chosen = exams
      .map((each) => ({...each, children: each.children.filter(({id}) => value.includes(id))}))
      .filter(({children}) => children.length > 0);
    exam.preparationExamSubject = chosen;
    setting.StudyHour = chosen.map(({id, name}): ExamStudyHour => {
      // Hours entered earlier survive a new choice of subjects, while a newly added exam starts
      // with `noHours`. An exam no longer chosen loses its hours.
      const before = setting.StudyHour?.find(({exam_id}) => exam_id === id);
      return before ?? {exam_id: id, examName: name, ...noHours};
    });
  },
  alertTime: ({setting}, value) => void (setting.AlertTime = value),
  serviceOption: ({setting}, value) => void (setting.serviceOption = value),
};

/**
 * The initial values, an empty `AlertTime` and a `serviceOption` of 0, count as unanswered.
 */
const isComplete = ({exam, student, setting}: Enrolment) =>
  Boolean(student.idCard && exam.preparationExamSubject?.length && setting.AlertTime && setting.serviceOption);

/**
 * `timeText` counts days back, so the sign is turned: `day(20)` is 20 days ahead.
 */
const day = (offset: number) => timeText(-offset).slice(0, 10);
/**
 * The phases must join without gap or overlap: days 0 to 20, 21 to 35 and 36 to 44 make 45 days.
 */
const phases = [
  {date: `${day(0)} 至 ${day(20)}`, remark: '基础阶段：跟着直播把每个知识点过一遍，当天的题当天做。'},
  {date: `${day(21)} 至 ${day(35)}`, remark: '强化阶段：按章节刷题，错题每周回看一次。'},
  {date: `${day(36)} 至 ${day(44)}`, remark: '冲刺阶段：每周两套模拟卷，严格计时。'},
];
/**
 * The tags are stored as entities and have to be decoded before they work as markup.
 */
const terms = '&lt;p&gt;学员参加当年考试未通过，并完成班级全部必学课时，可申请理赔。&lt;/p&gt;&lt;p&gt;赔付金额以本须知附表为准。&lt;/p&gt;';

/**
 * Each class yields an agreement and a policy, the first class also a contract, so two classes
 * give five papers. Statuses depend on the position in the list, and the third class has a policy
 * without a number.
 */
const ownPapers = (asked: Asked): ArticleAndPolicyItem[] =>
  classesOf({...asked, student: signedIn(asked)}).flatMap(({id: classroomID, title: classroomName}, index) => [
    {id: 12, type: 1, title: '学习服务协议', status: 2, classroomID, classroomName},
    {
      id: 0,
      type: 2,
      title: '考试不过退费险',
      status: index === 0 ? 4 : 3,
      classroomID,
      classroomName,
      policyNumber: index === 2 ? '' : `PL2026${classroomID}0001`,
      insureStartTime: timeText(120),
      insureEndTime: timeText(-240),
      userName: signedIn(asked).info.name,
    },
    ...(index === 0 ? [{id: 0, type: 3, title: '班级学习合同', status: 2, classroomID, classroomName, contractID: 9001}] : []),
  ]);

/** The road from the agreements to a plan. */
export const enrolment: Endpoints = {
  'POST /api/v1/edu/studyPlan/agreeUserAgreement'(asked) {
    // Called for its refusal alone; the result is not needed.
    signedIn(asked);
    const {articleID, classroomID} = asked.body;
    if (!articles[articleID]) refuse(404, '协议不存在');
    asked.state.agreed.push({id: articleID, classroomID});
    // The same article can wait for several classes, so both ids must match.
    settle(asked, (paper) => paper.id === articleID && paper.classroomID === classroomID);
  },
  'GET /api/v1/edu/contract/isVerified': ({state}): {is_verified: number} => ({is_verified: state.isVerified ? 1 : 0}),
  'GET /api/v1/edu/contract/verifyPage'({state, root}): {url: string} {
    // Set when the address is requested, not when the page is opened.
    state.isVerified = true;
    return {url: `${root}/i/contract/verify`};
  },
  /** Who opens the page signs it. */
  'GET /api/v1/edu/contract/signPage'(asked): {sign_url: string} {
    const {currentTemplateID, currentClassroomID} = asked.query;
    // Query values are text, so the numeric ids are converted before the strict comparison.
    settle(asked, ({templateID, classroomID}) => String(templateID) === currentTemplateID && String(classroomID) === currentClassroomID);
    return {sign_url: `${asked.root}/i/contract/sign`};
  },
  'GET /api/v1/edu/contract/viewPage': ({root}): {view_url: string} => ({view_url: `${root}/i/contract/sign`}),
  'GET /i/contract/verify': () => page('身份认证', '<div class="card">身份认证已完成，请返回继续签署合同。</div>'),
  'GET /i/contract/sign': () => page('班级学习合同', '<div class="card"><strong>班级学习合同</strong><p>双方已签署。</p></div>'),

  'GET /api/v1/edu/studyPlan/preparationExamSubject': (): PreparationCategory[] => exams,
  'GET /api/v1/edu/studyPlan/preparationExamInfo'(asked): SavedApplication {
    const {exam, student} = own(asked);
    // The major comes from the account, not from the application.
    return {preparationExamInfo: exam, studentInfo: {...student, majorName: signedIn(asked).info.majorName}};
  },
  'POST /api/v1/edu/studyPlan/updateStudentInfo'(asked): Kept | undefined {
    const {key} = asked.body;
    const waiting = asked.state.studyPlan.unAgreedArticleList ?? [];
    // Returned instead of refused, because a `Refusal` carries a code and a message but no list.
    if (waiting.length) return {code: 1001, msg: '请先阅读并同意协议', articleList: waiting};
    // `key` names both the handler and the body field: `{key: 'idCard', idCard: '…'}` runs
    // `keep.idCard`.
    (keep[key] ?? refuse(400, `没有"${key}"这一项`))(own(asked), asked.body[key] as never);
    return undefined;
  },
  'GET /api/v1/edu/studyPlan/getUserStudySetting': (asked): StudySetting => own(asked).setting,
  'POST /api/v1/edu/studyPlan/updateStudyHour'(asked) {
    const {examId, ...hours} = asked.body;
    // An exam has an entry here only after it was chosen through `preparationExamSubject`.
    // `examId` is split off above so that `Object.assign` copies just the hours.
    const exam = own(asked).setting.StudyHour?.find(({exam_id}) => exam_id === examId) ?? refuse(404, '请先选择报考科目');
    Object.assign(exam, hours);
  },
  /** The teachers are quick here: the plan is made by the time that the student looks again. */
  'POST /api/v1/edu/studyPlan/submitStudentInfo'(asked) {
    if (!isComplete(own(asked))) refuse(400, '请先填写完整的申请');
    const plan = planStatusOf(asked);
    plan.status = 5;
    // The status is checked again after five seconds, so one that has changed meanwhile is not set
    // back to 8. `unref` lets a Node process exit without waiting for the timer.
    setTimeout(() => {
      if (plan.status === 5) plan.status = 8;
    }, 5000).unref?.();
  },
  'GET /api/v1/edu/studyPlan/getStudyPhaseList'(asked): StudyPlanBookInfo {
    const {nickname} = signedIn(asked).info;
    // The first class alone gets phases; the others get an empty list.
    const list = classesOf(asked).map(({id, title: classroomName}, index) => ({
      classroomName,
      classroomID: id,
      type: index === 0 ? 1 : 2,
      status: index === 0 ? 2 : 3,
      title: index === 0 ? '学习服务协议' : '考试不过退费险',
      studyPhaseList: index === 0 ? phases : [],
    }));
    return {list, nickname, studyPlanPublishTime: timeText().slice(0, 10)};
  },
  'POST /api/v1/edu/studyPlan/openStudyPlan'(asked) {
    const {uid} = signedIn(asked).info;
    // Makes a plan if there is none yet.
    (asked.state.plans[uid] ??= newPlan()).status.status = 10;
    asked.state.studyPlan = {status: 0, appendStatus: 0, unAgreedArticleList: []};
  },
  'GET /api/v1/edu/studyPlan/getPlacementExamMock'(asked): PlacementExamEntry[] {
    const records = ownRecords({...asked, student: signedIn(asked)});
    // A paper missing from the catalogue becomes an empty array, which `flatMap` drops.
    return [PAPER.placement, PAPER.placement + 100].flatMap((id) => {
      const paper = papers.get(id);
      if (!paper) return [];
      const record = records.find(({paperID}) => paperID === id);
      const entry = {id, subjectID: paper.subjectID, name: paper.name, questionNum: questionsOn(paper).length};
      // The score is fixed: 60 once a record exists, otherwise 0.
      return [{...entry, score: record ? 60 : 0, status: record ? 2 : 1}];
    });
  },

  'GET /api/v1/edu/articleAndPolicy/getArticleAndPolicyList': ownPapers,
  'GET /api/v1/edu/articleAndPolicy/getArticleDetail': ({query}): {content: string} => ({content: (articles[query.id ?? ''] ?? articles[12])?.content ?? ''}),
  'GET /api/v1/edu/articleAndPolicy/getPolicyDetail'(asked): PolicyDetail {
    // `classroomID` arrives as text, hence `Number` before the strict comparison.
    const policy = ownPapers(asked).find(({type, classroomID}) => type === 2 && classroomID === Number(asked.query.classroomID));
    // Claims are open from ten days ago until 80 days ahead.
    return {...(policy ?? refuse(404, '保单不存在')), claimSettlementStartTime: timeText(10), claimSettlementEndTime: timeText(-80), content: terms};
  },
};
