import {LocaleConfig} from 'react-native-calendars';

/** The texts of the calendars. Only their pages import this: the calendar kit is large. */
LocaleConfig.locales.fr = {
  monthNames: ['1月', '2月', '3月', '4月', '5月', '6月', '7月', '8月', '9月', '10月', '11月', '12月'],
  monthNamesShort: ['1月.', '2月.', '3月', '4月', '5月', '6月', '7月.', '8月', '9月', '10月', '11月', '12月'],
  dayNames: ['周日', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'],
  dayNamesShort: ['日', '一', '二', '三', '四', '五', '六'],
  today: '回到今天',
};
LocaleConfig.defaultLocale = 'fr';
