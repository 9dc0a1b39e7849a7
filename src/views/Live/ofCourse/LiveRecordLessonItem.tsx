/*
 * Draws one held lesson as a card of fixed height, with its tags, time, length and the student's
 * progress. A single whole number derived from the progress decides the wording, the colour and
 * the button's icon together, so they cannot contradict each other. A tap hands the lesson back to
 * the caller with the start and end that the card itself used.
 */
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import ImageRes from '../../../image/ImageRes';
import type {LiveRecordLesson} from '../../../services/liveRecordApi';
import {readLive} from '../../../shared/lives/readLive';
import {TeacherLine} from '../../../shared/lives/TeacherLine';
import {TimeUtil} from '../../../utils/dates/TimeUtil';
import {LESSON} from './rows';

interface Props {
  item: LiveRecordLesson;
  click: (item: LiveRecordLesson) => void;
}

/** A lesson that has been held: when, how long, and how far the student is with it. */
export function LiveRecordLessonItem({item, click}: Props) {
  const styles = useStyles();
  // The times and the teacher are taken as readLive gives them, not from the item's own fields.
  const {start, end, teacher} = readLive(item);
  // Cutting off the fraction keeps 99.6 at 99, so a lesson is not called done early; 0.4 becomes 0
  // and counts as not begun. Missing progress is 0 as well.
  const progress = Math.trunc(item.studyProgress ?? 0);
  const isDone = progress === 100;
  // Made a real boolean because React Native fails on a bare 0 rendered outside a Text; the other
  // flags below are wrapped for the same reason.
  const isRequired = Boolean(item.isMustLearn);
  // A lesson on air, or not cut yet, has no length.
  const length = item.recordVideoDuration ? `时长 ${TimeUtil.formatVideoDuration(item.recordVideoDuration)} | ` : '';
  // Each part brings its own separator at the end, since the progress text follows directly.
  // Without a length and with 12 learners it reads "12人学习 | ".
  const facts = `${length}${item.learnersNum ?? 0}人学习 | `;

  // The copy given to click overrides start_time and end_time, so the receiver gets the same times
  // as shown here. An empty start leaves the time line blank instead of formatting nothing.
  return (
    <View style={styles.place}>
      <Card style={styles.card} onPress={() => click({...item, start_time: start, end_time: end})}>
        <View style={styles.row}>
          {isRequired && (
            <View style={[styles.tag, item.isAchieved ? styles.achieved : styles.must]}>
              {Boolean(item.isAchieved) && <Image source={ImageRes.check} style={[styles.mark, styles.white]} />}
              <Text style={styles.tagText}>必学</Text>
            </View>
          )}
          {Boolean(item.isNew) && (
            <View style={[styles.tag, styles.fresh]}>
              <Image source={ImageRes.newClass} style={styles.mark} />
              <Text style={styles.tagText}>新的课时</Text>
            </View>
          )}
          <Text numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
          {Boolean(item.cache) && <Text style={styles.cached}>已下载</Text>}
        </View>
        <Text style={styles.text}>{start && `${TimeUtil.formatTime(start, 'MM-DD dddd HH:mm')}-${TimeUtil.formatTime(end, 'HH:mm')}`}</Text>
        <View style={styles.row}>
          <Text numberOfLines={2} style={[styles.text, styles.fill, isDone && styles.done]}>
            {facts}
            {progress ? `已学习${item.studyProgress}` : '未学习'}
          </Text>
          <View style={[styles.play, isDone && styles.again]}>
            <Image source={isDone ? ImageRes.again2 : ImageRes.arrow_right} style={[styles.mark, styles.white]} />
            <Text style={styles.playText}>{isDone ? '重看' : progress ? '继续' : '观看'}</Text>
          </View>
        </View>
        <TeacherLine teacher={teacher} hasFile={item.hasFile} />
      </Card>
    </View>
  );
}

/**
 * The place's height must stay LESSON, because rowsOf adds up the list's offsets with that same
 * number; another height here would make jumps land beside their lesson. The padding of 12 above
 * the card lies within that height, so it needs no separate count. The card shares out what
 * remains between its lines, which is why title and facts are limited in lines.
 */
const useStyles = createStyles({
  place: {height: LESSON, paddingTop: 12, paddingHorizontal: 15},
  card: {flex: 1, justifyContent: 'space-between', padding: 14},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  tag: {flexDirection: 'row', alignItems: 'center', gap: 3, height: 18, paddingHorizontal: 5, borderRadius: 4},
  must: {backgroundColor: '#C93527'},
  achieved: {backgroundColor: '#0F7F50'},
  fresh: {backgroundColor: '#C2500A'},
  tagText: {fontSize: 11, color: 'white'},
  mark: {width: 12, height: 12},
  white: {tintColor: 'white'},
  title: {flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  cached: {fontSize: 11, color: shades.right},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  fill: {flex: 1},
  done: {color: shades.right},
  play: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 28, paddingHorizontal: 12, borderRadius: 14, backgroundColor: shades.accent},
  again: {backgroundColor: '#0F7F50'},
  playText: {fontSize: 12, fontWeight: '500', color: 'white'},
});
