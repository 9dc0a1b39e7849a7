/*
 * Draws Home's sections for courses, question banks and teachers from lists that the caller passes
 * in. Each section returns null when its list is empty, and some also when the exam from
 * useHomePlace doesn't suit them. The hooks stand before those returns, because React needs the
 * same hooks in the same order on every render. Taps leave through navigate, checkLogin or the
 * hooks for adverts and goods, in several sections after a report through tellCard. Rows of cards
 * share one sideways scroller.
 */
import type {ReactNode} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {QuestionHomeItem} from '../../../components/HomeComponent/QuestionHomeItem';
import {TeachersRecommendedItem} from '../../../components/HomeComponent/TeachersRecommendedItem';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {checkLogin, navigate} from '../../../navigation';
import type {AdvertItem} from '../../../services/advertApi';
import type {FreeLessonCourse} from '../../../services/freeLessonApi';
import type {YearSubjectMap} from '../../../services/yearSubjectApi';
import {isPad} from '../../../utils/device/deviceUtils';
import {localPicture} from '../../../utils/device/pictureFiles';
import {useAdvertPress} from '../adverts';
import type {TypedGoods} from '../content';
import {useHomePlace} from '../place';
import {useHomeReport} from '../reports';
import {useGoGoodList} from '../top/HomeMenu';
import {HomeSectionTitle} from './HomeSectionTitle';
import {LessonCourseItem} from './LessonCourseItem';
import {RecommendGoodsItem} from './RecommendGoodsItem';

/**
 * Metro resolves require while bundling, so both paths must be literal strings; a path put
 * together at run time would not be found. The result is an asset number, which Image takes as its
 * source.
 */
const bank = isPad ? (require('../img/bank-pad.png') as number) : (require('../img/bank.png') as number);

/** Recorded courses with a free lesson. */
export function VideoLessons({courses}: {courses: FreeLessonCourse[]}) {
  const {examtype} = useHomePlace();
  const {tellCard} = useHomeReport();
  // Without courses the title goes too, so no heading stands over an empty space.
  if (!courses.length) return null;
  // With ?? only a null or undefined exam becomes 0. An exam that is already 0 passes through
  // unchanged.
  return (
    <View>
      <HomeSectionTitle title="视频课" moreText="查看更多" handleClick={() => navigate('VideoClass', {examID: examtype ?? 0})} />
      {courses.map((course) => (
        <LessonCourseItem key={course.id} item={course} clickFunc={({id, title}) => tellCard('视频课', {id, name: title})} />
      ))}
    </View>
  );
}

/**
 * One entry of the lists that YearSubjectMap keeps under its string keys.
 */
type Subject = YearSubjectMap[string][number];

/** The question banks of an exam. A single one gets the whole width. */
export function QuestionBanks({subjects}: {subjects: Subject[]}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  const {examtype} = useHomePlace();
  const {tellCard} = useHomeReport();
  const [first] = subjects;
  // An exam of 0 counts as none here, just like an undefined one. The check on first covers the
  // empty list and lets the code below use first without another test.
  if (!examtype || !first) return null;
  // The target is handed to checkLogin as data instead of being navigated to directly. The subject
  // and the exam travel together as subjectID and categoryID.
  const open = ({id}: Subject) => void checkLogin({routeName: 'Tiku', params: {subjectID: id, categoryID: examtype}});
  return (
    <View>
      <HomeSectionTitle title="智能题库" moreText="更多" handleClick={() => open(first)}>
        <Image source={isDark ? ImageRes.question_bank_title_image_dark : ImageRes.question_bank_title_image} style={styles.mark} />
      </HomeSectionTitle>
      {subjects.length === 1 ? (
        <Touchable style={styles.bank} onPress={() => open(first)}>
          <Image source={bank} style={styles.bankPicture} />
          <Text style={styles.bankName}>{first.name}</Text>
        </Touchable>
      ) : (
        <Sideways gap={0}>
          {subjects.map((subject, index) => (
            <QuestionHomeItem
              key={subject.id}
              item={subject}
              index={index}
              onPress={() => {
                // The report goes out before the page changes. The title's link and the single
                // wide card call open directly.
                tellCard('智能题库', subject);
                open(subject);
              }}
            />
          ))}
        </Sideways>
      )}
    </View>
  );
}

/**
 * Shared by the two sections that are filled from adverts.
 */
interface AdvertsProps {
  adverts: AdvertItem[];
  /** The festival's mark over the corner of a card: a path. */
  cornerMarkerBg: string;
}

/** Classes to try. */
export function ExperienceClasses({adverts, cornerMarkerBg}: AdvertsProps) {
  // debouncePress wraps the whole action, so a press that it holds back doesn't reach open.
  const {examtype, debouncePress} = useHomePlace();
  const goGoodList = useGoGoodList();
  const open = useAdvertPress();
  // Needs a chosen exam: both 0 and undefined hide the section. RecommendedTeachers tests for the
  // opposite, so the two never show for the same exam.
  if (!examtype || !adverts.length) return null;
  return (
    <View>
      <HomeSectionTitle title="精品体验课" moreText="更多" handleClick={goGoodList} />
      <Sideways>
        {adverts.map((advert, index) => (
          <GoodLessonItem key={index} advert={advert} cornerMarkerBg={cornerMarkerBg} onPress={() => debouncePress(() => open(advert))} />
        ))}
      </Sideways>
    </View>
  );
}

function GoodLessonItem({advert, cornerMarkerBg, onPress}: {advert: AdvertItem; cornerMarkerBg: string; onPress: () => void}) {
  // The corner mark is a path that localPicture turns into a uri. Boolean makes an empty path
  // false; otherwise the empty string itself would become a child outside a Text.
  const styles = useStyles();
  return (
    <Touchable style={styles.lesson} onPress={onPress}>
      <Image source={{uri: advert.ad_image}} style={styles.cover} />
      {Boolean(cornerMarkerBg) && <Image source={{uri: localPicture(cornerMarkerBg)}} style={styles.corner} />}
      <Text numberOfLines={1} style={styles.title}>
        {advert.name}
      </Text>
      <Text numberOfLines={2} style={styles.note}>
        {advert.comment}
      </Text>
    </Touchable>
  );
}

/**
 * Of six goods the first four are shown, in the order of the list; of two, both.
 */
const MOST_GOODS = 4;

export function RecommendedGoodsCards({goods}: {goods: TypedGoods[]}) {
  const goGoodList = useGoGoodList();
  const {tellCard} = useHomeReport();
  if (!goods.length) return null;
  return (
    <View>
      <HomeSectionTitle title="精品课程" moreText="查看往期" handleClick={goGoodList} />
      <Sideways>
        {goods.slice(0, MOST_GOODS).map((item) => (
          <RecommendGoodsItem key={item.goodsId} item={item} clickFunc={(chosen) => tellCard('精品课程', chosen)} />
        ))}
      </Sideways>
    </View>
  );
}

/** Teachers with their classes, among all exams. */
export function RecommendedTeachers({adverts, cornerMarkerBg}: AdvertsProps) {
  const {examtype, debouncePress} = useHomePlace();
  const goGoodList = useGoGoodList();
  const {tellCard} = useHomeReport();
  const open = useAdvertPress();
  // The strict comparison matters: 0 shows the section, while an undefined exam hides it, which
  // !examtype could not tell apart.
  if (examtype !== 0 || !adverts.length) return null;
  // Report and opening form one action inside debouncePress, so a press that is held back is
  // neither counted nor followed.
  const press = (advert: AdvertItem) => {
    tellCard('名师推荐', advert);
    open(advert);
  };
  return (
    <View>
      <HomeSectionTitle title="名师推荐" moreText="查看更多" handleClick={goGoodList} />
      <Sideways gap={0}>
        {adverts.map((advert, index) => (
          <TeachersRecommendedItem key={index} item={advert} index={index} cornerMarkerBg={cornerMarkerBg} onPress={() => debouncePress(() => press(advert))} />
        ))}
      </Sideways>
    </View>
  );
}

/** A row of cards that goes on beyond the edge. */
function Sideways({gap = 12, children}: {gap?: number; children: ReactNode}) {
  // The gap and the padding belong to the content, not to the frame. The first card therefore
  // starts 15 from the edge, yet the cards slide right up to the edge once the row is scrolled.
  const styles = useStyles();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.sideways, {gap}]}>
      {children}
    </ScrollView>
  );
}

/**
 * bankPicture and corner are absolute, so they take no room: the bank's name lies over its
 * picture, and the mark over the cover's top left corner. The cover's background colour fills its
 * place until the picture has loaded. A lesson is as wide as its cover, 210, which is where its
 * texts wrap or are cut.
 */
const useStyles = createStyles({
  sideways: {paddingHorizontal: 15, paddingBottom: 8},
  mark: {width: 24, height: 24},
  bank: {height: 132, marginHorizontal: 15, padding: 16, overflow: 'hidden', borderRadius: 12},
  bankPicture: {position: 'absolute', inset: 0, width: '100%', height: '100%', resizeMode: 'stretch'},
  bankName: {fontSize: 18, lineHeight: 25, fontWeight: '700', color: 'white'},
  lesson: {width: 210},
  cover: {width: 210, height: 120, borderRadius: 10, backgroundColor: shades.line},
  corner: {position: 'absolute', top: 0, left: 0, width: 76, height: 20},
  title: {marginTop: 10, fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  note: {marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
});
