/*
 * Shows ExpandableCalendar folded to a week and as an upright scroll of months. Both take the same
 * props and the same selected day, so a day picked in one is also selected in the other.
 */
import {useState} from 'react';
import {Text} from 'react-native';

import {ExpandableCalendar} from '../../components/calendars/ExpandableCalendar';
import {foldedHeight, markingsOf} from '../../components/calendars/planCalendar';
import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {State} from '../State';

/**
 * Fixed, so the marked days stay in the week around today whatever the real date is.
 */
const today = '2026-05-06';
const range = {startMonth: '2026-03', endMonth: '2026-08'};
/**
 * Keyed by month. The 4th has a plan and is fully checked, the 6th has a plan, and the 7th has a
 * plan and a recent update.
 */
const markings = {'2026-05': markingsOf('2026-05', {hasPlanDays: ['2026-05-04', today, '2026-05-07'], fullCheckedDays: ['2026-05-04'], recentUpdateDays: ['2026-05-07']})};

export default function CalendarEntry() {
  const styles = useStyles();
  const [selected, setSelected] = useState(today);
  const shared = {
    range,
    today,
    selected,
    markings,
    onSelect: setSelected,
    // Nothing to load for a new month, as the markings are constant.
    onMonthChange: () => undefined,
    renderHeader: (month: string) => <Text style={styles.head}>{month}</Text>,
  };
  return (
    <>
      <State name="一周，下拉展开整月" style={styles.box}>
        <ExpandableCalendar {...shared} />
      </State>
      <State name="整月上下滚动，可以回到今天" style={styles.tall}>
        <ExpandableCalendar {...shared} isUpright hasTodayButton />
      </State>
    </>
  );
}

/**
 * The box leaves 220 beyond the folded height for the calendar to open into.
 */
const useStyles = createStyles({
  box: {height: foldedHeight + 220},
  tall: {height: 812, overflow: 'hidden'},
  head: {height: 60, fontSize: 18, lineHeight: 60, textAlign: 'center', color: shades.onBand},
});
