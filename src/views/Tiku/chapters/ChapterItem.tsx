/*
 * Draws one row for either a chapter or a section, with its progress. The type decides what a
 * press on the main part does: a chapter folds or unfolds, a section opens its practice. The scene
 * decides what stands at the right end: a button that starts the practice, or a circle that
 * chooses the row. The row keeps no state, so folding and choosing come in as props and go out
 * through the handlers.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {ChapterEntry} from '../../../services/tikuRecords';
import {scaleSize, setSpText} from '../../../utils/device/deviceUtils';
import {CheckCircle} from '../components/CheckCircle';
import {DoneMark} from '../components/DoneMark';
import {FoldMark} from '../components/FoldMark';
import {GoIcon} from '../components/GoIcon';
import {ProgressBar} from '../components/tikuComponents';

interface Props {
  /** In any other scene than "Normal" the row can be chosen. */
  scene?: string;
  type?: 'Chapter' | 'Section';
  data: ChapterEntry;
  /**
   * Read only by the circle, so it has no effect in the scene "Normal".
   */
  isChecked: boolean;
  /** The chapter's sections show. */
  toggle?: boolean;
  /** Folds or unfolds a chapter. */
  handleToggle?: () => void;
  /**
   * Told the state that is wanted, not the one that was shown: pressing an unchecked row gives
   * true.
   */
  handleChange: (id: number, isChecked: boolean) => void;
  handleDoExercise: (id: number) => void;
}

/** A chapter or one of its sections, and how far the student has come. */
export function ChapterItem({scene = 'Cleanup', type = 'Chapter', data, isChecked, toggle, handleToggle, handleChange, handleDoExercise}: Props) {
  const styles = useStyles();
  // The defaults stand in for fields that are undefined, not for null.
  const {id, name = '', finishQuestion = 0, totalQuestion = 0} = data;
  const isChapter = type === 'Chapter';
  const isDone = finishQuestion === totalQuestion;
  // Rounded up, so that a first answer shows: 1 of 300 is 0.33 and becomes 1. A total of 0 gives 0
  // at once and is never divided by.
  const percent = totalQuestion && Math.ceil((finishQuestion * 100) / totalQuestion);
  // Shared by the main part of a section and by the button at the right end, which a chapter has
  // too.
  const practise = () => handleDoExercise(id);

  // Outside "Normal" the main part of a section is disabled, so there only the circle answers; a
  // chapter can still be unfolded to reach its sections. The circle reports the state it showed,
  // which is why it is turned round before it is passed on.
  return (
    <View style={styles.row}>
      <Touchable
        aria-expanded={toggle}
        style={[styles.main, isChapter && styles.chapter]}
        disabled={!isChapter && scene !== 'Normal'}
        onPress={isChapter ? handleToggle : practise}
      >
        {isChapter ? <FoldMark isOpen={toggle} /> : <DoneMark isDone={isDone} />}
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, isChapter && styles.chapterName]}>
              {name}
            </Text>
            {isChapter && isDone && <Text style={styles.done}>完成</Text>}
          </View>
          <View style={styles.line}>
            <View style={isChapter ? styles.bar : styles.shortBar}>
              <ProgressBar percent={percent} height={isChapter ? scaleSize(7) : 4} />
            </View>
            <Text style={styles.progress}>{`进度：${finishQuestion}/${totalQuestion}`}</Text>
          </View>
        </View>
      </Touchable>
      {scene === 'Normal' ? (
        <Touchable aria-label={`练习${name}`} style={styles.go} onPress={practise}>
          <GoIcon />
        </Touchable>
      ) : (
        <CheckCircle value={id} label={name} checked={isChecked} handleChange={(_, wasChecked) => handleChange(id, !wasChecked)} />
      )}
    </View>
  );
}

/**
 * The chapter styles come second in their arrays and override the shared ones: 14 instead of 9
 * above and below, and text of 15 instead of 12.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingRight: 6},
  main: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 9},
  chapter: {paddingVertical: 14},
  texts: {flex: 1, gap: 6, marginLeft: 10},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1, fontSize: setSpText(12), lineHeight: setSpText(18), fontWeight: '600', color: shades.text},
  chapterName: {fontSize: setSpText(15), lineHeight: setSpText(21)},
  done: {flexShrink: 0, fontSize: 11, fontWeight: '500', color: shades.right},
  bar: {flexShrink: 1, width: '75%'},
  shortBar: {flexShrink: 1, width: '58%'},
  progress: {flexShrink: 0, fontSize: 11, lineHeight: 15, fontVariant: ['tabular-nums'], color: shades.quietText},
  go: {alignItems: 'center', justifyContent: 'center', width: 52, height: 52},
});
