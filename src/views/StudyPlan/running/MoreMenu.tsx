/*
 * Lays a small menu over the plan, with a layer behind it that closes it on a press outside. The
 * rows come from one list that pairs a label and an icon with an action: most go to another page,
 * one calls the host app and one emits an event. Choosing a row doesn't call onClose, so closing
 * is left to the layer behind and to the parent that holds the open state.
 */
import type {ReactNode} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {createStyles, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {AppSet, CacheMode} from '../../../host/AppSet';
import {navigate} from '../../../navigation';
import type {StudyPlanStatus} from '../../../services/studyPlanApi';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {emit} from '../../../utils/events';
import {pictures} from '../pictures';
import {Help, SavePlan, StudyStage, Upcoming} from '../studyPlanIcons';

interface Props {
  dataStatus: StudyPlanStatus;
  endMonth: string;
  unCheckTaskNum?: number;
  hasReport: boolean;
  onClose: () => void;
}

/**
 * Decides the dot on the stage entry: appendStatus 8 or 1 shows it, other values don't.
 */
const isPending = ({appendStatus}: StudyPlanStatus) => appendStatus === 8 || appendStatus === 1;

/**
 * With appendStatus 5 the whole status goes along to StartPlan. Otherwise StudyPlanBook gets just
 * the four fields picked out here, so a further field that it needs must be added to both lines.
 */
function openStage(dataStatus: StudyPlanStatus) {
  if (dataStatus.appendStatus === 5) return navigate('StartPlan', {dataStatus});
  const {status, appendStatus, unAgreedArticleList, showNewStudyPlanNotification} = dataStatus;
  navigate('StudyPlanBook', {status, appendStatus, unAgreedArticleList, showNewStudyPlanNotification});
}

/** What else there is to a plan. It stays open under the pages that it leads to. */
export function MoreMenu({dataStatus, endMonth, unCheckTaskNum, hasReport, onClose}: Props) {
  const styles = useStyles();
  // The icons take their colour as a prop and not from a style, so the shade is resolved here and
  // spread into each of them together with the size.
  const size = {width: 16, height: 16, color: useShade(shades.text)};
  // The text is also the React key of a row, so two entries mustn't share one. The learning report
  // is opened by an optional call: where the host app lacks that method, the press does nothing.
  const entries: {text: string; icon: ReactNode; hasDot?: boolean; act: () => void}[] = [
    {text: '保存计划', icon: <SavePlan {...size} />, hasDot: hasReport, act: () => navigate('SavePlan', {endMonth})},
    {text: '学习报告', icon: <Image source={pictures.live} style={styles.picture} />, act: () => void AppSet.goLearnReport?.(1, -1, CacheMode.CACHE)},
    {text: '学习阶段', icon: <StudyStage {...size} />, hasDot: isPending(dataStatus), act: () => openStage(dataStatus)},
    {text: '帮助', icon: <Help {...size} />, act: () => emit('showHelp')},
    {
      text: '待办计划',
      icon: unCheckTaskNum ? <Text style={styles.count}>{unCheckTaskNum}</Text> : <Upcoming {...size} />,
      // The number goes along as it is, so the page may receive undefined. In the icon above, 0
      // and undefined look alike: both show the plain picture, and 3 shows a badge with "3".
      act: () => navigate('unCheckTask', {num: unCheckTaskNum}),
    },
    {text: '入学检测', icon: <Image source={pictures.paper} style={styles.picture} />, act: () => navigate('Upcoming', {from: 'StudyPlan'})},
  ];
  // The closing layer comes before the panel and so lies beneath it: presses on the panel reach
  // the rows, and those beside it close the menu.
  return (
    <View style={styles.layer}>
      <Pressable role="button" aria-label="关闭菜单" style={StyleSheet.absoluteFill} onPress={onClose} />
      <View role="menu" aria-label="更多" style={styles.panel}>
        {entries.map(({text, icon, hasDot, act}, place) => (
          <Touchable key={text} role="menuitem" style={[styles.row, place > 0 && styles.divided]} onPress={act}>
            <View style={styles.icon}>{icon}</View>
            <Text style={styles.text}>{text}</Text>
            {hasDot && <View style={styles.dot} />}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The panel starts at marginTop + 54 while PlanHeader is 60 + marginTop high, so it overlaps the
 * header's lower edge by 6. Its zIndex 3 puts the layer above the weekly report badge, which has
 * 2.
 */
const useStyles = createStyles({
  layer: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 3},
  panel: {position: 'absolute', top: marginTop + 54, right: 14, minWidth: 126, borderRadius: 10, backgroundColor: shades.surface, boxShadow: '0 4px 20px #00000033'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 42, paddingHorizontal: 14},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  icon: {alignItems: 'center', width: 18},
  picture: {width: 16, height: 16},
  text: {fontSize: 13, color: shades.text},
  dot: {width: 7, height: 7, borderRadius: 4, backgroundColor: '#E5484D'},
  count: {minWidth: 17, paddingHorizontal: 3, borderRadius: 9, overflow: 'hidden', fontSize: 10, lineHeight: 17, textAlign: 'center', color: 'white', backgroundColor: '#D93A3A'},
});
