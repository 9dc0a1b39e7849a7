/*
 * Draws the card of a recommended product and opens its detail page on a tap. Names and prices are
 * shortened on the way to the screen, while the item itself goes unchanged to the caller's
 * clickFunc. Which detail page opens depends on the product's type.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import UserAvatar from '../../../components/UserAvatar';
import {navigate} from '../../../navigation';
import {DesPrice, Price} from '../../../shared/goods/priceIcons';
import {isIOS} from '../../../utils/device/deviceUtils';
import type {TypedGoods} from '../content';

/**
 * The productType that has a detail page of its own.
 */
const PACKAGE = 3;
/**
 * Further teachers are left out without a sign that there are more.
 */
const MOST_TEACHERS = 3;
const LONGEST_NAME = 3;

/** "199.00" reads 199; any other text stays as the school wrote it. */
export const shortPrice = (price: string | number = ''): string => String(price).replace(/^([^.]*)\.00$/, '$1');
/**
 * Cuts only what is longer than three characters: "Anna" becomes "Ann..", while "Eva" stays whole.
 * A missing name gives an empty string.
 */
const shortName = (name = '') => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}..` : name);

/** A product that Home recommends: who teaches, and what it costs. */
export function RecommendGoodsItem({item, clickFunc}: {item: TypedGoods; clickFunc?: (item: TypedGoods) => void}) {
  const styles = useStyles();
  // The caller hears of the tap before the page changes. Product type 3 goes to PackageDetail, any
  // other value, a missing one included, to GoodsDetail; both get the same two ids.
  const open = () => {
    clickFunc?.(item);
    navigate(item.productType === PACKAGE ? 'PackageDetail' : 'GoodsDetail', {goodId: item.goodsId, productId: item.productId});
  };
  // The badge depends on type, not on the productType that chooses the page. On iOS the currency
  // signs are components, elsewhere plain text. The sale price stands large above the struck
  // minPrice, and both go through shortPrice: "99.50" keeps its cents, and the number 80 reads 80.
  return (
    <Card style={styles.card} onPress={open}>
      <Text style={styles.badge}>{item.type === 1 ? '系统班' : '题库教材'}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
      <Text numberOfLines={2} style={styles.feature}>
        {item.feature}
      </Text>
      <View style={styles.foot}>
        <View style={styles.teachers}>
          {(item.teacherList ?? []).slice(0, MOST_TEACHERS).map(({id, teacherPicture, nickname}) => (
            <View key={id} style={styles.teacher}>
              <UserAvatar avatar={teacherPicture} style={styles.face} />
              <Text style={styles.nickname}>{shortName(nickname)}</Text>
            </View>
          ))}
        </View>
        <View style={styles.prices}>
          <View style={styles.line}>
            {isIOS() ? <Price size={16} /> : <Text style={styles.sign}>¥</Text>}
            <Text style={styles.price}>{shortPrice(item.minSalePrice)}</Text>
          </View>
          <View style={styles.line}>
            {isIOS() ? <DesPrice size={10} /> : <Text style={styles.former}>¥</Text>}
            <Text style={[styles.former, styles.struck]}>{shortPrice(item.minPrice)}</Text>
          </View>
        </View>
      </View>
    </Card>
  );
}

/**
 * The badge is absolute and 20 high, so the card's top padding of 32 keeps the name clear of it. A
 * feature reserves 36, two lines of 18, even when it is shorter, which keeps the feet of
 * neighbouring cards level. A teacher needs 32 for the face, 4 for the gap and 15 for the name, 51
 * in all, and so fits the foot's 52.
 */
const useStyles = createStyles({
  card: {width: 268, paddingTop: 32, overflow: 'hidden'},
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 10,
    borderBottomRightRadius: 10,
    fontSize: 11,
    lineHeight: 20,
    overflow: 'hidden',
    color: 'white',
    backgroundColor: shades.accent,
  },
  name: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  feature: {minHeight: 36, marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
  foot: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', minHeight: 52, marginTop: 10},
  teachers: {flexDirection: 'row', gap: 12},
  teacher: {alignItems: 'center', gap: 4},
  face: {width: 32, height: 32, marginLeft: 0, borderRadius: 16},
  nickname: {fontSize: 11, lineHeight: 15, color: shades.quietText},
  prices: {alignItems: 'flex-end'},
  line: {flexDirection: 'row', alignItems: 'baseline', gap: 2},
  sign: {fontSize: 12, fontWeight: '500', color: shades.wrong},
  price: {fontSize: 22, lineHeight: 28, fontWeight: '600', color: shades.wrong},
  former: {fontSize: 11, lineHeight: 16, color: shades.quietText},
  struck: {textDecorationLine: 'line-through'},
});
