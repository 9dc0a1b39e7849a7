/*
 * Builds the header of the answering screen: a two-part switch in the middle, a note button and a
 * button for more functions at the right. It holds no state of its own. The modes come in as
 * props, and a press only calls the matching handler, so the header changes when the parent passes
 * new props. The note button also depends on `allAnalysisMode` from `QuestionContext`.
 */
import {useContext} from 'react';
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../../components/createStyles';
import NormalHeader from '../../../../components/NormalHeader';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import type {DoQuestionParams} from '../../params';
import {isExamEntry} from '../engine/entries';
import {QuestionContext} from '../renderer';
import {ToolIcon} from './ToolIcon';

interface HeaderToolsProps {
  routeParams: DoQuestionParams;
  startPracticingMode: boolean;
  /**
   * Picks the chosen half of the switch: true for 背题, false for 答题.
   */
  startMemorizationMode: boolean;
  /** The question that shows is done. */
  isAnalysisMode: boolean;
  handleToggleMyNote: () => void;
  handleToggleMoreFunction: () => void;
  /**
   * Gets the value of the pressed half, also when that half is already chosen, so it can be called
   * with the mode that is on.
   */
  handleToggleMemorizationMode: (isOn: boolean) => void;
}

/** The screen's whole header: a `NormalHeader` with the switch in its middle and the tools at its right. */
export default function HeaderTools({
  routeParams,
  startPracticingMode,
  startMemorizationMode,
  isAnalysisMode,
  handleToggleMyNote,
  handleToggleMoreFunction,
  handleToggleMemorizationMode,
}: HeaderToolsProps) {
  const styles = useStyles();
  const {allAnalysisMode} = useContext(QuestionContext);
  const isExam = isExamEntry(routeParams);
  // An exam entry has the switch only while `startPracticingMode` is on; other entries have it
  // either way.
  const hasSwitch = startPracticingMode || !isExam;
  // Without a switch this is `false`, which React draws as nothing.
  const modes = hasSwitch && <ModeSwitch isMemorizing={startMemorizationMode} onChange={handleToggleMemorizationMode} />;

  return (
    <NormalHeader bgColor="#FFFFFF" middleComponent={() => modes}>
      <View style={styles.tools}>
        {!isExam && (allAnalysisMode || isAnalysisMode) && (
          <Touchable style={styles.tool} onPress={handleToggleMyNote}>
            <ToolIcon name="note" size={20} />
            <Text style={styles.label}>笔记</Text>
          </Touchable>
        )}
        <Touchable aria-label="更多功能" style={styles.tool} onPress={handleToggleMoreFunction}>
          <ToolIcon name="more" size={24} />
        </Touchable>
      </View>
    </NormalHeader>
  );
}

/** Answering, or reading with the answers in sight. */
function ModeSwitch({isMemorizing, onChange}: {isMemorizing: boolean; onChange: (isOn: boolean) => void}) {
  const styles = useStyles();
  // The two halves stand for the two values of `isMemorizing`. A half is chosen when its value
  // equals the prop, so exactly one is chosen at a time.
  return (
    <View role="tablist" style={styles.switch}>
      {[false, true].map((isOn) => (
        <Touchable
          key={String(isOn)}
          role="tab"
          aria-selected={isOn === isMemorizing}
          style={[styles.half, isOn === isMemorizing && styles.chosen]}
          onPress={() => onChange(isOn)}
        >
          <Text style={[styles.mode, isOn === isMemorizing && styles.chosenText]}>{isOn ? '背题' : '答题'}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The two halves of 60 fill the switch's width of 120, and a radius of 15 is half the height of
 * 30, which gives round ends. A change to one of these sizes needs the others changed too.
 */
const useStyles = createStyles({
  tools: {flexDirection: 'row', height: '100%', paddingRight: 5},
  tool: {alignItems: 'center', justifyContent: 'center', width: 40},
  label: {fontSize: 10, lineHeight: 13, color: shades.quietText},
  switch: {flexDirection: 'row', width: 120, height: 30, borderRadius: 15, backgroundColor: shade('#F0F3F8', '#1F1F1F')},
  half: {alignItems: 'center', justifyContent: 'center', width: 60, height: 30, borderRadius: 15},
  chosen: {backgroundColor: shades.accent},
  mode: {fontSize: 13, color: shades.quietText},
  chosenText: {fontWeight: '600', color: '#FFFFFF'},
});
