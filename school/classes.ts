/*
 * Answers the requests of the class pages and the study tab out of the catalogue and the student's
 * state. A handler finds its class in one of three ways: classOf takes a class by id whoever asks,
 * ownClass asks for a signed-in student who owns it, and classesFor picks the student's open
 * classes by category and subject. learnInfo then builds the study page both for one class and for
 * a chosen category and subject, and bySubject does the same for the two lists of replays. Service
 * class ids leave through serviceClassOf and come back through classIDOf, so the two must stay in
 * step. What has opened by itself is remembered in state.shown.
 */
import type {CategoryAndSubject} from '../src/services/classApi.ts';
import type {
  ClassBulletin,
  ClassroomCourse,
  ClassroomInfo,
  CourseListOptions,
  CourseSubjectGroups,
  MigrationClassInfo,
  RecordedCourse,
  StudyCategory,
  StudyClassEntry,
  StudyClassInfo,
  StudyLearnInfo,
} from '../src/services/classRecords.ts';
import type {UserClassroom} from '../src/services/legacyUserApi.ts';
import type {StudyClass as OwnClass, StudyResource} from '../src/services/userApi.ts';
import {notebook} from './bank/asked.ts';
import {subjects} from './bank/catalog.ts';
import {timeText} from './clock.ts';
import {ownCourse} from './courses.ts';
import {classes, products, type Course, type StudyClass} from './data/catalogue.ts';
import {OTHER_CLASS} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {priceOf} from './goods.ts';
import {courseOf, coverOf, lessonsOf} from './study/lessons.ts';
import {studyLive} from './study/liveRecords.ts';
import {accessTo, classesOf, coursesOf, goodsOf, movedTo} from './study/owned.ts';
import {beginOf, endOf, recordCourse, studyCourse} from './study/progress.ts';
import {isOver} from './study/timetable.ts';

/**
 * Stands for any subject or any exam year in a request. It is compared after Number(), so the text
 * "-1" works as well as the number.
 */
const ALL = -1;
/**
 * Path ids arrive as text, hence the Number(). An id that is no number becomes NaN, which equals
 * no class, and ends in the 404 like an unknown one.
 */
export const classOf = (id: unknown): StudyClass => classes.find((each) => each.id === Number(id)) ?? refuse(404, '班级不存在');
/**
 * There is no separate flag for closing: a class counts as closed as soon as its movesTo is set.
 */
const isClosed = ({movesTo}: StudyClass) => Boolean(movesTo);
/** Its students' service class, where the study plan lives. */
const serviceClassOf = ({id, isManaged}: StudyClass) => (isManaged ? 100 + id : 0);
/**
 * Finds the first product with goods for this class. It is undefined for a class that no product
 * holds, so callers need a fallback for buyers and prices.
 */
const productOf = ({id}: StudyClass) => products.find(({goods}) => goods.some(({classID}) => classID === id));
/** A class as the move into another one shows it. */
export const migrationClass = (asked: Asked, one: StudyClass): MigrationClassInfo => ({
  classroomId: one.id,
  title: one.title,
  stuNum: one.learners ?? productOf(one)?.buyers ?? 0,
  picture: coverOf(one, asked.root),
});
/**
 * Adds up unReadNum over the parts of the student's mailbox. Without a mailbox the sum is 0.
 */
const unansweredOf = ({state, student}: Asked) =>
  state.mailboxes[student?.info.uid ?? '']?.parts.reduce((sum, {unReadNum}) => sum + unReadNum, 0) ?? 0;

/**
 * Does not ask for a signed-in student, since the page also serves to sell the class. Ownership
 * changes just userLevel and unQaRead.
 */
function classroomInfo(asked: Asked): ClassroomInfo {
  const one = classOf(asked.path.id);
  const product = productOf(one);
  const goods = product?.goods[0];
  // This compares objects, not ids, so it holds only while classesOf returns the catalogue's own
  // objects. Copies would make every class look foreign.
  const isOwn = classesOf(asked).includes(one);
  const banks = subjects.filter(({id}) => one.subjects.includes(id));
  // The angle brackets of the description are escaped, so that "a < b" stays readable where the
  // text is put into HTML. A class without goods gets 0 for both prices.
  return {
    classroomInfo: {
      id: one.id,
      title: one.title,
      subtitle: one.subtitle,
      about: one.about.replaceAll('<', '&lt;').replaceAll('>', '&gt;'),
      picture: coverOf(one, asked.root),
      playURL: `${asked.root}/static/video/lesson.mp4`,
      price: Number(goods?.price ?? 0),
      discountPrice: goods ? Number(priceOf(asked.state, goods)) : 0,
      expiryDay: one.rest,
      memberStart: product?.buyers ?? 0,
      studentNum: 0,
      manageModule: one.isManaged ? 1 : 0,
      userLevel: isOwn && one.isManaged ? 1 : 3,
      unQaRead: isOwn ? unansweredOf(asked) : 0,
    },
    courseList: [
      ...one.courses
        .map(courseOf)
        .filter(({kind}) => kind !== 'train')
        .map((course): ClassroomCourse => {
          const {id, kind: type, title, learners: memberStart} = course;
          return {id, type, title, picture: coverOf(course, asked.root), lessonNum: lessonsOf(course).length, memberStart, studentNum: 0};
        }),
      ...banks.map(({id, name}): ClassroomCourse => {
        // A question bank is listed among the courses with the type "exam". Its id is that of the
        // subject, not of a course, and it borrows the picture and the number of buyers from the
        // class.
        const title = `${name} 智能题库`;
        return {id, type: 'exam', subjectID: id, title, picture: coverOf(one, asked.root), lessonNum: 0, memberStart: product?.buyers ?? 0, studentNum: 0};
      }),
    ],
  };
}

/** What a student learns in some courses and question banks. */
function learnInfo(asked: Asked, chosen: Course[], subjectIDs: number[], through?: StudyClass): StudyLearnInfo {
  const isChosen = ({courseID}: {courseID: number}) => chosen.some(({id}) => id === courseID);
  // A live that has begun stays in the list until isOver reports it, and the earliest start comes
  // first.
  const upcoming = asked.state.lives.filter((live) => isChosen(live) && !isOver(live)).toSorted((one, other) => one.start - other.start);
  // The class in "through" supplies the dates. Without one, the dates of the training courses are
  // empty and "class" is undefined. For "exam", findLast takes the last matching entry of the
  // notebook; with no subject ids there is neither an exam nor a subject.
  return {
    live: upcoming.map((live) => studyLive(asked, live)),
    normal: chosen.filter(({kind}) => kind === 'normal').map((course) => recordCourse(asked, course)),
    train: chosen
      .filter(({kind}) => kind === 'train')
      .map((course) => ({
        picture: coverOf(course, asked.root),
        title: course.title,
        activationTime: through ? beginOf(through) : '',
        deadline: through ? endOf(through) : '',
      })),
    exam: notebook(asked).practices.findLast(({subjectID}) => subjectIDs.includes(subjectID)),
    subjectList: subjects.filter(({id}) => subjectIDs.includes(id)).map((subject) => ({...subject, level: 4})),
    class: through && {manageModule: through.isManaged ? 1 : 0, deadline: endOf(through)},
  };
}
/**
 * The class is passed on as "through" too, so start and deadline are those of this very class,
 * even if the student holds the same course through another.
 */
const ofClass = (asked: Asked): StudyLearnInfo => {
  const one = ownClass(asked, asked.path.id);
  return learnInfo(asked, one.courses.map(courseOf), one.subjects, one);
};
/**
 * signedIn runs before the search, so a guest is turned away before ownership is looked at. An id
 * that no class has gets the same 403 as a class the student has not joined.
 */
const ownClass = (asked: Asked, id: unknown): StudyClass =>
  classesOf({...asked, student: signedIn(asked)}).find((each) => each.id === Number(id)) ?? refuse(403, '您还没有加入该班级');

/** The student's open classes of a category that teach a subject. */
const classesFor = (asked: Asked, category: unknown, subject: unknown): StudyClass[] =>
  classesOf(asked).filter(
    (one) => !isClosed(one) && one.category === Number(category) && (Number(subject) === ALL || one.subjects.includes(Number(subject))),
  );
/**
 * A course without a subject takes the subject asked for as its default and therefore passes for
 * whichever is chosen. Asked for subject 5, a course of subject 6 compares [-1, 6] with 5 and
 * drops out, while one without a subject compares [-1, 5] and stays.
 */
const coursesFor = (asked: Asked, {exam_type_id, subject_id}: Partial<CategoryAndSubject>): Course[] =>
  coursesOf(asked).filter(
    ({category, subjectID = Number(subject_id)}) => category === Number(exam_type_id) && [ALL, subjectID].includes(Number(subject_id)),
  );

/** Courses by subject, as the lists of replays choose them. */
function bySubject(asked: Asked, all: Course[]): CourseSubjectGroups {
  // A request that names no course types gets live courses, and one that names no subject or year
  // gets them all.
  const {courseTypeList = ['live'], subjectID = ALL, examYear = ALL} = asked.body;
  const chosen = all.filter(({kind}) => courseTypeList.includes(kind));
  const wanted = subjects.filter(({id, year}) => [ALL, id].includes(Number(subjectID)) && [ALL, Number(year)].includes(Number(examYear)));
  // Courses are matched by their own subjectID, so one without a subject appears under no heading
  // here, unlike in coursesFor.
  const subjectList = wanted.map(({id, name}) => ({
    id,
    name,
    courseList: chosen.filter((course) => course.subjectID === id).map((course) => studyCourse(asked, course)),
  }));
  // Subjects without a matching course are dropped, which spares the app empty headings.
  return {subjectList: subjectList.filter(({courseList}) => courseList.length > 0)};
}
function options(asked: Asked): CourseListOptions {
  // The id may be that of a service class: 107 leads back to the managed class 7, while 7 itself
  // stays 7. Ownership is checked on the class found in this way.
  const taught = subjects.filter(({id}) => ownClass(asked, classIDOf(asked.body.classroomID)).subjects.includes(id));
  // The Set keeps one entry for each year: subjects of 2025, 2026 and 2026 give two years. The ids
  // offered here are the values that bySubject later receives as subjectID and examYear.
  return {
    examYearList: [...new Set(taught.map(({year}) => Number(year)))].map((year) => ({id: year, name: `${year}年`})),
    subjectList: [{id: ALL, name: '全部科目'}, ...taught.map(({id, name}) => ({id, name}))],
    showMustLearnSelection: true,
  };
}
/** A service class stands for the class that it looks after. */
export const classIDOf = (id: unknown) => classes.find((one) => serviceClassOf(one) === Number(id))?.id ?? Number(id);

/**
 * Ids are built from the class id, so class 7 has notices 72 and 71 and no two classes share one.
 * The order matters: bulletinModal takes the first entry as the one to open by itself.
 */
export const bulletins = (one: StudyClass): ClassBulletin[] =>
  one.isManaged
    ? [
        {id: one.id * 10 + 2, title: '本周直播安排', content: '本周三次直播都在晚上七点半开始，请提前十分钟进入直播间，准备好讲义和计算器。', showTime: 5, readNumber: 862, isTop: 1, createdAt: timeText(1), isRead: 0},
        {id: one.id * 10 + 1, title: '开班须知', content: '先完成入学摸底卷，再按学习计划听课。有问题随时在班级问答里提出。', showTime: 3, readNumber: 3120, isTop: 0, createdAt: beginOf(one), isRead: 1},
      ]
    : [];

/** What opens by itself above a class opens once for each student. A page that is built anew at once asks for it again. */
const isNews = ({state, student}: Asked, what: string): boolean =>
  Date.now() - (state.shown[`${student?.info.uid ?? ''} ${what}`] ??= Date.now()) < REBUILT;
/**
 * In milliseconds, counted from the first request. That request stores the time and passes with a
 * difference near 0; one 3 seconds later still passes, one after 6 seconds does not. The stored
 * time is not renewed, so nothing opens a second time later on.
 */
const REBUILT = 5000;

/** Classes, and what their students find on the study tab. */
export const classEndpoints: Endpoints = {
  'GET /api/v1/edu/class/:id/classroomInfo': classroomInfo,
  'GET /api/v1/edu/class/:id/bulletin': ({path}): {list: ClassBulletin[]} => ({list: bulletins(classOf(path.id))}),
  'GET /api/v1/edu/class/:id/bulletinModal'(asked): ClassBulletin {
    // An unmanaged class has no bulletins, so notice is undefined here and the request ends in the
    // 404.
    const [notice] = bulletins(classOf(asked.path.id));
    // The mark contains the notice's id, so a notice with a new id would open again for a student
    // who has seen the old one.
    return notice && isNews(asked, `notice ${notice.id}`) ? notice : refuse(404, '暂无公告');
  },
  /** The class of the intermediate exam is opened with a picture. */
  'GET /api/v1/marketing/popup/getPopup'(asked): {image: string} {
    // The class must be compared first, because isNews records the showing. The other way round, a
    // visit to another class would use up the picture.
    const hasPicture = Number(asked.query.classroom_id) === OTHER_CLASS.intermediate && isNews(asked, 'picture');
    return hasPicture ? {image: `${asked.root}/static/pictures/pop-sprint.png`} : refuse(404, '暂无活动');
  },
  'GET /api/v1/edu/class/:id/learnInfo': ofClass,
  'GET /api/v1/edu/class/:id/learnInfoV2': ofClass,
  'GET /api/v1/edu/class/:id/course': (asked): {courseInfo: RecordedCourse[]} => ({
    courseInfo: ownClass(asked, asked.path.id)
      .courses.map(courseOf)
      .filter(({kind}) => kind === 'normal')
      .map((course) => ownCourse(asked, course)),
  }),
  'GET /api/v1/edu/class/:id/checkIsClose'(asked): {closed: boolean; migrate: boolean} {
    const one = classOf(asked.path.id);
    // The two answers are independent: closed is a property of the class, migrate depends on what
    // movedTo finds for this student.
    return {closed: isClosed(one), migrate: Boolean(movedTo(asked, one))};
  },
  'GET /knew/pc/classroom/checkAccess/classId/:id': (asked) => void ownClass(asked, asked.path.id),

  'GET /api/v1/studyCourse/getCat'(asked): StudyCategory[] {
    // Called just to turn guests away; its result is not needed.
    signedIn(asked);
    // Taken over the subjects of every category, so a category whose subjects all belong to an
    // earlier year would list none.
    const newest = Math.max(...subjects.map(({year}) => Number(year)));
    return (asked.state.categories[0]?.children ?? []).map(({id: examID, name}) => {
      const own = classesFor(asked, examID, ALL);
      // Collected from all classes of the category, not just the student's own, so subjects not
      // yet bought are listed too, with isBuy false.
      const taught = new Set(classes.filter(({category}) => category === examID).flatMap((one) => one.subjects));
      // user_type is 1 as soon as one of the student's open classes here is managed, 2 if there
      // are classes but none is managed, and 0 without a class.
      return {
        examID,
        name,
        user_type: own.some(({isManaged}) => isManaged) ? 1 : own.length ? 2 : 0,
        subjects: subjects
          .filter(({id, year}) => taught.has(id) && Number(year) === newest)
          .map(({id, shortName}) => ({subjectID: id, subjectShortName: shortName, isBuy: accessTo(asked, id) > 0})),
      };
    });
  },
  'POST /api/v1/studyCourse/learnInfo'(asked): StudyLearnInfo {
    const {exam_type_id, subject_id} = asked.body;
    // The question bank is opened by access to the subject alone, so it can be there without a
    // class, and a class can be there without it.
    const bought = accessTo(asked, subject_id) ? [Number(subject_id)] : [];
    // If several classes fit, the first one gives the dates. If none fits, learnInfo gets
    // undefined and leaves them empty.
    return learnInfo(asked, coursesFor(asked, asked.body), bought, classesFor(asked, exam_type_id, subject_id)[0]);
  },
  'POST /api/v1/studyCourse/course': (asked): {courseInfo: RecordedCourse[]} => ({
    courseInfo: coursesFor(asked, asked.body)
      .filter(({kind}) => kind === 'normal')
      .map((course) => ownCourse(asked, course)),
  }),
  'POST /api/v1/studyCourse/studyClassInfo'(asked): StudyClassInfo {
    // Picks the same first class as learnInfo above, so both speak of one class. Closed classes do
    // not count: a student with nothing else gets the 404.
    const one = classesFor(asked, asked.body.exam_type, asked.body.subject_id)[0] ?? refuse(404, '暂无班级');
    const {id, title, category: catId, group} = one;
    return {id, title, catId, serviceClassId: serviceClassOf(one), groupId: group.id, groupName: group.name};
  },
  'POST /api/v1/studyCourse/allStudyClass': (asked): StudyClassEntry[] =>
    classesFor(asked, asked.body.exam_type, asked.body.subject_id).map((one) => ({
      id: one.id,
      title: one.title,
      service_class_id: serviceClassOf(one),
      group_id: one.group.id,
    })),
  'POST /api/v1/edu/course/getCourseListGroupBySubject': (asked) =>
    bySubject(asked, ownClass(asked, classIDOf(asked.body.classroomID)).courses.map(courseOf)),
  'POST /api/v1/studyCourse/getCourseListGroupBySubject': (asked) =>
    bySubject(asked, coursesFor(asked, {exam_type_id: asked.body.exam_type_id, subject_id: ALL})),
  'POST /api/v1/edu/course/getCourseListGroupBySubjectOptions': options,
  'POST /api/v1/edu/course/getCourseListGroupBySubjectOptionsV2': options,

  'GET /api/v1/users/studyResource'(asked): StudyResource {
    // The later steps use this copy, in which student is certain to be set.
    const who = {...asked, student: signedIn(asked)};
    // Closed classes are included here, unlike in classesFor, and are told apart by status and
    // migartionFlag.
    const own = classesOf(who).map((one): OwnClass => ({
      id: one.id,
      title: one.title,
      status: isClosed(one) ? 'closed' : 'published',
      deadline: endOf(one),
      flag: movedTo(who, one) ? 1 : 0,
      migartionFlag: isClosed(one) ? 1 : 0,
      createdAt: beginOf(one),
      catId: one.category,
      manageModule: one.isManaged ? 1 : 0,
      serviceClassId: serviceClassOf(one),
      groupId: one.group.id,
      groupName: one.group.name,
    }));
    const banks = goodsOf(who).flatMap(({subjectID}) => subjects.filter(({id}) => id === subjectID));
    // Must come before the answer is built: a student with neither classes nor question banks gets
    // a 404 instead of an empty answer.
    if (!own.length && !banks.length) refuse(404, '尚未购买任何课程');
    return {
      class: own.length ? own : undefined,
      course: banks.map(({id, name, year}) => ({id, subjectID: id, title: `${year} ${name} 智能题库`, createdAt: timeText(), courseType: 'exam'})),
    };
  },
  'GET /knew/home/user/classroom': (asked): UserClassroom[] =>
    classesOf({...asked, student: signedIn(asked)}).map((one) => ({id: one.id, title: one.title, picture: coverOf(one, asked.root), expiryDay: one.rest})),
};
