import {useState} from 'react';

import {orNone} from '../../hooks/useFailure';
import {useRequest} from '../../hooks/useRequest';
import {advertApi} from '../../services/advertApi';
import {freeLessonApi} from '../../services/freeLessonApi';
import {famousRecommendApi, homeApi, teacherApi, type RecommendedGoods} from '../../services/homeApi';
import type {PublicLiveItem} from '../../services/liveRecords';
import {infoApi} from '../../services/newsApi';
import {examNoticeApi, noticeApi, type ExamCountdown} from '../../services/noticeApi';
import {freeLiveApi, preLiveApi, type TeacherLive} from '../../services/publicLiveApi';
import {newestSubjects, yearSubjectApi} from '../../services/yearSubjectApi';
import {harmless} from '../../utils/harmless';
import {categoryStore, loginStore} from '../../utils/storage/stores';
import {distribute, exclusiveIDs, positionIDs} from './adverts';
import {idOf} from './category';

/** An answer that says nothing counts as a failure: what is shown of the same category stays. */
async function something<Answer>(request: Promise<Answer | undefined>): Promise<Answer> {
  const answer = await request;
  if (answer === undefined) throw new Error('No answer');
  return answer;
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
  const countdown = await noticeApi.getExamTime({id}).catch(orNone);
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

/** What Home reads of an exam category. The page waits for the first four, so they go out first. */
const reads = {
  lessons: (id: number) => freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID: id, page: 1, pageSize: 3}),
  // The same for every category, but each tries again what has failed.
  goods: recommendedGoods,
  columns: (id: number) => infoApi.wapColumnsList({column_id: id}),
  news: (id: number) => something(infoApi.wapIndexNewList({type: Math.max(id, 0)})),
  adverts: (id: number) => something(advertApi.getAdvert({position_ids: positionIDs(), exam_id: id})),
  exclusive: (id: number) => advertApi.getExclusiveAdData({position_ids: exclusiveIDs(), exam_id: id}),
  diamonds: (id: number) => advertApi.postHomeDiamondData({cat_id: id}),
  examNotice: countdowns,
  subjects: subjectsOf,
  lives: (id: number) => something(preLiveApi.newHotPreLiveByPage({examTypeID: id, page: 1, pageSize: 3})),
  teachers: () => teacherApi.recommendedList(),
};
type Reads = typeof reads;
const ofOne = ['subjects', 'lives'];
const ofAll = ['teachers'];
const isRead = (name: string, id: number) => !(id === 0 ? ofOne : ofAll).includes(name);

/** Answers that were asked for before Home opened. Each serves once. */
const ahead = new Map<string, Promise<unknown>>();

/** Asks for all that Home will show, while the launch screen still stands. */
export async function readHomeAhead(): Promise<void> {
  const [partner, kept] = await Promise.all([loginStore.readOEM(), categoryStore.get()]);
  // A partner's students have no Home.
  if (partner) return;
  const id = idOf(kept);
  for (const [name, read] of Object.entries(reads)) {
    if (!isRead(name, id)) continue;
    const answer = read(id);
    answer.catch(harmless);
    ahead.set(`${name} ${id}`, answer);
  }
}

/** Reads one part; what failed ahead is asked for again. */
function useHomeRead<Name extends keyof Reads>(name: Name, examtype: number | null) {
  type Answer = Awaited<ReturnType<Reads[Name]>>;
  const id = examtype ?? 0;
  const read = () => {
    const load = () => reads[name](id) as Promise<Answer>;
    const key = `${name} ${id}`;
    const early = ahead.get(key) as Promise<Answer> | undefined;
    ahead.delete(key);
    return early ? early.catch(load) : load();
  };
  return useRequest(read, [name, id], {quiet: true, enabled: examtype !== null && isRead(name, id)});
}

/** All that Home shows of an exam category. Each list belongs to its category: another one begins with nothing. */
export function useHomeContent(examtype: number | null) {
  const lessons = useHomeRead('lessons', examtype);
  const goods = useHomeRead('goods', examtype);
  const columns = useHomeRead('columns', examtype);
  const news = useHomeRead('news', examtype);
  const adverts = useHomeRead('adverts', examtype);
  const exclusive = useHomeRead('exclusive', examtype);
  const diamonds = useHomeRead('diamonds', examtype);
  const examNotice = useHomeRead('examNotice', examtype);
  const subjects = useHomeRead('subjects', examtype);
  const lives = useHomeRead('lives', examtype);
  const teachers = useHomeRead('teachers', examtype);

  const rest = [diamonds, examNotice, lessons, goods, columns, news, subjects, lives, teachers];
  const parts = [adverts, exclusive, ...rest];
  const isReading = examtype === null || [lessons, goods, columns, news].some(({loading}) => loading);
  /** The category whose page stands: what got lost of it is tried again without a cover. */
  const [standing, setStanding] = useState<number>();
  const hasBegun = standing !== undefined || parts.some(({answeredAt}) => answeredAt > 0);
  if (hasBegun && !isReading && standing !== examtype) setStanding(examtype);
  /** The page is not worth showing yet. A failure ends that, too. */
  const isLoading = isReading && standing !== examtype;
  // No section shows these: they go out once the page stands.
  const freeLives = useRequest(() => freeLiveApi.freeLive({examId: examtype ?? 0, size: 9}), [examtype], {quiet: true, enabled: !isLoading});
  const famous = useRequest(() => famousRecommendApi.famousRecommend({examID: 0}), [], {quiet: true, enabled: !isLoading && examtype === 0});

  // The same goods serve every category.
  const [knownGoods, setKnownGoods] = useState(goods.data);
  if (goods.data && goods.data !== knownGoods) setKnownGoods(goods.data);

  const lists = distribute(adverts.data ?? {});
  return {
    ...lists,
    exclusive: distribute(exclusive.data ?? {}).exclusive,
    homeDiamondDataList: diamonds.error ? [] : listOf(diamonds.data?.list),
    examNotice: examNotice.data ?? [],
    lessonCourseList: lessons.error ? [] : listOf(lessons.data?.list),
    recommendList: knownGoods ?? [],
    // The news begin anew with each load.
    hotNewsTypeList: columns.error || columns.fetching ? [] : listOf(columns.data),
    hotNewsList: listOf(news.data),
    subjectInfoList: subjects.data ?? [],
    preLiveData: listOf(lives.data?.list).map(publicLive),
    recommendTeacherList: teachers.data ?? [],

    isLoading,
    /** Since the start nothing at all has come. */
    isLost: !hasBegun && !isLoading && !parts.some(({loading}) => loading),
    /** Asks for everything again. Ends with the first answer about adverts: those stand at the top. */
    async reload() {
      [...rest, freeLives, famous].forEach(({reload}) => void reload());
      await Promise.race([adverts.reload(), exclusive.reload()]);
    },
    /**
     * What may have changed while the student was elsewhere, and what got lost: the goods hold their prices, the adverts the
     * free classes, which he may have reserved.
     */
    refresh() {
      const lost = parts.filter(({error}) => error);
      for (const {reload} of new Set<{reload: () => unknown}>([adverts, goods, examNotice, subjects, lives, freeLives, ...lost])) void reload();
    },
  };
}
