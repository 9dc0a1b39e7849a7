/*
 * Turns a rate between 0 and 1 into a ring with a percentage and, below it, a band with a picture
 * and advice. An undefined rate means no answer yet, which is a different case from 0.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Ring} from '../../../components/Ring';
import {shades} from '../../../components/shades';
import {scaleSize, setSpText} from '../../../utils/device/deviceUtils';
import {DailyCard} from './DailyCard';
import {KingSvg} from './gradeIcons';
import {bandOf} from './grades';

/** The day's accuracy and what it says. Nothing is claimed before the school has answered. */
export function Summary({rate}: {rate?: number}) {
  const styles = useStyles();
  // Compared with undefined and not tested for truth, because a rate of 0 has a band of its own to
  // show.
  const band = rate === undefined ? undefined : bandOf(rate);
  // Without a rate the ring is empty and reads '-'. The percentage is rounded but the crown needs
  // exactly 1: a rate of 0.996 reads 100% and gets no crown. The value's font size is set here as
  // it goes through setSpText, apart from the sheet.
  return (
    <DailyCard>
      <View style={styles.rate}>
        <Ring label="正确率" size={scaleSize(90)} width={7} color={band?.colour} share={rate ?? 0}>
          <Text style={[styles.value, {fontSize: setSpText(22)}]}>{rate === undefined ? '-' : `${Math.round(rate * 100)}%`}</Text>
        </Ring>
        <Text style={styles.label}>正确率</Text>
        <Text style={styles.note}>正确率 = 做对题量 / 已做试题量</Text>
      </View>
      {band && (
        <View style={[styles.band, {borderColor: band.colour}]}>
          <View>
            <Image source={band.picture} style={styles.avatar} />
            {rate === 1 && <KingSvg width={16} height={16} style={[styles.king]} />}
          </View>
          <View style={styles.texts}>
            <Text style={styles.word}>{`您目前的正确率 ${band.word}`}</Text>
            <Text style={styles.advice}>{band.advice}</Text>
          </View>
        </View>
      )}
    </DailyCard>
  );
}

const useStyles = createStyles({
  rate: {alignItems: 'center', paddingVertical: 8},
  value: {fontWeight: '600', color: shades.text},
  label: {marginTop: 10, fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  note: {marginTop: 2, fontSize: 12, lineHeight: 18, color: shades.quietText},
  band: {flexDirection: 'row', gap: 12, marginTop: 14, padding: 12, borderWidth: 1, borderLeftWidth: 5, borderRadius: 10, backgroundColor: shades.surface},
  avatar: {width: 46, height: 46},
  king: {position: 'absolute', top: -3, left: -4},
  texts: {flex: 1, gap: 4},
  word: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  advice: {fontSize: 12, lineHeight: 19, color: shades.softText},
});
