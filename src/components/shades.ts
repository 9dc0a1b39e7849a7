import {shade} from './createStyles';

/** The colours that most views share, by day and by night. */
export const shades = {
  page: shade('#F6F9FE', '#1F1F1F'),
  /** Headers, cards, sheets: what lies on the page. */
  surface: shade('#FFFFFF', '#323232'),
  text: shade('#2B2B2B', '#D1D1D1'),
  quietText: shade('#7A818D', '#999999'),
  line: shade('#EFEFEF', '#4A4A4A'),
};
