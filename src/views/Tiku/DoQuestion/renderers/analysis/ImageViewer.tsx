import {useState} from 'react';
import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {fitContainer, ResumableZoom, useImageResolution} from 'react-native-zoom-toolkit';

import SafeModal from '../../../../../components/SafeModal';

interface Props {
  url: string;
  onClose: () => void;
}

/** One picture over the whole screen, to be enlarged with two fingers or a double tap. A tap closes it. */
export default function ImageViewer({url, onClose}: Props) {
  const {width, height} = useWindowDimensions();
  const {resolution} = useImageResolution({uri: url});
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <SafeModal
      visible={isOpen}
      label="查看图片"
      animation="fade"
      backdropOpacity={0.9}
      style={styles.sheet}
      onBackButtonPress={close}
      onModalHide={onClose}
    >
      <ResumableZoom maxScale={4} onTap={close}>
        <View style={[styles.room, {width, height}]}>
          <Image
            source={{uri: url}}
            aria-label="图片"
            resizeMode="contain"
            style={resolution ? [styles.picture, fitContainer(resolution.width / resolution.height, {width, height})] : {width, height}}
          />
        </View>
      </ResumableZoom>
    </SafeModal>
  );
}

const styles = StyleSheet.create({
  sheet: {margin: 0},
  room: {alignItems: 'center', justifyContent: 'center'},
  // A formula is drawn in black, often without a ground of its own.
  picture: {backgroundColor: 'white'},
});
