/*
 * Hangs a list of entries in a `Sheet` from the top right, `top` below its upper edge. The caller
 * owns `isVisible`; the backdrop, the back button and each entry ask for closing through
 * `onClose`. The backdrop is fully clear unless `dim` is given.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import {createStyles, shade} from './createStyles';
import Icon from './Icon';
import {Sheet} from './Overlay/Sheet';
import {shades} from './shades';
import Touchable from './Touchable';

interface Entry {
  /**
   * Also the React key of the row, so it has to differ within one menu.
   */
  text: string;
  /**
   * Compared with undefined when drawn: a bare `icon &&` would hand a 0 to the row as text, and
   * React Native fails on text outside a `Text`.
   */
  icon?: number;
  /**
   * Colours the word and adds a tick. Nothing limits it to one entry, and a menu of plain actions
   * leaves it out.
   */
  isChosen?: boolean;
  onPress: () => void;
}
interface Props {
  isVisible: boolean;
  /** What the screen reader calls it. */
  label: string;
  entries: readonly Entry[];
  /** From the top of the screen. */
  top: number;
  /** How dark the page becomes below it. */
  dim?: number;
  onClose: () => void;
}

/** A small menu that hangs under the right end of a header. An entry closes it and then acts. */
export function HeaderMenu({isVisible, label, entries, top, dim = 0, onClose}: Props) {
  const styles = useStyles();
  return (
    <Sheet
      isVisible={isVisible}
      label={label}
      animation="fade"
      backdropOpacity={dim}
      style={styles.sheet}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <View role="menu" style={[styles.panel, {marginTop: top}]}>
        {entries.map(({text, icon, isChosen, onPress}, place) => (
          <Touchable
            key={text}
            role="menuitem"
            style={[styles.row, place > 0 && styles.divided]}
            onPress={() => {
              // Closing comes first so that the entry has the last word: if both set the same
              // state, the value from the entry's `onPress` stays.
              onClose();
              onPress();
            }}
          >
            {icon !== undefined && <Image source={icon} style={styles.icon} />}
            <Text style={[styles.text, isChosen && styles.chosen]}>{text}</Text>
            {isChosen && <Icon type="Ionicons" name="checkmark-circle" style={styles.check} />}
          </Touchable>
        ))}
      </View>
    </Sheet>
  );
}

/**
 * The sheet's margin of 0 lets `top` count from its very edge: with 88 the panel starts 88 down,
 * and its own right margin keeps it 20 from the side.
 */
const useStyles = createStyles({
  sheet: {alignItems: 'flex-end', justifyContent: 'flex-start', margin: 0},
  panel: {
    minWidth: 120,
    marginRight: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: shade('#FFFFFF', '#5A5A5A'),
    backgroundColor: shades.paper,
    boxShadow: '0 4px 20px #00000033',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 36, paddingHorizontal: 12},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  icon: {width: 18, height: 18},
  text: {flex: 1, fontSize: 12, color: shade('#2B2B2B', '#B7B7B7')},
  chosen: {color: shades.accentText},
  check: {fontSize: 14, color: '#3ECB6D'},
});
