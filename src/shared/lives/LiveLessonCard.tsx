/*
 * Shows one live lesson from a student's classes, counting down to its start and then counting the
 * time it has run. `readLive` first brings the record's differing names together, and the texts,
 * the picture and the button follow from that and from a ticking clock. A reservation made here is
 * remembered in the card itself and passed on when the live is opened.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles, shade} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {useClock} from '../../hooks/useClock';
import {useOnePress} from '../../hooks/useOnePress';
import {useStudentRecord} from '../../hooks/useStudentRecord';
import {useTapGate} from '../../hooks/useTapGate';
import ImageRes from '../../image/ImageRes';
import type {StudyLiveLesson} from '../../services/liveRecords';
import {liveTransitionApi} from '../../services/liveTransitionApi';
import {toNormal} from '../../utils/dates/duration';
import {inMilliseconds, readTime} from '../../utils/dates/serverTime';
import {TimeUtil} from '../../utils/dates/TimeUtil';
import {LiveButton} from './LiveButton';
import {canReserveOnCard} from './liveTimes';
import {readLive, type Live} from './readLive';
import {reserveLive} from './reserveLive';
import {TeacherLine} from './TeacherLine';

interface Props {
  item: StudyLiveLesson;
  /** Opens the live. */
  click: (item: StudyLiveLesson) => unknown;
  isLast?: boolean;
}

/** A live lesson of a student's classes: the time until it begins, its reservation and its entry. */
export function LiveLessonCard({item, click, isLast = false}: Props) {
  const styles = useStyles();
  const student = useStudentRecord();
  const live = readLive(item);
  // Without a start this is 0, so the lesson counts as begun and `timeText` leaves its line empty.
  const startsAt = live.start ? inMilliseconds(live.start) : 0;
  // Once it runs, the card counts its minutes.
  const now = useClock(Math.max(startsAt, inMilliseconds(live.end) || 0));
  // Keeps the id of the live reserved here rather than a yes or no, so that a card given another
  // item doesn't show the former one's reservation.
  const [reserved, setReserved] = useState(0);
  // The test for more than 0 matters: a live without an id has 0 too and would otherwise match the
  // initial state.
  const isReserved = Boolean(item.subscribeStatus) || (reserved > 0 && reserved === live.mediaId);
  const hasStarted = now >= startsAt;

  // The page behind `click` gets both times under these names, whichever the record used, and a
  // reservation made a moment ago.
  const open = () => click({...item, start_time: live.start, end_time: live.end, subscribeStatus: isReserved});
  const openOnce = useTapGate(open, 2000);
  // `reserveLive` asks in its own order: sign-in, id, course to buy, phone number. Only then does
  // it reserve.
  const reserve = useOnePress(() =>
    reserveLive(live.mediaId, {
      needsSignIn: true,
      // An id returned here stops the reservation and offers the course; `undefined` lets it go
      // on. If the request fails, `reserveLive` catches it and shows the message.
      async courseToBuy() {
        const {access, flag, courseId} = await liveTransitionApi.liveTransition({id: live.mediaId});
        // The text form makes 0 and "0" count alike.
        return String(access) === '0' && !flag ? courseId : undefined;
      },
      student,
      onReserved: () => setReserved(live.mediaId),
    }),
  );

  // The button offers a reservation while at least eleven minutes remain, then turns to watching.
  // From there until the start, only the amber word still tells of a reservation.
  return (
    <Card role="link" style={[styles.card, isLast && styles.last]} onPress={openOnce}>
      <View style={styles.row}>
        {item.free === 1 && <Text style={styles.free}>免费</Text>}
        <Text numberOfLines={1} style={styles.title}>
          {live.title}
        </Text>
      </View>
      <View style={styles.row}>
        <Image
          source={hasStarted ? ImageRes.app_optimize_live_streaming : ImageRes.app_optimize_not_started}
          style={hasStarted ? styles.onAir : styles.ahead}
        />
        <Text numberOfLines={1} style={styles.time}>
          {timeText(live, startsAt, now)}
        </Text>
        {canReserveOnCard(live.start, now) ? (
          <LiveButton state={isReserved ? 'reserved' : 'reserve'} onPress={reserve.press} />
        ) : (
          <LiveButton state="watch" isAhead={isReserved && !hasStarted} onPress={open} />
        )}
      </View>
      <TeacherLine teacher={live.teacher} hasFile={item.hasFile} />
    </Card>
  );
}

/**
 * Nothing without a start; the time run so far once begun; the date on any other day; a countdown
 * on the day itself.
 */
function timeText({start, end}: Live, startsAt: number, now: number): string {
  if (!start) return '';
  if (now >= startsAt) return `已直播${TimeUtil.getBettwenTime(start, end, now)}`;
  const from = readTime(start);
  // By the calendar: at 23:00 a live at 01:00 still shows its date, though it is two hours off.
  if (!from.isSame(now, 'day')) return `${from.format('MM-DD dddd HH:mm')}-${TimeUtil.formatTime(end, 'HH:mm')}`;
  const seconds = Math.floor((startsAt - now) / 1000);
  // 45296 seconds give 12, 34 and 56. Rounding down comes last, since the divisions leave
  // fractions: the minutes are 34.93 before it.
  const [hours, minutes, rest] = [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => toNormal(Math.floor(part)));
  return `倒计时 ${hours}小时${minutes}分${rest}秒`;
}

const useStyles = createStyles({
  card: {gap: 10, marginHorizontal: 15, marginBottom: 14, padding: 14},
  last: {marginBottom: 28},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 20},
  free: {
    marginRight: 6,
    paddingHorizontal: 5,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 18,
    color: 'white',
    backgroundColor: shade('#24B36B', '#1E8F57'),
  },
  title: {flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  onAir: {width: 46, height: 16},
  ahead: {width: 36, height: 16},
  time: {flex: 1, marginHorizontal: 8, fontSize: 12, lineHeight: 18, color: shades.quietText, fontVariant: ['tabular-nums']},
});
