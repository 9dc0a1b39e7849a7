/*
 * Shows one live's reminder and acts on its buttons, with a LiveDoor holding the state that
 * useStore turns into what is drawn. Loading starts on mount and again when the signed-in flag
 * changes; a return to the page either asks anew, where the last answer was 406, or calls the
 * door's comeBack. The main button goes through next, which picks one action from routeName and
 * code. A tap, a load and a return thus meet in the same door, and the page keeps no second copy
 * of its answers.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {PageLoading} from '../../components/PageLoading';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useApp, useStateNow} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useTapGate} from '../../hooks/useTapGate';
import {goWebview, navigate, navigationHelper} from '../../navigation';
import {askFirst} from '../../navigation/askFirst';
import {liveStatusUtils} from '../../shared/lives/liveTimes';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {useStore} from '../../utils/Store';
import {LiveDoor} from './tip/LiveDoor';

/** Where a reminder leads: how long until the live, why it can't be entered yet, and what to do. */
export default function LiveTip() {
  const {liveID} = useParams<'LiveTip'>();
  // Tip builds its door once, so a changed liveID needs the new key to get a new door. A liveID
  // that is no number gives NaN, and NaN || 0 makes it 0.
  const id = Number(liveID) || 0;
  return <Tip key={id} liveID={id} />;
}

function Tip({liveID}: {liveID: number}) {
  const styles = useStyles();
  const navigation = useNavigation();
  const stateNow = useStateNow();
  // The initializer runs on the first render alone, so one door outlives all redraws. It gets
  // functions, not values: sign-in and focus are looked up when the door asks, not frozen at the
  // first render.
  const [door] = useState(() => new LiveDoor(liveID, {isSignedIn: () => stateNow().app.login, isThere: navigation.isFocused}));
  const {loading, info, countdown, shown, access} = useStore(door, (state) => state);
  const login = useApp((app) => app.login);
  // A visitor who signs in may be let in now.
  useEffect(() => void door.load(), [door, login]);
  // The effect returns door.close as its cleanup, which runs on unmount. It is called without door
  // in front, as door.enter is from the early button, so neither may rely on this being set by the
  // call.
  useEffect(() => door.close, [door]);
  // Reads door.state and not the rendered shown, so a caller that has just awaited askAnew judges
  // the new answer and not the one from its own render. Number lets '406' and 406 count alike.
  const mustBuy = () => Number(door.state.shown?.code) === 406;
  const askAnew = () => door.load({quiet: true});
  // Whom the page has sent to the shop may come back with the course.
  useFresh(() => (mustBuy() ? askAnew().catch(harmless) : door.comeBack()));

  // Both buttons pass their action through this one gate instead of having one each.
  const press = useTapGate((act: () => unknown) => act(), 2000);
  // The order decides: routeName 'Live' wins over the code, then come 407 and 406, and the rest go
  // to Login or Home. With code 405 and a routeName that is neither Live nor Login, the tap ends
  // at Home. Results are returned so that press receives the promise of a running action.
  const next = () => {
    if (!shown) return;
    const code = Number(shown.code);
    if (shown.routeName === 'Live') return door.enter();
    if (code === 407) return access ? door.enter() : door.load();
    // The school may have booked the course only now.
    if (mustBuy()) return askFirst(askAnew, (isNewest) => isNewest && mustBuy() && goWebview({url: `${appConfig.BASE_URL}/i/goodsStore`, needLogin: true}));
    return shown.routeName === 'Login' ? navigate('Login') : navigationHelper.goMainTabWithName('Home');
  };

  // Below this point shown is set, but info may still be missing, which is why its fields are read
  // with ?. and the time line has a check of its own.
  if (loading || !shown) {
    return (
      <Page isFixed title="直播提醒">
        <PageLoading />
      </Page>
    );
  }
  return (
    <Page title="直播提醒" style={styles.body}>
      <Text style={styles.course}>{info?.course_name}</Text>
      <Text role="heading" style={styles.lesson}>
        {info?.title}
      </Text>
      <View style={styles.cover}>
        {Boolean(info?.picture) && <Image source={{uri: info?.picture}} style={styles.picture} />}
        <View style={styles.shadow}>
          <Text style={styles.tip}>{shown.topTip}</Text>
          <Text style={styles.code}>{`-\u00a0${shown.code}\u00a0-`}</Text>
        </View>
      </View>
      {info && <Text style={styles.quiet}>{`${info.nickname ?? ''}${liveStatusUtils.formatLiveTime(info.start_time, info.end_time)}`}</Text>}
      <Text style={styles.countdown}>{countdown}</Text>
      <Text style={styles.quiet}>{shown.countdowntip}</Text>
      <Text style={styles.bottomTip}>{`# ${shown.bottomTip} #`}</Text>
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={() => press(next)}>
          <Text style={styles.label}>{shown.backTo}</Text>
        </Touchable>
        {shown.isPreLive && (
          <Touchable style={[styles.button, styles.early]} onPress={() => press(door.enter)}>
            <Text style={styles.label}>提前入场</Text>
          </Touchable>
        )}
      </View>
    </Page>
  );
}

/**
 * The shadow lies over the whole cover and dims it for the white text; without a picture the
 * cover's own dark blue remains. Tabular figures keep the countdown from shifting as its digits
 * change, and the automatic top margin of bottomTip pushes it and the buttons down.
 */
const useStyles = createStyles({
  body: {alignItems: 'center', paddingTop: 24},
  course: {fontSize: 14, lineHeight: 20, color: shades.quietText},
  lesson: {fontSize: 18, lineHeight: 26, fontWeight: '600', textAlign: 'center', color: shades.text},
  cover: {width: 250, aspectRatio: 16 / 10, overflow: 'hidden', borderRadius: 12, backgroundColor: '#14244D'},
  picture: {width: '100%', height: '100%'},
  shadow: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: '#00000099'},
  tip: {paddingHorizontal: 12, fontSize: 22, lineHeight: 30, fontWeight: '600', textAlign: 'center', color: 'white'},
  code: {fontSize: 14, color: 'white'},
  quiet: {fontSize: 13, lineHeight: 19, color: shades.quietText},
  countdown: {marginTop: 12, fontSize: 32, lineHeight: 42, fontWeight: '600', color: shades.text, fontVariant: ['tabular-nums']},
  bottomTip: {marginTop: 'auto', paddingTop: 24, fontSize: 13, lineHeight: 19, color: shades.softText},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 48, borderRadius: 24, backgroundColor: shades.accent},
  early: {backgroundColor: '#C2500A'},
  label: {fontSize: 16, fontWeight: '600', color: 'white'},
});
