/*
 * Draws a product as a card that opens its detail page. The chosen filter and the exam category
 * come from the list around it, and together with the product's type they decide the tag, the page
 * and whether the price reads as a starting price. PriceLine turns the sale price into its parts,
 * and salesOf shortens the number of sales. The kinds in filterList supply titles and colours, and
 * PACKAGES is a place in that list, not a product type.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Image, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import {navigate} from '../../navigation';
import type {ProductListItem} from '../../services/goodsRecords';
import {isIOS} from '../../utils/device/deviceUtils';
import {isSum, price as written} from '../../utils/money/money';
import {filterList, PACKAGES} from './filterList';
import {DesPrice, Price} from './priceIcons';

const coupon = require('./coupon.png') as number;
const spike = require('./spike.png') as number;

interface Props {
  item: ProductListItem;
  /** The chosen filter: among packages every product is one. */
  curProductIndex?: number;
  /** The exam category that the list shows; 0: what the school recommends, where a package opens like other products. */
  examID?: number;
}

/** A product of the shop, as its lists show it. */
export function ProductItem({item, curProductIndex = 0, examID = 0}: Props) {
  const styles = useStyles();
  const isPackage = curProductIndex === PACKAGES;
  // Undefined for a type that filterList doesn't have. Such a product gets no tag, except under
  // the package filter, whose title and colours then step in.
  const kind = filterList.find(({productType}) => productType === item.productType);
  const title = isPackage ? filterList[PACKAGES].title : kind?.title;
  // The package page needs both the package filter and an exam category. With examID left at 0,
  // even a package goes to GoodsDetail.
  const open = () => {
    const goods = {goodId: item.checkedGoods, productId: item.id};
    if (isPackage && examID !== 0) navigate('PackageDetail', goods);
    else navigate('GoodsDetail', goods);
  };
  // The tag and the two marks are placed absolutely and take no room in the flow. Teachers are
  // keyed by place, and a name of more than three characters is cut to three and two dots.
  return (
    <Card style={styles.card} onPress={open}>
      {title && (
        <LinearGradient colors={kind?.colors ?? filterList[PACKAGES].colors} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.tag}>
          <Text style={styles.tagText}>{title}</Text>
        </LinearGradient>
      )}
      <Text style={styles.name}>{item.name}</Text>
      <Text numberOfLines={2} style={styles.feature}>
        {item.feature}
      </Text>
      <View style={styles.teachers}>
        {(item.teacherList ?? []).map(({faceUrl, teacherName = ''}, index) => (
          <View key={index} style={styles.teacher}>
            <UserAvatar avatar={faceUrl} style={styles.face} />
            <Text style={styles.teacherName}>{teacherName.length > 3 ? `${teacherName.slice(0, 3)}..` : teacherName}</Text>
          </View>
        ))}
      </View>
      {item.hasCoupon && <Image source={coupon} aria-label="优惠券" style={[styles.mark, styles.coupon]} />}
      {item.hasDiscount && <Image source={spike} aria-label="限时秒杀" style={[styles.mark, styles.spike]} />}
      <View style={styles.foot}>
        <Text style={styles.sales}>{`${salesOf(item.saleNum)} 已抢`}</Text>
        <PriceLine item={item} isFrom={item.goodsNum > 1 && !isPackage} />
      </View>
    </Card>
  );
}

const MANY = 10_000;
/**
 * 12345 becomes "1.2w+" and 19999 rounds up to "2.0w+"; exactly 10000 is not above the limit and
 * stays a plain number. A missing count shows as 0.
 */
const salesOf = (count = 0) => (count > MANY ? `${(count / MANY).toFixed(1)}w+` : count);

function PriceLine({item: {price, salePrice}, isFrom}: {item: ProductListItem; isFrom: boolean}) {
  const styles = useStyles();
  // Without a valid sale price the whole line is left out, the former price too.
  if (!isSum(salePrice)) return null;
  const amount = Number(written(salePrice));
  // Two fixed decimals make the split certain to give both parts: 199 gives "199" and "00", 9.9
  // gives "9" and "90".
  const [whole, decimals] = amount.toFixed(2).split('.');
  // On iOS the components from priceIcons take the place of the ￥ character. An amount of 0 reads
  // 免费, with neither sign nor ending. Otherwise /起 replaces the decimals, so 99.5 as a starting
  // price shows 99/起; without it the ending is ".50", and "00" is dropped.
  return (
    <View style={styles.prices}>
      {isIOS() && <DesPrice size={10} />}
      <Text style={styles.former}>{isSum(price) && `${isIOS() ? '' : '￥'}${price}`}</Text>
      {amount === 0 ? (
        <Text style={styles.price}>免费</Text>
      ) : (
        <>
          {isIOS() ? <Price size={16} /> : <Text style={styles.sign}>￥</Text>}
          <Text style={styles.price}>{whole}</Text>
          <Text style={styles.sign}>{isFrom ? '/起' : decimals === '00' ? '' : `.${decimals}`}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Some sizes depend on one another: the card's top padding of 32 leaves room for the tag, and the
 * marks' bottom of 54 keeps them 10 above the foot, which is 44 high. Whoever changes the foot's
 * height must move the marks too.
 */
const useStyles = createStyles({
  card: {overflow: 'hidden', paddingTop: 32, paddingBottom: 0},
  tag: {position: 'absolute', top: 0, left: 0, paddingHorizontal: 10, borderBottomRightRadius: 10},
  tagText: {fontSize: 11, lineHeight: 20, fontWeight: '500', color: 'white'},
  name: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  feature: {marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
  teachers: {flexDirection: 'row', gap: 16, minHeight: 28, marginVertical: 12},
  teacher: {alignItems: 'center', gap: 4},
  face: {width: 30, height: 30, marginLeft: 0, borderRadius: 15},
  teacherName: {fontSize: 11, lineHeight: 15, color: shades.quietText},
  mark: {position: 'absolute', right: 12, bottom: 54, height: 28},
  coupon: {width: 34},
  spike: {width: 46},
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    borderTopWidth: 1,
    borderColor: shades.line,
  },
  sales: {fontSize: 12, color: shades.quietText},
  prices: {flexDirection: 'row', alignItems: 'center', gap: 2},
  former: {marginRight: 6, fontSize: 11, textDecorationLine: 'line-through', color: shades.quietText},
  price: {fontSize: 20, fontWeight: '600', color: shades.wrong},
  sign: {fontSize: 12, fontWeight: '500', color: shades.wrong},
});
