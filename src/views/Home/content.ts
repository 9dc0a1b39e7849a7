import {useRequest} from '../../components/useRequest';
import {advertApi} from '../../services/advertApi';
import {freeLessonApi} from '../../services/freeLessonApi';
import {homeApi, teacherApi, type RecommendedGoods} from '../../services/homeApi';
import type {PublicLiveItem} from '../../services/liveRecords';
import {infoApi} from '../../services/newsApi';
import {examNoticeApi, noticeApi, type ExamCountdown} from '../../services/noticeApi';
import {preLiveApi, type TeacherLive} from '../../services/publicLiveApi';
import {yearSubjectApi, type YearSubjectMap} from '../../services/yearSubjectApi';
import {distribute, exclusiveIDs, positionIDs} from './adverts';

/** An answer that says nothing counts as a failure: what is shown of the same category stays. */
async function something<Answer>(request: Promise<Answer | undefined>): Promise<Answer> {
  const answer = await request;
  if (answer === undefined) throw new Error('No answer');
  return answer;
}

/** The subjects of the newest edition of the question bank. */
export function newestSubjects(years: YearSubjectMap) {
  const newest = Math.max(...Object.keys(years).map(Number).filter(Number.isFinite));
  return years[newest];
}
const subjectsOf = (examType: number) =>
  something(yearSubjectApi.yearSubject({examType}).then(newestSubjects)).catch((failure: {code?: number}) => {
    if (failure.code === 404) return [];
    throw failure;
  });

const FARTHEST = 100;
const isNear = ({leftDay}: ExamCountdown) => leftDay >= 0 && leftDay <= FARTHEST;

/** For all exams those that are near; for one category its own. The school always knows of some exam: none is no answer. */
async function countdowns(id: number): Promise<ExamCountdown[]> {
  if (id === 0) {
    const all = await something(examNoticeApi.examTimeAll({examIds: '2,3,4,5,6,7'}).then((list) => (list.length ? list : undefined)));
    return all.filter(isNear);
  }
  const countdown = await noticeApi.getExamTime({id}).catch(() => undefined);
  return countdown && isNear(countdown) ? [countdown] : [];
}

/** The teachers' lives as the cards of lives read them. */
export const publicLive = (live: TeacherLive): PublicLiveItem & TeacherLive => ({
  ...live,
  startTime: live.start_time,
  endTime: live.end_time,
  webcastId: live.mediaId,
  isSubscribe: live.subscribeStatus,
  avatar: live.picture,
  courseName: live.courseTitle,
});

export type TypedGoods = RecommendedGoods & {
  /** 1 a class, 2 question bank and books. */
  type: 1 | 2;
};
async function recommendedGoods(): Promise<TypedGoods[]> {
  const {classes = [], sources = []} = await something(homeApi.recommendList({categoryID: 0, size: 4}));
  return [...classes.map((item) => ({...item, type: 1 as const})), ...sources.map((item) => ({...item, type: 2 as const}))];
}

const listOf = <Row>(rows: Row[] | undefined): Row[] => (Array.isArray(rows) ? rows : []);

/** All that Home shows of an exam category. Each list belongs to its category: another one begins with nothing. */
export function useHomeContent(examtype: number | null) {
  const id = examtype ?? 0;
  const always = {quiet: true, enabled: examtype !== null};
  const ofOne = {quiet: true, enabled: id !== 0};
  const ofAll = {quiet: true, enabled: examtype === 0};

  const adverts = useRequest(() => something(advertApi.getAdvert({position_ids: positionIDs(), exam_id: id})), [id], always);
  const exclusive = useRequest(() => advertApi.getExclusiveAdData({position_ids: exclusiveIDs(), exam_id: id}), [id], always);
  const diamonds = useRequest(() => advertApi.postHomeDiamondData({cat_id: id}), [id], always);
  const examNotice = useRequest(() => countdowns(id), [id], always);
  const lessons = useRequest(() => freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID: id, page: 1, pageSize: 3}), [id], always);
  // The same for every category, but each tries again what has failed.
  const goods = useRequest(recommendedGoods, [id], always);
  const columns = useRequest(() => infoApi.wapColumnsList({column_id: id}), [id], always);
  const news = useRequest(() => something(infoApi.wapIndexNewList({type: Math.max(id, 0)})), [id], always);
  const subjects = useRequest(() => subjectsOf(id), [id], ofOne);
  const lives = useRequest(() => something(preLiveApi.newHotPreLiveByPage({examTypeID: id, page: 1, pageSize: 3})), [id], ofOne);
  const teachers = useRequest(() => teacherApi.recommendedList(), [], ofAll);

  const lists = distribute(adverts.data ?? {});
  return {
    ...lists,
    exclusive: distribute(exclusive.data ?? {}).exclusive,
    homeDiamondDataList: diamonds.error ? [] : listOf(diamonds.data?.list),
    examNotice: examNotice.data ?? [],
    lessonCourseList: lessons.error ? [] : listOf(lessons.data?.list),
    recommendList: goods.data ?? [],
    // The news begin anew with each load.
    hotNewsTypeList: columns.error || columns.fetching ? [] : listOf(columns.data),
    hotNewsList: listOf(news.data),
    subjectInfoList: subjects.data ?? [],
    preLiveData: listOf(lives.data?.list).map(publicLive),
    recommendTeacherList: teachers.data ?? [],

    /** The page is not worth showing yet. A failure ends that, too. */
    isLoading: examtype === null || [lessons, goods, columns, news].some(({loading}) => loading),
    /** Asks for everything again. Ends with the first answer about adverts: those stand at the top. */
    async reload() {
      const rest = [diamonds, examNotice, lessons, goods, columns, news, subjects, lives, teachers];
      rest.forEach(({reload}) => void reload());
      await Promise.race([adverts.reload(), exclusive.reload()]);
    },
    /** What may have changed while the student was elsewhere. */
    refresh() {
      void subjects.reload();
      void lives.reload();
    },
  };
}
