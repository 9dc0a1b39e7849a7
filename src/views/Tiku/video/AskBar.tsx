/*
 * Draws the row of actions under a film: asking, evaluating when the caller allows it, and the
 * thumb. It holds no state of its own; a press goes straight to the caller's callback, and what
 * `Thumbs` needs passes through untouched. Whether `onEvaluate` is given decides both which
 * buttons appear and which one stands out.
 */
import type {ComponentProps} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {isIphoneX} from '../../../utils/device/deviceUtils';
import {Thumbs} from '../DoQuestion/discussion/Comment';

/**
 * Takes over the props of `Thumbs`, so a prop that becomes required there is asked of whoever uses
 * the bar.
 */
interface Props extends ComponentProps<typeof Thumbs> {
  onAsk: () => void;
  /** Only while the lesson can be evaluated. */
  onEvaluate?: () => void;
}

/** What a student can do with a film. The comment bar takes its place. */
export function AskBar({onAsk, onEvaluate, ...rating}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // With `onEvaluate`, the ask button is outlined and the evaluate button filled; without it,
  // asking is the filled one. Later styles in an array win, which is how `mainLabel` turns the
  // text white.
  return (
    <View style={[styles.bar, {paddingBottom: isIphoneX() ? 50 : 10 + bottom}]}>
      <Touchable style={[styles.button, onEvaluate ? styles.outlined : styles.main]} onPress={onAsk}>
        <Text style={[styles.label, !onEvaluate && styles.mainLabel]}>提问</Text>
      </Touchable>
      {onEvaluate && (
        <Touchable style={[styles.button, styles.main]} onPress={onEvaluate}>
          <Text style={[styles.label, styles.mainLabel]}>评价</Text>
        </Touchable>
      )}
      <Thumbs {...rating} />
    </View>
  );
}

const useStyles = createStyles({
  bar: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderColor: shades.line,
    backgroundColor: shades.surface,
  },
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 36, borderWidth: 1, borderRadius: 18, borderColor: shades.accent},
  outlined: {backgroundColor: shades.surface},
  main: {backgroundColor: shades.accent},
  label: {fontSize: 14, fontWeight: '500', color: shades.accentText},
  mainLabel: {color: 'white'},
});
