/*
 * Shows the price and the number of reservations of a live, and offers the step that fits its
 * state: reserve, enter, watch the replay or just wait. `NextStep` picks the button from
 * `realLiveStatus`, while what a press does is decided in `LiveBar` by `statusOf`. Both presses
 * fetch the record anew before they ask for a purchase, so an outdated record does not send a
 * student to buy what he already has. A reservation is remembered here only until a newer record
 * arrives.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import {useStudentRecord} from '../../../hooks/useStudentRecord';
import ImageRes from '../../../image/ImageRes';
import {goCustomer, gLiveByCourseInfo, navigationHelper} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import type {LessonCourse} from '../../../navigation/live';
import {goLogin} from '../../../navigation/signInGate';
import type {LiveTransitionInfo} from '../../../services/liveRecords';
import {liveTransitionApi} from '../../../services/liveTransitionApi';
import {askToBuyCourse, reserveLive} from '../../../shared/lives/reserveLive';
import {emit} from '../../../utils/events';
import {loginStore} from '../../../utils/storage/stores';
import {Toast} from '../../../utils/Toast';
import type {LiveTransitionParams} from '../params';
import {statusOf} from './status';

interface Props {
  /** The lesson as the list held it from which the student came. */
  item: LiveTransitionParams['item'];
  mediaId: number;
  live: LiveTransitionInfo;
}

/**
 * Compared with `relationType`: such a live opens as a web page whose address is asked for on
 * entering, while the others go through `gLiveByCourseInfo`.
 */
const IN_WEB_ROOM = 2;

/** What the live costs, how many wait for it, and the one thing to do next, which the school chooses. */
export function LiveBar({item, mediaId, live}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const uid = useApp((app) => app.user.uid);
  const student = useStudentRecord();
  /** The live's record as it was when he reserved: the next one that comes tells of the reservation itself. */
  const [reserved, setReserved] = useState<LiveTransitionInfo>();
  // The records are compared by identity, not by content. With 12 reservations the bar shows 13 as
  // soon as he has reserved; when a new record comes that says 13, `reserved === live` is false
  // and nothing is added twice.
  const isReserved = live.reserveStatus !== 0 || reserved === live;
  const count = (live.reserveCount ?? 0) + (reserved === live ? 1 : 0);

  /** Before he is asked to buy the course, the school is asked once more: it may have booked it only now. */
  const askAnew = async (): Promise<LiveTransitionInfo> => {
    // Only a record that asks for a purchase is worth another request; otherwise the one at hand
    // is used and no loading sign appears.
    if (!statusOf(live).mustBuy) return live;
    navigationHelper.showLoading();
    try {
      // The `await` matters: without it `finally` would take the loading sign away before the
      // answer is there.
      return await liveTransitionApi.liveTransition({id: mediaId});
    } finally {
      navigationHelper.hideLoading();
    }
  };
  const reserve = useOnePress(() =>
    reserveLive(mediaId, {
      needsSignIn: true,
      // Gives the course's id only if the fresh record still asks for a purchase, otherwise
      // undefined.
      async courseToBuy() {
        const now = await askAnew();
        return statusOf(now).mustBuy ? now.courseId : undefined;
      },
      student,
      tellsAnswer: true,
      onReserved() {
        // Keeps the very object that was shown at the time, which the comparison above relies on.
        setReserved(live);
        emit('liveReserved', {mediaId});
      },
    }),
  );
  const enter = useOnePress(async () => {
    // Taken before the first `await`, so that it stands for the screen on which he pressed.
    const here = fromHere();
    if (!(await loginStore.get())) {
      Toast.show({text: '请先登录', position: 'center'});
      return goLogin();
    }
    const now = await askAnew();
    // The new request may take a while. If he has left the screen meanwhile, neither a purchase
    // nor a room may open over the one he is on now.
    if (!here.isHere()) return;
    // Judged by the fresh record, not by `live`. With a `liveStatus` of 2, `isBack` is true and
    // `mustBuy` false, so a replay goes on without the question of buying.
    const {isBack, mustBuy} = statusOf(now);
    if (mustBuy) return askToBuyCourse(now.courseId);
    if (now.relationType === IN_WEB_ROOM) {
      const url = await liveTransitionApi.getLiveUrl({id: mediaId, type: 3});
      return here.goWebview({url});
    }
    // The title is taken out because it travels as an argument of its own. The picture and the
    // times of the fresh record then replace those the list had.
    const {lessonTitle, ...lesson} = item as LessonCourse & {lessonTitle?: string};
    const course = {...lesson, picture: now.picture, start_time: now.startTime, end_time: now.endTime};
    const type = isBack ? 'playback' : 'live';
    await gLiveByCourseInfo(item.lessonId, mediaId, String(uid), now.livePlatform, lessonTitle, type, course).catch((failure) =>
      Toast.showError(failure, 'top'),
    );
  });

  return (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      <View style={styles.facts}>
        <Text style={[styles.price, Boolean(live.flag) && styles.free]}>{live.flag ? '免费' : '收费'}</Text>
        <Text style={styles.count}>{`${count}人已预约`}</Text>
      </View>
      <Touchable style={styles.service} onPress={() => void goCustomer({pageUrl: '/page/liveTransition', pageTitle: '直播过渡页', id: mediaId})}>
        <Image source={ImageRes.listener} style={styles.icon} />
        <Text style={styles.serviceText}>客服</Text>
      </Touchable>
      <NextStep state={live.realLiveStatus} isReserved={isReserved} onReserve={reserve.press} onEnter={enter.press} />
    </View>
  );
}

/**
 * States 1 and 4 are absent because `NextStep` deals with them itself. A state known to neither,
 * such as 0, gets no button.
 */
const doors: Record<number, string> = {2: '提前进场', 3: '点击听课', 5: '观看回放'};

interface NextStepProps {
  state: number;
  isReserved: boolean;
  onReserve: () => void;
  onEnter: () => void;
}

/**
 * In state 1 the press reserves, and once that is done a still label takes the button's place.
 * State 4 is a still label too. States 2, 3 and 5 share `onEnter`, which finds out by itself
 * whether to open the live or its replay.
 */
function NextStep({state, isReserved, onReserve, onEnter}: NextStepProps) {
  const styles = useStyles();
  if (state === 1 && isReserved) return <Text style={[styles.button, styles.still, styles.reserved]}>已预约</Text>;
  if (state === 4) return <Text style={[styles.button, styles.still]}>半小时后即可观看直播回放</Text>;
  const label = state === 1 ? '立即预约' : doors[state];
  return label ? (
    <Touchable style={styles.button} onPress={state === 1 ? onReserve : onEnter}>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  ) : (
    <View style={styles.nothing} />
  );
}

/**
 * `nothing` is as high as a button with its margins, 42 + 9 + 9 = 60, so the bar does not shrink
 * without one. The still labels are bare texts, so their line height of 42 centres them
 * vertically.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', alignItems: 'center', backgroundColor: shades.surface, boxShadow: shade('0 -2px 10px #1B3A7A14', 'none')},
  facts: {width: 92, paddingLeft: 16},
  price: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shade('#B54708', '#FDB05E')},
  free: {color: shades.right},
  count: {fontSize: 11, lineHeight: 16, color: shades.quietText},
  service: {alignItems: 'center', width: 56},
  icon: {width: 20, height: 20},
  serviceText: {marginTop: 2, fontSize: 11, lineHeight: 15, color: shades.text},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 42, marginVertical: 9, marginHorizontal: 12, borderRadius: 21, backgroundColor: shade('#C2500A', '#9E4208')},
  label: {fontSize: 15, fontWeight: '600', color: 'white'},
  still: {paddingHorizontal: 8, fontSize: 13, lineHeight: 42, textAlign: 'center', overflow: 'hidden', color: shades.quietText, backgroundColor: shades.inset},
  reserved: {fontSize: 15, fontWeight: '600', color: shade('#2459D8', '#A3C0FF'), backgroundColor: shades.paleAccent},
  nothing: {flex: 1, height: 60},
});
