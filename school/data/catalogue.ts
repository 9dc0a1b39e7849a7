/*
 * Keeps the school's offer as literal tables that refer to one another by number. A course names
 * its teacher and mostly a book for its lessons, a class gathers courses and question banks, and
 * goods usually open a class or a single bank. Packages and sample purchases name goods, so a
 * purchase is followed from goods to class to courses. To the compiler the links are plain
 * numbers, so a row may only go once no other table names it. The tables are built when the module
 * loads, and all importers share the same arrays.
 */
import {CATEGORY, CLASS, COURSE, GOODS, OTHER_CLASS, PACKAGE, PRODUCT, SUBJECT, TEACHER} from './ids.ts';

/*
 * What the school offers, once: everything that it answers about teachers, courses, classes and products follows from here.
 * Lessons follow the books of exercises (`data/subjects.ts`), lives the clock (`study/timetable.ts`).
 */

export interface Teacher {
  /**
   * Courses and products name a teacher by this number. `nameOf` in `mailboxes.ts` looks it up
   * without a fallback, so a teacher with a conversation there must stay in the list.
   */
  id: number;
  name: string;
  /** The number of the portrait. */
  picture: number;
  /** What students say first about the lessons. */
  comment: string;
  about: string;
}
export const teachers: Teacher[] = [
  {id: TEACHER.accounting, name: '林书雅', picture: 1, comment: '把准则讲成故事', about: '十二年初级会计实务教学，擅长用一张图讲清一笔分录，零基础学员最多的老师。'},
  {id: TEACHER.intermediate, name: '陈嘉树', picture: 2, comment: '三步拿下长投', about: '注册会计师，曾在事务所做过八年审计，课上的例题都来自真实的报表。'},
  {id: TEACHER.law, name: '周若兰', picture: 3, comment: '法条不用背，案例里都有', about: '法学硕士，讲授经济法基础和中级经济法，每个法条都配一个身边的案例。'},
  {id: TEACHER.finance, name: '罗文博', picture: 4, comment: '公式会用才算会', about: '企业财务总监出身，先画时间轴再写公式，帮助怕数学的学员找回信心。'},
  {id: TEACHER.training, name: '许佳音', picture: 5, comment: '跟着做一遍账就会了', about: '代账公司合伙人，带学员用真实票据做完一家小企业全年的账。'},
  {id: TEACHER.head, name: '李明远', picture: 6, comment: '每周都有人盯着我学', about: '班主任，负责督学和答疑安排，陪伴过三千多名在职学员走进考场。'},
];

/** When the next live of a course begins, seen from the hour at which the school opens. */
export type Next = 'running' | 'soon' | 'later' | 'tomorrow';

/**
 * The lessons come from one of two sources, and each course below fills exactly one: `subjectID`
 * for a book or `topics` for titles of its own. The type lets both be missing, so a new course has
 * to be given one by hand. `held` and `next` go together and are set on the live courses alone.
 */
export interface Course {
  /**
   * Lesson numbers are built on it, as course * 100 + place: lesson 7 of course 23 is 2307. A
   * hundredth lesson would get a number in the range of the next course.
   */
  id: number;
  title: string;
  /** Lives with their replays, recorded lessons, or bookkeeping with real papers. */
  kind: 'live' | 'normal' | 'train';
  teacher: number;
  cover: string;
  category: number;
  /** Its book gives the lessons. */
  subjectID?: number;
  /** The lessons where there is no book. */
  topics?: string[];
  /** Lives that were held already. */
  held?: number;
  /**
   * Tells when the lesson after the `held` ones begins, and `LIVE` in `ids.ts` spells out the
   * results. Course 21 has held 6 and is running, so lesson 7 is on air, which is `LIVE.running`
   * 302107. Course 22 has held 4 and begins soon: 302205. If `held` or `next` changes here, those
   * constants have to change too.
   */
  next?: Next;
  /** Lives that everybody may watch. */
  isFree?: boolean;
  /** Learners before this year's. */
  learners: number;
}
const {junior, intermediate} = CATEGORY;
/**
 * Live and recorded courses on a subject share one book, so a change to the book reaches both. The
 * open courses bring their own titles, which must outnumber `held`: course 41 has five topics and
 * three held, so the fourth is next.
 */
export const courses: Course[] = [
  {id: COURSE.accountingLive, title: '初级会计实务 直播精讲', kind: 'live', teacher: TEACHER.accounting, cover: 'basics', category: junior, subjectID: SUBJECT.accounting, held: 6, next: 'running', learners: 3268},
  {id: COURSE.lawLive, title: '经济法基础 直播精讲', kind: 'live', teacher: TEACHER.law, cover: 'law', category: junior, subjectID: SUBJECT.law, held: 4, next: 'soon', learners: 2954},
  {id: COURSE.accounting, title: '初级会计实务 零基础入门', kind: 'normal', teacher: TEACHER.accounting, cover: 'basics', category: junior, subjectID: SUBJECT.accounting, learners: 8120},
  {id: COURSE.law, title: '经济法基础 案例带你记法条', kind: 'normal', teacher: TEACHER.law, cover: 'law', category: junior, subjectID: SUBJECT.law, learners: 7436},
  {id: COURSE.intermediateLive, title: '中级会计实务 直播精讲', kind: 'live', teacher: TEACHER.intermediate, cover: 'intermediate', category: intermediate, subjectID: SUBJECT.intermediateAccounting, held: 3, next: 'tomorrow', learners: 1875},
  {id: COURSE.financeLive, title: '财务管理 直播精讲', kind: 'live', teacher: TEACHER.finance, cover: 'finance', category: intermediate, subjectID: SUBJECT.finance, held: 2, next: 'later', learners: 1640},
  {id: COURSE.intermediate, title: '中级会计实务 系统精讲', kind: 'normal', teacher: TEACHER.intermediate, cover: 'intermediate', category: intermediate, subjectID: SUBJECT.intermediateAccounting, learners: 4212},
  {id: COURSE.finance, title: '财务管理 公式会用才算会', kind: 'normal', teacher: TEACHER.finance, cover: 'finance', category: intermediate, subjectID: SUBJECT.finance, learners: 3987},
  {id: COURSE.training, title: '小企业真账实训', kind: 'train', teacher: TEACHER.training, cover: 'training', category: junior, topics: ['建账与期初余额', '采购与付款', '销售与收款', '工资与社保', '纳税申报', '年末结账'], learners: 960},
  {id: COURSE.economicLawLive, title: '中级经济法 直播精讲', kind: 'live', teacher: TEACHER.law, cover: 'law', category: intermediate, subjectID: SUBJECT.economicLaw, held: 1, next: 'tomorrow', learners: 1322},
  {id: COURSE.accounting2025, title: '2025 初级会计实务 零基础入门', kind: 'normal', teacher: TEACHER.accounting, cover: 'basics', category: junior, subjectID: SUBJECT.accounting2025, learners: 15204},
  {id: COURSE.law2025, title: '2025 经济法基础 案例带你记法条', kind: 'normal', teacher: TEACHER.law, cover: 'law', category: junior, subjectID: SUBJECT.law2025, learners: 14873},
  {id: COURSE.openJunior, title: '初级会计公开课', kind: 'live', teacher: TEACHER.accounting, cover: 'sprint', category: junior, topics: ['零基础怎样三个月过初级', '坏账准备一节课讲透', '分录不用背：三步推出来', '不定项选择题的得分套路', '考前三十天这样安排'], held: 3, next: 'soon', isFree: true, learners: 20560},
  {id: COURSE.openIntermediate, title: '中级会计公开课', kind: 'live', teacher: TEACHER.intermediate, cover: 'sprint', category: intermediate, topics: ['在职备考：一年过三科的时间表', '长期股权投资从头理清', '本量利分析十分钟上手', '主观题怎样写才给分'], held: 2, next: 'running', isFree: true, learners: 12480},
];

/**
 * Lessons and question banks are listed separately, and neither follows from the other: the junior
 * class has five courses but two subjects, and a further course brings no bank unless its subject
 * is added as well.
 */
export interface StudyClass {
  /**
   * Class and course numbers overlap: 29 is the closed class and also the bookkeeping course, so a
   * bare number does not tell which is meant.
   */
  id: number;
  title: string;
  subtitle: string;
  about: string;
  cover: string;
  category: number;
  /**
   * A course may belong to several classes, as 23 does to three, so joining the courses of
   * different classes can give duplicates.
   */
  courses: number[];
  /** Question banks, and how much of them is open: 1 without the VIP papers, 3 everything. */
  subjects: number[];
  access: 1 | 3;
  /** The chat group of the class. */
  group: {id: string; name: string};
  /** Taught and looked after by a head teacher. */
  isManaged: boolean;
  /** Days since it opened, and until it ends. */
  age: number;
  /**
   * Both counts are relative to today: the junior class is 60 days old whenever the program runs,
   * and lasts 300 in all. `age` also bounds the sample purchases, which must be younger than their
   * class: the junior class was bought 58 days ago, the college class 44 days ago at an age of 45.
   */
  rest: number;
  /** Ended early; its students may move to these classes. */
  movesTo?: number[];
  /** Of a class that is not sold. */
  learners?: number;
}
/**
 * `mailboxes.ts` reads the chat group of `CLASS` while it loads, so that row cannot be left out.
 * Five of the six classes are reached by goods, whose product counts the buyers; the summer class
 * has no goods and therefore carries `learners` itself.
 */
export const classes: StudyClass[] = [
  {
    id: CLASS,
    title: '2026 初级会计职称 全科通关班',
    subtitle: '直播精讲 + 录播 + 智能题库',
    about: '<p>两门课程从零讲起，每周三次直播，课后有作业和答疑。</p><p>适合第一次报考、每天能学一到两小时的学员。</p>',
    cover: 'basics',
    category: junior,
    courses: [COURSE.accountingLive, COURSE.lawLive, COURSE.accounting, COURSE.law, COURSE.training],
    subjects: [SUBJECT.accounting, SUBJECT.law],
    access: 3,
    group: {id: 'class-2026-spring', name: '初级会计 2026 春季班'},
    isManaged: true,
    age: 60,
    rest: 240,
  },
  {
    id: OTHER_CLASS.intermediate,
    title: '2026 中级会计职称 实务财管班',
    subtitle: '两科联报，主观题逐题批改',
    about: '<p>中级会计实务和财务管理同步推进，每月一次模考，主观题由老师逐题批改。</p>',
    cover: 'intermediate',
    category: intermediate,
    courses: [COURSE.intermediateLive, COURSE.financeLive, COURSE.intermediate, COURSE.finance],
    subjects: [SUBJECT.intermediateAccounting, SUBJECT.finance],
    access: 3,
    group: {id: 'class-2026-intermediate', name: '中级会计 2026 实务财管班'},
    isManaged: false,
    age: 35,
    rest: 330,
  },
  {
    id: OTHER_CLASS.economicLaw,
    title: '2026 中级经济法 单科班',
    subtitle: '案例串讲，一科一科拿下',
    about: '<p>公司、合伙、合同三大板块，用案例串起全部考点。</p>',
    cover: 'law',
    category: intermediate,
    courses: [COURSE.economicLawLive],
    subjects: [SUBJECT.economicLaw],
    access: 3,
    group: {id: 'class-2026-law', name: '中级经济法 2026 单科班'},
    isManaged: false,
    age: 20,
    rest: 345,
  },
  {
    id: OTHER_CLASS.closed,
    title: '2025 初级会计职称 全科班',
    subtitle: '已结课，可迁移到新班级',
    about: '<p>课程已经结束，录播仍可回看。</p>',
    cover: 'basics',
    category: junior,
    courses: [COURSE.accounting2025, COURSE.law2025],
    subjects: [SUBJECT.accounting2025, SUBJECT.law2025],
    access: 3,
    group: {id: '', name: ''},
    isManaged: false,
    age: 420,
    rest: 30,
    movesTo: [OTHER_CLASS.nextJunior],
  },
  {
    id: OTHER_CLASS.nextJunior,
    title: '2026 初级会计职称 暑期班',
    subtitle: '暑假两个月集中学完',
    about: '<p>每天一课，适合时间集中的学员。</p>',
    cover: 'sprint',
    category: junior,
    courses: [COURSE.accounting, COURSE.law],
    subjects: [SUBJECT.accounting, SUBJECT.law],
    access: 3,
    group: {id: 'class-2026-summer', name: '初级会计 2026 暑期班'},
    learners: 386,
    isManaged: false,
    age: 5,
    rest: 360,
  },
  {
    id: OTHER_CLASS.partner,
    title: '初级会计实务 院校合作班',
    subtitle: '与校内课程同步',
    about: '<p>由合作院校统一开通，进度与校内课程一致。</p>',
    cover: 'basics',
    category: junior,
    courses: [COURSE.accounting],
    subjects: [SUBJECT.accounting],
    access: 1,
    group: {id: '', name: ''},
    isManaged: false,
    age: 45,
    rest: 180,
  },
];

/** One combination of a product's attributes, and what it opens. */
export interface Goods {
  /**
   * Unique over all products and not just within one, since packages and purchases name goods by
   * this number alone.
   */
  id: number;
  /** A value of each attribute. */
  values: string[];
  /** Yuan: the usual price and today's. */
  price: string;
  /**
   * Prices are decimal strings such as `99.5` and need converting before they are added or
   * compared: as text, `98` sorts after `128`. A package has a price of its own, below the sum of
   * its goods: 1280 and 99.5 make 1379.5, while the junior package costs 1128.
   */
  salePrice: string;
  /**
   * Different goods may open the same class: both variants of the junior class and every camp
   * weekend lead to `CLASS`, so only the goods number tells what was bought. The books, 521, have
   * neither class nor subject, so readers must expect both to be missing.
   */
  classID?: number;
  subjectID?: number;
}
/**
 * A product is what is shown, its goods are what is bought. Products of type 0 stay in the list
 * because the sample purchases name their goods 518 and 519, which would otherwise lead nowhere.
 */
export interface Product {
  id: number;
  name: string;
  feature: string;
  about: string;
  cover: string;
  category: number;
  /** 1 a class, 2 question bank and books; 0 is not for sale. */
  type: 0 | 1 | 2;
  teachers: number[];
  /**
   * Entered by hand, also where a course has the same figure: the 3268 buyers of the junior class
   * are the 3268 learners of course 21.
   */
  buyers: number;
  /**
   * Their order is a rule: the first value of a goods belongs to the first attribute, and a
   * product without attributes has goods with empty `values`. Where `isMultiple` is set, each
   * value chosen is a goods of its own.
   */
  attributes: {name: string; values: string[]; isMultiple?: boolean}[];
  /**
   * Not every combination exists: the camp has 2 * 2 * 3 = 12 but sells 8, so a lookup by values
   * may find nothing. Its numbers count up from 531, 534 and 537; a fourth topic in the first row
   * would get 531 + 3 = 534, which is taken.
   */
  goods: Goods[];
}
/**
 * Year comes before name because the banks list their attributes in that order, and both must
 * match the attribute texts to the letter. The usual price is the same for all banks; only today's
 * price varies.
 */
const bank = (id: number, year: string, name: string, subjectID: number, salePrice: string): Goods => ({
  id,
  values: [year, name],
  price: '298',
  salePrice,
  subjectID,
});
/**
 * Traced from a purchase: goods 512 lead to `CLASS`, and from there to five courses and two banks
 * with access 3, while goods 508 lead straight to subject 9206 and to no class.
 */
export const products: Product[] = [
  {
    id: PRODUCT.juniorClass,
    name: '2026 初级会计职称 全科通关班',
    feature: '每周三次直播，全程督学到考试',
    about: '<p>两门课程从零讲起，配套智能题库、讲义和班级答疑。</p><p>督学班另有班主任每周电话回访。</p>',
    cover: 'basics',
    category: junior,
    type: 1,
    teachers: [TEACHER.accounting, TEACHER.law],
    buyers: 3268,
    attributes: [{name: '班型', values: ['标准班', '督学班']}],
    goods: [
      {id: GOODS.juniorClass, values: ['标准班'], price: '1680', salePrice: '1280', classID: CLASS},
      {id: GOODS.vipJuniorClass, values: ['督学班'], price: '2680', salePrice: '1980', classID: CLASS},
    ],
  },
  {
    id: PRODUCT.intermediateClass,
    name: '2026 中级会计职称 实务财管班',
    feature: '两科联报，主观题逐题批改',
    about: '<p>中级会计实务和财务管理同步推进，每月一次模考。</p>',
    cover: 'intermediate',
    category: intermediate,
    type: 1,
    teachers: [TEACHER.intermediate, TEACHER.finance],
    buyers: 1875,
    attributes: [{name: '班型', values: ['两科联报']}],
    goods: [{id: GOODS.intermediateClass, values: ['两科联报'], price: '2980', salePrice: '2380', classID: OTHER_CLASS.intermediate}],
  },
  {
    id: PRODUCT.economicLawClass,
    name: '2026 中级经济法 单科班',
    feature: '案例串讲，一科一科拿下',
    about: '<p>公司、合伙、合同三大板块，用案例串起全部考点。</p>',
    cover: 'law',
    category: intermediate,
    type: 1,
    teachers: [TEACHER.law],
    buyers: 1322,
    attributes: [{name: '班型', values: ['单科']}],
    goods: [{id: GOODS.economicLawClass, values: ['单科'], price: '1280', salePrice: '980', classID: OTHER_CLASS.economicLaw}],
  },
  {
    id: PRODUCT.juniorBank,
    name: '初级会计 智能题库',
    feature: '刷题、错题、模考一站完成',
    about: '<p>按知识点组织，错题自动收集，考前押题卷随班更新。</p>',
    cover: 'basics',
    category: junior,
    type: 2,
    teachers: [],
    buyers: 10420,
    attributes: [
      {name: '考试年份', values: ['2026', '2025']},
      {name: '科目', values: ['初级会计实务', '经济法基础'], isMultiple: true},
    ],
    goods: [
      bank(GOODS.accountingBank, '2026', '初级会计实务', SUBJECT.accounting, '98'),
      bank(502, '2026', '经济法基础', SUBJECT.law, '98'),
      bank(506, '2025', '初级会计实务', SUBJECT.accounting2025, '29.9'),
      bank(507, '2025', '经济法基础', SUBJECT.law2025, '29.9'),
    ],
  },
  {
    id: PRODUCT.intermediateBank,
    name: '中级会计 智能题库',
    feature: '主观题也能练，解析到每一步',
    about: '<p>计算题和综合题逐步解析，三套模考按考试界面作答。</p>',
    cover: 'finance',
    category: intermediate,
    type: 2,
    teachers: [],
    buyers: 6238,
    attributes: [
      {name: '考试年份', values: ['2026', '2025']},
      {name: '科目', values: ['中级会计实务', '财务管理', '中级经济法'], isMultiple: true},
    ],
    // The economic law of 2025 was never published.
    goods: [
      bank(503, '2026', '中级会计实务', SUBJECT.intermediateAccounting, '128'),
      bank(504, '2026', '财务管理', SUBJECT.finance, '128'),
      bank(GOODS.economicLawBank, '2026', '中级经济法', SUBJECT.economicLaw, '128'),
      bank(508, '2025', '中级会计实务', SUBJECT.intermediateAccounting2025, '39.9'),
      bank(509, '2025', '财务管理', SUBJECT.finance2025, '39.9'),
    ],
  },
  {
    id: PRODUCT.books,
    name: '2026 初级会计 教材与讲义',
    feature: '每章配视频，扫码就能听',
    about: '<p>两科教材、两本讲义和一张分录速查表，顺丰包邮。</p>',
    cover: 'books',
    category: junior,
    type: 2,
    teachers: [],
    buyers: 2204,
    attributes: [],
    goods: [{id: 521, values: [], price: '168', salePrice: '99.5'}],
  },
  {
    id: PRODUCT.camp,
    name: '2026 初级会计 周末集训营',
    feature: '两天一个专题，线下小班带练',
    about: '<p>周六讲透一个专题，周日做真账、讲错题。每班三十人，座位先到先得。</p>',
    cover: 'sprint',
    category: junior,
    type: 1,
    teachers: [TEACHER.training, TEACHER.accounting],
    buyers: 486,
    attributes: [
      {name: '城市', values: ['上海', '杭州']},
      {name: '班型', values: ['走读', '住宿']},
      {name: '专题', values: ['分录', '成本', '税法'], isMultiple: true},
    ],
    // Hangzhou has no beds, and its tax weekend is sold out.
    goods: [
      ...['分录', '成本', '税法'].map((topic, index): Goods => ({id: 531 + index, values: ['上海', '走读', topic], price: '399', salePrice: '299', classID: CLASS})),
      ...['分录', '成本', '税法'].map((topic, index): Goods => ({id: 534 + index, values: ['上海', '住宿', topic], price: '699', salePrice: '559', classID: CLASS})),
      ...['分录', '成本'].map((topic, index): Goods => ({id: 537 + index, values: ['杭州', '走读', topic], price: '399', salePrice: '299', classID: CLASS})),
    ],
  },
  {
    id: 68,
    name: '2025 初级会计职称 全科班',
    feature: '',
    about: '',
    cover: 'basics',
    category: junior,
    type: 0,
    teachers: [TEACHER.accounting, TEACHER.law],
    buyers: 15204,
    attributes: [],
    goods: [{id: 518, values: [], price: '1280', salePrice: '1080', classID: OTHER_CLASS.closed}],
  },
  {
    id: 69,
    name: '初级会计实务 院校合作班',
    feature: '',
    about: '',
    cover: 'basics',
    category: junior,
    type: 0,
    teachers: [TEACHER.accounting],
    buyers: 86,
    attributes: [],
    goods: [{id: 519, values: [], price: '980', salePrice: '980', classID: OTHER_CLASS.partner}],
  },
];

/** Several goods for one price. */
export const packages = [
  {
    id: PACKAGE.junior,
    name: '初级会计 全科学习套餐',
    feature: '班级、教材一次配齐',
    category: junior,
    price: '1128',
    goods: [GOODS.juniorClass, 521],
  },
  {
    id: PACKAGE.intermediate,
    name: '中级会计 三科学习套餐',
    feature: '三科一起学，比分开买更省',
    category: intermediate,
    price: '2880',
    goods: [GOODS.intermediateClass, GOODS.economicLawClass],
  },
];

/** Student 1001 has bought everything but the economic law, 1002 nothing; the class of 1003 was given by his college. */
export const samplePurchases: [uid: string, goods: number, daysAgo: number][] = [
  ['1001', 518, 400],
  ['1001', 508, 380],
  ['1001', 509, 380],
  ['1001', GOODS.vipJuniorClass, 58],
  ['1001', GOODS.intermediateClass, 33],
  ['1003', 519, 44],
];
