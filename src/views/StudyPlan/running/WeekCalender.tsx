/*
 * Shows one week of the plan as a list of seven days under a strip for changing weeks. The strip
 * and the range picker both set the chosen Monday; from it come the place in the plan's weeks and
 * the start date that the header, the request and the list share. PlanMain can have the week read
 * again through the ref. If the answer holds no day at all, the load state or an empty notice
 * takes the place of the list.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {useRequest} from '../../../hooks/useRequest';
import {useChoiceFromToday, useToday} from '../../../hooks/useToday';
import {navigate} from '../../../navigation';
import type {PlanListDay} from '../../../services/studyPlanRecords';
import {addDays, mondayOf, monthOf} from '../../../utils/dates/calendarDays';
import {BUTTON_ROOM} from '../evaluation/PlanEvaluation';
import {pictures} from '../pictures';
import {chipsOf} from './chips';
import type {PlanViewHandle} from './DayPlan';
import {PlanHeader, type PlanHeaderProps} from './PlanHeader';
import {planWeeks} from './planWeeks';
import {readPlanDays} from './readPlanDays';
import {TaskChip} from './TaskChip';
import {WeekRangePicker} from './WeekRangePicker';
import {WeekStrip} from './WeekStrip';

interface Props extends PlanHeaderProps {
  endMonth: string;
  ref?: Ref<PlanViewHandle>;
}

/** A week of the plan, day by day. */
export function WeekCalender({endMonth, ref, ...header}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  const now = useToday();
  // With an empty endMonth the weeks run up to the current month, as in the month view.
  const weeks = planWeeks(endMonth || monthOf(now));
  const [monday, choose] = useChoiceFromToday(mondayOf);
  const [isPicking, setPicking] = useState(false);
  const index = weeks.placeOf(monday);
  // The start is read back from the list by its index and not taken from monday, so the strip and
  // the days below it can't disagree about the week.
  const start = weeks.mondayAt(index);
  // Adding 6 gives the Sunday: a start of 2024-04-29 reads up to 2024-05-05. Such a week counts as
  // April in the header, which goes by its Monday.
  const plan = useRequest(() => readPlanDays({type: 'w', start, end: addDays(start, 6)}), [start], {quiet: true});
  // Without a dependency list the handle is made anew on each render, so reload always belongs to
  // the current request.
  useImperativeHandle(ref, () => ({reload: () => void plan.reload()}));

  // The key makes a new ScrollView for each week, which therefore begins at the top and not where
  // the last one was scrolled to. One planned day is enough to draw all seven; the rest then
  // appear without tasks.
  return (
    <View style={styles.page}>
      <PlanHeader {...header} type="week" month={monthOf(start)} onMonthPress={() => setPicking(true)} />
      <WeekStrip count={weeks.count} index={index} mondayAt={weeks.mondayAt} onChange={(place) => choose(weeks.mondayAt(place))} />
      <ScrollView key={start} style={styles.panel} contentContainerStyle={styles.days}>
        {plan.data?.size ? (
          Array.from({length: 7}, (_, place) => addDays(start, place)).map((date) => <Day key={date} date={date} isToday={date === now} plan={plan.data?.get(date)} />)
        ) : (
          <LoadState {...plan}>
            <EmptyTip text={'本周没有学习任务哦~\n好休息一下吧'} img={isDark ? pictures.weekEmptyDark : pictures.weekEmpty} />
          </LoadState>
        )}
      </ScrollView>
      <WeekRangePicker
        visible={isPicking}
        selectDay={start}
        endMonth={endMonth}
        handleToggleVisible={() => setPicking(false)}
        handleSelectDayRange={(day) => choose(mondayOf(day))}
      />
    </View>
  );
}

function Day({date, isToday, plan}: {date: string; isToday: boolean; plan?: PlanListDay}) {
  const styles = useStyles();
  // Sunday comes first because getDay counts from 0 for Sunday: 2024-05-05 gives 0 and so "日". The
  // time added to the date makes it local; a bare date is parsed as UTC and would fall on the day
  // before in zones west of it.
  const names = '日一二三四五六';
  const chips = chipsOf(plan?.taskList);
  // Today swaps the two lines: the badge stands on top and the number below, where other days have
  // their weekday. Number drops the leading zero, so "05" shows as 5.
  const label = (
    <View style={styles.date}>
      <Text style={isToday ? styles.now : styles.number}>{isToday ? '今' : Number(date.slice(8))}</Text>
      <Text style={isToday ? styles.today : styles.weekday}>{isToday ? Number(date.slice(8)) : `周${names.charAt(new Date(`${date}T00:00:00`).getDay())}`}</Text>
    </View>
  );
  // A day without a plan keeps its date and its row but has nothing to press, so the week stays
  // complete.
  return (
    <View style={styles.day}>
      {label}
      {plan && (
        <Touchable aria-label={`${Number(date.slice(5, 7))}月${Number(date.slice(8))}日的计划`} style={styles.chips} onPress={() => navigate('OneDayPlanInfo', {date})}>
          {chips.map((chip) => (
            <TaskChip key={chip.id} chip={chip} />
          ))}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The page has the header's colour, which shows through at the rounded upper corners of the panel.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.band},
  panel: {flex: 1, borderTopLeftRadius: 17, borderTopRightRadius: 17, backgroundColor: shades.paper},
  days: {flexGrow: 1, paddingHorizontal: 15, paddingBottom: BUTTON_ROOM},
  day: {flexDirection: 'row', gap: 14, minHeight: 70, paddingVertical: 12, borderBottomWidth: 1, borderColor: shades.line},
  date: {alignItems: 'center', width: 36},
  number: {fontSize: 18, lineHeight: 25, fontWeight: '500', color: shades.text},
  weekday: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  now: {width: 24, borderRadius: 12, overflow: 'hidden', fontSize: 13, lineHeight: 24, textAlign: 'center', color: 'white', backgroundColor: shades.accent},
  today: {fontSize: 18, lineHeight: 24, fontWeight: '500', color: shades.accentText},
  chips: {flex: 1, justifyContent: 'center', gap: 5},
});
