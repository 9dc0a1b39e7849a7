/*
 * Joins the camera and the typed field to one handler, `onBarCodeRead`. It has `readCode` find out
 * where a code leads and gets back a function that opens the target. Between reading and opening
 * it checks that the student is still here, pauses the camera and leaves the screen. `isLoad`
 * keeps further codes out in the meantime.
 */
import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import Icon from '../../../components/Icon';
import NormalHeader from '../../../components/NormalHeader';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import Touchable from '../../../components/Touchable';
import {navigate} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {CodeCamera} from './CodeCamera';
import {canTypeCode} from './reader';
import {ScanLine} from './ScanLine';
import {readCode} from './scanned';

/**
 * Reads the codes in the school's papers and books. It takes one, and goes before what the code leads to opens. Who looks
 * at another screen by then has given it up.
 */
export default function ScanScreen() {
  // The lowest strip adds this to its padding, so an inset of 34 gives 54 and keeps the button
  // clear of the screen's edge.
  const {bottom} = useSafeAreaInsets();
  const navigation = useNavigation();
  // A ref, not state: the camera may report the same code again before the next render, and must
  // then already find it set.
  const isLoad = useRef(false);
  const [isPaused, setPaused] = useState(false);

  const onBarCodeRead = async ({data}: {data?: string}) => {
    // The camera goes on while the help page lies above it, and while the scanner slides away.
    if (isLoad.current || !data || !navigation.isFocused()) return;
    // Has to come before the `await`, or each sighting during the lookup would start another one.
    isLoad.current = true;
    // Taken before the lookup, so that it stands for the screen on which the code was read.
    const here = fromHere();
    const open = await readCode(data);
    // The student has gone elsewhere: nothing opens, and the scanner is free for the next code
    // after a return.
    if (!here.isHere()) return void (isLoad.current = false);
    // `isLoad` stays true from here on, so no second code is taken while the screen closes.
    setPaused(true);
    here.goBack();
    // Comes after `goBack`, so that the scanner does not remain beneath the page that opens.
    open();
  };
  // `CodeCamera` shows the frame with the line only while it has no refusal to tell. The typed
  // field depends on `canTypeCode`, which is true in the browser and false on phones.
  return (
    <View style={styles.page}>
      <NormalHeader title="扫一扫" bgColor="black" arrowColor="white" needDark={false}>
        <Touchable style={styles.help} onPress={() => navigate('ScanScreenHelp')}>
          <Icon type="Ionicons" name="help-circle-outline" style={styles.icon} />
          <Text style={styles.text}>帮助</Text>
        </Touchable>
      </NormalHeader>
      <CodeCamera isPaused={isPaused} onBarCodeRead={(code) => void onBarCodeRead(code)}>
        <View style={styles.frame}>
          <ScanLine isMoving={!isPaused} />
          <Text style={styles.text}>识别 课程 答题卡二维码等</Text>
        </View>
      </CodeCamera>
      {canTypeCode && <TypedCode onCode={(data) => void onBarCodeRead({data})} />}
      <Touchable style={[styles.strip, {paddingBottom: 20 + bottom}]} onPress={() => navigate('TiKuQuestionBankAnswerSheet')}>
        <Text style={styles.records}>查看扫码答题记录</Text>
      </Touchable>
    </View>
  );
}

/** The text of a code, for who can't hold it before a camera. */
function TypedCode({onCode}: {onCode: (text: string) => void}) {
  const [text, setText] = useState('');
  // Spaces around a pasted address are dropped. A field with nothing but spaces gives "", which
  // `onBarCodeRead` ignores.
  const submit = () => onCode(text.trim());
  return (
    <View style={styles.typed}>
      <NoScaleTextInput
        aria-label="二维码内容"
        placeholder="也可以输入二维码下方的网址"
        placeholderTextColor="#999999"
        style={styles.field}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
      />
      <Touchable style={styles.open} onPress={submit}>
        <Text style={styles.text}>打开</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: 'black'},
  help: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 14},
  icon: {fontSize: 18, color: 'white'},
  text: {fontSize: 14, lineHeight: 20, color: 'white'},
  frame: {flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 20, paddingBottom: 40},
  typed: {flexDirection: 'row', gap: 10, padding: 16, backgroundColor: '#1B1B1B'},
  field: {flex: 1, height: 42, paddingHorizontal: 12, borderRadius: 21, fontSize: 14, color: 'white', backgroundColor: '#323232'},
  open: {justifyContent: 'center', height: 42, paddingHorizontal: 16, borderRadius: 21, backgroundColor: '#2F69DB'},
  strip: {alignItems: 'center', paddingTop: 20, backgroundColor: '#1B1B1B'},
  records: {paddingVertical: 9, paddingHorizontal: 28, borderWidth: 1, borderRadius: 21, borderColor: 'white', overflow: 'hidden', fontSize: 14, lineHeight: 20, color: 'white'},
});
