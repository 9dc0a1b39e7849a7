/*
 * Shows the student's first saved address as a card, or a tip when there is none, and opens the
 * form that changes or adds one. A single request supplies everything: the first element of its
 * list decides the card, the button's label and what the form is handed. The request's reload goes
 * to useReturn, which ties this page to what the form has saved.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import DashLine from '../../components/DashLine';
import EmptyTip from '../../components/EmptyTip';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useRequest} from '../../hooks/useRequest';
import {useReturn} from '../../hooks/useReturn';
import ImageRes from '../../image/ImageRes';
import {navigate} from '../../navigation';
import {addressApi, type PostalAddress} from '../../services/addressApi';
import {screenW} from '../../utils/device/deviceUtils';

/** Where the school sends books to. It keeps several addresses; the first counts. */
export default function AddressManger() {
  const addresses = useRequest(() => addressApi.getAddress(), [], {quiet: true});
  useReturn(addresses.reload);
  // An error wins over data, so an earlier answer isn't shown beside a failure. An empty list is
  // still truthy and passes on to the tip below.
  if (!addresses.data || addresses.error) return <LoadState {...addresses} title="编辑地址" />;
  // An empty list leaves this undefined, which picks the tip and 添加地址. Of three addresses, the
  // second and third aren't shown.
  const [address] = addresses.data;
  // Without an address the form gets undefined data, finds no id in it and adds instead of
  // updating.
  const openForm = () => navigate('EditAddress', {data: address});
  return (
    <Page title="编辑地址">
      {address ? (
        <AddressCard address={address} onPress={openForm} />
      ) : (
        <View>
          <EmptyTip img={ImageRes.no_address} text="还没有添加地址哦~" />
        </View>
      )}
      <WideButton label={address ? '编辑地址' : '添加地址'} onPress={openForm} />
    </Page>
  );
}

/**
 * The whole card is one press target and does the same as the button under it.
 */
function AddressCard({address, onPress}: {address: PostalAddress; onPress: () => void}) {
  const styles = useStyles();
  const {name, mobile, province, city, district, detail} = address;
  return (
    <Touchable style={styles.card} onPress={onPress}>
      <Image source={ImageRes.address_item_bg} style={styles.ground} />
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.mobile}>{mobile}</Text>
        <Text style={styles.badge}>默认</Text>
        <Icon type="Ionicons" name="checkmark-circle" style={styles.check} />
      </View>
      <DashLine sWidth={screenW - 52 - 32} />
      <Text numberOfLines={4} style={styles.place}>
        {[province, city, district, detail].join(' ')}
      </Text>
    </Touchable>
  );
}

/**
 * The ground is absolute, so it takes no room in the card's column. It is larger than the card,
 * and the card's hidden overflow cuts it at the rounded corners.
 */
const useStyles = createStyles({
  card: {gap: 14, minHeight: 140, padding: 16, overflow: 'hidden', borderRadius: 12, backgroundColor: shades.surface},
  ground: {position: 'absolute', top: 0, left: 0, width: '110%', height: '130%', opacity: 0.12},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  mobile: {flexShrink: 0, fontSize: 14, color: shades.quietText},
  badge: {flexShrink: 0, paddingHorizontal: 6, borderRadius: 4, fontSize: 11, lineHeight: 18, overflow: 'hidden', color: shades.accentText, backgroundColor: shades.paleAccent},
  check: {marginLeft: 'auto', fontSize: 22, color: shades.accentText},
  place: {fontSize: 14, lineHeight: 22, color: shades.softText},
});
