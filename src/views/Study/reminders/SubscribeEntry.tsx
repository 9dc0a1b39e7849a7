/*
 * Offers two ways into the reminder settings, a bar for a page and a chip for a header, both of
 * which call `openSettings` on the shared `Reminders` store. The bar follows the store and changes
 * its icon and words with the subscription. The chip reads no state, so the place that shows it
 * has to know that the student is subscribed.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useStore} from '../../../utils/Store';
import type {Reminders} from './Reminders';

/** Leads to the reminders. Floating at the foot of a tab, it makes the page fade out behind it. */
export function SubscribeBar({reminders, isFloating = false}: {reminders: Reminders; isFloating?: boolean}) {
  const styles = useStyles();
  // Until the subscription is loaded this is false, and the bar invites the student to subscribe.
  // A press at that moment brings the store's toast instead of the sheet.
  const isSubscribed = useStore(reminders, ({subscribeInfo}) => subscribeInfo?.is_subscribe === 1);
  // The gradient needs a plain colour text, because '00' is appended to it below as the alpha
  // value. This works for a six-digit hex colour: '#RRGGBB' becomes '#RRGGBB00', the same colour
  // fully transparent.
  const ground = useShade(shades.page);
  const bar = (
    <Touchable style={[styles.bar, isFloating && styles.low]} onPress={reminders.openSettings}>
      <Icon type="MaterialCommunityIcons" name={isSubscribed ? 'clock-check' : 'clock-outline'} style={styles.clock} />
      <Text style={styles.text}>考试资讯 学习提醒</Text>
      <Text style={styles.tag}>{isSubscribed ? '已订阅' : '立即订阅'}</Text>
    </Touchable>
  );
  // In the flow of a page the bar needs neither the band nor the fade.
  if (!isFloating) return bar;
  return (
    <View style={styles.band}>
      <LinearGradient colors={[`${ground}00`, ground]} style={StyleSheet.absoluteFill} />
      {bar}
    </View>
  );
}

/** The same in the header, once the student is subscribed. */
export function SubscribedChip({reminders}: {reminders: Reminders}) {
  const styles = useStyles();
  return (
    <Touchable aria-label="学习提醒，已订阅" style={styles.chip} onPress={reminders.openSettings}>
      <Icon type="MaterialCommunityIcons" name="clock-check" style={styles.small} />
      <Text style={styles.word}>已订阅</Text>
    </Touchable>
  );
}

const warm = shade('#8A4B00', '#F0B98A');
/**
 * The band is 100 high with its content at the foot. The bar takes 46 and `low` leaves 10 beneath
 * it, so 44 remain above for the page to fade out.
 */
const useStyles = createStyles({
  band: {position: 'absolute', right: 0, bottom: 0, left: 0, height: 100, justifyContent: 'flex-end', pointerEvents: 'box-none'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    marginTop: 12,
    marginHorizontal: 15,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: shade('#FFF0DC', '#3D352C'),
  },
  low: {marginBottom: 10},
  clock: {fontSize: 20, color: warm},
  text: {flex: 1, fontSize: 14, fontWeight: '500', color: warm},
  tag: {paddingHorizontal: 10, borderWidth: 1, borderRadius: 13, borderColor: warm, fontSize: 12, lineHeight: 24, color: warm},
  chip: {flexDirection: 'row', alignItems: 'center', gap: 3, height: 30, paddingHorizontal: 8, borderRadius: 15, backgroundColor: shade('#FFF0DC', '#3D352C')},
  small: {fontSize: 15, color: warm},
  word: {fontSize: 12, color: warm},
});
