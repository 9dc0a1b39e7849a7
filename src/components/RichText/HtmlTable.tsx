/*
 * Lays an HTML table out by hand, with each cell placed absolutely in one view. The rows are
 * flattened into cells with a row and a column, from which the column widths and then the row
 * heights follow. The first drawing rests on estimates; the layout events then report the real
 * room and cell heights, and the state they set leads to a corrected drawing.
 */
import {TNodeChildrenRenderer, type CustomBlockRenderer, type TNode} from '@native-html/render';
import {useState} from 'react';
import {ScrollView, View} from 'react-native';

import {screenW} from '../../utils/device/deviceUtils';
import {createStyles} from '../createStyles';
import {shades} from '../shades';
import {columnWidths, placeCells, rowHeights, sum} from './tableLayout';

/** A table with borders; one that is wider than the text scrolls sideways. */
export const HtmlTable: CustomBlockRenderer = ({tnode}) => {
  const styles = useStyles();
  // A first guess, replaced by the measured width as soon as the outer view has been laid out.
  const [room, setRoom] = useState(screenW - 30);
  // Heights by the cell's index in `cells`, with its border included.
  const [measured, setMeasured] = useState<Record<number, number>>({});
  const cells = placeCells(rowsOf(tnode).map((row) => row.children.filter(isCell).map(cellOf)));
  // The table's own left border takes one point of the room; the right borders lie inside the
  // cells' widths.
  const widths = columnWidths(cells, room - BORDER);
  const widthOf = ({column, columnSpan}: (typeof cells)[number]) => sum(widths.slice(column, column + columnSpan));
  // Until a cell has been measured, its text tells how many lines it will take.
  const heights = rowHeights(
    cells,
    cells.map((cell, index) => measured[index] ?? Math.ceil(cell.textWidth / widthOf(cell)) * LINE + 2 * PADDING),
  );
  const isWide = sum(widths) + BORDER > room;

  const table = (
    <View style={[styles.table, {width: sum(widths) + BORDER, height: sum(heights) + BORDER}]}>
      {cells.map((cell, index) => {
        const {row, column, rowSpan, node} = cell;
        const place = {
          left: sum(widths.slice(0, column)),
          top: sum(heights.slice(0, row)),
          width: widthOf(cell),
          height: sum(heights.slice(row, row + rowSpan)),
        };
        // The inner view is the one measured, since it is as high as its content. The outer cell
        // has a fixed height and would only report what it was given.
        return (
          <View key={index} style={[styles.cell, node.tagName === 'th' && styles.head, place]}>
            <View
              style={styles.inside}
              onLayout={({nativeEvent: {layout}}) => layout.height && setMeasured((all) => ({...all, [index]: layout.height + BORDER}))}
            >
              <TNodeChildrenRenderer tnode={node} />
            </View>
          </View>
        );
      })}
    </View>
  );
  return (
    <View style={styles.room} onLayout={({nativeEvent: {layout}}) => layout.width && setRoom(layout.width)}>
      {isWide ? <ScrollView horizontal>{table}</ScrollView> : table}
    </View>
  );
};

/**
 * Must match the line height that HtmlView gives to tables, or the estimates are off: a text of
 * 250 in a cell of 100 takes 3 lines, so 3 * 18 + 12 = 66.
 */
const LINE = 18;
const PADDING = 6;
const BORDER = 1;

const isCell = ({tagName}: TNode) => tagName === 'td' || tagName === 'th';
/**
 * Looks through wrappers such as `tbody` but stops at a row, so a table nested in a cell keeps its
 * rows to itself.
 */
const rowsOf = (node: TNode): TNode[] => node.children.flatMap((child) => (child.tagName === 'tr' ? [child] : rowsOf(child)));
const textOf = (node: TNode): string => (node.type === 'text' ? node.data : node.children.map(textOf).join(''));

/**
 * A missing, unreadable or zero span counts as 1, and 500 is cut to 100.
 */
const spanOf = (written = '') => Math.max(1, Math.min(100, parseInt(written, 10) || 1));
const cellOf = (node: TNode) => ({
  node,
  columnSpan: spanOf(node.attributes.colspan),
  rowSpan: spanOf(node.attributes.rowspan),
  // Letters and digits are about half as wide as a Chinese character.
  textWidth: [...textOf(node)].reduce((width, character) => width + (character > '\u2000' ? 12 : 7), 2 * PADDING + 4),
});

const useStyles = createStyles({
  room: {marginVertical: 6},
  table: {borderTopWidth: BORDER, borderLeftWidth: BORDER, borderColor: shades.border},
  cell: {
    position: 'absolute',
    justifyContent: 'center',
    borderRightWidth: BORDER,
    borderBottomWidth: BORDER,
    borderColor: shades.border,
  },
  head: {backgroundColor: shades.box},
  inside: {padding: PADDING},
});
