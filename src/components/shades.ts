import {shade} from './createStyles';

/** The colours that views share, by day and by night, each named after what it is for. */
export const shades = {
  /** The school's blue: main buttons, marks, what is chosen. A plain colour, so it also serves in `StyleSheet.create`. */
  accent: '#3A74FF',
  /** Links, and figures in the accent colour: lighter by night, so that they can be read. */
  accentText: shade('#3A74FF', '#A3C0FF'),
  /** The ground of a button beside the main one. */
  paleAccent: shade('#EBF1FF', '#454B5A'),
  onPaleAccent: shade('#2459D8', '#D1D1D1'),
  /** The blue field behind a calendar and its header; by night a surface. */
  band: shade('#3A74FF', '#323232'),
  onBand: shade('#FFFFFF', '#D1D1D1'),
  /** On a ground that keeps its colour by night. */
  onColour: shade('#FFFFFF', '#F3F3F3'),
  wrong: shade('#F75345', '#FF8A7E'),
  /** Words and figures that call for attention. */
  urgent: shade('#D23B2E', '#FF8A80'),
  /** What is done, and done well. */
  right: shade('#0F7F50', '#1FB97A'),

  /** The student's own writing, and the shortest of notes. */
  ink: shade('#000000', '#FFFFFF'),
  /** Where the student is: the chosen tab, the name of the page. */
  strongText: shade('#2B2B2B', '#F3F3F3'),
  text: shade('#2B2B2B', '#D1D1D1'),
  softText: shade('#525A69', '#B7B7B7'),
  quietText: shade('#686F7B', '#999999'),

  page: shade('#F6F9FE', '#1F1F1F'),
  /** A page for reading: questions, notices. */
  paper: shade('#FFFFFF', '#1F1F1F'),
  /** Headers, cards, sheets: what lies on the page. */
  surface: shade('#FFFFFF', '#323232'),
  /** The broad white fields of the question bank, by night quieter than a surface. */
  panel: shade('#FFFFFF', '#242424'),
  /** A tinted box on `paper`. */
  box: shade('#F6F9FE', '#323232'),
  /** What is let into a surface: a field, a button of less weight. */
  inset: shade('#F2F6FD', '#242424'),

  /** Parts one thing from the next. */
  line: shade('#EFEFEF', '#4A4A4A'),
  /** Goes around something: a table, a field. */
  border: shade('#DDE6F2', '#5A5A5A'),
};
