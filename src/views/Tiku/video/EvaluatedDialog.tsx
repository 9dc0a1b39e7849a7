/*
 * Fills an `EvaluationPanel` with a picture, a few words of thanks and a button to the student's
 * own ratings. It keeps no state and sends nothing: closing goes through `dismiss`, which the
 * panel calls, and the button goes through `myEvaluationHistory`.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {EvaluationPanel} from './EvaluationPanel';

interface Props {
  /**
   * The button calls this alone and not `dismiss`, so the callback has to close the dialog itself
   * if it should go.
   */
  myEvaluationHistory: () => void;
  dismiss: () => void;
}

/** Thanks for an evaluation. */
export function EvaluatedDialog({myEvaluationHistory, dismiss}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // In dark mode the picture is drawn at 0.8 opacity, so that it glares less.
  return (
    <EvaluationPanel title="评价成功" note="我们会根据您的评价尽快调整我们的课程.." dismiss={dismiss}>
      <View style={styles.body}>
        <Image source={require('../image/evaluated.png') as number} style={[styles.picture, isDark && styles.dimmed]} />
        <Text style={styles.text}>{'感谢您对课程的评价，后续我们将根据您的学习记\n录和薄弱知识点给您推荐个性化的课程'}</Text>
        <Touchable style={styles.button} onPress={myEvaluationHistory}>
          <Text style={styles.label}>查看我的评分记录</Text>
        </Touchable>
      </View>
    </EvaluationPanel>
  );
}

const useStyles = createStyles({
  body: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
  picture: {width: 130, height: 130},
  dimmed: {opacity: 0.8},
  text: {fontSize: 13, lineHeight: 21, textAlign: 'center', color: shades.softText},
  button: {justifyContent: 'center', height: 42, paddingHorizontal: 24, borderWidth: 1, borderRadius: 21, borderColor: shades.accent},
  label: {fontSize: 14, fontWeight: '500', color: shades.accentText},
});
