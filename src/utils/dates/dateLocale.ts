import dayjs from 'dayjs';
import en from 'dayjs/locale/en';

/** Chinese weekday names for every date that the app writes; weeks run from Sunday to Saturday. */
dayjs.locale({
  ...en,
  name: 'zh-cn',
  weekdays: ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'],
  weekdaysShort: ['周日', '周一', '周二', '周三', '周四', '周五', '周六'],
});
