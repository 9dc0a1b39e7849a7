import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Dimensions, Image, Pressable, Text, View} from 'react-native';
import Reanimated, {useAnimatedStyle, useSharedValue, withTiming, type SharedValue} from 'react-native-reanimated';

import {createStyles, shade} from '../../../components/createStyles';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {navigationHelper} from '../../../navigation';
import {isIOS, isPad} from '../../../utils/device/deviceUtils';
import {emit} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';

const pictures = {new: require('./image/new_study.png') as number, old: require('./image/old_study.png') as number};

interface Props {
  /** The form of the tab that is offered. */
  to: 'new' | 'old';
  /** How far the page is scrolled: then the button makes room. */
  offset?: SharedValue<number>;
}

/** Floats above the tab and leads to its other form, which then opens at each start. */
export function VersionSwitch({to, offset}: Props) {
  const styles = useStyles();
  const still = useSharedValue(0);
  const scrolled = offset ?? still;
  const place = useAnimatedStyle(() => ({right: withTiming(scrolled.get() > 100 ? -30 : 16, {duration: 400})}));
  const [isOffered, setOffered] = useState(false);
  const [hasChanged, setChanged] = useState(false);

  function change() {
    const isOldStudy = to === 'old' ? '1' : '0';
    Storage.setStorageValue('isOldStudy', isOldStudy).catch(harmless);
    emit('UpdateOldStudy', isOldStudy);
    setChanged(true);
  }
  // The other form takes the tab's place. Who has opened this one above the tabs is led there.
  useEffect(() => {
    if (hasChanged) navigationHelper.goMainTabWithName(to === 'old' ? 'Study' : 'NewStudy');
  }, [hasChanged, to]);

  return (
    <>
      <Reanimated.View style={[styles.button, place]}>
        <Touchable aria-label={to === 'new' ? '新版学习页' : '老版学习页'} onPress={() => setOffered(true)}>
          <Image source={pictures[to]} style={styles.picture} />
        </Touchable>
      </Reanimated.View>
      {isOffered && <SwitchNewVersionDialog showNewDesign={to === 'new'} switchAction={change} dismiss={() => setOffered(false)} />}
    </>
  );
}

interface DialogProps {
  /** Offers the new form; else the old one. */
  showNewDesign: boolean;
  switchAction: () => void;
  dismiss: () => void;
}

const HIDDEN = 200;

/** Asks from the edge of the screen whether the student wants the other form. */
function SwitchNewVersionDialog({showNewDesign, switchAction, dismiss}: DialogProps) {
  const styles = useStyles();
  const [left] = useState(() => new Animated.Value(HIDDEN));
  const isShown = useRef(false);
  const slide = (toValue: number) => Animated.timing(left, {toValue, duration: 300, useNativeDriver: false}).start();
  const show = useEffectEvent(() => {
    slide(0);
    isShown.current = true;
  });
  const onTurn = useEffectEvent(dismiss);

  useEffect(() => {
    // A second tap on the floating button must not switch at once.
    const timer = setTimeout(() => show(), 200);
    const turns = isPad ? Dimensions.addEventListener('change', () => onTurn()) : undefined;
    return () => {
      clearTimeout(timer);
      turns?.remove();
    };
  }, []);

  function press() {
    if (!isShown.current) return;
    isShown.current = false;
    slide(HIDDEN);
    // The tab switches even if a second tap beside the prompt has closed it by then.
    setTimeout(() => {
      dismiss();
      switchAction();
    }, 500);
  }

  const [first, second] = showNewDesign ? ['我们有', '点击试一试...'] : ['不好用？', '点击切回老版本'];
  return (
    <Sheet
      isVisible
      label="切换学习页"
      animation="fade"
      backdropOpacity={0.5}
      onBackdropPress={dismiss}
      onBackButtonPress={dismiss}
      style={styles.sheet}
    >
      <Animated.View style={[styles.prompt, {transform: [{translateX: left}]}]}>
        <Pressable role="button" style={styles.row} onPress={press}>
          <Image source={showNewDesign ? pictures.new : pictures.old} style={styles.picture} />
          <View>
            <Text style={styles.first}>
              {first}
              {showNewDesign && <Text style={styles.strong}>新版本</Text>}
            </Text>
            <Text style={styles.second}>{second}</Text>
          </View>
        </Pressable>
      </Animated.View>
    </Sheet>
  );
}

const useStyles = createStyles({
  button: {position: 'absolute', bottom: 80},
  picture: {width: 54, height: 54},
  sheet: {alignItems: 'flex-end', justifyContent: 'flex-end', margin: 0},
  prompt: {
    width: 186,
    marginBottom: isPad ? 127 : isIOS() ? 150 : 120,
    borderTopLeftRadius: 40,
    borderBottomLeftRadius: 40,
    backgroundColor: shades.surface,
    boxShadow: shade('0 4px 16px #1B3A7A29', 'none'),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 80, paddingLeft: 13},
  first: {fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  strong: {color: shades.accentText},
  second: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
