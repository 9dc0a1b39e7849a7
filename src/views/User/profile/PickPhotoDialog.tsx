import {useImperativeHandle, useState, type Ref} from 'react';

import {ChoiceSheet} from '../../../components/ChoiceSheet';

/** The kinds of permission behind both ways. */
export type PhotoSource = 2 | 3;
export interface PickPhotoDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}
interface Props {
  handleClick: (source: PhotoSource) => void;
  ref?: Ref<PickPhotoDialogHandle>;
}

/** Offers the camera and the photo library. It stays until the student closes it. */
export function PickPhotoDialog({handleClick, ref}: Props) {
  const [isVisible, showOrDismiss] = useState(false);
  useImperativeHandle(ref, () => ({showOrDismiss}), []);
  return (
    <ChoiceSheet
      hasCancel
      label="更换头像"
      isVisible={isVisible}
      onClose={() => showOrDismiss(false)}
      choices={[
        {label: '拍照', onPress: () => handleClick(2)},
        {label: '本地相册', onPress: () => handleClick(3)},
      ]}
    />
  );
}
