/*
 * Shows a package of goods with its total, its saving and a button that orders it. The route's
 * productId becomes a number, which drives the request, the foot and the order alike. While the
 * request has no data the body holds the load state; afterwards it holds the package and one block
 * for each of its goods. The foot depends on the id alone, so it stands there before the data
 * does, with its sums left blank.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import ImageRes from '../../image/ImageRes';
import {goodsApi} from '../../services/goodsApi';
import type {GoodsEntry} from '../../services/goodsRecords';
import {isSum, minus, price} from '../../utils/money/money';
import {Toast} from '../../utils/Toast';
import {orderPackage} from './orderPaths';

/**
 * The same texts stand under each package. They are also the React keys, so no two may be equal.
 */
const guarantees = ['七天保价协议', '退款协议', '支持分期'];

/** Several goods at one price. */
export default function PackageDetail() {
  const styles = useStyles();
  const {productId} = useParams<'PackageDetail'>();
  // A missing or unreadable productId becomes 0, which both switches off the request and removes
  // the foot.
  const id = Number(productId) || 0;
  // The id is a dependency, so another package is read when the parameter changes. A failure is
  // told by a toast, and the body still gets the request's state through LoadState.
  const read = useRequest(() => goodsApi.getPackagesByID({id}), [id], {enabled: id > 0, onError: (failure) => Toast.showError(failure, 'top')});
  // The empty object lets the fields be unpacked before the data has come. The defaults replace
  // undefined only, not null.
  const {name = '', description = '', goods = [], price: total, originPrice} = read.data ?? {};
  // Total and saving appear together or not at all, since the saving needs both sums: 100
  // originally and 80 now make a saving of 20.
  const hasPrice = isSum(total) && isSum(originPrice);

  // Ordering needs nothing but the id, so the button doesn't wait for the data.
  const foot = id > 0 && (
    <View style={styles.foot}>
      <View style={styles.sum}>
        <Text style={styles.label}>
          合计<Text style={styles.total}>{hasPrice ? `￥${price(total)}` : ''}</Text>
        </Text>
        <Text style={styles.saving}>{`套餐优惠：${hasPrice ? `¥${price(minus(originPrice, total))}` : ''}`}</Text>
      </View>
      <WideButton label="立即报名" style={styles.order} onPress={() => orderPackage(id)} />
    </View>
  );
  return (
    <Page title="学习套餐" foot={foot} style={styles.body}>
      {!read.data && <LoadState {...read} />}
      {read.data && (
        <>
          <View style={styles.block}>
            <View style={styles.line}>
              <Text role="heading" style={styles.name}>
                {name}
              </Text>
              <Text style={styles.label}>{`共${goods.length}个商品`}</Text>
            </View>
            {Boolean(description) && <Text style={styles.description}>{description}</Text>}
            <View style={styles.guarantees}>
              <Text style={styles.label}>保障</Text>
              {guarantees.map((text) => (
                <View key={text} style={styles.guarantee}>
                  <Image source={ImageRes.check_circle_f64a20} style={styles.check} />
                  <Text style={styles.label}>{text}</Text>
                </View>
              ))}
            </View>
          </View>
          {goods.map((item) => (
            <PackageGoodsItem key={item.id} item={item} />
          ))}
        </>
      )}
    </Page>
  );
}

/**
 * The cover box has a size of its own, 100 wide and 62.5 high, so a row without a picture keeps
 * its shape. A price that isn't a sum yields false, which React draws as nothing, while its Text
 * stays in the row.
 */
function PackageGoodsItem({item}: {item: GoodsEntry}) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <View style={styles.goods}>
        <View style={styles.cover}>{Boolean(item.picture) && <Image source={{uri: item.picture}} style={styles.picture} />}</View>
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.goodsName}>
            {item.name}
          </Text>
          <View style={styles.values}>
            {(item.values ?? []).map(({id, name}) => (
              <Text key={id} style={styles.value}>
                {name}
              </Text>
            ))}
          </View>
        </View>
      </View>
      <View style={styles.prices}>
        <Text style={styles.sold}>{`已售${item.buyNumber ?? 0}人`}</Text>
        <Text style={styles.usual}>{isSum(item.price) && `¥${price(item.price)}`}</Text>
        <Text style={styles.sale}>{isSum(item.salePrice) && `¥${price(item.salePrice)}`}</Text>
      </View>
    </View>
  );
}

/**
 * The body gives up its side padding so that the blocks reach both edges; each block then brings
 * its own 15. In the price row the number sold takes the free width and pushes both prices to the
 * right.
 */
const useStyles = createStyles({
  body: {gap: 10, paddingHorizontal: 0},
  block: {gap: 10, padding: 15, backgroundColor: shades.surface},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  name: {flex: 1, fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  label: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  description: {fontSize: 14, lineHeight: 21, fontWeight: '600', color: shade('#B8500B', '#F0A060')},
  guarantees: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12},
  guarantee: {flexDirection: 'row', alignItems: 'center', gap: 4},
  check: {width: 12, height: 12},
  goods: {flexDirection: 'row', gap: 12},
  cover: {width: 100, aspectRatio: 16 / 10, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
  facts: {flex: 1, gap: 8},
  goodsName: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  values: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  value: {paddingHorizontal: 8, borderRadius: 4, fontSize: 11, lineHeight: 20, overflow: 'hidden', color: shades.softText, backgroundColor: shades.inset},
  prices: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 10, borderTopWidth: 1, borderColor: shades.line},
  sold: {flex: 1, fontSize: 12, color: shades.quietText},
  usual: {fontSize: 12, textDecorationLine: 'line-through', color: shades.quietText},
  sale: {fontSize: 18, fontWeight: '600', color: shades.wrong},
  foot: {flexDirection: 'row', alignItems: 'center'},
  sum: {flex: 1},
  total: {fontSize: 20, fontWeight: '600', color: shades.wrong},
  saving: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  order: {width: 140},
});
