/*
 * Shows a card at the end of a list with a picture, a title, a line of text and up to two buttons.
 * `isAllDone` picks the picture and the wording, while `endButtons` decides from the same flag,
 * the route params and `hasNext` which buttons there are. A button carries the name of an action,
 * and this component turns that name into one of the handlers from its props.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {shades} from '../../../../components/shades';
import type {DoQuestionParams} from '../../params';
import {endButtons} from './rules';
import {ToolIcon} from './ToolIcon';

interface LastQuestionTipProps {
  params: DoQuestionParams;
  isAllDone: boolean;
  /** A chapter, section or knowledge point follows. */
  hasNext: boolean;
  handleToggle: () => void;
  handleAnswerCard: () => void;
  handleTikuHome: () => void;
  handleNext: () => void;
  handleRedirectTranscript: () => void;
}

/** The end of a list: whether all is done, and where to go from here. */
export default function LastQuestionTip({params, isAllDone, hasNext, ...handlers}: LastQuestionTipProps) {
  const styles = useStyles();
  // Each entry is a pair of label and action name. The second button is drawn only inside the row
  // of the first, so an empty result leaves out the whole row.
  const [quiet, main] = endButtons(params, isAllDone, hasNext);
  // The keys are the action names that `endButtons` may return; a new name there needs a handler
  // here.
  const actions = {
    card: handlers.handleAnswerCard,
    home: handlers.handleTikuHome,
    stay: handlers.handleToggle,
    next: handlers.handleNext,
    report: handlers.handleRedirectTranscript,
  };
  return (
    <View style={styles.card}>
      <ToolIcon name={isAllDone ? 'done' : 'undone'} size={120} />
      <Text style={styles.title}>{isAllDone ? '太棒了！' : '没有做完哦..'}</Text>
      <Text style={styles.text}>{isAllDone ? '当前题目全部完成了..' : '亲，还有题目没有练习完哦'}</Text>
      {quiet && (
        <View style={styles.buttons}>
          <DialogButton text={quiet[0]} style={styles.button} textStyle={styles.label} onPress={actions[quiet[1]]} />
          {main && <DialogButton text={main[0]} style={[styles.button, styles.main]} textStyle={styles.mainLabel} onPress={actions[main[1]]} />}
        </View>
      )}
    </View>
  );
}

/**
 * `flex: 1` lets two buttons share the row equally and a single one fill it.
 */
const useStyles = createStyles({
  card: {alignItems: 'center', paddingTop: 20, paddingBottom: 24, paddingHorizontal: 20, borderRadius: 16, backgroundColor: shades.surface},
  title: {marginTop: 10, fontSize: 18, fontWeight: '600', color: shades.text},
  text: {marginTop: 6, fontSize: 14, lineHeight: 20, color: shades.quietText},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 22},
  button: {flex: 1, borderRadius: 22, backgroundColor: shades.inset},
  label: {color: shades.softText},
  main: {backgroundColor: shades.accent},
  mainLabel: {fontWeight: '600', color: '#FFFFFF'},
});
