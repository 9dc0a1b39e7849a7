/*
 * Draws the row of tools at the foot of the page and passes each tap to a handler from the page.
 * It keeps no state of its own; just the share dialog is run from here, through a ref. The answer
 * card, calculator, collect and share tools are fixed, while mainTool picks from the route and the
 * current modes which tool stands in the middle, if any.
 */
import {useContext, useRef} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../../../components/SocialShare';
import Touchable from '../../../../components/Touchable';
import type {DoQuestionParams} from '../../params';
import {SHARE_TITLE} from '../../shareLink';
import {QuestionContext} from '../renderer';
import {practiceLink} from './practiceLink';
import {mainTool} from './rules';
import {ToolIcon, type ToolIconName} from './ToolIcon';

interface BottomToolsProps {
  /** What the screen was opened with; the share link is made of it. */
  routeParams: DoQuestionParams;
  isAnalysisMode: boolean;
  startPracticingMode: boolean;
  startMemorizationMode: boolean;
  /**
   * Changes only the icon and the label; the tap calls the same handler either way.
   */
  isCollect: boolean;
  handleToggleAnswerCard: () => void;
  handleToggleCalculator: () => void;
  handleToggleExam: () => void;
  /** The page sees to double taps. */
  handleToggleAnalysisMode: () => void;
  handleToggleCollect: () => void;
  /** Takes the reviewed paper once more. */
  handleRedo: () => void;
}

/** Ends the page's column; it keeps free what the phone needs below it. */
export default function BottomTools({routeParams, isCollect, ...props}: BottomToolsProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The subject in the context goes before the one in the route, and the share link is made with
  // the result.
  const {allAnalysisMode, subjectID = routeParams.subjectID} = useContext(QuestionContext);
  const share = useRef<ShareDialogRef>(null);
  // allAnalysisMode is added last, as it comes from the context and not from the page's props.
  const main = mainTool(routeParams, {...props, allAnalysisMode});
  // The keys are the very labels that mainTool returns and the tool displays, so a new label needs
  // an entry here. "as const" keeps the icon names literal, as ToolIcon requires.
  const mainTools = {
    交卷: ['handIn', props.handleToggleExam],
    重做: ['redo', props.handleRedo],
    隐藏解析: ['hide', props.handleToggleAnalysisMode],
    查看解析: ['show', props.handleToggleAnalysisMode],
  } as const;

  return (
    <View role="toolbar" style={[styles.bar, {paddingBottom: bottom}]}>
      <Tool icon="card" label="答题卡" onPress={props.handleToggleAnswerCard} />
      <Tool icon="calculator" label="计算器" onPress={props.handleToggleCalculator} />
      {main && <Tool icon={mainTools[main][0]} label={main} isMain={main === '交卷'} onPress={mainTools[main][1]} />}
      <Tool icon={isCollect ? 'collected' : 'collect'} label={isCollect ? '已收藏' : '收藏'} onPress={props.handleToggleCollect} />
      <Tool icon="share" label="分享" onPress={() => share.current?.showOrDismiss(true)} />
      <ShareDialog needDark ref={share} title={SHARE_TITLE} webPageUrl={practiceLink({...routeParams, subjectID})} />
    </View>
  );
}

/**
 * isMain puts weight and colour on the label. Only 交卷 gets it; the other middle tools look like
 * their neighbours.
 */
function Tool({icon, label, isMain, onPress}: {icon: ToolIconName; label: string; isMain?: boolean; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable style={styles.tool} onPress={onPress}>
      <ToolIcon name={icon} />
      <Text style={[styles.label, isMain && styles.main]}>{label}</Text>
    </Touchable>
  );
}

/**
 * Each tool has a flex of 1, so the width is shared equally whether four or five are shown.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', borderTopWidth: 1, borderColor: shades.line, backgroundColor: shades.surface},
  tool: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 54},
  label: {marginTop: 2, fontSize: 10, lineHeight: 13, color: shades.softText},
  main: {fontWeight: '600', color: shades.accentText},
});
