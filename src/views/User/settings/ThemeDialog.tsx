/*
 * Turns the given themes into the choices of a sheet, which the parent opens through the ref and
 * which closes itself on a choice or on onClose.
 */
import {useImperativeHandle, useState, type Ref} from 'react';

import {ChoiceSheet} from '../../../components/ChoiceSheet';

export interface ThemeDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}
interface Props {
  data: readonly {title: string; index: number}[];
  onPress: (index: number) => unknown;
  ref?: Ref<ThemeDialogHandle>;
}

/** Offers the themes. */
export function ThemeDialog({data, onPress, ref}: Props) {
  const [isVisible, showOrDismiss] = useState(false);
  useImperativeHandle(ref, () => ({showOrDismiss}), []);
  const hide = () => showOrDismiss(false);
  const choices = data.map(({title, index}) => ({
    label: title,
    // The sheet closes before the theme changes, and the result of onPress isn't awaited.
    onPress: () => {
      hide();
      void onPress(index);
    },
  }));
  return <ChoiceSheet label="主题设置" isVisible={isVisible} choices={choices} onClose={hide} />;
}
