/*
 * Draws one mock exam as a card: its times with a small button, the lecture's times with another
 * if there is a lecture with a media id, and a large main button that subscribes or opens the
 * exam. Texts, colours and the exam's path come from the helpers in activity, which read the phase
 * already stored on the item, so the card keeps no clock. After a subscription it only reports the
 * id upwards; the changed item comes back from the parent as a prop.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import {gLiveByCourseInfo} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {openMiniProgram} from '../../../navigation/miniProgram';
import {goLogin} from '../../../navigation/signInGate';
import {mockActivityApi, type MockActivityLive} from '../../../services/mockActivityApi';
import {TimeUtil} from '../../../utils/dates/TimeUtil';
import {appConfig} from '../../../utils/request/appConfig';
import {Toast} from '../../../utils/Toast';
import {examButton, examPath, lectureText, mainText, type Activity, type Phase} from './activity';

interface Props {
  item: Activity;
  changeSubscribeStatus: (id: number) => void;
}

/** The student reads first why he has to sign in. */
const READING = 1000;
function askToSignIn(text: string) {
  // The screen is noted before the wait and asked about after it. If the student has moved on
  // within that second, no sign-in opens over the place where he is now.
  const here = fromHere();
  Toast.show({text});
  setTimeout(() => here.isHere() && void goLogin(), READING);
}
/**
 * The year is left out: an exam from ten to twelve on 5 March reads "03/05 10:00 ~ 03/05 12:00".
 */
const span = (start: string, end: string) => `${TimeUtil.formatTime(start, 'MM/DD HH:mm')} ~ ${TimeUtil.formatTime(end, 'MM/DD HH:mm')}`;

/** A mock exam, and the lecture that explains it. */
export function MockActivityCard({item, changeSubscribeStatus}: Props) {
  const styles = useStyles();
  const isSignedIn = useApp((app) => app.login);
  const {id, mockName, startTime, endTime, statusTime, isSubscribed, subscriberNum, live} = item;
  const exam = examButton(item);
  const main = mainText(item);
  const openExam = () => openMiniProgram(appConfig.CONTEST_MINI_PROGRAM, examPath(item));

  // Signing in is asked for first, even when the exam has not begun. After that a press does
  // something only if examButton says that it opens, which is from the start on, and still after
  // the end.
  const onExam = () => {
    if (!isSignedIn) askToSignIn('请先登录~');
    else if (exam.opens) void openExam();
  };
  const {press: onMain} = useOnePress(async () => {
    // The order of these checks sorts the phases. A running exam opens whether or not it was
    // subscribed to; an ended one, or one already subscribed to, does nothing. What goes on to the
    // request is therefore an exam that has not begun and has no subscription yet.
    if (statusTime === 2) return openExam();
    if (statusTime === 3 || isSubscribed) return;
    if (!isSignedIn) return askToSignIn('预约请先登录~');
    // If the request fails, the await throws and the two lines below are skipped, so neither the
    // message nor the raised count can claim a subscription that was not made.
    await mockActivityApi.subscribeMockActivity({id});
    Toast.show({text: '预约成功'});
    changeSubscribeStatus(id);
  });
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{mockName}</Text>
      <Section title="模拟考试" icon={require('../image/mnks.png') as number} time={span(startTime, endTime)}>
        <SmallButton text={exam.text} colour={exam.colour} onPress={onExam} />
      </Section>
      {Boolean(live?.mediaId) && <Lecture live={live!} phase={item.lectureTime} />}
      <Touchable style={styles.main} onPress={onMain}>
        <LinearGradient colors={statusTime === 3 ? ended : gold} style={StyleSheet.absoluteFill} />
        <Text style={[styles.mainText, statusTime === 3 && styles.endedText]}>{main}</Text>
      </Touchable>
      {statusTime !== 3 && (
        <>
          <Text style={styles.people}>
            预约人数<Text style={styles.count}>{subscriberNum}</Text>
          </Text>
          <Text style={styles.note}>开始前10分钟会有短信提醒</Text>
        </>
      )}
    </View>
  );
}

const ON_AIR = 2;

/**
 * Two sources meet here. The phase, worked out from the page's clock, picks the button's text and
 * colour, while the status sent by the school decides what a press does. Just after the start they
 * can differ: the button already says that the lecture is on, and a press still answers that it
 * has not begun, until a newer status is loaded.
 */
function Lecture({live, phase}: {live: MockActivityLive; phase?: Phase}) {
  const uid = useApp((app) => app.user.uid);
  const {lessonId, mediaId = 0, lessonTitle, startTime, endTime, status} = live;
  const enter = (type: 'live' | 'playback') => gLiveByCourseInfo(lessonId, mediaId, String(uid) || '0', 1, lessonTitle, type, '');
  const {press} = useOnePress(() => {
    if (status === 1) return Toast.show({text: '直播还未开始哦~'});
    // Status 2 enters the live lecture and 3 the recording; a status outside 1 to 3 makes the
    // press do nothing.
    return status === 2 ? enter('live') : status === 3 ? enter('playback') : undefined;
  });
  return (
    <Section title="直播讲解" icon={require('../image/zbjj.png') as number} time={span(startTime, endTime)}>
      <SmallButton text={lectureText(phase)} colour={phase === ON_AIR ? '#F75345' : '#B7B7B7'} onPress={press} />
    </Section>
  );
}

/**
 * The texts take up the free width, which pushes the children, here a small button, to the right
 * edge.
 */
function Section({title, icon, time, children}: {title: string; icon: number; time: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      {children}
    </View>
  );
}

function SmallButton({text, colour, onPress}: {text: string; colour: string; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable style={[styles.small, {borderColor: colour}]} onPress={onPress}>
      <Text style={styles.smallText}>{text}</Text>
    </Touchable>
  );
}

/**
 * Without "as const" these would be plain string arrays of unknown length; the gradient is given a
 * fixed pair of colours.
 */
const gold = ['#FFE39A', '#FFC24B'] as const;
const ended = ['#E3E7EE', '#CDD4DF'] as const;

/**
 * The gradient of the main button fills it absolutely, so the button needs its hidden overflow to
 * clip the corners. A radius of 23 at a height of 46 makes the ends half circles.
 */
const useStyles = createStyles({
  card: {overflow: 'hidden', paddingBottom: 18, borderRadius: 14, backgroundColor: shades.surface},
  name: {paddingVertical: 12, paddingHorizontal: 16, fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text, backgroundColor: shades.paleAccent},
  section: {flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: 1, borderColor: shades.line},
  icon: {width: 26, height: 26},
  texts: {flex: 1, gap: 3},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  time: {fontSize: 12, lineHeight: 17, fontVariant: ['tabular-nums'], color: shades.quietText},
  small: {justifyContent: 'center', height: 30, paddingHorizontal: 12, borderWidth: 1.5, borderRadius: 15},
  smallText: {fontSize: 13, fontWeight: '500', color: shades.text},
  main: {alignItems: 'center', justifyContent: 'center', height: 46, marginTop: 18, marginHorizontal: 16, borderRadius: 23, overflow: 'hidden'},
  mainText: {fontSize: 16, fontWeight: '600', color: '#5B3500'},
  endedText: {color: '#4A5261'},
  people: {marginTop: 12, fontSize: 13, lineHeight: 19, textAlign: 'center', color: shades.softText},
  count: {fontWeight: '600', color: shades.accentText},
  note: {fontSize: 11, lineHeight: 16, textAlign: 'center', color: shades.quietText},
});
