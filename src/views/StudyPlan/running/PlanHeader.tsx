/*
 * Draws the bar at the top of the day, week and month views: back and view switch on the left, the
 * shown month in the middle, the menu button with its count on the right. It keeps no state and
 * only reports presses. The switch and menu callbacks come from PlanMain and are passed through by
 * the views, while the view itself supplies its type, its month and what a press on the month
 * does.
 */
import {Image, Text, View} from 'react-native';

import BackArrowSvg from '../../../components/BackArrowSvg';
import {createStyles, shade, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {goBack} from '../../../navigation';
import {studyPlanHelpers} from '../../../shared/study/studyPlanHelpers';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {PlusCircleIcon, TogglePlanBtnIcon} from '../studyPlanIcons';

/**
 * PlanMain uses these same values to remember which view shows and which have been opened.
 */
export type PlanType = 'day' | 'week' | 'month';
/**
 * The names serve both the switch button here and the sheet in PlanMain. The Record type makes a
 * new PlanType fail to compile until it has a name.
 */
export const planNames: Record<PlanType, string> = {day: '日计划', week: '周计划', month: '月计划'};

export interface PlanHeaderProps {
  /** Open tasks of past days; nothing while their number is unknown. */
  unCheckTaskNum?: number;
  /** Opens the choice between day, week and month. */
  togglePlan: () => void;
  /**
   * Only asks for the menu; PlanMain holds the open state and draws it above the view.
   */
  showMore: () => void;
}

/** The head of each of the plan's three views. */
export function PlanHeader({type, month, unCheckTaskNum, togglePlan, showMore, onMonthPress}: PlanHeaderProps & {type: PlanType; month: string; onMonthPress: () => void}) {
  const styles = useStyles();
  const ink = useShade(shades.onBand);
  // The month is cut from "YYYY-MM": "2024-03" gives "03", which Number turns into 3 for "3月". The
  // two sides have equal flex, which keeps the title in the middle however wide the switch button
  // is. The count is tested with a ternary because && would leave a bare 0 outside a Text, which
  // React Native doesn't accept.
  return (
    <View style={styles.header}>
      <View style={styles.left}>
        <Touchable aria-label="返回" style={styles.back} onPress={goBack}>
          <BackArrowSvg width={23} height={23} color={ink} />
        </Touchable>
        <Touchable style={styles.type} onPress={togglePlan}>
          <TogglePlanBtnIcon width={18} height={18} color={ink} />
          <Text style={styles.typeName}>{planNames[type]}</Text>
        </Touchable>
      </View>
      <Touchable aria-label={`${Number(month.slice(5))}月，选择日期`} style={styles.title} onPress={onMonthPress}>
        <Text style={styles.month}>{`${Number(month.slice(5))}月`}</Text>
        <Image source={ImageRes.caretDown} style={styles.caret} />
      </Touchable>
      <View style={styles.right}>
        <Touchable aria-label="更多" style={styles.more} onPress={showMore}>
          <PlusCircleIcon width={38} height={38} color={ink} />
          {unCheckTaskNum ? <CountBadge count={unCheckTaskNum} /> : undefined}
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The text stops at "99+" from 100 on, so 99 still shows as "99". The least width is taken from
 * the real count, not from the shortened text.
 */
function CountBadge({count}: {count: number}) {
  const styles = useStyles();
  return <Text style={[styles.badge, {minWidth: studyPlanHelpers.getSize(count) + 2}]}>{count > 99 ? '99+' : count}</Text>;
}

/**
 * The padding takes up the marginTop part of the height and leaves 60 for the buttons. The report
 * badge in PlanMain and the panel in MoreMenu are placed by offsets that count on this height, so
 * they have to move with it.
 */
const useStyles = createStyles({
  header: {flexDirection: 'row', alignItems: 'center', height: 60 + marginTop, paddingTop: marginTop, backgroundColor: shades.band},
  left: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  back: {alignItems: 'center', justifyContent: 'center', width: 44, height: 44},
  type: {flexDirection: 'row', alignItems: 'center', gap: 5, height: 30, paddingHorizontal: 8, borderRadius: 15, backgroundColor: shade('#2F63E0', '#444444')},
  typeName: {fontSize: 13, fontWeight: '500', color: shades.onBand},
  title: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 8},
  month: {fontSize: 18, fontWeight: '600', color: shades.onBand},
  caret: {width: 14, height: 14, tintColor: shades.onBand},
  right: {flex: 1, alignItems: 'flex-end', paddingRight: 8},
  more: {alignItems: 'center', justifyContent: 'center', width: 48, height: 44},
  badge: {
    position: 'absolute',
    top: 3,
    left: 2,
    paddingHorizontal: 3,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 15,
    fontWeight: '600',
    textAlign: 'center',
    color: 'white',
    backgroundColor: '#D93A3A',
  },
});
