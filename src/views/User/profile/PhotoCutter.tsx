/*
 * Shows a photo under a square frame and hands back the part inside it. The zoom view keeps
 * position and scale itself, so nothing here renders again while the photo moves. A press on 确定
 * reads them through the ref, as a crop for an output of `size` pixels, and cutPhoto turns that
 * into the uri for onDone. The modal is permanently `visible`: to close it, the parent has to stop
 * rendering the component.
 */
import {useRef} from 'react';
import {Image, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CropZoom, type CropZoomRefType} from 'react-native-zoom-toolkit';

import SafeModal from '../../../components/SafeModal';
import Touchable from '../../../components/Touchable';
import {useOnePress} from '../../../hooks/useOnePress';
import {cutPhoto, type Photo} from '../../../utils/device/photos';

interface Props {
  photo: Photo;
  /** Pixels of each side. */
  size: number;
  onDone: (uri: string) => void;
  onCancel: () => void;
}

/** Cuts a square out of a photo, which two fingers or a mouse move under the frame. */
export function PhotoCutter({photo, size, onDone, onCancel}: Props) {
  const {width, height} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const cutter = useRef<CropZoomRefType>(null);
  // The shorter edge counts, so the square fits in landscape too: a window of 390 by 844 gives
  // 350, which leaves 20 on either side.
  const side = Math.min(width, height) - 40;
  const {press} = useOnePress(async () => {
    const cut = cutter.current?.crop(size);
    // Without a mounted zoom view there is no crop; then onDone isn't called and the cutter stays
    // open.
    if (cut) onDone(await cutPhoto(photo, cut));
  });
  return (
    <SafeModal visible label="裁剪头像" animation="fade" backdropOpacity={1} style={styles.sheet} onBackButtonPress={onCancel}>
      <View style={styles.table}>
        <CropZoom
          ref={cutter}
          cropSize={{width: side, height: side}}
          resolution={{width: photo.width, height: photo.height}}
          OverlayComponent={() => <View style={[styles.frame, {width: side, height: side}]} />}
        >
          <Image source={{uri: photo.uri}} style={styles.photo} />
        </CropZoom>
      </View>
      <View style={[styles.bar, {paddingBottom: bottom}]}>
        <Touchable style={styles.button} onPress={onCancel}>
          <Text style={styles.text}>取消</Text>
        </Touchable>
        <Touchable style={styles.button} onPress={press}>
          <Text style={styles.text}>确定</Text>
        </Touchable>
      </View>
    </SafeModal>
  );
}

const styles = StyleSheet.create({
  sheet: {margin: 0},
  table: {flex: 1, overflow: 'hidden'},
  photo: {width: '100%', height: '100%'},
  frame: {borderWidth: 2, borderColor: 'white'},
  bar: {flexDirection: 'row', justifyContent: 'space-between', backgroundColor: 'black'},
  button: {paddingVertical: 18, paddingHorizontal: 24},
  text: {fontSize: 16, color: 'white'},
});
