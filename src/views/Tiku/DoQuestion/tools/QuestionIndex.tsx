/*
 * Draws the line that tells the position in the list, coloured by how the question was answered.
 * The flags worked out at the top from `entry`, `mode` and `startPracticingMode` choose between
 * three looks: a name with the counter, a caption with the counter, or the error book's caption
 * with a button that removes the question. A paper being sat has a progress bar below the line as
 * well.
 */
import {Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {Entry, Mode} from '../../../../services/questionEnums';
import {tikuApi} from '../../../../services/tikuApi';
import {Toast} from '../../../../utils/Toast';
import {ProgressBar} from '../../components/tikuComponents';
import {isWatched} from '../engine/entries';

export interface QuestionIndexProps {
  /** The chapter, section or practised paper. */
  info?: string;
  /**
   * Counts from 0; the counter and the bar add 1.
   */
  qIndex: number;
  qId: number;
  total: number;
  entry: string;
  mode?: number;
  isExamMock: boolean;
  startPracticingMode: boolean;
  /** "": no analysis shows. */
  isRight: 'right' | 'wrong' | 'normal' | '';
}

/** Where the student is in the list; its colour tells how the question was answered. */
export default function QuestionIndex({info, qIndex, qId, total, entry, mode, isExamMock, startPracticingMode, isRight}: QuestionIndexProps) {
  const styles = useStyles();
  const track = useShade(shade('#F5F7FE', '#5A5A5A'));
  // A paper keeps its results to itself until it is handed in.
  const mark = isExamMock && !startPracticingMode ? '' : isRight;
  const isPaper = isWatched({entry});
  // A paper that is being sat rather than practised. Only this case has the progress bar and the
  // caption 答题进度.
  const isSat = isPaper && !startPracticingMode;
  // Papers are left out first, so a paper never offers the removal, even in the `WrongTopic` mode.
  const isErrorBook = !isPaper && mode === Mode.WrongTopic;
  // A practised paper shows `info`, and so does a chapter or section outside the error book.
  // Everything else gets a caption.
  const isNamed = isPaper ? startPracticingMode : !isErrorBook && (entry === Entry.Chapter || entry === Entry.Section);
  // The position is accented in all these cases except a practised paper. With a mark, the mark's
  // colour comes later in the style list and wins.
  const isAccented = isSat || isErrorBook || (isNamed && !isPaper);

  // Kept apart because it stands beside the name in one layout and inside the caption's text in
  // the other.
  const counter = (
    <Text style={styles.text}>
      <Text style={[styles.position, isAccented && styles.accent, mark && styles[`${mark}Text`]]}>{qIndex + 1}</Text> / {total}
    </Text>
  );
  // The bar follows the position, not the number of answers: at `qIndex` 2 of 20 it stands at (2 +
  // 1) * 100 / 20 = 15 percent.
  return (
    <View>
      <View style={[styles.line, mark && styles[mark]]}>
        {isNamed ? (
          <>
            <Text numberOfLines={1} style={[styles.text, styles.name, mark && styles[`${mark}Name`]]}>
              {info}
            </Text>
            {counter}
          </>
        ) : (
          <Text style={[styles.text, styles.name]}>
            {isSat ? '答题进度：' : '当前答题：'}
            {counter}
          </Text>
        )}
        {isErrorBook && (
          <Touchable style={styles.remove} hitSlop={10} onPress={() => void removeFromBook(qId)}>
            <Text style={styles.removeText}>移除错题</Text>
          </Touchable>
        )}
      </View>
      {isSat && <ProgressBar percent={((qIndex + 1) * 100) / total || 1} height={3} backgroundColor={track} color={shades.accent} borderRadius={0} />}
    </View>
  );
}

/** The question stays in the list that is open. */
async function removeFromBook(questionID: number) {
  // Both outcomes end in a toast and a failed request is caught here, so the caller can drop the
  // promise.
  try {
    await tikuApi.removeErrorQuestRecord({questionID});
    Toast.showNote({text: '移除成功'});
  } catch {
    Toast.showNote({text: '移除失败'});
  }
}

const green = shade('#2C8B4C', '#D1D1D1');

/**
 * `right`, `normal` and `wrong` are looked up by the value of `mark`, and again with `Text` and
 * `Name` added, so these keys must match the values of `isRight`.
 */
const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 15, backgroundColor: shade('#F5F7FE', '#323232')},
  text: {fontSize: 13, lineHeight: 20, color: shades.quietText},
  name: {flex: 1, marginRight: 40},
  position: {fontSize: 16, fontWeight: '600'},
  accent: {color: shades.accentText},
  remove: {paddingVertical: 4, paddingHorizontal: 10, borderRadius: 13, backgroundColor: shade('#FFFFFF', '#454545')},
  removeText: {fontSize: 12, lineHeight: 18, color: shades.softText},

  right: {backgroundColor: shade('#E7F9ED', '#3F652F')},
  rightText: {color: green},
  rightName: {color: shade('#2C8B4C', '#999999')},
  normal: {backgroundColor: shade('#F0F4FF', '#323232')},
  normalText: {color: shades.accentText},
  normalName: {color: shade(shades.accent, '#999999')},
  wrong: {backgroundColor: shade('#FFF5F4', '#71413B')},
  wrongText: {color: shades.wrong},
  wrongName: {color: shade('#F75345', '#999999')},
});
