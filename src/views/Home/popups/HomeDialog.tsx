/*
 * Shows one picture and keeps two moments apart: `onClose` when the student taps or goes back, and
 * `onHidden` once the modal has finished hiding. The owner answers `onClose` by clearing
 * `picture`, which makes the modal hide. `onHidden` is handed on only while `picture` is empty, so
 * a dialog that `isVisible` hides for a while keeps its place and comes back.
 */
import {Image, StyleSheet} from 'react-native';

import Icon from '../../../components/Icon';
import SafeModal from '../../../components/SafeModal';
import Touchable from '../../../components/Touchable';
import {goWebview} from '../../../navigation';
import type {WindowPopPicture} from '../../../services/homeApi';

/** A dialog of the chain shows while it has something to show; `isVisible` false only hides it for a while. */
export interface PopupProps {
  isVisible: boolean;
  onHidden: () => unknown;
}
interface Props extends PopupProps {
  picture?: WindowPopPicture;
  onClose: () => void;
}

/** A picture of the school that leads to a page. */
export function HomeDialog({picture, isVisible, onClose, onHidden}: Props) {
  // Closing comes before the page opens. `picture` still belongs to this render, so its url can be
  // read although `onClose` has cleared the owner's state.
  const open = () => {
    onClose();
    void goWebview({url: picture?.url ?? ''});
  };
  return (
    <SafeModal
      visible={Boolean(picture) && isVisible}
      label="活动"
      animation="fade"
      backdropOpacity={0.5}
      style={styles.middle}
      onBackButtonPress={onClose}
      onModalHide={picture ? undefined : onHidden}
    >
      {Boolean(picture?.picture) && (
        <Touchable activeOpacity={1} aria-label="查看活动" onPress={open}>
          <Image source={{uri: picture?.picture}} style={styles.picture} />
        </Touchable>
      )}
      <Touchable aria-label="关闭" style={styles.close} onPress={onClose}>
        <Icon type="SimpleLineIcons" name="close" style={styles.cross} />
      </Touchable>
    </SafeModal>
  );
}

const styles = StyleSheet.create({
  middle: {alignItems: 'center'},
  picture: {width: 300, height: 400},
  close: {marginTop: 20, padding: 9},
  cross: {fontSize: 26, color: 'white'},
});
