/*
 * Loads one live by its mediaId and draws it in a scroll view, with the bar and the floating
 * header outside so that they stay in place. The answer passes through useUnlessRefused before
 * anything is drawn from it; until there is a live, LoadState stands in. The same request is run
 * again at the times turnsOf gives and through useFresh, and the parts below get the new record as
 * props. Whether the live is over is worked out by statusOf on each draw and stored nowhere.
 */
import {useRef, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {shades} from '../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../components/SocialShare';
import {WholePicture} from '../../components/WholePicture';
import {useClock} from '../../hooks/useClock';
import {useUnlessRefused} from '../../hooks/useFailure';
import {useFresh} from '../../hooks/useFresh';
import {useTurns} from '../../hooks/useMoments';
import {useNextTry} from '../../hooks/useNextTry';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {useStatusBar} from '../../hooks/useStatusBar';
import {goBack, navigationHelper} from '../../navigation';
import type {LiveTransitionInfo} from '../../services/liveRecords';
import {liveTransitionApi} from '../../services/liveTransitionApi';
import {readTime} from '../../utils/dates/serverTime';
import {TimeUtil} from '../../utils/dates/TimeUtil';
import {isIphoneX} from '../../utils/device/deviceUtils';
import {appConfig} from '../../utils/request/appConfig';
import {FloatingHeader} from './transition/FloatingHeader';
import {LiveBar} from './transition/LiveBar';
import {LiveFacts} from './transition/LiveFacts';
import {countdownText, statusOf, turnsOf} from './transition/status';

/**
 * Serves the loading and error state alone; once the live is there, the header carries its course
 * name.
 */
const TITLE = '直播详情';
/** How far the page scrolls until its header has a ground. */
const SOLID_FROM = isIphoneX() ? 88 : 64;

/** All about one live lesson, and the door into its room or its replay. */
export default function LiveTransition() {
  const styles = useStyles();
  const {item, refresh, fromContinueLearning} = useParams<'LiveTransition'>();
  // A missing item or an unreadable mediaId becomes 0, and with 0 the request below is not
  // enabled, so the page stays with LoadState.
  const mediaId = Number(item?.mediaId) || 0;
  const read = useRequest(() => liveTransitionApi.liveTransition({id: mediaId}), [mediaId], {enabled: mediaId > 0, quietLater: true});
  // A live that the school has called off is none to wait for.
  const live = useUnlessRefused(read);
  // Who waits on this page for the live to begin sees its button change.
  useTurns(read.data ? turnsOf(read.data) : [], read.reload);
  useNextTry(read);
  useFresh(read.reload);
  useStatusBar();
  // Scrolling reports up to once a frame, but React skips the redraw while the value stays the
  // same, so in effect the page redraws when the offset crosses SOLID_FROM.
  const [isSolid, setSolid] = useState(false);
  const share = useRef<ShareDialogRef>(null);
  // This return has to stay below all the hooks, since React needs the same hooks in the same
  // order on each draw.
  if (!item || !live) return <LoadState {...read} title={TITLE} />;

  // The way out depends on the way in: from continued learning it leads to the Study tab,
  // otherwise one page back. The page that opened this one may have passed a refresh function,
  // which is called before leaving; the type is checked because a route parameter can be anything.
  const leave = () => {
    if (typeof refresh === 'function') refresh();
    if (fromContinueLearning) navigationHelper.goMainTabWithName('Study');
    else goBack();
  };
  return (
    <View style={styles.page}>
      <ScrollView scrollEventThrottle={16} onScroll={({nativeEvent}) => setSolid(nativeEvent.contentOffset.y >= SOLID_FROM)}>
        <WholePicture uri={live.picture}>
          <View style={styles.strip}>
            <Icon type="Ionicons" name="time-outline" style={styles.clock} />
            <StatusLine live={live} isBack={statusOf(live).isBack} />
          </View>
        </WholePicture>
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {live.courseName}
          </Text>
          <Text style={styles.time}>{timeLine(live)}</Text>
        </View>
        <LiveFacts live={live} mediaId={mediaId} lessonId={Number(item.lessonId) || 0} />
      </ScrollView>
      <LiveBar key={mediaId} item={item} mediaId={mediaId} live={live} />
      <FloatingHeader title={live.courseName} isSolid={isSolid} onBack={leave} onShare={() => share.current?.showOrDismiss(true)} />
      <ShareDialog ref={share} needDark title={live.courseName} description="分享" webPageUrl={`${appConfig.BASE_URL}/i/liveTransition/${mediaId}`} />
    </View>
  );
}

/** A component of its own, so that each second redraws this line and not the page. */
function StatusLine({live, isBack}: {live: LiveTransitionInfo; isBack: boolean}) {
  const styles = useStyles();
  // In milliseconds, so that it can be compared with the clock and subtracted from it.
  const start = readTime(live.startTime).valueOf();
  const now = useClock(start);
  // isBack is asked first, because a finished live also has its start behind it and would
  // otherwise read as running. With 3,660,000 ms to go the line ends in 1小时1分0秒; at the very start
  // the difference is 0 and it already says 直播中.
  const text = isBack ? '直播已结束' : start > now ? `距离直播：${countdownText(start - now)}` : '直播中';
  return <Text style={styles.status}>{text}</Text>;
}

/**
 * The end carries hours and minutes without a date, so a live from 23:30 to 00:30 stands under its
 * first day. Without a start time the line is empty.
 */
const timeLine = ({startTime, endTime}: LiveTransitionInfo) =>
  startTime ? `${TimeUtil.formatTime(startTime, 'MM月DD日 dddd HH:mm')}-${TimeUtil.formatTime(endTime, 'HH:mm')}` : '';

/**
 * The strip covers the lowest 36 points of the picture, and its black at about 65 percent keeps
 * white text readable on a bright one.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  strip: {position: 'absolute', right: 0, bottom: 0, left: 0, flexDirection: 'row', alignItems: 'center', gap: 6, height: 36, paddingHorizontal: 16, backgroundColor: '#000000A6'},
  clock: {fontSize: 16, color: 'white'},
  status: {fontSize: 13, color: 'white', fontVariant: ['tabular-nums']},
  head: {gap: 6, padding: 16, backgroundColor: shades.surface},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  time: {fontSize: 13, lineHeight: 19, color: shades.quietText},
});
