import {useState} from 'react';

import {markingsOf, type PlanRange} from '../../../components/calendars/planCalendar';
import {useRequest} from '../../../hooks/useRequest';
import {useToday} from '../../../hooks/useToday';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {monthOf} from '../../../utils/dates/calendarDays';

type MonthInfo = Awaited<ReturnType<typeof studyPlanApi.getStudyPlanMonthCalendarInfo>>;

/** The plan's months with their marks, each as the school answered it last. */
export function usePlanCalendar() {
  const thisMonth = monthOf(useToday());
  const [month, showMonth] = useState(thisMonth);
  const [known, setKnown] = useState<Record<string, MonthInfo>>({});
  const [latest, setLatest] = useState<MonthInfo>();
  const [openedDays, setOpenedDays] = useState<string[]>([]);
  const info = useRequest(() => studyPlanApi.getStudyPlanMonthCalendarInfo({month}), [month], {quiet: true});
  if (info.data && known[month] !== info.data) {
    setKnown({...known, [month]: info.data});
    setLatest(info.data);
    setOpenedDays(openedDays.filter((day) => monthOf(day) !== month));
  }

  // Without an answer there is at least this month to choose from. The school's may name no end.
  const {startMonth = thisMonth, endMonth} = latest ?? {endMonth: thisMonth};
  const range: PlanRange = {startMonth, endMonth: endMonth && endMonth < thisMonth ? thisMonth : endMonth};
  return {
    /** Nothing is known yet of how long the plan is. */
    isLoading: !latest && !info.error,
    range,
    markings: Object.fromEntries(Object.entries(known).map(([one, answer]) => [one, markingsOf(one, answer, openedDays)])),
    hasReport: Boolean(latest?.hasStudyWeekReport),
    answeredAt: info.answeredAt,
    showMonth,
    openDay: (day: string) => setOpenedDays((days) => [...days, day]),
    reload: info.reload,
  };
}
export type PlanCalendar = ReturnType<typeof usePlanCalendar>;
