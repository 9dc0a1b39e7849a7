/*
 * Draws the sheet of extra functions: a redo row for the wrong record, the choice of text size,
 * and a row that clears the answers. The font level and the answers belong to the parent and
 * change only through its handlers. The one piece of state here is whether the confirmation is
 * open, because clearing can't be undone and has to be confirmed first.
 */
import {useContext, useState, type ReactNode} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import ConfirmModal from '../../../../components/ConfirmModal';
import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {Entry} from '../../../../services/questionEnums';
import {isExamEntry} from '../engine/entries';
import {FONT_SIZES} from '../readingSize';
import {QuestionContext} from '../renderer';

interface MoreFunctionProps {
  entry: string;
  handleRedo: () => void;
  /** 1, 2 or 3: see `readingSize`. The screen keeps it. */
  fontLevel: number;
  /**
   * Gets a level that counts from 1, not the size in points.
   */
  handleChangeFontSize: (level: number) => void;
  handleCleanAnswer: () => void;
  /** Closes the panel. */
  handleToggleMoreFunction: () => void;
}

const clearing = {
  title: '确定清空',
  tip: '确定要清空当前答题记录？删除以后 答题记录无法恢复',
  btnCancelTxt: '点错了',
  btnSubmitText: '我要清空',
};

/** The text size, and a fresh start of the list. */
export default function MoreFunction({
  entry,
  handleRedo,
  fontLevel,
  handleChangeFontSize,
  handleCleanAnswer,
  handleToggleMoreFunction,
}: MoreFunctionProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const {allAnalysisMode} = useContext(QuestionContext);
  const [isAsking, setAsking] = useState(false);
  const isWrongRecord = entry === Entry.WrongRecord;
  // Runs once the student has confirmed. The panel closes without waiting for `handleCleanAnswer`,
  // and `isAsking` is reset so that the question doesn't stay open if the parent keeps this
  // component mounted.
  const clear = () => {
    handleCleanAnswer();
    handleToggleMoreFunction();
    setAsking(false);
  };

  // Levels count from 1 and the index from 0, so the first size is checked at `fontLevel` 1 and a
  // press on it sends 1. The clearing row shows only when the entry is neither the wrong record
  // nor an exam and `allAnalysisMode` is off.
  return (
    <View style={[styles.sheet, {paddingBottom: 16 + bottom}]}>
      <Text style={styles.title}>更多功能</Text>
      {isWrongRecord && <Row label="重做" onPress={handleRedo} />}
      <Row label="字体大小">
        <View role="radiogroup" aria-label="字体大小" style={styles.sizes}>
          {FONT_SIZES.map((fontSize, index) => (
            <Touchable
              key={fontSize}
              role="radio"
              aria-checked={fontLevel === index + 1}
              aria-label={`${fontSize}号字`}
              style={[styles.size, fontLevel === index + 1 && styles.chosen]}
              onPress={() => handleChangeFontSize(index + 1)}
            >
              <Text style={[styles.sample, {fontSize}]}>Aa</Text>
            </Touchable>
          ))}
        </View>
      </Row>
      {!isWrongRecord && !allAnalysisMode && !isExamEntry({entry}) && <Row label="清空当前答题记录" onPress={() => setAsking(true)} />}
      <ConfirmModal visible={isAsking} configText={clearing} handleCancel={() => setAsking(false)} handleSubmit={clear} />
    </View>
  );
}

/**
 * One line of the sheet, with the label at the left and the children, if there are any, at the
 * right.
 */
function Row({label, onPress, children}: {label: string; onPress?: () => void; children?: ReactNode}) {
  const styles = useStyles();
  // A row without `onPress` is a plain `View`, so the size row isn't a button around its own radio
  // buttons. The spread below then adds no `onPress` prop at all.
  const Line = onPress ? Touchable : View;
  return (
    <Line style={styles.row} {...(onPress && {onPress})}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </Line>
  );
}

const useStyles = createStyles({
  sheet: {paddingHorizontal: 20, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  title: {paddingTop: 20, paddingBottom: 8, fontSize: 18, fontWeight: '600', color: shades.text},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 58},
  label: {fontSize: 15, color: shades.text},
  sizes: {flexDirection: 'row', gap: 8},
  size: {alignItems: 'center', justifyContent: 'center', width: 52, height: 36, borderRadius: 18, opacity: 0.4},
  chosen: {opacity: 1, backgroundColor: shades.paleAccent},
  sample: {fontWeight: '500', color: shades.text},
});
