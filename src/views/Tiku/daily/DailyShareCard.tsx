/*
 * Draws a poster of one day's practice inside a Mask and offers three ways to pass it on: to the
 * timeline, to a friend or into local storage. The parent opens it through the ref handle, while
 * closing happens in here. The card requests the day's figures and knowledge points itself and
 * hands them to Poster, which adds the user's name and avatar from the app store and shows the
 * numbers through Figure. The share buttons lie outside the View given to the share hook, so they
 * are no part of the picture.
 */
import {useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import Mask from '../../../components/Mask';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import {usePictureShare} from '../../../hooks/usePictureShare';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {questionDayApi} from '../../../services/questionDayApi';
import type {DailyShareStats} from '../../../services/tikuRecords';
import {minutesAndSeconds} from '../../../utils/dates/duration';
import type {DayGradeParams} from '../params';
import {DAILY_SKY} from './DailyCard';

export interface DailyShareCardHandle {
  /**
   * Takes a plain boolean, though the state setter behind it would also accept an updater
   * function.
   */
  setVisible: (isVisible: boolean) => void;
}
/**
 * Partial, so a parent may render the card while some of the day's keys are still undefined.
 */
interface Props extends Partial<DayGradeParams> {
  ref?: Ref<DailyShareCardHandle>;
}

/** A day of practice as a picture, for friends or for the student himself. Its figures come with the result below it. */
export function DailyShareCard({examId, day, subjectID, ref}: Props) {
  const [isVisible, setVisible] = useState(false);
  // One way out for the Mask, the close button and the share hook, so a closing step added here
  // reaches all three.
  const close = () => setVisible(false);
  // Without a dependency list the handle is built anew after every render. That does no harm,
  // since the state setter inside keeps its identity.
  useImperativeHandle(ref, () => ({setVisible}));

  // Points at the native view of the poster. That View needs collapsable={false}, because Android
  // may otherwise flatten a View that only does layout, and the ref would have no native view to
  // stand for.
  const view = useRef<ComponentRef<typeof View>>(null);
  // The gate is rendered beside the Mask and not within it, so hiding the Mask by close doesn't
  // take the gate away.
  const {gate, toTimeline, toFriend, save} = usePictureShare(view, {title: '每日一练', description: '每日一练。快来参加练习把', close});
  // Neither request depends on isVisible, so the figures needn't wait until the card is opened. A
  // change of exam, day or subject changes the key.
  const figures = useRequest(() => questionDayApi.shareConfig({examId, day, subjectId: subjectID}), [examId, day, subjectID]);
  // The exam plays no part in this key. Without an answer the poster gets an empty list and leaves
  // out the whole section on knowledge points, heading included.
  const points = useRequest(() => questionDayApi.getKnowledge({day, subjectId: subjectID}), [day, subjectID], {quiet: true});
  return (
    <>
      <Mask visible={isVisible} justifyContent="center" width="100%" moreProps={{label: '分享'}} handleToggleVisible={close}>
        <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
          <View ref={view} collapsable={false} style={styles.poster}>
            <Poster figures={figures.data} points={points.data ?? []} />
          </View>
          <View style={styles.ways}>
            <Way label="微信朋友圈" icon={ImageRes.wechat_circle} onPress={toTimeline} />
            <Way label="微信好友" icon={ImageRes.wechat} onPress={toFriend} />
            <Way label="本地保存" icon={ImageRes.local} onPress={save} />
          </View>
          <Touchable aria-label="关闭" onPress={close}>
            <Image source={ImageRes.close_circle_d8d8d8} style={styles.close} />
          </Touchable>
        </ScrollView>
      </Mask>
      {gate}
    </>
  );
}

/**
 * The test is points.length > 0 and not the bare length, as React would render a 0 as text, which
 * React Native refuses outside a Text. Points are keyed by place because a name is all they are
 * known to have, and two could be alike.
 */
function Poster({figures, points}: {figures?: DailyShareStats; points: {name: string}[]}) {
  const {avatar, nickname} = useApp((app) => app.user);
  // Until the figures come, the counts are undefined and show as '--'. Only answerTime falls back
  // to 0, so that it can be compared: 0 fails the test > 0, is turned into undefined and ends as
  // '--' too, while 95 goes through minutesAndSeconds.
  const {clockInNum, questionNum, right, answerTime = 0} = figures ?? {};
  return (
    <>
      <Image source={ImageRes.user_pelimor_black} resizeMode="contain" style={styles.logo} />
      <View style={styles.user}>
        <UserAvatar avatar={avatar} style={styles.avatar} />
        <View style={styles.userTexts}>
          <Text style={styles.name}>{`${nickname && `${nickname}，`}你好`}</Text>
          <Text style={styles.days}>{`打卡今日的每日一练任务，累计打卡${clockInNum ?? '--'}天`}</Text>
        </View>
      </View>
      <Text style={styles.heading}>学习数据</Text>
      <View style={styles.figures}>
        <Figure label="做题数" value={questionNum} unit="道题" colour="#1AB3FF" fill="#E0F5FF" />
        <Figure label="答对数" value={right} unit="道题" colour="#2BC4AC" fill="#E8FFFB" />
        <Figure label="做题用时" value={answerTime > 0 ? minutesAndSeconds(answerTime) : undefined} colour="#F6685C" fill="#FFEEED" />
      </View>
      {points.length > 0 && (
        <>
          <Text style={styles.heading}>掌握知识点</Text>
          <View style={styles.points}>
            {points.map(({name}, place) => (
              <View key={place} style={styles.point}>
                <View style={styles.square} />
                <Text style={styles.pointName}>{name}</Text>
              </View>
            ))}
          </View>
        </>
      )}
      <View style={styles.app}>
        <Image source={ImageRes.plan_code_day_item} style={styles.code} />
        <View style={styles.userTexts}>
          <Text style={styles.name}>Pelimor</Text>
          <Text style={styles.days}>Pelimor学会计，有监督拿证快下载Pelimor，进入首页/每日1练开始学习</Text>
        </View>
      </View>
    </>
  );
}

interface FigureProps {
  label: string;
  value?: number | string;
  /**
   * Left out for the time, whose value is already formatted text.
   */
  unit?: string;
  colour: string;
  fill: string;
}

/**
 * A value of 0 is a real result and shows as 0 with its unit, since only a missing one becomes
 * '--'. In that case the unit is dropped as well, so that no '--道题' appears.
 */
const Figure = ({label, value, unit = '', colour, fill}: FigureProps) => (
  <View style={styles.figure}>
    <View style={[styles.circle, {borderColor: colour, backgroundColor: fill}]}>
      <Text style={styles.value}>{value ?? '--'}</Text>
      {unit !== '' && value !== undefined && <Text style={styles.unit}>{unit}</Text>}
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * The promise is dropped by void, so nothing here waits for the outcome. Its label style is shared
 * with Figure, so a change there alters the picture too. The row is 335 wide like the poster and
 * rounds only the lower corners, so the two look like one card.
 */
const Way = ({label, icon, onPress}: {label: string; icon: number; onPress: () => Promise<unknown>}) => (
  <Touchable style={styles.way} onPress={() => void onPress()}>
    <Image source={icon} style={styles.wayIcon} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

// A picture for others looks the same by day and by night.
const styles = StyleSheet.create({
  column: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24},
  poster: {width: 335, padding: 16, borderTopLeftRadius: 14, borderTopRightRadius: 14, backgroundColor: DAILY_SKY},
  logo: {alignSelf: 'flex-end', width: 60, height: 16},
  user: {flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8},
  avatar: {width: 46, height: 46, marginLeft: 0, borderRadius: 23},
  userTexts: {flex: 1},
  name: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: 'white'},
  days: {fontSize: 11, lineHeight: 17, color: '#D6DCF2'},
  heading: {marginTop: 16, marginBottom: 8, fontSize: 14, lineHeight: 20, fontWeight: '600', color: 'white'},
  figures: {flexDirection: 'row', gap: 8, padding: 10, borderRadius: 10, backgroundColor: '#EFF2FF'},
  figure: {flex: 1, alignItems: 'center', gap: 6, paddingVertical: 10, borderRadius: 8, backgroundColor: 'white'},
  circle: {alignItems: 'center', justifyContent: 'center', width: 62, height: 62, borderWidth: 2, borderRadius: 31},
  value: {fontSize: 16, lineHeight: 20, fontWeight: '600', color: '#2B2B2B'},
  unit: {fontSize: 10, lineHeight: 13, color: '#525A69'},
  label: {fontSize: 12, lineHeight: 17, color: '#525A69'},
  points: {gap: 6, padding: 12, borderRadius: 10, backgroundColor: '#062433'},
  point: {flexDirection: 'row', alignItems: 'center', gap: 8},
  square: {width: 5, height: 5, backgroundColor: 'white'},
  pointName: {flex: 1, fontSize: 12, lineHeight: 18, color: 'white'},
  app: {flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16},
  code: {width: 59, height: 59, backgroundColor: 'white'},
  ways: {flexDirection: 'row', width: 335, height: 76, borderBottomLeftRadius: 14, borderBottomRightRadius: 14, backgroundColor: 'white'},
  way: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4},
  wayIcon: {width: 34, height: 34},
  close: {width: 39, height: 39, marginTop: 16},
});
