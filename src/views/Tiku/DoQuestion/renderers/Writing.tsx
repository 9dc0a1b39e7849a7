/*
 * Puts a text field under the stem and reports what is typed as the answer. A change first sets
 * the text on screen, then goes to handleAnswer. isLong makes the field several lines high, and
 * under allAnalysisMode it gives way to plain text.
 */
import {useContext} from 'react';
import {Text} from 'react-native';

import {createStyles, shade, useShade} from '../../../../components/createStyles';
import NoScaleTextInput from '../../../../components/NoScaleTextInput';
import {shades} from '../../../../components/shades';
import {QuestionContext, type RendererProps} from '../renderer';
import {Skeleton} from './Skeleton';
import {useAnswerText} from './useAnswerText';

/** A question that is answered in words. However many fields it has, there is one text for all of them. */
export function Writing({isLong = false, handleAnswer, ...props}: RendererProps & {isLong?: boolean}) {
  const styles = useStyles();
  const placeholderColor = useShade(shade('#8D939F', '#999999'));
  const {allAnalysisMode, autoAnalysisToggle, fontSize, lineHeight} = useContext(QuestionContext);
  // isAnalysisMode locks the field only together with autoAnalysisToggle; the memorization flag
  // does so alone.
  const {id, answers = [], isAnalysisMode, isMemorizationMode} = props.question;
  const [text, setText] = useAnswerText(props.question);

  // With two fields, typing 'ab' reports both with the value 'ab', each as a new record.
  const onChangeText = (next: string) => {
    setText(next);
    handleAnswer?.(id, answers.map((field) => ({...field, value: next})));
  };
  // Without fields a long answer has no place to go, so no box is shown. A short question keeps
  // its input even then.
  if (isLong && answers.length === 0) return <Skeleton {...props} />;
  return (
    <Skeleton {...props}>
      {isLong && allAnalysisMode ? (
        <Text style={[styles.box, styles.long, {fontSize, lineHeight}]}>{text}</Text>
      ) : (
        <NoScaleTextInput
          aria-label="答案"
          value={text}
          onChangeText={onChangeText}
          readOnly={allAnalysisMode || isMemorizationMode || (isAnalysisMode && autoAnalysisToggle)}
          multiline={isLong}
          numberOfLines={isLong ? 4 : undefined}
          placeholder="请作答..."
          placeholderTextColor={placeholderColor}
          style={[styles.box, isLong && styles.long, {fontSize}, isLong && {lineHeight}]}
        />
      )}
    </Skeleton>
  );
}

const useStyles = createStyles({
  box: {
    minHeight: 48,
    marginTop: 12,
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: shades.border,
    borderRadius: 8,
    color: shades.ink,
    backgroundColor: shades.box,
  },
  long: {minHeight: 120, textAlignVertical: 'top'},
});
