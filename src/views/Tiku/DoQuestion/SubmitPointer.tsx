/*
 * Shows a short hint above the submit button. Each change of the answers asks `needsPointer`; a
 * yes opens the hint, and a timer takes it away. Analysis mode hides it at once, whatever the
 * timer says.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {needsPointer} from './engine/feedback';
import type {Question} from './types';

const SHOWN = 5000;

/** Points a new student, after the first option, to the button that takes the answer of a multiple choice. */
export function SubmitPointer({question}: {question: Question}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const {answers, isAnalysisMode} = question;
  const [isPointing, setPointing] = useState(false);
  // Analysis mode is tested first, so `needsPointer` isn't even asked about a question that is
  // already analysed.
  const ask = useEffectEvent(async () => !isAnalysisMode && needsPointer(question));
  // Also runs at mount. A second yes while the hint stands leaves the state at true, so the five
  // seconds aren't started afresh.
  useEffect(() => void ask().then((isNew) => isNew && setPointing(true)), [answers]);
  useEffect(() => {
    if (!isPointing) return undefined;
    const timer = setTimeout(() => setPointing(false), SHOWN);
    return () => clearTimeout(timer);
  }, [isPointing]);

  if (!isPointing || isAnalysisMode) return null;
  // The hint clears the tools and the safe area: an inset of 34 puts it at 100.
  return (
    <View style={[styles.box, {bottom: 66 + bottom}]}>
      <Text style={styles.text}>点我提交答案</Text>
      <View style={styles.tip} />
    </View>
  );
}

const useStyles = createStyles({
  box: {position: 'absolute', alignSelf: 'center', alignItems: 'center', pointerEvents: 'none'},
  text: {
    overflow: 'hidden',
    paddingVertical: 9,
    paddingHorizontal: 16,
    borderRadius: 20,
    fontSize: 14,
    fontWeight: '500',
    color: '#FFFFFF',
    backgroundColor: shades.accent,
  },
  tip: {width: 12, height: 12, marginTop: -7, transform: [{rotate: '45deg'}], backgroundColor: shades.accent},
});
