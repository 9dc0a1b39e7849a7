/*
 * Draws a question with its options inside the teacher's bubble and passes the taps on. It keeps
 * no choice itself: `checked` and `isDone` come in with the question, and a tap goes up through
 * `onChoose`, after which the parent hands down a changed question. While the question is open the
 * chosen options are lit; once it is done the options are locked and the right ones are marked.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {RichText} from '../../../components/RichText';
import {isPlain, paragraphsOf} from '../../../components/RichText/paragraphs';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import {QuestionTypeEnum} from '../../../services/questionEnums';
import type {Question, QuestionOption} from '../../../services/questionRecords';
import {formatQuestionStem} from '../../../utils/texts/html';
import {TeacherBubble} from './Bubble';

interface Props {
  question: Question;
  /**
   * Takes the id of the option, not its place among the answers. For a multiple choice it may be
   * called again for the same option, while the question is open, to take the choice back.
   */
  onChoose: (optionId: number) => void;
  onConfirm: () => void;
}

/**
 * The types that can be answered here; the check in `AskedQuestion` and the tags both rest on
 * them.
 */
const {SingleChoice, MultiChoice, Judge} = QuestionTypeEnum;

/** A judgement may come as a choice of two. */
function tagOf({questTypeID, answers = []}: Question): string {
  // This has to come first: a multiple choice with two options would otherwise be tagged as a
  // judgement by the length test below. A single choice with two options does get 判断题, one with
  // four gets 单选题, and missing answers count as a length of 0.
  if (questTypeID === MultiChoice) return '多选题';
  return questTypeID === Judge || answers.length === 2 ? '判断题' : '单选题';
}

/** The teacher asks; the student taps the answer. */
export function AskedQuestion({question, onChoose, onConfirm}: Props) {
  const styles = useStyles();
  const {questTypeID, content, answers = [], isDone} = question;
  // Any other type ends here with an error text, as the options below know only the roles of radio
  // and checkbox.
  if (![SingleChoice, MultiChoice, Judge].includes(questTypeID)) {
    return <Text style={styles.error}>题型错误，无法答题，请联系管理员！</Text>;
  }
  return (
    <TeacherBubble>
      <Text style={styles.tag}>{tagOf(question)}</Text>
      <RichText html={formatQuestionStem(content)} fontSize={15} lineHeight={24} />
      {answers.map((option, place) => (
        <Option
          key={option.id}
          option={option}
          letter={String.fromCharCode(65 + place)}
          role={questTypeID === MultiChoice ? 'checkbox' : 'radio'}
          isDone={Boolean(isDone)}
          onPress={() => onChoose(option.id)}
        />
      ))}
      {questTypeID === MultiChoice && !isDone && (
        <WideButton label="确认选择" disabled={!answers.some(({checked}) => checked)} style={styles.confirm} onPress={onConfirm} />
      )}
    </TeacherBubble>
  );
}

interface OptionProps {
  option: QuestionOption;
  /**
   * Follows from the place in the list, 65 being the code of A: place 0 gives A and place 3 gives
   * D. The letters therefore change if the answers are reordered.
   */
  letter: string;
  role: 'radio' | 'checkbox';
  isDone: boolean;
  onPress: () => void;
}

function Option({option: {content = '', checked, isTrue}, letter, role, isDone, onPress}: OptionProps) {
  const styles = useStyles();
  // The right option is marked whether or not it was chosen. If A is right and B was tapped, A
  // gets the tick and B falls back to a plain letter, though B still reports itself as checked to
  // a screen reader.
  const isKey = isDone && isTrue === 1;
  // `isKey` needs a finished question and `isChosen` an open one, so the two styles of the badge
  // never meet.
  const isChosen = !isDone && Boolean(checked);
  return (
    <Touchable role={role} aria-checked={Boolean(checked)} disabled={isDone} style={styles.option} onPress={onPress}>
      <View style={[styles.badge, isChosen && styles.chosen, isKey && styles.key]}>
        {isKey ? <Icon type="Ionicons" name="checkmark" style={styles.tick} /> : <Text style={[styles.letter, isChosen && styles.lit]}>{letter}</Text>}
      </View>
      {isPlain(content) ? (
        <Text style={[styles.text, isKey && styles.keyText]}>{paragraphsOf(content).join('\n')}</Text>
      ) : (
        <View style={styles.rich}>
          <RichText html={content} fontSize={14} lineHeight={24} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * `chosen` and `key` stand after `badge` in the style array, which is how their border colour wins
 * over the grey one.
 */
const useStyles = createStyles({
  error: {fontSize: 14, lineHeight: 22, textAlign: 'center', color: shade('#C63D20', '#F6887A')},
  tag: {alignSelf: 'flex-start', paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden', fontSize: 12, lineHeight: 20, color: shades.accentText, backgroundColor: shades.paleAccent},
  option: {flexDirection: 'row', gap: 10, paddingVertical: 6},
  badge: {alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderWidth: 1, borderRadius: 6, borderColor: shades.border},
  chosen: {borderColor: shades.accent, backgroundColor: shades.accent},
  key: {borderColor: '#21A24C', backgroundColor: '#21A24C'},
  letter: {fontSize: 13, fontWeight: '500', color: shades.softText},
  lit: {color: 'white'},
  tick: {fontSize: 16, color: 'white'},
  text: {flex: 1, fontSize: 14, lineHeight: 24, color: shades.text},
  rich: {flex: 1},
  keyText: {fontWeight: '600', color: shade('#12803A', '#5CCB83')},
  confirm: {height: 40, marginTop: 4, borderRadius: 20},
});
