/*
 * Shows one live lesson as a card: a coloured tile with its status, then title, teacher and time.
 * The status isn't stored but worked out on each render from the lesson's start and end and the
 * moment the caller passes in. A list that hands one moment to its items therefore has them agree,
 * and the tile changes only when a new moment comes.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import type {CourseLesson} from '../../../services/classRecords';
import {liveStatusUtils, type LiveLessonStatus} from '../../../shared/lives/liveTimes';

/**
 * The Record type makes the compiler ask for an entry here whenever a status is added, so the
 * lookup in the component can't miss one.
 */
const statuses: Record<LiveLessonStatus, {text: string; icon: 'pause' | 'play' | 'cloud-upload'; colour: string}> = {
  notStart: {text: '暂未开始', icon: 'pause', colour: '#C93F37'},
  enterLive: {text: '即将开始', icon: 'play', colour: '#9A6700'},
  living: {text: '正在直播', icon: 'play', colour: '#0F7F50'},
  waitPlayBack: {text: '正在上传', icon: 'cloud-upload', colour: '#A23FAA'},
  playBack: {text: '直播回放', icon: 'play', colour: '#2F62D0'},
};

interface Props {
  data: CourseLesson;
  /** The moment that its status speaks of, in milliseconds. */
  now: number;
  /** "1": it can be tried. */
  free?: number;
  /**
   * Gets the whole lesson, so one handler can serve a list. Without it a tap does nothing.
   */
  onPress?: (lesson: CourseLesson) => void;
}

/** A live lesson of a course, and where it stands. */
export function LiveLessonItem({data, now, free, onPress}: Props) {
  const styles = useStyles();
  // now is in milliseconds and the helper is given seconds, hence the division: 1,700,000,000,000
  // becomes 1,700,000,000. Left out, the moment would lie far beyond any lesson's end.
  const {text, icon, colour} = statuses[liveStatusUtils.livePlayText(data.start_time, data.end_time, now / 1000)];
  return (
    <Card style={styles.card} onPress={() => onPress?.(data)}>
      <View style={[styles.tile, {backgroundColor: colour}]}>
        <Icon type="FontAwesome" name={icon} style={styles.icon} />
        <Text style={styles.status}>{text}</Text>
      </View>
      <View style={styles.facts}>
        <View style={styles.row}>
          {free === 1 && <Text style={styles.trial}>试听</Text>}
          <Text numberOfLines={1} style={styles.title}>
            {data.title}
          </Text>
        </View>
        <Text style={styles.text}>{`主讲老师:${data.nickname ?? ''}`}</Text>
        <Text style={styles.text}>{liveStatusUtils.formatLiveTime(data.start_time, data.end_time).trim()}</Text>
      </View>
    </Card>
  );
}

/**
 * The facts take the width that the fixed 70-point tile leaves. Within their row the title takes
 * what the trial mark leaves, and is cut to one line.
 */
const useStyles = createStyles({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10},
  tile: {alignItems: 'center', justifyContent: 'center', gap: 6, width: 70, height: 70, borderRadius: 8},
  icon: {fontSize: 18, color: 'white'},
  status: {fontSize: 11, color: 'white'},
  facts: {flex: 1, gap: 3},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  trial: {paddingHorizontal: 5, borderRadius: 4, overflow: 'hidden', fontSize: 11, lineHeight: 18, color: 'white', backgroundColor: '#C2336B'},
  title: {flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
