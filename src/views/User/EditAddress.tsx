/*
 * Edits one postal address in local state and sends it as a whole when saved. The id from the
 * route decides between the two uses: with it the page updates and can delete, without it the page
 * adds. The area isn't typed but picked from wheels, filled by a request that starts with the
 * page. After a success the page locks its buttons and goes back.
 */
import {useEffect, useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {HeaderButton} from '../../components/HeaderButton';
import NoScaleTextInput from '../../components/NoScaleTextInput';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {hideWheelPicker, openWheelPicker} from '../../components/Wheel';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {fromHere} from '../../navigation/fromHere';
import {addressApi, type PostalAddress} from '../../services/addressApi';
import {Toast} from '../../utils/Toast';
import {areaWheels, findArea, missingIn} from './profile/address';
import {tellWhyEmpty} from './profile/tellWhyEmpty';

/**
 * Gives each text field an empty string to start from, so that the inputs are controlled from the
 * first render.
 */
const none: PostalAddress = {name: '', mobile: '', province: '', city: '', district: '', detail: ''};

/** Adds an address, changes it, or deletes it. */
export default function EditAddress() {
  const styles = useStyles();
  const {data} = useParams<'EditAddress'>();
  const id = data?.id;
  const area = useRequest(() => addressApi.getArea(), [], {quiet: true});
  // The later spread wins: fields from the route replace the empty ones, and undefined data adds
  // nothing.
  const [address, setAddress] = useState<PostalAddress>({...none, ...data});
  // The page takes a moment to close, and a second tap would send again.
  const [isDone, setDone] = useState(false);
  // The effect does nothing on opening. It returns hideWheelPicker as its cleanup, so an open
  // picker goes away with the page.
  useEffect(() => hideWheelPicker, []);

  const {province, city, district} = address;
  // Merges into the newest state rather than the rendered one, so two changes in a row don't undo
  // each other.
  const set = (fields: Partial<PostalAddress>) => setAddress((current) => ({...current, ...fields}));
  const chooseArea = () => {
    // The wheels can't be built without areas, so the student gets a message instead of an empty
    // picker.
    if (!area.data?.length) return tellWhyEmpty(area);
    openWheelPicker({
      title: '城市',
      data: areaWheels(area.data),
      selected: [province, city, district],
      // The address changes only when all three wheels have given a name; with two names the old
      // area stays.
      onConfirm: (names) => names.length === 3 && set(findArea(area.data, names)),
    });
  };

  const save = async () => {
    const missing = missingIn(address);
    // Nothing is sent while a field is missing; the text returned by missingIn is itself the
    // message.
    if (missing) return Toast.show({text: missing});
    const here = fromHere();
    // The form has no input for qq, so the value from the route is sent back, or an empty string
    // for a new address.
    const sent = {...address, qq: data?.qq ?? ''};
    if (id) await addressApi.updateAddress({...sent, id});
    else await addressApi.addAddress(sent);
    // Reached only when the request has succeeded. A failure leaves the function earlier, and the
    // buttons stay usable for another try.
    setDone(true);
    Toast.show({text: id ? '保存成功' : '新增成功'});
    here.goBack();
  };
  const remove = async () => {
    const here = fromHere();
    // The id is there, because the delete button is rendered only when there is one.
    await addressApi.deleteAddress({id: id!});
    setDone(true);
    here.goBack();
  };

  return (
    <Page
      title="编辑地址"
      action={Boolean(id) && !isDone && <HeaderButton label="删除" onPress={remove} />}
      foot={<WideButton label="保存" disabled={isDone} onPress={save} />}
    >
      <Card style={styles.card}>
        <Line label="收货人" placeholder="编辑收货人" value={address.name} onChangeText={(name) => set({name})} />
        <Line label="手机号码" placeholder="编辑手机号" inputMode="tel" value={address.mobile} onChangeText={(mobile) => set({mobile})} />
        <Touchable style={styles.line} onPress={chooseArea}>
          <Text style={styles.label}>所在地区</Text>
          <Text style={[styles.area, !province && styles.quiet]}>{province ? [province, city, district].join('-') : '选择地区'}</Text>
        </Touchable>
        <Line label="详细地址" placeholder="街道，楼牌号码" multiline value={address.detail} onChangeText={(detail) => set({detail})} />
      </Card>
    </Page>
  );
}

/**
 * What a row needs; multiline also changes how the row is laid out.
 */
interface LineProps {
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  inputMode?: 'tel';
  multiline?: boolean;
}

/**
 * Label and multiline are taken out because the row uses them itself; the remaining props go
 * straight to the input.
 */
function Line({label, multiline = false, ...input}: LineProps) {
  const styles = useStyles();
  return (
    <View style={[styles.line, multiline && styles.tall]}>
      <Text style={styles.label}>{label}</Text>
      <NoScaleTextInput {...input} aria-label={label} multiline={multiline} style={[styles.input, multiline && styles.text]} />
    </View>
  );
}

/**
 * The text style comes after input in the array, so its height of 96 replaces 46 for the multiline
 * row.
 */
const useStyles = createStyles({
  card: {paddingVertical: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 54, borderBottomWidth: 1, borderColor: shades.line},
  tall: {alignItems: 'flex-start', paddingTop: 16, borderBottomWidth: 0},
  label: {width: 72, fontSize: 15, lineHeight: 22, color: shades.text},
  input: {flex: 1, minWidth: 0, height: 46, padding: 0, fontSize: 15, color: shades.text},
  text: {height: 96, lineHeight: 22, textAlignVertical: 'top'},
  area: {flex: 1, fontSize: 15, lineHeight: 22, color: shades.text},
  quiet: {color: shades.quietText},
});
