/*
 * Lists choices as rows in a `Sheet` that the caller opens and closes through `isVisible`. The
 * backdrop, the back button and 取消 share `onClose`, while a choice runs its own `onPress` and
 * nothing else. A choice that should also close the sheet has to do so in its handler.
 */
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from './createStyles';
import {Sheet} from './Overlay/Sheet';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  label: string;
  isVisible: boolean;
  /**
   * The labels are the React keys of the rows, so no two in one sheet may be the same.
   */
  choices: {label: string; onPress: () => void}[];
  onClose: () => void;
  /** Offers "取消" under the choices. */
  hasCancel?: boolean;
}

/** A few ways to go on, at the foot of the screen. */
export function ChoiceSheet({label, isVisible, choices, onClose, hasCancel = false}: Props) {
  const styles = useStyles();
  // Added to the panel's padding, so that its colour reaches the edge of the screen while the rows
  // stay above the system's bar. An inset of 34 gives 42.
  const {bottom} = useSafeAreaInsets();
  return (
    <Sheet
      isVisible={isVisible}
      label={label}
      animation="fade"
      backdropOpacity={0.5}
      style={styles.sheet}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <View style={[styles.panel, {paddingBottom: 8 + bottom}]}>
        {choices.map((choice, index) => (
          <Touchable key={choice.label} style={[styles.row, index > 0 && styles.next]} onPress={choice.onPress}>
            <Text style={styles.text}>{choice.label}</Text>
          </Touchable>
        ))}
        {hasCancel && (
          <Touchable style={[styles.row, styles.cancel]} onPress={onClose}>
            <Text style={styles.quiet}>取消</Text>
          </Touchable>
        )}
      </View>
    </Sheet>
  );
}

/**
 * The thick top border of `cancel` looks like a gap because it has the page's colour. It counts in
 * the height, so 62 - 8 leaves the same 54 as the other rows.
 */
const useStyles = createStyles({
  sheet: {justifyContent: 'flex-end', margin: 0},
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shades.surface,
  },
  row: {alignItems: 'center', justifyContent: 'center', height: 54},
  next: {borderTopWidth: 1, borderColor: shades.line},
  cancel: {borderTopWidth: 8, borderColor: shades.page, height: 62},
  text: {fontSize: 16, color: shades.text},
  quiet: {fontSize: 16, color: shades.quietText},
});
