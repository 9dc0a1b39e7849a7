/*
 * Shows a price, with the former one struck through when it was higher, or a word for free.
 */
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

/** What a class costs, and what it cost before. */
export function PriceView({discountPrice, price}: {discountPrice: number; price: number}) {
  const styles = useStyles();
  // Written as a negation so that NaN counts as free too, like 0 or less.
  if (!(discountPrice > 0)) return <Text style={styles.free}>免费</Text>;
  return (
    <Text style={styles.price}>
      {`￥${discountPrice}`}
      {discountPrice < price && <Text style={styles.before}>{`￥${price}`}</Text>}
    </Text>
  );
}

/**
 * The nested text inherits the bold weight, so the old price has to reset it.
 */
const useStyles = createStyles({
  free: {fontSize: 16, lineHeight: 23, color: shades.right},
  price: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.wrong},
  before: {fontSize: 13, fontWeight: '400', textDecorationLine: 'line-through', color: shades.quietText},
});
