/*
 * Holds the running plan together: it decides which of the day, week and month views shows, mounts
 * a view when it is first chosen and afterwards only hides it. A view is refreshed when it is
 * shown again, the day and week through their refs and the month through an event. The calendar
 * read here gives the plan's last month to the views and the menu, and tells whether a weekly
 * report waits. The choice sheet and the menu are drawn once, above whichever view shows.
 */
import {useRef, useState} from 'react';
import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {useFresh} from '../../../hooks/useFresh';
import {useStatusBar} from '../../../hooks/useStatusBar';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import type {StudyPlanStatus} from '../../../services/studyPlanApi';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {emit} from '../../../utils/events';
import {DayPlan, type PlanViewHandle} from './DayPlan';
import {MonthCalender} from './MonthCalender';
import {MoreMenu} from './MoreMenu';
import {planNames, type PlanType} from './PlanHeader';
import {usePlanCalendar} from './usePlanCalendar';
import {WeekCalender} from './WeekCalender';

interface Props {
  dataStatus: StudyPlanStatus;
  /** Nothing while it is unknown. */
  unCheckTaskNum?: number;
  /**
   * Handed on to the day view alone; its result isn't used here.
   */
  getUnCheckTaskNum: () => unknown;
}

/** The running plan by day, week or month. A view that has been opened once stays, and is only hidden. */
export function PlanMain({dataStatus, unCheckTaskNum, getUnCheckTaskNum}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const calendar = usePlanCalendar();
  const [type, setType] = useState<PlanType>('day');
  // Grows but never shrinks, so a mounted view keeps its chosen month or week and what it has
  // loaded.
  const [opened, setOpened] = useState<PlanType[]>(['day']);
  const [isChoosing, setChoosing] = useState(false);
  const [isMenuOpen, setMenuOpen] = useState(false);
  /** When he came back from it: what the school answers meanwhile may not know yet that he has read it. */
  const [seenReport, setSeenReport] = useState(-1);
  // Empty until the view has mounted, hence the optional calls in refresh. The month view has no
  // ref, because its pages listen for refreshMonthData themselves.
  const day = useRef<PlanViewHandle>(null);
  const week = useRef<PlanViewHandle>(null);
  useStatusBar('light-content');

  // Takes the view as an argument and doesn't read type, because show calls it before the new type
  // has been rendered.
  const refresh = (shown: PlanType) => {
    if (shown === 'month') emit('refreshMonthData');
    else if (shown === 'week') week.current?.reload();
    else {
      // Refreshing the day view also closes whatever lies over it, so the menu that stayed open
      // under another page is gone by then.
      setChoosing(false);
      setMenuOpen(false);
      day.current?.reload();
    }
    // Each view needs the plan's length.
    void calendar.reload();
    // Infinity stands while the report is open, and no answer can be later than that. The first
    // refresh afterwards replaces it with the present time: if that is 1000, an answer marked 900
    // can't bring the badge back, but one marked 1500 that still reports something can.
    if (seenReport === Infinity) setSeenReport(Date.now());
  };
  // Only the showing view is read anew here; a hidden one catches up when show switches to it.
  useFresh(() => refresh(type));

  // The sheet closes even if the current view was picked again, but nothing is read then. Going
  // from day to week for the first time turns opened from ['day'] into ['day', 'week'], and the
  // new view reads on mounting. Going back to day finds it in the list and refreshes it, since it
  // may be stale by now.
  const show = (next: PlanType) => {
    setChoosing(false);
    if (next === type) return;
    setType(next);
    // A new view loads by itself.
    if (opened.includes(next)) refresh(next);
    else setOpened([...opened, next]);
  };
  // One object for all three views, so that each header opens the same sheet and the same menu.
  const header = {unCheckTaskNum, togglePlan: () => setChoosing(true), showMore: () => setMenuOpen(true)};
  // The empty default means that the end isn't known yet; the week and month views then end with
  // the current month.
  const {endMonth = ''} = calendar.range;
  // Starting from -1, seenReport lets an answer with any ordinary timestamp through. The result
  // drives both the badge on the day view and the dot in the menu, so reading the report clears
  // the two together.
  const hasReport = calendar.hasReport && calendar.answeredAt > seenReport;

  // Hidden views get display none and are not unmounted, which is what preserves their state. The
  // report badge sits inside the day view's wrapper and so vanishes along with it.
  return (
    <View style={styles.page}>
      <View style={type === 'day' ? styles.page : styles.hidden}>
        <DayPlan {...header} ref={day} calendar={calendar} getUnCheckTaskNum={getUnCheckTaskNum} />
        {hasReport && (
          <WeeklyReportBadge
            onPress={() => {
              setSeenReport(Infinity);
              navigate('Weekly');
            }}
          />
        )}
      </View>
      {opened.includes('week') && (
        <View style={type === 'week' ? styles.page : styles.hidden}>
          <WeekCalender {...header} ref={week} endMonth={endMonth} />
        </View>
      )}
      {opened.includes('month') && (
        <View style={type === 'month' ? styles.page : styles.hidden}>
          <MonthCalender {...header} endMonth={endMonth} />
        </View>
      )}
      {isMenuOpen && (
        <MoreMenu dataStatus={dataStatus} endMonth={endMonth} unCheckTaskNum={unCheckTaskNum} hasReport={hasReport} onClose={() => setMenuOpen(false)} />
      )}
      <Mask visible={isChoosing} handleToggleVisible={() => setChoosing(false)} width="100%" moreProps={{label: '切换计划'}} childrenStyle={[styles.sheet, {paddingBottom: bottom}]}>
        {(['day', 'week', 'month'] as const).map((each) => (
          <Touchable key={each} style={styles.row} onPress={() => show(each)}>
            <Text style={[styles.name, each === type && styles.chosen]}>{planNames[each]}</Text>
          </Touchable>
        ))}
        <Touchable style={[styles.row, styles.cancel]} onPress={() => setChoosing(false)}>
          <Text style={styles.quiet}>取消</Text>
        </Touchable>
      </Mask>
    </View>
  );
}

/** Hangs from the calendar while a report has not been read. */
function WeeklyReportBadge({onPress}: {onPress: () => void}) {
  // The picture is positioned absolutely and so takes no room, which lets the text lie on top of
  // it.
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <Touchable style={styles.report} onPress={onPress}>
      <Image source={isDark ? ImageRes.update_weekly_dark : ImageRes.update_weekly} style={styles.reportGround} />
      <Text style={styles.reportText}>您的学习周报更新咯..</Text>
    </Touchable>
  );
}

/**
 * The report badge starts at marginTop + 50, so it overlaps the lower 10 of the header. Its zIndex
 * has to stay below the menu's 3.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  hidden: {display: 'none'},
  sheet: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  row: {alignItems: 'center', justifyContent: 'center', height: 58, borderBottomWidth: 1, borderColor: shades.line},
  name: {fontSize: 16, color: shades.text},
  chosen: {fontWeight: '600', color: shades.accentText},
  cancel: {borderBottomWidth: 0, backgroundColor: shade('#F5F6F8', '#2A2A2A')},
  quiet: {fontSize: 16, color: shades.quietText},
  report: {position: 'absolute', top: marginTop + 50, right: 50, zIndex: 2, width: 135, height: 36},
  reportGround: {position: 'absolute', width: 135, height: 36},
  reportText: {fontSize: 11, lineHeight: 38, textAlign: 'center', color: 'white'},
});
