/*
 * Shows a dialog with one row per entry and reports the chosen entry with its zero-based place.
 * Visibility lives here and the owner changes it through the handle; a choice, the backdrop and
 * the back button all close the dialog, but only a choice calls `onPress`.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Pressable, Text} from 'react-native';

import {createStyles} from './createStyles';
import {Dialog} from './Overlay/Dialog';
import {shades} from './shades';

export interface TikuSelectDialogHandle {
  showOrDismiss: (visible: boolean) => void;
}
interface Props<Entry> {
  array: readonly Entry[];
  onPress: (entry: Entry, place: number) => void;
  ref?: Ref<TikuSelectDialogHandle>;
}

/** Lets the student choose one of the named entries. Its owner opens it. */
export default function TikuSelectDialog<Entry extends {name: string}>({array, onPress, ref}: Props<Entry>) {
  const [isVisible, showOrDismiss] = useState(false);
  const styles = useStyles();
  // The handle is rebuilt after each render, yet its function is the same state setter throughout.
  useImperativeHandle(ref, () => ({showOrDismiss}));

  const close = () => showOrDismiss(false);
  // Closes first, so an `onPress` that throws can't keep the dialog open.
  const choose = (entry: Entry, place: number) => {
    close();
    onPress(entry, place);
  };
  return (
    <Dialog visible={isVisible} label="请选择" style={styles.card} onBackdropPress={close} onBackButtonPress={close}>
      {array.map((entry, place) => (
        <Pressable key={place} role="button" style={styles.row} onPress={() => choose(entry, place)}>
          <Text style={styles.name}>{entry.name}</Text>
        </Pressable>
      ))}
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {alignSelf: 'stretch', margin: 10, borderRadius: 6},
  row: {alignItems: 'center', justifyContent: 'center', height: 40},
  name: {color: shades.text},
});
