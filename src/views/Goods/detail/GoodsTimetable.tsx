/*
 * Lists the courses that belong to the chosen goods, each with its lessons, and opens a lesson for
 * trial on a press. The request is made anew when the goods or the product change. Each course
 * measures itself and its head on layout and combines this with the page's scroll position to hold
 * the head in place below the tabs. These numbers live in shared values, so the heads follow the
 * scrolling without React drawing the list again.
 */
import {Image, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, type SharedValue} from 'react-native-reanimated';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import type {TimetableCourse} from '../../../services/goodsRecords';
import {minutesAndSeconds} from '../../../utils/dates/duration';

interface Props {
  goodIds: number[];
  /** 0: the goods alone say what is asked for. */
  productID: number;
  load: (asked: {goodsIDList: number[]; productID?: number}) => Promise<TimetableCourse[]>;
  /** How far the page is scrolled, and the height of what scrolls away above its tabs. */
  scrolled: SharedValue<number>;
  /**
   * Subtracted from `scrolled` to get the distance scrolled within the timetable itself.
   */
  above: number;
}

/** The lessons of the chosen goods. Each can be tried. */
export function GoodsTimetable({goodIds, productID, load, ...page}: Props) {
  const styles = useStyles();
  // Sent to `load` and also given to the hook as its dependency, so what is asked and what
  // triggers a new read can't drift apart. A product id of 0 spreads `false`, which adds no field
  // at all.
  const asked = {goodsIDList: goodIds, ...(productID > 0 && {productID})};
  // eslint-disable-next-line react-hooks/exhaustive-deps -- `load` is the page's own memory and asks for nothing else
  const {data = [], ...read} = useRequest(() => load(asked), [asked], {quiet: true});
  // Covers both no answer yet and an answer without courses, since `data` falls back to an empty
  // list.
  if (!data.length) {
    return (
      <LoadState {...read}>
        <EmptyTip text="暂无课程" img={ImageRes.no_address} />
      </LoadState>
    );
  }
  // Every course has a Boundary of its own, and the remaining props, `scrolled` and `above`, are
  // passed down as they came.
  return (
    <View style={styles.page}>
      {data.map((course) => (
        <Boundary key={course.id} of={course}>
          <Course course={course} {...page} />
        </Boundary>
      ))}
    </View>
  );
}

/** Its title stays below the tabs while its lessons pass under it. */
function Course({course, scrolled, above}: {course: TimetableCourse} & Pick<Props, 'scrolled' | 'above'>) {
  const styles = useStyles();
  // `y` is measured from the list's top, as layout positions are relative to the parent. Position
  // and height sit in one value and so change together.
  const place = useSharedValue({y: 0, height: 0});
  const headHeight = useSharedValue(0);
  // The head moves down by as much as its course has passed the tabs, but never above its own
  // place or beyond the course's end. With `above` 400, `y` 10, height 500 and a head of 92:
  // scrolled to 300 gives -110, so 0; 600 gives 190; 900 gives 490, held at 408, where the head's
  // lower edge meets the course's. Before layout the measures are 0 and the head stays put.
  const staying = useAnimatedStyle(() => {
    const {y, height} = place.get();
    return {transform: [{translateY: Math.max(0, Math.min(scrolled.get() - above - y, height - headHeight.get()))}]};
  });
  // The outer layout gives the course's place and the inner one the head's height; the transform
  // changes neither, so moving the head doesn't set off new measuring. A missing lesson list
  // counts as empty, and missing counts read as 0.
  return (
    <View style={styles.course} onLayout={({nativeEvent}) => place.set(nativeEvent.layout)}>
      <Animated.View style={[styles.head, staying]} onLayout={({nativeEvent}) => headHeight.set(nativeEvent.layout.height)}>
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.title}>
            {course.title}
          </Text>
          <Text style={styles.note}>{`共${course.lessonNum ?? 0}课时丨${course.studentNum ?? 0}人学过丨${course.likeNum ?? 0}赞`}</Text>
        </View>
        <Image source={{uri: course.picture}} style={styles.picture} />
      </Animated.View>
      {(course.lessonList ?? []).map(({id, number, title, videoDuration, learnUserNumber}) => (
        <Touchable key={id} style={styles.lesson} onPress={() => navigate('GoodVideoLandscape', {courseId: course.id, lessonId: id})}>
          <View style={styles.facts}>
            <Text numberOfLines={1} style={styles.lessonTitle}>{`课程${number ?? ''}:${title ?? ''}`}</Text>
            <Text style={styles.note}>{`${minutesAndSeconds(videoDuration)} 时长 | ${learnUserNumber ?? 0}人学习`}</Text>
          </View>
          <Text style={styles.try}>试听</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The head comes before the lessons, which would otherwise be painted over it. Its `zIndex` and
 * its opaque background are what let them pass beneath it unseen.
 */
const useStyles = createStyles({
  page: {gap: 10, paddingVertical: 10},
  course: {paddingHorizontal: 15, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12, zIndex: 1, paddingVertical: 14, backgroundColor: shades.surface},
  facts: {flex: 1, gap: 4},
  title: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  note: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  picture: {width: 104, height: 64, borderRadius: 8, backgroundColor: shades.line},
  lesson: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: shades.line},
  lessonTitle: {fontSize: 14, lineHeight: 20, color: shades.text},
  try: {paddingHorizontal: 12, borderWidth: 1, borderColor: shades.accent, borderRadius: 13, fontSize: 12, lineHeight: 24, color: shades.accentText},
});
