/*
 * Shows the balance and a set of amounts to choose from, then opens the wallet. The balance is
 * asked for only while someone is signed in, and its reload is handed to useFresh. The chosen
 * amount is kept by the page as a product id, passed to each tile for its mark and set again by
 * the tile's tap. The pay button checks that choice and the platform before it goes on.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import UserAvatar from '../../components/UserAvatar';
import {WideButton} from '../../components/WideButton';
import {useApp} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {useRequest} from '../../hooks/useRequest';
import {openWallet} from '../../navigation/wallet';
import {userApi} from '../../services/userApi';
import {productsID} from '../../shared/goods/inPurchase';
import {isIOS} from '../../utils/device/deviceUtils';
import {Toast} from '../../utils/Toast';

/**
 * For a bundled image, require gives a number that Image takes as its source.
 */
const coin = require('./image/coin.png') as number;

/** The school's coins. An iPhone buys them on the host's page; other phones can't. */
export default function MyMoney() {
  const styles = useStyles();
  const login = useApp((app) => app.login);
  const user = useApp((app) => app.user);
  // Without a sign-in the request stays disabled, as there is no balance to ask for.
  const balance = useRequest(() => userApi.getBalance(), [], {enabled: login, quiet: true});
  useFresh(balance.reload);
  // Signed out it is 0. Signed in it is undefined until the answer comes, and the balance line is
  // left out rather than showing a wrong 0.
  const coins = login ? balance.data : 0;
  // An empty string means that nothing is chosen yet; pay turns it away.
  const [selectedId, setSelectedId] = useState('');

  // The choice is checked before the platform, so an Android user without a choice is first asked
  // for one. Only iOS with a choice gets as far as the wallet.
  const pay = () => {
    if (!selectedId) return Toast.show({text: '提示：请选择需要充值的金额', position: 'top'});
    if (!isIOS()) return Toast.show({text: '提示：安卓用户暂不支持', position: 'top'});
    openWallet(user);
  };
  return (
    <Page title="我的zu" foot={<WideButton label="确认支付" onPress={pay} />}>
      <Card style={styles.band}>
        <UserAvatar avatar={user.avatar} style={styles.avatar} />
        <View style={styles.words}>
          <Text style={styles.name}>{user.username}</Text>
          {coins !== undefined && <Text style={styles.text}>{`余额：${coins}zu`}</Text>}
        </View>
      </Card>
      <View>
        <Text role="heading" style={styles.name}>
          选择充值金额
        </Text>
        <Text style={styles.warning}>*充值后zu到账可能出现延迟，请不要重复支付</Text>
      </View>
      <View role="radiogroup" style={styles.tiers}>
        {productsID.map((id) => (
          <CoinTierItem key={id} productsID={id} text={id.split('.').at(-1) ?? ''} selectedId={selectedId} click={setSelectedId} />
        ))}
      </View>
      <View>
        <Text style={styles.text}>温馨提示</Text>
        <Text style={styles.text}>1、zu是PelimoriOS版中解锁课堂的货币</Text>
        <Text style={styles.text}>2、zu为虚拟币，充值后没有使用期限，充值的金额无法退回或转赠他人</Text>
      </View>
    </Page>
  );
}

/**
 * The page takes text from the part of the product id after its last dot. An id ending in ".12"
 * gives "12", shown both as the number of coins and in 售价12元, so new ids must keep to that form.
 * An id without a dot would be shown whole.
 */
interface TierProps {
  productsID: string;
  text: string;
  selectedId: string;
  click: (id: string) => void;
}

/**
 * The prop is renamed to id inside, and the tap hands back this full id rather than the short
 * text.
 */
function CoinTierItem({productsID: id, text, selectedId, click}: TierProps) {
  const styles = useStyles();
  // Compares whole ids, so at most one tile is marked as long as the ids differ.
  const isChosen = id === selectedId;
  return (
    <Touchable role="radio" aria-checked={isChosen} style={[styles.tier, isChosen && styles.chosen]} onPress={() => click(id)}>
      <View style={styles.coins}>
        <Image source={coin} style={styles.coin} />
        <Text style={[styles.number, isChosen && styles.onBlue]}>{text}</Text>
      </View>
      <Text style={[styles.price, isChosen && styles.onBlue]}>{`售价${text}元`}</Text>
    </Touchable>
  );
}

/**
 * In the tiles chosen and onBlue come last in their arrays, so they override the surface colour
 * and the text colours. The negative case needs no style of its own.
 */
const useStyles = createStyles({
  band: {flexDirection: 'row', alignItems: 'center', gap: 12},
  avatar: {width: 52, height: 52, marginLeft: 0, borderRadius: 26},
  words: {flex: 1, gap: 4},
  name: {fontSize: 16, lineHeight: 24, fontWeight: '500', color: shades.text},
  text: {fontSize: 13, lineHeight: 21, color: shades.quietText},
  warning: {fontSize: 12, lineHeight: 18, color: shades.wrong},
  tiers: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12},
  tier: {alignItems: 'center', justifyContent: 'center', gap: 4, width: 100, height: 70, borderWidth: 1, borderRadius: 10, borderColor: shades.accent, backgroundColor: shades.surface},
  chosen: {backgroundColor: shades.accent},
  coins: {flexDirection: 'row', alignItems: 'center', gap: 4},
  coin: {width: 18, height: 18},
  number: {fontSize: 18, lineHeight: 24, fontWeight: '600', color: shades.accentText},
  price: {fontSize: 12, lineHeight: 17, color: shades.text},
  onBlue: {color: 'white'},
});
