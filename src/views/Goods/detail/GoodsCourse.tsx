/*
 * Draws the introduction tab of a product: price and buyers, name, coupons, the current choice,
 * guarantees, film and article. It keeps no state and opens no dialog itself; the rows call back
 * to the page, which owns the dialogs and the choice. The chosen goods decide two things here, the
 * price through `pricesOf` and the words of the choice row through `summaryOf`, and both have a
 * fallback for when no goods are given. While a discount bar is in play, the price and the coupon
 * row are left out.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {ArticleText} from '../../../components/ArticleText';
import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import type {GoodsCoupon, GoodsEntry, ProductDetail} from '../../../services/goodsRecords';
import {isIOS} from '../../../utils/device/deviceUtils';
import {range, totals, type Prices} from '../choice/prices';
import {SmallVideo} from '../media/SmallVideo';
import {getCheapDesc} from './coupons';

interface Props {
  productInfo: ProductDetail;
  /** Those that the student chose, else the ones that the page opened with. */
  chosenGoods: readonly GoodsEntry[];
  /**
   * An empty list leaves out the whole coupon row.
   */
  couponList: readonly GoodsCoupon[];
  /** The discount's bar shows the price, or may yet. */
  hasLimit: boolean;
  showPop: () => void;
  insuredPriceDialogShow: () => void;
  couponDialogShow: () => void;
}

/** The first tab of a product: price, coupons, choice and introduction. */
export function GoodsCourse({productInfo, chosenGoods, couponList, hasLimit, showPop, insuredPriceDialogShow, couponDialogShow}: Props) {
  const styles = useStyles();
  const {info, attributes} = productInfo;
  // The landscape screen is given the film's address here, whereas the timetable gives it the ids
  // of a course and a lesson.
  const openFilm = () => navigate('GoodVideoLandscape', {url: info.detailVideoUrl});
  // The empty View in place of the price holds the left end of the row: with `space-between`, a
  // lone buyers' count would move to the left. The description is skipped when it equals the
  // feature, so the same sentence doesn't stand there twice.
  return (
    <View style={styles.page}>
      <View style={styles.block}>
        <View style={styles.top}>
          {hasLimit ? <View /> : <PriceLine prices={pricesOf(productInfo, chosenGoods)} />}
          <Text style={styles.buyers}>{buyersOf(info.buyNumber)}</Text>
        </View>
        <Text role="heading" style={styles.name}>
          {info.name}
        </Text>
        {Boolean(info.feature) && (
          <View style={styles.feature}>
            <Image source={ImageRes.check_circle_f64a20} style={styles.check} />
            <Text style={styles.featureText}>{info.feature}</Text>
          </View>
        )}
        {Boolean(info.desc) && info.desc !== info.feature && <Text style={styles.desc}>{info.desc}</Text>}
      </View>
      {!hasLimit && couponList.length > 0 && (
        <Cell label="优惠" onPress={couponDialogShow}>
          <View style={styles.coupons}>
            <Text style={styles.take}>领券</Text>
            {couponList.map((coupon) => (
              <Text key={coupon.id} style={styles.coupon}>
                {getCheapDesc(coupon)}
              </Text>
            ))}
          </View>
        </Cell>
      )}
      <View>
        <Cell label="选择" onPress={showPop}>
          <Text numberOfLines={1} style={styles.value}>{`请选择 ${summaryOf(attributes, chosenGoods)}`}</Text>
        </Cell>
        <Cell label="保障" onPress={insuredPriceDialogShow}>
          <Text style={styles.value}>七天保价协议 · 退款协议</Text>
        </Cell>
      </View>
      <View style={styles.block}>
        <Text style={styles.heading}>介绍</Text>
        {Boolean(info.detailVideoUrl) && <SmallVideo url={info.detailVideoUrl} cover={info.picture?.[0]} onOpen={openFilm} />}
        <ArticleText html={info.about} />
      </View>
    </View>
  );
}

const MANY = 10_000;
/**
 * Above 10,000 the count is rounded to thousands and shown in units of 万 with one decimal: 12,345
 * becomes 12 thousands, then 1.2, so 已售1.2万+. `toFixed(1)` keeps the decimal of 1.0. Exactly
 * 10,000 is still written out in full, and a missing count reads as 0.
 */
const buyersOf = (count = 0) => (count > MANY ? `已售${(Math.round(count / 1000) / 10).toFixed(1)}万+` : `${count}人报名`);

/**
 * Unlike its namesake in `choice/prices`, this one doesn't look at marks: it sums whatever goods
 * it is given. Goods at 100 and 50 cost 150 together, but if one sale price is unknown the sum is
 * empty and PriceLine shows nothing.
 */
function pricesOf({info}: ProductDetail, goods: readonly GoodsEntry[]): Prices {
  if (goods.length) return totals(goods);
  // Without goods the product's own limits stand in: 99 and 199 show as a range, equal limits as
  // one price, and a single known limit as that price alone. The usual price stays empty, so
  // nothing is struck through.
  return {sale: range([info.minSalePrice, info.maxSalePrice]), usual: ''};
}

/** The values of the chosen goods, each once; before a choice, what there is to choose. */
function summaryOf(attributes: ProductDetail['attributes'], goods: readonly GoodsEntry[]): string {
  // Keyed by id, so goods sharing a value name it once, in the order of first appearance: goods
  // with A, B and with A, C give A, B, C.
  const names = new Map(goods.flatMap(({values}) => values).map(({id, name}) => [id, name]));
  // An empty map, whether from no goods or from goods without values, falls back to the
  // attributes' names. Empty names are dropped before each gets its leading space, so no gaps
  // appear.
  return (names.size ? [...names.values()] : attributes.map(({name}) => name)).filter(Boolean).map((name) => ` ${name}`).join('');
}

function PriceLine({prices: {sale, usual}}: {prices: Prices}) {
  const styles = useStyles();
  const sign = isIOS() ? 'ⓚ ' : '¥';
  // A View rather than null, for the same reason as in the row above: it keeps the buyers' count
  // at the right.
  if (!sale) return <View />;
  // The inner texts inherit colour and weight from the outer one and override only what differs;
  // the usual price resets the weight and is struck through.
  return (
    <Text style={styles.sign}>
      {sign}
      <Text style={styles.price}>{sale}</Text>
      {'  '}
      {usual && <Text style={styles.usual}>{`${sign}${usual}`}</Text>}
    </Text>
  );
}

/**
 * A pressable row with a label and an arrow. The middle takes all the remaining width, so the
 * arrow sits at the right edge however short the content is.
 */
function Cell({label, onPress, children}: {label: string; onPress: () => void; children: ReactNode}) {
  const styles = useStyles();
  return (
    <Touchable style={styles.cell} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.content}>{children}</View>
      <Icon type="Ionicons" name="chevron-forward" style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The coupon row's height of 18 must match its tags: `take` has a line height of 18, and `coupon`
 * has 16 plus a border of 1 above and below. Taller tags would be cut off, and a taller row would
 * let the second line show.
 */
const useStyles = createStyles({
  page: {gap: 10, paddingBottom: 10},
  block: {gap: 8, padding: 15, backgroundColor: shades.surface},
  top: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  buyers: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  sign: {fontSize: 15, fontWeight: '600', color: shades.wrong},
  price: {fontSize: 26},
  usual: {fontSize: 12, fontWeight: '400', textDecorationLine: 'line-through', color: shades.quietText},
  name: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  feature: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, backgroundColor: shades.box},
  check: {width: 14, height: 14},
  featureText: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: shades.softText},
  desc: {fontSize: 13, lineHeight: 20, color: shades.quietText},
  cell: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingHorizontal: 15, backgroundColor: shades.surface},
  label: {fontSize: 14, color: shades.quietText},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, overflow: 'hidden'},
  value: {flex: 1, fontSize: 14, color: shades.text},
  /** One line of whole tags: what doesn't fit goes on in a second one that nobody sees. */
  coupons: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, height: 18, overflow: 'hidden'},
  take: {paddingHorizontal: 5, borderRadius: 4, fontSize: 11, lineHeight: 18, overflow: 'hidden', color: 'white', backgroundColor: '#D9381F'},
  coupon: {paddingHorizontal: 6, borderWidth: 1, borderColor: shades.wrong, borderRadius: 4, fontSize: 11, lineHeight: 16, color: shades.wrong},
  arrow: {fontSize: 16, color: shades.quietText},
  heading: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
});
