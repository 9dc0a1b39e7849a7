/*
 * Shows one public live and lets the student reserve or enter it. The item's times are judged
 * against a clock that moves on at the moments `turnsOf` lists, so the status line and the button
 * change while the page stays open. A reservation goes through `reserveLive`; the card keeps no
 * state of it, but hands a changed item to `updateData` and shows whatever item comes back.
 */
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import {useMoments} from '../../hooks/useMoments';
import {useOnePress} from '../../hooks/useOnePress';
import type {ExamCategory} from '../../models/app/types';
import {navigate} from '../../navigation';
import type {PublicLiveItem} from '../../services/liveRecords';
import {isPad} from '../../utils/device/deviceUtils';
import {Toast} from '../../utils/Toast';
import {LiveButton} from './LiveButton';
import {liveTimeUtils, turnsOf} from './liveTimes';
import {reserveLive} from './reserveLive';

interface Props {
  item: PublicLiveItem;
  /**
   * The first card, at 0, has no margin above it. `updateData` gets the number back to find the
   * item.
   */
  index: number;
  /** Names the live's exam category. */
  categoryList: readonly ExamCategory[];
  /** The category of a live that names none. */
  categoryID?: number;
  /** Takes the live with its reservation. */
  updateData: (item: PublicLiveItem, index: number) => void;
  /** Hears of a tap before the live opens. */
  clickFunc?: (item: PublicLiveItem) => void;
}

/** A live that the school offers to everybody: when it is, who teaches, and a seat in it. */
export function LiveCourseCard({item, index, categoryList, categoryID, updateData, clickFunc}: Props) {
  const styles = useStyles();
  // 0 stands for no id at all: `reserveLive` then refuses with a warning before it calls the
  // school.
  const mediaId = item.webcastId || item.id || 0;
  const category = item.examId || item.examID || categoryID;
  // The turns are three midnights, up to two days before the live, and one second after its start
  // and its end. That second is needed because `isStart` still says no during the second of the
  // start itself.
  const now = useMoments(turnsOf(item.startTime, item.endTime));
  const hasStarted = liveTimeUtils.isStart(item.startTime, now);
  // Lists mark a reservation under either name. After a reservation here it is `isSubscribe: 1`
  // that turns the button, once the parent passes the new item down.
  const isReserved = Boolean(item.isSubscribe || item.reserveStatus);

  const open = () => navigate('LiveTransition', {item: {mediaId, lessonId: item.lessonId || 0}});
  // No sign-in is asked for beforehand, so a visitor is led to it by the school's 401.
  // `updateData` runs only after a success, before the next page opens.
  const reserve = useOnePress(() =>
    reserveLive(mediaId, {tellsAnswer: true, onReserved: () => updateData({...item, isSubscribe: 1}, index)}),
  );

  // The start outranks the reservation: a reserved live that has begun offers to watch, not the
  // reserved mark.
  return (
    <Card
      role="link"
      style={[styles.card, index > 0 && styles.next]}
      onPress={() => {
        clickFunc?.(item);
        open();
      }}
    >
      <View style={styles.face}>
        <UserAvatar avatar={item.avatar || item.teacher} style={styles.avatar} />
        {Boolean(category) && (
          <Text numberOfLines={1} style={styles.category}>
            {categoryList.find(({id}) => id === category)?.simpleName}
          </Text>
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {shortened(item.courseName)}
        </Text>
        <Text numberOfLines={1} style={styles.teacher}>{`主讲老师：${item.nickname ?? ''}`}</Text>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={[styles.status, hasStarted && styles.started]}>
            {statusLine(item, now)}
          </Text>
          {hasStarted ? (
            <LiveButton state="watch" onPress={open} />
          ) : isReserved ? (
            <LiveButton state="reserved" onPress={() => Toast.show({text: '已经预约过直播了~'})} />
          ) : (
            <LiveButton state="reserve" onPress={reserve.press} />
          )}
        </View>
      </View>
    </Card>
  );
}

/**
 * A name of 30 characters becomes 24: its first 22 and two dots. A pad shows the name whole,
 * within its two lines.
 */
const LONGEST = 22;
const shortened = (name = '') => (isPad || name.length <= LONGEST ? name : `${name.slice(0, LONGEST)}..`);

/**
 * The end is asked about only once the start has passed, so a live is announced, then running,
 * then a replay.
 */
function statusLine({startTime, endTime, showTime}: PublicLiveItem, now: number): string {
  // These can be taken out of their object because none of them uses `this`.
  const {isStart, isEnd, isToday, isTomorrow, isTheDayAfterTomorrow} = liveTimeUtils;
  // Cuts the clock out of the school's format: "2026-05-08 19:00:00" gives "19:00". Unless both
  // times are there, none is shown.
  const time = startTime && endTime ? `${startTime.slice(11, 16)}-${endTime.slice(11, 16)}` : '';
  if (isStart(startTime, now)) return isEnd(endTime, now) ? `直播回放   ${showTime?.slice(5) ?? ''}` : `直播中 今天 ${time}`;
  // Days go by the calendar. A live further off than the day after tomorrow gets no word for its
  // day.
  const day = isToday(startTime, now) ? '今天' : isTomorrow(startTime, now) ? '明天' : isTheDayAfterTomorrow(startTime, now) ? '后天' : '';
  return `预告 ${day}${time}`;
}

const useStyles = createStyles({
  card: {flexDirection: 'row', gap: 12, padding: 14},
  next: {marginTop: 15},
  face: {alignItems: 'center', width: 54},
  avatar: {width: 46, height: 46, marginLeft: 0, borderRadius: 23},
  category: {
    maxWidth: 54,
    minWidth: 30,
    marginTop: -10,
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 9,
    lineHeight: 16,
    textAlign: 'center',
    overflow: 'hidden',
    color: 'white',
    backgroundColor: shades.accent,
  },
  facts: {flex: 1},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  teacher: {marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8},
  status: {flex: 1, fontSize: 12, lineHeight: 18, color: '#FEBA1F'},
  started: {color: shades.accentText},
});
