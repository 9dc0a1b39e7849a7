/*
 * Shows the plan one month at a time, as calendar grids on the pages of a Pager. The shown month
 * is held as a "YYYY-MM" string, and the page index is worked out from its place in the list of
 * months; the wheel picker and the Pager both change it through the same setter. Each page reads
 * its own month's days and hands them to the day cells by date. The refreshMonthData event reaches
 * each mounted page, but only the shown one reads again at once, while the others remember that
 * they are old and read when they are next shown.
 */
import {memo, useEffect, useEffectEvent, useRef} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {MonthGrid} from '../../../components/calendars/MonthGrid';
import {WeekdayNames} from '../../../components/calendars/WeekdayNames';
import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {hasOpenWheelPicker, openWheelPicker} from '../../../components/Wheel';
import {useRequest} from '../../../hooks/useRequest';
import {useChoiceFromToday, useToday} from '../../../hooks/useToday';
import {navigate} from '../../../navigation';
import type {PlanListDay} from '../../../services/studyPlanRecords';
import {lastDayOf, monthOf, monthOfName, shortDay} from '../../../utils/dates/calendarDays';
import {getMonthDayArr, monthGrid, type MonthGridCell} from '../../../utils/dates/monthGrids';
import {useAppEvent} from '../../../utils/events';
import {BUTTON_ROOM} from '../evaluation/PlanEvaluation';
import {chipsOf} from './chips';
import {PlanHeader, type PlanHeaderProps} from './PlanHeader';
import {readPlanDays} from './readPlanDays';
import {TaskChip} from './TaskChip';

/** So many months stand ready on either side of the shown one. */
const REACH = 3;

/** A month of the plan with its lunar days and tasks. */
export function MonthCalender({endMonth, ...header}: PlanHeaderProps & {endMonth: string}) {
  const styles = useStyles();
  const thisMonth = monthOf(useToday());
  // An empty endMonth, which PlanMain passes while the plan's range has none, makes the current
  // month the end of the list, so the calendar can be drawn before the range is known.
  const {arr: months, yearList} = getMonthDayArr(endMonth || thisMonth);
  const [chosen, setMonth] = useChoiceFromToday(monthOf);
  // A plan can become shorter while it is open.
  const month = months.includes(chosen) ? chosen : (months.at(-1) ?? thisMonth);

  // A second press while a wheel picker is open does nothing, so two pickers can't lie on top of
  // each other.
  const choose = () => {
    if (hasOpenWheelPicker()) return;
    // The selected names must be spelled as yearList spells them, without a leading zero:
    // "2024-03" gives "2024年" and, through Number("03"), "3月".
    openWheelPicker({
      title: '日期',
      data: yearList,
      selected: [`${month.slice(0, 4)}年`, `${Number(month.slice(5))}月`],
      // The picked names come back as separate columns and are joined, for instance to "2024年3月",
      // before monthOfName turns them into a month.
      onConfirm: (names) => setMonth(monthOfName(names.join(''))),
    });
  };
  return (
    <View style={styles.page}>
      <PlanHeader {...header} type="month" month={month} onMonthPress={choose} />
      <WeekdayNames />
      <Pager
        count={months.length}
        index={months.indexOf(month)}
        reach={REACH}
        onChange={(page) => setMonth(months[page] ?? month)}
        renderPage={(page) => <MonthCalenderPage month={months[page] ?? ''} isShown={months[page] === month} />}
      />
    </View>
  );
}

/**
 * Both props are plain values, so memo lets a page turn render again only those pages whose
 * isShown has changed, not all that stand ready.
 */
const MonthCalenderPage = memo(function MonthCalenderPage({month, isShown}: {month: string; isShown: boolean}) {
  const styles = useStyles();
  const now = useToday();
  // "2024-03" becomes 2024 and 3. An empty month splits into one empty piece, which gives year 0,
  // and number then takes its default 0.
  const [year = 0, number = 0] = month.split('-').map(Number);
  const plan = useRequest(() => readPlanDays({type: 'm', start: `${month}-01`, end: lastDayOf(month)}), [month], {quiet: true});
  // The plan was read anew while another month showed, or this month got lost then.
  const isOld = useRef(false);
  // The mark is cleared before the wait, so that a refresh arriving during the read can set it
  // again without being wiped out afterwards. If reload yields something falsy the mark comes
  // back, and the next showing or refresh tries again. A hidden page returns early and keeps its
  // mark.
  const readIfOld = async () => {
    if (!isShown || !isOld.current) return;
    isOld.current = false;
    if (!(await plan.reload())) isOld.current = true;
  };
  // The mark is set first because readIfOld does nothing without it. On a hidden page the call
  // ends there, which spares a request for a month that nobody is looking at.
  useAppEvent('refreshMonthData', () => {
    isOld.current = true;
    void readIfOld();
  });
  // The effect event sees the newest isShown and plan, so the effect below can depend on isShown
  // alone and doesn't run again with each answer. On mount it does nothing, as isOld starts out
  // false. The void there keeps the promise from being returned to React as a cleanup function.
  const onShown = useEffectEvent(readIfOld);
  useEffect(() => void onShown(), [isShown]);
  // Without tasks it would look like a month without any, also while they are on their way.
  const isLost = !plan.data && plan.error;
  return (
    <ScrollView contentContainerStyle={styles.month}>
      {isLost ? (
        <LoadState {...plan} />
      ) : (
        <>
          <MonthGrid
            cells={monthGrid(year, number, 1, true)}
            rowStyle={styles.week}
            renderDay={(cell) => <Day cell={cell} isToday={cell.momentDate === now} plan={plan.data?.get(cell.momentDate)} />}
          />
          {plan.loading && (
            <View style={styles.waiting}>
              <PageLoading />
            </View>
          )}
        </>
      )}
    </ScrollView>
  );
});

/**
 * Today carries a badge above its number and gives up its lunar text for it, so the cell keeps the
 * same count of lines before the chips.
 */
function Day({cell: {momentDate: date, content, type, nl}, isToday, plan}: {cell: MonthGridCell; isToday: boolean; plan?: PlanListDay}) {
  const styles = useStyles();
  const body = (
    <>
      {isToday && <Text style={styles.now}>今</Text>}
      <Text style={[styles.number, type !== 'normal' && styles.other, isToday && styles.today]}>{content}</Text>
      {!isToday && <Text style={styles.lunar}>{nl}</Text>}
      {chipsOf(plan?.taskList).map((chip) => (
        <TaskChip key={chip.id} chip={chip} isSmall />
      ))}
    </>
  );
  // A day without an entry in the plan can't be pressed, since there would be nothing to open. An
  // entry with an empty task list still can.
  if (!plan) return <View style={styles.day}>{body}</View>;
  return (
    <Touchable aria-label={`${shortDay(date)}的计划`} style={styles.day} onPress={() => navigate('OneDayPlanInfo', {date})}>
      {body}
    </Touchable>
  );
}

/**
 * The waiting layer covers the whole page but takes no touches, so the grid beneath can still be
 * scrolled and pressed. Weeks are at least 96 high and grow to share the room that is left.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.paper},
  month: {flexGrow: 1, paddingBottom: BUTTON_ROOM},
  waiting: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none'},
  week: {flexGrow: 1, flexShrink: 0, flexBasis: 'auto', minHeight: 96, borderTopWidth: 1, borderColor: shades.line},
  day: {width: `${100 / 7}%`, paddingTop: 5, paddingHorizontal: 1},
  number: {fontSize: 14, lineHeight: 19, fontWeight: '500', textAlign: 'center', color: shades.text},
  other: {fontWeight: '400', color: shades.quietText},
  today: {color: shades.accentText},
  now: {alignSelf: 'center', width: 16, borderRadius: 8, overflow: 'hidden', fontSize: 10, lineHeight: 16, textAlign: 'center', color: 'white', backgroundColor: shades.accent},
  lunar: {fontSize: 9, lineHeight: 16, textAlign: 'center', color: shades.quietText},
});
