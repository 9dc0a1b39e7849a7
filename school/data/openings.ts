/*
 * Builds one table that gives, by screen name, the sets of route params that lead to sample
 * content. Shared fragments are declared first and spread into the entries, where a field written
 * after the spread replaces the one from the fragment. Most ids are taken or derived from ids.ts,
 * and the dates are worked out once, when the module loads. The record ids 1 and 2 in `handedIn`
 * depend on the mock exam being handed in before the homework, so that order has to match wherever
 * the records are made.
 */
import type {RouteName, RouteParams} from '../../src/views/routeParams.ts';
import {timeText} from '../clock.ts';
import {CATEGORY, CLASS, COURSE, CURATED_SET, EXAM, GOODS, LIVE, OTHER_CLASS, PACKAGE, PAPER, PRODUCT, SUBJECT} from './ids.ts';

/**
 * A screen whose params are just undefined takes an empty object. For the others `NonNullable`
 * removes undefined from optional params, so `{id: number} | undefined` becomes `{id: number}`.
 * The condition tests the params as a whole and does not split a union, because
 * `RouteParams[Name]` is not a bare type parameter; that is why optional params reach the second
 * branch with their fields intact.
 */
type Opening<Name extends RouteName> = RouteParams[Name] extends undefined ? Record<string, never> : NonNullable<RouteParams[Name]>;

/**
 * The default subject of the exercise screens. The chapter, section and knowledge ids are
 * calculated from it, so they move along when the id changes in ids.ts. Entries for another
 * subject have to derive their chapter from that subject too, as the one for intermediate
 * accounting does.
 */
const subjectID = SUBJECT.accounting;
/**
 * `Tiku`, `Chapter`, `WrongTopic`, `NoteBook` and `BookMarks` receive this very object, not a
 * copy, so a screen or test that changed its params in place would change them for the others. The
 * second `Chapter` entry spreads it and adds a curated set.
 */
const list = {subjectID, categoryID: CATEGORY.junior};
/**
 * The common part of the `DoQuestion` entries that open by chapter, section, knowledge point or as
 * `Free`. It is spread first, so an entry for another subject writes its own `subjectID` behind
 * it; put in front, that id would be overwritten by the accounting one.
 */
const all = {subjectID, questionTypeID: -1, mode: -1, version: 2};
/**
 * A chapter id is the subject id times 100 plus the chapter's number. For a subject with id 5 this
 * would be 504, its first section 504 * 100 + 1 = 50401, and the knowledge point used below 5 *
 * 1000 + 3 = 5003. A subject with fewer than four chapters would leave these entries without
 * content.
 */
const lastChapter = subjectID * 100 + 4;
/**
 * Lacks the paper's `id`, which the entries of `SelectMode`, `Record` and `DoQuestion` add after
 * the spread. The same `type` 1 is written out again in `Transcript`, because that entry spreads
 * `handedIn.mock` instead; the two must agree.
 */
const mock = {subjectID, entry: 'ExamMock', type: 1};
/**
 * The counterpart for homework. Its `type` 7 also recurs in the second `Transcript` entry and has
 * to change together with it.
 */
const homework = {subjectID, entry: 'ClassHomework', type: 7};
/** What student 1001 has handed in, in this order. */
const handedIn = {mock: {examId: PAPER.mockExam, recordId: 1}, homework: {examId: PAPER.homework, recordId: 2}};
/**
 * The first ten characters are the date without the time: '2025-03-01 09:00:00' would give
 * '2025-03-01'. In the same way `SavePlan` cuts at 7 to keep the year and month.
 */
const yesterday = timeText(1).slice(0, 10);
/**
 * `timeText` counts days back, so 60 lies two months in the past and -240 lies 240 days ahead: the
 * training has been activated and its deadline is still far off. `PracticeCourse` gets it inside a
 * list, `StudyLink` as a single item.
 */
const training = {title: '小企业真账实训', picture: '/static/pictures/course-tax.png', activationTime: timeText(60), deadline: timeText(-240)};

/**
 * Params with which each screen shows something of the sample content to student 1001, the most usual ones first.
 * Whatever opens all screens takes them from here, so a screen has its line from the day that it is built.
 */
export const openings: {[Name in RouteName]?: Opening<Name>[]} = {
  Home: [{}],
  Tim: [{}],
  User: [{}],

  HomeCategory: [{}],
  SelectLocation: [{}, {address: {province: '上海市', city: '上海市', district: '徐汇区'}}],
  OpenClassList: [{examID: CATEGORY.junior, list: []}],
  LiveList: [{id: CATEGORY.intermediate, list: []}],
  MyReserve: [{}],
  SelectCategory: [{categoryList: []}],
  VideoClass: [{examID: CATEGORY.junior}],
  NewUserGuidance: [{}],

  Login: [{}, {loginType: 1}, {routeName: 'Tiku'}],
  AssociatedMobile: [{}],
  Register: [{Type: 'register'}, {Type: 'reset'}],
  ForgetPassword: [{mobile: '13800000001', Type: 'modify'}],
  SMSCodeLogin: [{}],
  PasswordLogin: [{}],

  QELTAUser: [{}],
  UserSetting: [{}],
  QELTASetting: [{}],
  Logout: [{}],
  UserInfoDetail: [{}],
  ModifyUserField: [{field: 'nickname', value: '林小夏'}],
  BindOrReplacePhoneNum: [{mobile: '13800000001'}, {mobile: ''}],
  CompanyIndustryType: [{id: 7}],
  SelectMajor: [{majorName: '会计学'}],
  SelectPassExam: [{arr: [], passArr: [1]}],
  AddressManger: [{}],
  EditAddress: [{}],
  MyMoney: [{}],
  UserAllCourse: [{}],
  UserMyClassCourse: [{classID: CLASS}],
  UserStudyingCourse: [{}],
  UserAllClassroom: [{}],
  TiKuShare: [{id: 1}],
  TiKuShareRecord: [{}],

  GoodList: [{}, {examId: CATEGORY.junior, type: 1}, {examId: CATEGORY.junior, type: 2}],
  GoodsDetail: [
    {goodId: GOODS.juniorClass, productId: PRODUCT.juniorClass},
    {goodId: GOODS.accountingBank, productId: PRODUCT.juniorBank},
    {goodId: 531, productId: PRODUCT.camp},
    {goodId: GOODS.economicLawBank},
  ],
  PackageDetail: [{productId: PACKAGE.junior}],
  GoodsImageAndVideo: [{imageArr: ['/static/pictures/course-basics.png', '/static/pictures/course-law.png'], imageIndex: 1}],
  GoodVideoLandscape: [{courseId: COURSE.accounting, lessonId: COURSE.accounting * 100 + 1}],
  ChatOnline: [{}],

  MessageCenter: [{}],
  Notice: [{}],
  Reply: [{}],
  SystemDetails: [{id: 1}],
  RNSimpleWebView: [{url: '', title: '网页'}],

  Study: [{}],
  NewStudy: [{}],
  StudyHelpVideo: [{videoId: 1}],
  StudyClassroom: [{classID: CLASS}, {classID: OTHER_CLASS.economicLaw}],
  StudyLiveCourse: [{courseID: COURSE.accountingLive}, {courseID: COURSE.economicLawLive}],
  StudyHelpCenter: [{classID: CLASS}],
  MakeupSchedule: [{classroom_id: CLASS}],
  HandoutMaterialsSelectTheClass: [{origin: 1, exam_type: CATEGORY.junior, subject_id: subjectID}],
  MyStudyCenter: [{}],
  QELTAMyStudyCenter: [{}, {index: 1}, {index: 2}],
  MyLiveCourseList: [{}],
  ReviewListPage: [{}],
  ReviewDetailPage: [{id: CATEGORY.junior * 1000 + 1, cat_id: CATEGORY.junior, date_str: '上周'}],
  MyEvaluation: [{}],
  PracticeCourse: [{data: [training]}],
  StudyLink: [{item: training}],

  Sign: [{}],
  SignSuccess: [{}],
  StudyPlanBook: [{status: 8}, {status: 10, appendStatus: 2}],
  Letter: [{list: {list: [], nickname: '林小夏', studyPlanPublishTime: yesterday}}],
  AboutStudyPlan: [{status: 0}],
  MakeStudyPlan: [{status: 2}, {status: 5}],
  StudyPlanApplication: [{status: 2}],
  ChooseItem: [{title: '意向备考科目', itemTitle: ['考试类型（可多选）', '备考科目（可多选）'], type: 1, data: () => ({}), emitData: () => undefined}],
  SelectStudyTime: [{examID: CATEGORY.junior, dayHours: [{title: '周一', key: 'monday', value: 2}, {title: '周六', key: 'saturday', value: 4}], emitData: () => undefined}],
  SelectedService: [{serviceID: () => 1, emitData: () => undefined}],
  Preview: [{status: 2}],
  Upcoming: [{from: 'StudyPlan'}, {from: 'Preview'}],
  Agreement: [{unAgreedArticleList: [{id: 12, classroomID: CLASS}]}],
  AgreementAndPolicy: [{}],
  AgreementOrPolicyDetails: [
    {headerTitle: '协议详情', item: {classroomID: CLASS, type: 1, title: '学习服务协议', id: 12, classroomName: '初级全科班'}},
    {headerTitle: '保单详情', item: {classroomID: CLASS, type: 2, title: '考试不过退费险', classroomName: '初级全科班'}},
  ],
  AboutPolicy: [{}],
  AboutSettlement: [{headerTitle: '考试不过退费险', content: '<p>须知</p>'}],
  CheckContent: [{headerTitle: '考试不过退费险', content: '<p>须知</p>'}],
  StudyPlan: [{}],
  StartPlan: [{dataStatus: {status: 8, appendStatus: 0}}, {dataStatus: {status: 10, appendStatus: 5}}, {dataStatus: {status: 1, appendStatus: 0}}],
  OneDayPlanInfo: [{date: timeText().slice(0, 10)}, {date: yesterday}],
  unCheckTask: [{num: 5}],
  SavePlan: [{endMonth: timeText(-90).slice(0, 7)}],
  Weekly: [{}, {studyData: true}],
  SubscribeToTutorials: [{}],
  LiveTransition: [LIVE.tomorrow, LIVE.running, LIVE.over, LIVE.notBought].map((mediaId) => ({item: {mediaId}})),
  LiveWelcome: [{Title: '坏账准备一节课讲透'}],
  Pdf: [{url: ''}],
  LiveAndBackList: [{classId: CLASS}, {classId: CLASS, tabActive: 1}],
  LiveCourse: [{courseID: COURSE.accountingLive, title: '初级会计实务 直播精讲', isMustLearn: 1}],
  Live: [{}, {tabActive: 1}],
  LiveTip: [{liveID: LIVE.tomorrow}],
  SubscribeSuccess: [{id: LIVE.tomorrow}],

  Tiku: [list, {subjectID: String(SUBJECT.economicLaw)}, {}],
  Chapter: [list, {...list, niceChapterConfigId: CURATED_SET, name: '高频考点'}, {subjectID: SUBJECT.economicLaw, isFreeTrial: true}],
  Knowledge: [{subjectID}],
  WrongTopic: [list],
  NoteBook: [list],
  BookMarks: [list],
  ModelTestPaper: [{subjectID, type: 1}],
  PastExamPaper: [{subjectID, type: 2}],
  TopSecretPaper: [{subjectID, type: 3}],
  ClassHomework: [{subjectID, examID: EXAM.junior, canSelected: true}, {subjectID, classID: CLASS}],
  SelectMode: [{...mock, id: PAPER.mock, name: '模拟试卷（一）'}],
  Record: [{...mock, id: PAPER.mockExam}, {...homework, id: PAPER.homework}, {...mock, id: PAPER.mock}],
  DoQuestion: [
    {...all, entry: 'Chapter', chapterID: lastChapter},
    {...all, entry: 'Section', sectionID: lastChapter * 100 + 1},
    {...all, entry: 'Knowledge', knowledgeID: subjectID * 1000 + 3},
    {...all, entry: 'Chapter', subjectID: SUBJECT.intermediateAccounting, chapterID: SUBJECT.intermediateAccounting * 100 + 2},
    {...all, entry: 'Free', subjectID: SUBJECT.economicLaw},
    {...mock, id: PAPER.mockExam},
    {...mock, id: PAPER.mockPractice, startPracticingMode: true},
    {...homework, id: PAPER.homework},
    {...handedIn.mock, subjectID, entry: 'ExamMockRecord', isAnalysisMode: true},
    {...handedIn.homework, subjectID, entry: 'ClassHomeworkRecord'},
    {...handedIn.mock, subjectID, entry: 'WrongRecord', type: 1},
    {subjectID, entry: 'EasyWrong', questionType: -1},
    {subjectID, entry: 'AllErrorQuestion'},
    {subjectID, entry: 'AllCollectQuestion'},
    {subjectID, entry: 'QuestionDay', day: timeText().slice(0, 10)},
    {subjectID, entry: 'QuestionDayRecord', day: yesterday},
  ],
  Transcript: [{...handedIn.mock, subjectID, type: 1}, {...handedIn.homework, subjectID, type: 7}],
  DayGrade: [{examId: subjectID, subjectID, day: yesterday}],
  KnowledgeDetail: [{id: subjectID * 1000 + 3}],
};
