/** A day of the last seven. */
export interface DailyDayItem {
  /** "今日", or the day of the week. */
  week: string;
  /** "3月5日" */
  date: string;
  /** The day as every request and screen of the daily practice names it: "2024-3-5". */
  params: string;
}

const DAY = 86_400_000;
const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/** Today and the six days before it, the oldest first, as the phone's calendar has them. */
export const generateSevenDaysData = (now = Date.now()): DailyDayItem[] =>
  [6, 5, 4, 3, 2, 1, 0].map((daysAgo) => {
    const time = new Date(now - daysAgo * DAY);
    const [year, month, day] = [time.getFullYear(), time.getMonth() + 1, time.getDate()];
    return {
      week: daysAgo === 0 ? '今日' : (weekdays[time.getDay()] ?? ''),
      date: `${month}月${day}日`,
      params: `${year}-${month}-${day}`,
    };
  });

/** "80%" as a number; it may come as one. */
export const percentOf = (rate: string | number = 0): number => parseFloat(String(rate)) || 0;
