/*
 * Offers a calendar in a bottom sheet from which a week is chosen by pressing any of its days. The
 * sheet keeps only the paged month as its own state, which the arrows and the Pager both change;
 * the chosen week comes from the parent. A press reports the day, then closes the sheet, and the
 * parent works out the week.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {MonthGrid} from '../../../components/calendars/MonthGrid';
import {WeekdayNames} from '../../../components/calendars/WeekdayNames';
import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import Mask from '../../../components/Mask';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {monthName, monthOf, shortDay, weekOf} from '../../../utils/dates/calendarDays';
import {getMonthDayArr, monthGrid} from '../../../utils/dates/monthGrids';

interface Props {
  visible: boolean;
  /** Its week is marked. */
  selectDay: string;
  /** "YYYY-MM"; without one this month is the last. */
  endMonth: string;
  handleToggleVisible: () => void;
  /**
   * Gets the pressed day itself, not the start of its week; WeekCalender turns it into a Monday.
   */
  handleSelectDayRange: (day: string) => void;
}

/** A calendar in which any day stands for its week. */
export function WeekRangePicker({visible, handleToggleVisible, ...choice}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The key makes Months start afresh when another week is selected, so its paging begins at that
  // week's month and not where it was left.
  return (
    <Mask visible={visible} handleToggleVisible={handleToggleVisible} width="100%" moreProps={{label: '选择周'}} childrenStyle={[styles.sheet, {paddingBottom: 12 + bottom}]}>
      <Months key={choice.selectDay} {...choice} handleToggleVisible={handleToggleVisible} />
    </Mask>
  );
}

function Months({selectDay, endMonth, handleToggleVisible, handleSelectDayRange}: Omit<Props, 'visible'>) {
  const styles = useStyles();
  const {arr: months} = getMonthDayArr(endMonth);
  // A month that isn't in the list gives -1, which is raised to 0, the first page. The function
  // form runs only on mounting, so later paging isn't undone by a render.
  const [index, setIndex] = useState(() => Math.max(0, months.indexOf(monthOf(selectDay))));
  // Keeps the index within the list: with 12 months, going on from 11 stays at 11, and going back
  // from 0 stays at 0.
  const turn = (way: number) => setIndex(Math.min(Math.max(index + way, 0), months.length - 1));
  const week = weekOf(selectDay);
  // Reports the day before closing, and closes even if the day lies in the week already chosen.
  const choose = (day: string) => {
    handleSelectDayRange(day);
    handleToggleVisible();
  };
  return (
    <>
      <View style={styles.head}>
        <Touchable aria-label="上个月" style={styles.arrow} onPress={() => turn(-1)}>
          <Icon type="Ionicons" name="chevron-back" style={styles.arrowIcon} />
        </Touchable>
        <Text style={styles.title}>{monthName(months[index] ?? monthOf(selectDay))}</Text>
        <Touchable aria-label="下个月" style={styles.arrow} onPress={() => turn(1)}>
          <Icon type="Ionicons" name="chevron-forward" style={styles.arrowIcon} />
        </Touchable>
      </View>
      <WeekdayNames startsOnMonday />
      <View style={styles.month}>
        <Pager
          count={months.length}
          index={index}
          onChange={setIndex}
          renderPage={(page) => {
            const [year = 0, month = 0] = (months[page] ?? '').split('-').map(Number);
            return (
              <MonthGrid
                cells={monthGrid(year, month)}
                rowStyle={styles.row}
                renderDay={({momentDate: day, content, type}) => {
                  // The week is a pair of its first and last day, so place is 0 or 1 at the ends
                  // and -1 for the days between, which get the band but no rounding.
                  const place = week.indexOf(day);
                  // Dates written as "YYYY-MM-DD" sort as text in the order of time, so no Date is
                  // needed. For a week from 2024-04-29 to 2024-05-05, 2024-05-01 lies inside
                  // although the month changes.
                  const isChosen = day >= week[0] && day <= week[1];
                  return (
                    <Touchable aria-label={shortDay(day)} style={[styles.day, isChosen && styles.band, place === 0 && styles.first, place === 1 && styles.last]} onPress={() => choose(day)}>
                      <Text style={[styles.number, type !== 'normal' && styles.other, isChosen && styles.chosen]}>{content}</Text>
                    </Touchable>
                  );
                }}
              />
            );
          }}
        />
      </View>
    </>
  );
}

/**
 * The fixed height of 270 holds six rows of 44, which make 264, so the sheet doesn't jump between
 * months. The days fill their row without gaps, which joins the band into one bar, and a radius of
 * 18 is half a day's height of 36 and rounds its ends fully.
 */
const useStyles = createStyles({
  sheet: {paddingHorizontal: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 56},
  arrow: {alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  arrowIcon: {fontSize: 20, color: shades.softText},
  title: {minWidth: 110, fontSize: 17, fontWeight: '600', textAlign: 'center', color: shades.text},
  month: {height: 270},
  row: {flexGrow: 0, flexBasis: 44},
  day: {flex: 1, justifyContent: 'center', height: 36},
  number: {fontSize: 15, textAlign: 'center', color: shades.text},
  other: {color: shades.quietText},
  band: {backgroundColor: shades.accent},
  first: {borderTopLeftRadius: 18, borderBottomLeftRadius: 18},
  last: {borderTopRightRadius: 18, borderBottomRightRadius: 18},
  chosen: {fontWeight: '600', color: 'white'},
});
