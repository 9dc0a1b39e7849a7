import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {PageLoading} from '../../../components/PageLoading';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import type {TimetableCourse} from '../../../services/goodsRecords';
import {minutesAndSeconds} from '../../../utils/dates/duration';
import {navigate} from '../../../navigation';

interface Props {
  goodIds: number[];
  /** 0: the goods alone say what is asked for. */
  productID: number;
  load: (asked: {goodsIDList: number[]; productID?: number}) => Promise<TimetableCourse[]>;
}

/** The lessons of the chosen goods. Each can be tried. */
export function GoodsTimetable({goodIds, productID, load}: Props) {
  const styles = useStyles();
  const asked = {goodsIDList: goodIds, ...(productID > 0 && {productID})};
  // eslint-disable-next-line react-hooks/exhaustive-deps -- `load` is the page's own memory and asks for nothing else
  const {data = [], loading} = useRequest(() => load(asked), [asked], {quiet: true});
  if (loading) return <PageLoading />;
  if (!data.length) return <EmptyTip text="暂无课程" img={ImageRes.no_address} />;
  return (
    <View style={styles.page}>
      {data.map((course) => (
        <View key={course.id} style={styles.course}>
          <View style={styles.head}>
            <View style={styles.facts}>
              <Text numberOfLines={2} style={styles.title}>
                {course.title}
              </Text>
              <Text style={styles.note}>{`共${course.lessonNum}课时丨${course.studentNum}人学过丨${course.likeNum}赞`}</Text>
            </View>
            <Image source={{uri: course.picture}} style={styles.picture} />
          </View>
          {(course.lessonList ?? []).map(({id, number, title, videoDuration, learnUserNumber}) => (
            <Touchable key={id} style={styles.lesson} onPress={() => navigate('GoodVideoLandscape', {courseId: course.id, lessonId: id})}>
              <View style={styles.facts}>
                <Text numberOfLines={1} style={styles.lessonTitle}>{`课程${number}:${title}`}</Text>
                <Text style={styles.note}>{`${minutesAndSeconds(videoDuration)} 时长 | ${learnUserNumber}人学习`}</Text>
              </View>
              <Text style={styles.try}>试听</Text>
            </Touchable>
          ))}
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles({
  page: {gap: 10, paddingVertical: 10},
  course: {paddingHorizontal: 15, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14},
  facts: {flex: 1, gap: 4},
  title: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  note: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  picture: {width: 104, height: 64, borderRadius: 8, backgroundColor: shades.line},
  lesson: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: shades.line},
  lessonTitle: {fontSize: 14, lineHeight: 20, color: shades.text},
  try: {paddingHorizontal: 12, borderWidth: 1, borderColor: shades.accent, borderRadius: 13, fontSize: 12, lineHeight: 24, color: shades.accentText},
});
