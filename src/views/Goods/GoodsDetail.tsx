/*
 * Shows one product and leads to its order. The outer component checks the id, loads the product
 * and deals with a missing one, so that Product always has its info. In Product the ids of the
 * chosen goods are the shared state: they decide the discount that is asked for, the goods that
 * the course tab shows and the lessons in the timetable. The selection sheet changes them, and the
 * discount's turning points cause prices to be read again.
 */
import {useRef, useState} from 'react';
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, useShade} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../components/SocialShare';
import Touchable from '../../components/Touchable';
import {useFresh} from '../../hooks/useFresh';
import {useTurns} from '../../hooks/useMoments';
import {useNextTry} from '../../hooks/useNextTry';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import ImageRes from '../../image/ImageRes';
import {goBack, goCustomer} from '../../navigation';
import {goodsApi} from '../../services/goodsApi';
import type {GoodsCoupon, ProductDetail} from '../../services/goodsRecords';
import {isSum} from '../../utils/money/money';
import {appConfig} from '../../utils/request/appConfig';
import {soundNumber} from '../../utils/request/soundAnswer';
import {Toast} from '../../utils/Toast';
import {ManyGoodsSelectDialog, type ManyGoodsSelectDialogHandle} from './choice/ManyGoodsSelectDialog';
import {CouponDialog, type CouponDialogHandle} from './detail/CouponDialog';
import {priceTurns, useDiscountPhase} from './detail/discount';
import {GoodsComments} from './detail/GoodsComments';
import {GoodsCourse} from './detail/GoodsCourse';
import {GoodsTimetable} from './detail/GoodsTimetable';
import {InsuredPriceDialog, type InsuredPriceDialogHandle} from './detail/InsuredPriceDialog';
import {LimitKillView} from './detail/LimitKillView';
import {SplitTabs} from './detail/SplitTabs';
import {useKept} from './detail/useKept';
import {GoodSwiper} from './media/GoodSwiper';
import {orderGoods} from './orderPaths';

const TITLE = '课程详情';
const tabs = ['课程', '课表', '评价'];
/**
 * One array for all renders, so that the children don't get a new list each time while there are
 * no coupons.
 */
const none: GoodsCoupon[] = [];

/** A product: its films and pictures, what it costs in each form, its lessons, and the way to the order. */
export default function GoodsDetail() {
  const {goodId, productId} = useParams<'GoodsDetail'>();
  // An id that is no number becomes 0. Then no request is made, and the tip below speaks of wrong
  // parameters, not of a missing product.
  const id = soundNumber(goodId) || 0;
  // Cleaning the answer within the request lets the page count on it: each attribute left has
  // values, and each good has a list of them. An undefined answer becomes a product without info,
  // which is treated as not found.
  const product = useRequest(async () => withValues(await goodsApi.getProductInfoById({id})), [id], {
    enabled: id > 0,
    quietLater: true,
    onError: (failure) => Toast.showError(failure, 'bottom'),
  });
  // An old price would stay until the student is back from somewhere.
  useNextTry(product);
  if (!product.data?.info) {
    return (
      <LoadState {...product} title={TITLE}>
        <EmptyTip text={id > 0 ? '商品不存在' : '传递的参数错误'} />
      </LoadState>
    );
  }
  // The key gives another product a Product of its own. Without it the goods chosen for the
  // earlier one would stay chosen.
  return <Product key={id} goodId={id} productId={soundNumber(productId) || 0} product={product.data} reload={product.reload} />;
}

/** An attribute without a value is nothing to choose. */
const withValues = ({attributes = [], goods = [], ...product} = {} as ProductDetail): ProductDetail => ({
  ...product,
  attributes: attributes.filter(({values}) => values?.length),
  goods: goods.map((each) => ({...each, values: each.values ?? []})),
});

/**
 * The good and the product have separate ids. goodId is the good that the page was opened for, and
 * it stays the same whatever is picked later: it is shared, and ordered when there is nothing to
 * choose.
 */
interface ProductProps {
  goodId: number;
  /** 0 when the page was opened without: then nobody asks for coupons and comments. */
  productId: number;
  product: ProductDetail;
  /** Reads the product anew, with its prices. */
  reload: () => Promise<unknown>;
}

/**
 * A component of its own, since its hooks may not stand behind the early return for a missing
 * product. The first choice is the good of the page; a sheet that closes with nothing picked
 * leaves the earlier choice as it was.
 */
function Product({goodId, productId, product, reload}: ProductProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const {info, attributes, goods} = product;
  const [tab, setTab] = useState(0);
  /** Those that were chosen last. */
  const [goodIds, setGoodIds] = useState([goodId]);

  // Asks for the chosen goods together, so a new choice looks for a new discount.
  const discount = useRequest(() => goodsApi.discountActivity({goodsIDList: goodIds}), [goodIds], {quiet: true});
  const coupons = useRequest(() => goodsApi.coupon({id: productId}), [productId], {enabled: productId > 0, quiet: true});
  // Who came as a visitor may have signed in meanwhile, and hold some coupons. A discount that got lost is looked for again.
  useFresh(() => Promise.all([coupons.reload(), discount.reload(), reload()]));
  // The prices of the goods change with the discount: what the sheet shows is what the order costs. They are read first: a
  // discount that is over may be gone from the next answer, and with it the moments at which lost prices are asked for again.
  useTurns(priceTurns(discount.data), async () => (await reload()) && discount.reload());
  const phase = useDiscountPhase(discount.data);
  // Only a discount that is coming or running and has a proper price counts as a limited offer. In
  // a running one without a valid discountPrice this is undefined, and the offer's banner stays
  // away.
  const limit = (phase === 'coming' || phase === 'running') && isSum(discount.data?.discountPrice) ? discount.data : undefined;
  // Both loaders are made here and not in the tabs: a tab's content unmounts when another is
  // chosen, and whatever it held itself would go with it.
  const timetable = useKept(goodsApi.courseList);
  const comments = useKept(async (asked: {courseId: number}) => (await goodsApi.courseCommentList(asked))?.list ?? []);

  // A shared value, so the timetable can follow the scrolling without a render of the whole page
  // for each step.
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => scrolled.set(contentOffset.y));
  // The height of what lies above the tabs, 0 until the first layout. It is measured again when
  // the offer's banner comes or goes, as the banner stands in the same View.
  const [mediaHeight, setMediaHeight] = useState(0);

  const choice = useRef<ManyGoodsSelectDialogHandle>(null);
  const guarantee = useRef<InsuredPriceDialogHandle>(null);
  const offers = useRef<CouponDialogHandle>(null);
  const share = useRef<ShareDialogRef>(null);
  // The sheet is mounted only for a product with attributes. Without them there is nothing to
  // pick, and the page's own good goes straight to the order.
  const choose = () => (attributes.length ? choice.current?.showWithInitGood() : void orderGoods([goodId]));

  // The sticky index counts the direct children of the scroll view: 0 is the media, 1 the tabs.
  // That is why the offer's banner stands inside the first View; as a child of its own before the
  // tabs it would shift them to 2 and be pinned in their place. While the discount is loading,
  // hasLimit is already true, so the course tab doesn't take the product for one without an offer
  // too early.
  return (
    <Page isFixed title={TITLE} action={<ShareButton onPress={() => share.current?.showOrDismiss(true)} />} style={{paddingBottom: 0}}>
      <Animated.ScrollView style={styles.page} stickyHeaderIndices={[1]} bounces={false} scrollEventThrottle={16} onScroll={onScroll}>
        <View onLayout={({nativeEvent}) => setMediaHeight(nativeEvent.layout.height)}>
          <GoodSwiper videoUrl={info.headVideoUrl} imageArr={info.picture ?? []} />
          {limit && <LimitKillView limitInfo={limit} phase={phase} />}
        </View>
        <SplitTabs tabs={tabs} selectedTab={tab} changeTabs={setTab} />
        <View>
          {tab === 0 && (
            <GoodsCourse
              productInfo={product}
              chosenGoods={goods.filter((each) => goodIds.includes(each.id))}
              couponList={coupons.data ?? none}
              hasLimit={limit !== undefined || discount.loading}
              showPop={choose}
              insuredPriceDialogShow={() => guarantee.current?.showOrDismiss(true)}
              couponDialogShow={() => offers.current?.showOrDismiss(true)}
            />
          )}
          {tab === 1 && <GoodsTimetable goodIds={goodIds} productID={productId} load={timetable} scrolled={scrolled} above={mediaHeight} />}
          {tab === 2 && <GoodsComments productID={productId} load={comments} />}
        </View>
      </Animated.ScrollView>
      <View style={[styles.bar, {paddingBottom: bottom}]}>
        <BarButton label="选课" icon={ImageRes.shopping} onPress={goBack} />
        <BarButton
          label="客服"
          icon={ImageRes.listener}
          style={styles.service}
          onPress={() => void goCustomer({pageUrl: '/page/goods', pageTitle: TITLE, id: productId || goodId})}
        />
        <Touchable style={styles.buy} onPress={choose}>
          <Text style={styles.buyText}>立即购买</Text>
        </Touchable>
      </View>
      <ShareDialog ref={share} webPageUrl={`${appConfig.BASE_URL}/i/goods/id/${goodId}`} title={info.name} description="" needDark />
      <InsuredPriceDialog ref={guarantee} />
      <CouponDialog ref={offers} couponList={coupons.data ?? none} reload={coupons.reload} />
      {attributes.length > 0 && (
        <ManyGoodsSelectDialog
          ref={choice}
          offer={{attributes, goods}}
          goodIds={goodIds}
          checkedGoodId={goodId}
          productPic={info.picture?.[0] ?? ''}
          dismiss={(picked) => picked.length > 0 && setGoodIds(picked.map((each) => each.id))}
        />
      )}
    </Page>
  );
}

function ShareButton({onPress}: {onPress: () => void}) {
  const styles = useStyles();
  // Tints the picture in the colour of the page's text, whatever colour the file itself has.
  const tintColor = useShade(shades.text);
  return (
    <Touchable aria-label="分享" style={styles.share} onPress={onPress}>
      <Image source={ImageRes.share_white} style={[styles.shareIcon, {tintColor}]} />
    </Touchable>
  );
}

/**
 * A style does more than style the button: its mere presence also gives the label the colour of
 * serviceText. Whoever passes one only for the layout changes the text as well.
 */
function BarButton({label, icon, style, onPress}: {label: string; icon: number; style?: StyleProp<ViewStyle>; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable style={[styles.side, style]} onPress={onPress}>
      <Image source={icon} style={styles.icon} />
      <Text style={[styles.sideText, style && styles.serviceText]}>{label}</Text>
    </Touchable>
  );
}

/**
 * The two side buttons are 76 wide each and the buying button takes the rest: on a screen of 360
 * that is 360 - 152 = 208. The service button has a fixed yellow ground, so its text has a fixed
 * colour too and not a shade.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  share: {justifyContent: 'center', height: '100%', paddingHorizontal: 16},
  shareIcon: {width: 22, height: 22},
  bar: {flexDirection: 'row', backgroundColor: shades.surface},
  side: {alignItems: 'center', justifyContent: 'center', width: 76, height: 50},
  icon: {width: 20, height: 20},
  sideText: {marginTop: 2, fontSize: 11, lineHeight: 15, color: shades.text},
  service: {backgroundColor: '#FEDB17'},
  serviceText: {color: '#2B2B2B'},
  buy: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 50, backgroundColor: '#D63E10'},
  buyText: {fontSize: 16, fontWeight: '600', color: 'white'},
});
