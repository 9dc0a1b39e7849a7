/*
 * Drops a list of words down under a header and reports the one that is pressed. The parent opens
 * it through the ref, while the component itself keeps whether it is visible and which entry is
 * marked. A press on an entry marks it, closes the sheet and then calls the parent; a press
 * elsewhere only closes.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {paddingTop} from '../utils/device/statusBarRoom';
import {createStyles} from './createStyles';
import {Sheet} from './Overlay/Sheet';
import {shades} from './shades';

export interface ArrayListSelectDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}
interface Props {
  /**
   * The words serve as React keys, so no two may be equal.
   */
  array: readonly string[];
  /**
   * Also called when the entry already marked is pressed again.
   */
  onPress: (text: string, index: number) => void;
  /** How far below the status bar the entries begin. */
  top?: number;
  ref?: Ref<ArrayListSelectDialogHandle>;
}

/** A list of words to choose one from, which drops down under a header. */
export function ArrayListSelectDialog({array, onPress, top = 41, ref}: Props) {
  const styles = useStyles();
  const [isVisible, showOrDismiss] = useState(false);
  // A position, not a word: the first entry is marked before any choice, and if `array` changes
  // the mark stays at its place.
  const [chosen, setChosen] = useState(0);
  // The state's setter is itself the handle's method. React keeps it the same for the component's
  // life, so the empty list of dependencies is enough.
  useImperativeHandle(ref, () => ({showOrDismiss}), []);

  const close = () => showOrDismiss(false);
  const choose = (text: string, index: number) => {
    setChosen(index);
    close();
    onPress(text, index);
  };
  return (
    <Sheet
      isVisible={isVisible}
      label="请选择"
      animation="fade"
      backdropOpacity={0}
      style={styles.sheet}
      onBackdropPress={close}
      onBackButtonPress={close}
    >
      <View style={[styles.panel, {marginTop: paddingTop + top}]}>
        {array.map((text, index) => (
          <Pressable
            key={text}
            role="radio"
            aria-checked={index === chosen}
            style={[styles.row, index > 0 && styles.next]}
            onPress={() => choose(text, index)}
          >
            <Text style={[styles.text, index === chosen && styles.chosen]}>{text}</Text>
          </Pressable>
        ))}
      </View>
      <Pressable aria-hidden tabIndex={-1} style={styles.rest} onPress={close} />
    </Sheet>
  );
}

/**
 * The sheet's own backdrop is transparent. `rest` fills what is left under the panel with
 * half-clear black, so the header above stays undimmed.
 */
const useStyles = createStyles({
  sheet: {justifyContent: 'flex-start', margin: 0},
  panel: {backgroundColor: shades.surface},
  row: {justifyContent: 'center', height: 40, paddingHorizontal: 16},
  next: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  text: {fontSize: 16, color: shades.quietText},
  chosen: {color: shades.accentText},
  rest: {flex: 1, backgroundColor: '#00000080'},
});
