/*
 * Loads the contests of one exam category and shows a card for each, followed by other categories
 * that have contests running. The loaded items carry no phase: it is worked out on each render
 * from the current moment, which useMoments supplies for the turns of the contests. When that
 * moment changes and the school's lecture status lags behind the phase, the list is loaded again.
 * Subscriptions made here are kept apart from the loaded data and laid over it when the cards are
 * drawn.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles, shade} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useFresh} from '../../../hooks/useFresh';
import {useMoments} from '../../../hooks/useMoments';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {openMiniProgram} from '../../../navigation/miniProgram';
import {mockActivityApi} from '../../../services/mockActivityApi';
import {isPad} from '../../../utils/device/deviceUtils';
import {appConfig} from '../../../utils/request/appConfig';
import {Toast} from '../../../utils/Toast';
import {isBehind, subscribed, turnsOf, withPhases} from './activity';
import {MockActivityCard} from './MockActivityCard';
import {OtherMockCard} from './OtherMockCard';

/**
 * The keys are exam category ids. An id without a picture yields undefined in spite of the
 * declared type, which is why the banner is tested before it is drawn.
 */
const banners: Record<number, number> = {
  2: isPad ? (require('../image/contest2Pad.png') as number) : (require('../image/contest2.png') as number),
  3: require('../image/contest3.png') as number,
  4: require('../image/contest4.png') as number,
  5: require('../image/contest5.png') as number,
  6: require('../image/contest6.png') as number,
  7: require('../image/contest7.png') as number,
};
/** It has no past contests. */
const TRAINING = 7;

/** The mock-exam contest of an exam category. Its papers are sat in a mini program. */
export default function MockTestCompetition() {
  const styles = useStyles();
  const {id = 0} = useParams<'MockTestCompetition'>();
  // Holds the ids subscribed to since the page was opened, so they outlast a reload of the list.
  // An item with 8 subscribers is shown with 9; once the school itself reports it as subscribed,
  // its own number is shown and nothing is added.
  const [marked, setMarked] = useState<number[]>([]);
  const activities = useRequest(() => mockActivityApi.getOngoingMockActivities({examTypeID: id}), [id], {quiet: true});
  // Until an answer arrives both lists are empty, so the page's frame is drawn at once and
  // LoadState fills the place of the cards.
  const {list: contests = [], otherList = []} = activities.data ?? {};
  // Who waits here sees the contest begin.
  const now = useMoments(contests.flatMap(turnsOf));
  const list = contests.map((item) => withPhases(item, now));
  // The list is a new array on each render, so an effect that depended on it could reload without
  // end. As an effect event this reads the latest list and is still run only when the moment
  // changes. Example: the lecture's phase has become 2 while its status is still 1, so the list is
  // loaded again; if the answer is still 1, the turn half a minute after the start gives another
  // try.
  const onTurn = useEffectEvent(() => list.some(isBehind) && void activities.reload());
  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void onTurn(), [now]);
  // A paper may have been sat meanwhile.
  useFresh(activities.reload);

  const showPast = () => {
    if (id === TRAINING) return Toast.show({text: '暂无更多考试请切换其他品类~'});
    void openMiniProgram(appConfig.CONTEST_MINI_PROGRAM, `/nativePackage/pages/history/history?category=${id}`);
  };
  return (
    <Page title="模考大赛" style={styles.page}>
      {banners[id] !== undefined && (
        <View style={[styles.banner, isPad && id === 2 && styles.wide]}>
          <Image source={banners[id]} style={styles.picture} />
        </View>
      )}
      <Touchable style={styles.past} onPress={showPast}>
        <Text style={styles.pastText}>更多考试</Text>
      </Touchable>
      <View style={styles.cards}>
        {list.map((item) => (
          <Boundary key={item.id} of={item}>
            <MockActivityCard
              item={marked.includes(item.id) ? subscribed(item) : item}
              changeSubscribeStatus={(subscribedID) => setMarked([...marked, subscribedID])}
            />
          </Boundary>
        ))}
        {!list.length && (
          <View style={styles.none}>
            <LoadState {...activities}>
              <EmptyTip text="当前暂无模考活动，点击更多查看往期模考" note="或查看其他品类进行中的模考！" />
            </LoadState>
          </View>
        )}
        {otherList.length > 0 && <Text style={styles.heading}>其他进行中的模考</Text>}
        {otherList.map((item) => (
          <OtherMockCard key={item.examTypeID} item={item} />
        ))}
        <View style={styles.tips}>
          <Text style={styles.tipsTitle}>温馨提示：</Text>
          <Text style={styles.tip}>活动期间内，首次模考成绩可参与排名赢取大奖：</Text>
          <Text style={styles.tip}>活动结束后还有老师直播讲解及课件下载；还可点击【更多考试】练习往期模考试卷练习噢！</Text>
        </View>
      </View>
    </Page>
  );
}

/**
 * The cards' margin of -24 pulls them up over the lower edge of the banner. The wide ratio goes
 * with the pad's own picture for category 2 and has to come after the banner style in the array to
 * override its ratio.
 */
const useStyles = createStyles({
  page: {gap: 0, padding: 0, backgroundImage: shade('linear-gradient(180deg, #3A74FF, #8FB8FF)', 'linear-gradient(180deg, #23345F, #1F2433)')},
  banner: {width: '100%', aspectRatio: 375 / 210},
  picture: {width: '100%', height: '100%'},
  wide: {aspectRatio: 768 / 300},
  past: {position: 'absolute', top: 14, right: 0, height: 30, justifyContent: 'center', paddingHorizontal: 12, borderTopLeftRadius: 15, borderBottomLeftRadius: 15, backgroundColor: '#FFE39A'},
  pastText: {fontSize: 13, fontWeight: '600', color: '#5B3500'},
  cards: {gap: 20, marginTop: -24, paddingHorizontal: 15},
  none: {minHeight: 300, borderRadius: 14, backgroundColor: shades.surface},
  heading: {paddingLeft: 10, borderLeftWidth: 4, borderColor: 'white', fontSize: 17, lineHeight: 22, fontWeight: '600', color: shade('#0B1F4F', '#E6ECFA')},
  tips: {gap: 4, padding: 16, borderRadius: 14, backgroundColor: shade('#FFFFFFE6', '#FFFFFF14')},
  tipsTitle: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.text},
  tip: {fontSize: 12, lineHeight: 20, color: shades.softText},
});
