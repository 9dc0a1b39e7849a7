import type {AgreementArticle, ExamCategory, UserStatus} from '../src/models/app/types.ts';
import type {PostalAddress} from '../src/services/addressApi.ts';
import type {AppVersionInfo, LaunchAdvert} from '../src/services/appApi.ts';
import type {BehaviorRecord} from '../src/services/behaviorReportApi.ts';
import type {RemindSubscribeInfo} from '../src/services/eduApi.ts';
import type {FestivalSkinConfig} from '../src/services/festivalApi.ts';
import type {OrderToPay} from '../src/services/homeApi.ts';
import type {CheckRemind, StudyPlanStatus} from '../src/services/studyPlanApi.ts';
import {createBankState} from './bank/state.ts';
import {timeText} from './clock.ts';
import {samplePurchases} from './data/catalogue.ts';
import {sampleEnrolment, type Enrolment} from './data/enrolment.ts';
import {sampleEvaluations} from './data/evaluations.ts';
import {sampleRecords, sampleWatched} from './data/history.ts';
import {CATEGORY, CLASS} from './data/ids.ts';
import {inboxes} from './data/inbox.ts';
import {mailboxes} from './data/mailboxes.ts';
import {sampleDiscounts} from './data/offers.ts';
import type {HomePopups} from './data/popups.ts';
import {students, type Student} from './data/students.ts';
import {samplePlans} from './planDays.ts';
import {timetable} from './study/timetable.ts';

const categories = (): ExamCategory[] => [
  {
    id: 0,
    name: '全部考试',
    simpleName: '全部',
    children: [
      {id: CATEGORY.junior, name: '初级会计职称', simpleName: '初级会计', seoName: 'chuji'},
      {id: CATEGORY.intermediate, name: '中级会计职称', simpleName: '中级会计', seoName: 'zhongji'},
    ],
  },
];

/** All that the school knows. It keeps what was written until it stops; a test starts with its own. */
export const createState = () => ({
  students: Object.values(students()) as Student[],
  /** The last number that a new account or a sign-in has got: none comes twice, whoever has left since. */
  lastNumber: 0,
  /** Signed in: token to uid. */
  tokens: {} as Record<string, string>,
  /** Where students get their books, by uid; the first address counts. */
  addresses: {} as Record<string, PostalAddress[]>,
  categories: categories(),
  studyPlan: {status: 0, appendStatus: 0, unAgreedArticleList: []} as StudyPlanStatus,
  /** Answers for a plan, by uid. */
  enrolments: {
    '1001': sampleEnrolment('林小夏', '330106199606010028'),
    '1003': sampleEnrolment('沈佳宁', '33010619980214004X'),
  } as Record<string, Enrolment>,
  /** Agreements that students have accepted, each for a class. */
  agreed: [] as AgreementArticle[],
  /** The contract platform knows the student. */
  isVerified: false,
  /** The students' own plans. */
  plans: samplePlans(),
  /** Open tasks of the study plan that the answering screen offers to check in. */
  studyTasks: [] as CheckRemind['remindInfo'][],
  /** The articles that an account has agreed to; who is signed out agrees under "". */
  consents: {} as Record<string, number[]>,
  /** What students have bought, and so may study. */
  purchases: samplePurchases.map(([uid, goodsID, daysAgo]) => ({uid, goodsID, time: timeText(daysAgo)})),
  lives: timetable(),
  /** Reserved lives, as "1001 302205". */
  reservations: new Set<string>(),
  watched: sampleWatched(),
  /** What students said of lessons, the newest last. */
  evaluations: sampleEvaluations(),
  discounts: sampleDiscounts(),
  /** Coupons that students have taken, as "1001 801". */
  coupons: new Set<string>(),
  /** When something first opened above a class, by "1001 notice 312". */
  shown: {} as Record<string, number>,
  /** Out of closed classes into others. */
  moves: [] as {uid: string; from: number; to: number}[],
  /** How students are reminded to study, by their uid. */
  reminders: {} as Record<string, RemindSubscribeInfo>,
  /** Contracts waiting for a signature. */
  contracts: [] as AgreementArticle[],
  /** What students did, the newest last. */
  records: sampleRecords(),
  /** What students answered, kept and wrote in the question bank. */
  bank: createBankState(),
  /** What the app told of its use. */
  behaviour: [] as BehaviorRecord[],
  crashes: [] as object[],
  uploads: [] as File[],
  /** Links that students shared. */
  shares: [] as {url: string; port: string}[],
  mailboxes: mailboxes(),
  inboxes: inboxes(),
  /** Answers that students sent from the inbox. */
  sentReplies: [] as {replyContent: string}[],
  /** What teachers are busy with, by uid. */
  workStatus: {} as Record<string, UserStatus>,
  /** What push notices open, by their id. */
  pushes: {'7': {type: 'classroom', resource: CLASS}} as Record<string, {type: string; resource: unknown}>,
  /** Notices that arrived or were read, as "read 7". */
  receipts: [] as string[],
  /** What Home shows over itself. */
  popups: {pictures: {}, forms: [], wantsReview: false} as HomePopups,
  /** Orders that wait for their payment. */
  orders: [] as (OrderToPay & {uid: string})[],
  advert: {} as LaunchAdvert,
  skin: {} as FestivalSkinConfig,
  version: {
    versionCode: '3.5.0',
    updateDescription: '',
    mustInstall: false,
    downloadURL: '',
    versionName: '3.5.0',
    updateTime: '',
    showType: 0,
  } as AppVersionInfo,
});

export type SchoolState = ReturnType<typeof createState>;
