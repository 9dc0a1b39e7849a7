/*
 * Frames a title, a close button and scrolling content in a sheet at the bottom of the screen.
 * Whether it shows is up to the caller: the backdrop, the back button and the cross all call
 * onClose, and nothing here hides the sheet by itself.
 */
import type {ReactNode} from 'react';
import {ScrollView, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

/** What is left below a film across the full width; a phone on its side is filled. */
const heightIn = ({width, height}: {width: number; height: number}): number =>
  height > width ? height - (width * 9) / 16 : Math.min(width, height);

interface Props {
  isVisible: boolean;
  /**
   * Handed to the Sheet and not drawn here; what can be read at the top is the title.
   */
  label: string;
  /** Stands at the left of the close button. */
  title: ReactNode;
  onClose: () => void;
  children?: ReactNode;
}

/** The frame of the sheets in which lessons and plans are evaluated. */
export function EvaluationSheet({isVisible, label, title, onClose, children}: Props) {
  const styles = useStyles();
  // Added to the 20 of bottom padding inside the scroll view, so an inset of 34 gives 54 and the
  // last line can be scrolled clear of the screen's edge.
  const {bottom} = useSafeAreaInsets();
  // Upright at 400 by 800 the film takes 400 * 9 / 16 = 225, which leaves 575. On its side, 800 by
  // 400, the smaller side is the whole height, 400. The hook renders again when the window turns.
  const height = heightIn(useWindowDimensions());
  return (
    <Sheet isVisible={isVisible} label={label} animation="fade" backdropOpacity={0.2} style={styles.place} onBackdropPress={onClose} onBackButtonPress={onClose}>
      <View style={[styles.sheet, {height}]}>
        <View style={styles.head}>
          <View style={styles.title}>{typeof title === 'string' ? <Text style={styles.titleText}>{title}</Text> : title}</View>
          <Touchable aria-label="关闭" hitSlop={10} onPress={onClose}>
            <Icon type="EvilIcons" name="close" style={styles.close} />
          </Touchable>
        </View>
        <ScrollView bounces={false} contentContainerStyle={[styles.content, {paddingBottom: 20 + bottom}]}>
          {children}
        </ScrollView>
      </View>
    </Sheet>
  );
}

const useStyles = createStyles({
  place: {justifyContent: 'flex-end', margin: 0},
  sheet: {borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', padding: 16},
  title: {flex: 1},
  titleText: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  close: {fontSize: 26, color: shades.quietText},
  content: {gap: 16, paddingHorizontal: 16},
});
