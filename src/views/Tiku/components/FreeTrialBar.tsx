import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Button} from '../../../components/Button';
import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

interface Props {
  /** Free questions that the student has answered. */
  experienceNumber: number;
  /** Free questions of the subject; nothing until they are counted. */
  freeTrialNumber?: number;
  clickBuyNow: () => void;
}

/** The foot of a page whose subject is not bought: how far the trial has come, and the way to buy. */
export function FreeTrialBar({experienceNumber, freeTrialNumber, clickBuyNow}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.bar, {height: 100 + bottom}]}>
      <Text style={[styles.text, experienceNumber > 0 && styles.begun]}>{progress(experienceNumber, freeTrialNumber)}</Text>
      <Button style={styles.button} onPress={clickBuyNow}>
        <Text style={styles.buy}>如需体验全部功能请点击此处购买</Text>
      </Button>
      <Image source={finger} style={[styles.finger, {bottom: 3 + bottom}]} />
    </View>
  );
}

function progress(tried: number, all?: number): string {
  if (all === undefined) return '';
  if (all <= 0) return '该科目暂无免费体验题目';
  return tried < all ? `您已完成的体验题目数量：${tried}/${all}` : '您已完成所有体验题目!';
}

const finger = require('../image/finger.png') as number;
const useStyles = createStyles({
  bar: {
    alignItems: 'center',
    paddingHorizontal: 20,
    backgroundColor: shades.surface,
    boxShadow: shade('0 -4px 16px #1B3A7A14', 'none'),
  },
  text: {minHeight: 15, marginTop: 12, marginBottom: 10, fontSize: 11, lineHeight: 15, color: '#999999'},
  begun: {color: shade('#2B2B2B', '#999999')},
  /** The finger lies over its right end. */
  button: {width: '100%', height: 48, paddingRight: 34, borderRadius: 24, backgroundColor: shades.accent},
  buy: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
  finger: {position: 'absolute', right: 24, width: 46, height: 46, pointerEvents: 'none'},
});
