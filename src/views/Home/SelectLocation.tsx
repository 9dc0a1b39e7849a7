/*
 * Lets the student pick province, city and district on wheels and saves the choice as his place. A
 * pick is held in the screen's state and takes precedence over the address from the route. Only
 * the save button sends it to the service and then keeps it on the device's side.
 */
import {useEffect, useState} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {Row, Rows} from '../../components/Rows';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {fromHere} from '../../navigation/fromHere';
import {locationApi} from '../../services/locationApi';
import {keepPlace} from '../../shared/places/reportPlace';
import {Toast} from '../../utils/Toast';
import {_cityList, getCityApiDataArray} from './districts';
import {initSelectCityPicker} from './initSelectCityPicker';

/**
 * The address before anything is known; its empty strings also fill the parts that the route
 * leaves out.
 */
const nowhere = {province: '', city: '', district: ''};
type Address = typeof nowhere;

/** Districts of different cities share names. */
const districtIdOf = ({province, city, district}: Address): number =>
  _cityList
    .find(({name}) => name === province)
    ?.children.find(({name}) => name === city)
    ?.children.find(({name}) => name === district)?.id ?? 0;

/** The student says himself where he is. */
export default function SelectLocation() {
  const styles = useStyles();
  const {address: given} = useParams<'SelectLocation'>();
  const [chosen, setChosen] = useState<Address>();
  const address = chosen ?? {...nowhere, ...given};
  // The wheels then have their names when they open.
  useEffect(() => void getCityApiDataArray(), []);

  // The wheels start from the address shown, and their result goes straight into `chosen`.
  const choose = () => void initSelectCityPicker(address.province, address.city, address.district, setChosen);
  const save = async () => {
    // The id is looked up by all three names together; it is 0 if nothing was picked here or the
    // names aren't in the list.
    const place = {locationType: 'manual', districtId: chosen ? districtIdOf(chosen) : 0} as const;
    // Taken before the first wait, so that going back refers to this screen, wherever the student
    // is by then.
    const here = fromHere();
    // Success and failure both become a boolean, so a refused save ends quietly below and the
    // student stays here with his choice.
    const isSaved = await locationApi.saveLocation({visitType: 'visit', ...place}).then(
      () => true,
      () => false,
    );
    if (!isSaved) return;
    // Follows the accepted save, so a place that the service refused is not kept.
    await keepPlace(place);
    Toast.show({text: '保存成功'});
    here.goBack();
  };
  return (
    <Page title="选择地区">
      <Rows>
        <Row
          label="当前地区"
          value={address.province ? `${address.province} ${address.city} ${address.district}` : '定位服务未开启，请手动选择'}
          onPress={choose}
        />
      </Rows>
      <Text style={styles.tip}>选择您的城市，就能获得更精准的内容哦</Text>
      <WideButton label="保存" onPress={save} />
    </Page>
  );
}

const useStyles = createStyles({tip: {marginBottom: 12, paddingHorizontal: 4, fontSize: 13, lineHeight: 19, color: shades.quietText}});
