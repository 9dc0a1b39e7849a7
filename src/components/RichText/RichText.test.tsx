/*
 * Covers rich text from both ends: the pure functions that split paragraphs and lay out tables are
 * checked on values, and the whole component on the DOM it renders. HTML beyond plain paragraphs
 * loads its view lazily, so those tests wait with `findBy` before they look at anything else.
 */
import {fireEvent, screen} from '@testing-library/react';

import {renderView} from '../../testing/renderView';
import {RichText} from './index';
import {isPlain, paragraphsOf} from './paragraphs';
import {columnWidths, placeCells, rowHeights} from './tableLayout';

const size = {fontSize: 17, lineHeight: 26};

// Each row holds the HTML, whether it is plain, and its paragraphs. `&amp;lt;` ends as `&lt;`
// because signs are replaced in a single pass; `&sum;` is not in the list, so it stays as written
// and the text is not plain.
test.each([
  ['<p>借贷必相等</p><p>第二段<br>换行</p>', true, ['借贷必相等', '第二段\n换行']],
  ['没有标签 1 < 2', true, ['没有标签 1 < 2']],
  ['<p>\n  &ldquo;应付账款&rdquo; &amp;lt;&nbsp;</p>', true, ['“应付账款” &lt;\u00a0']],
  ['<p />', true, ['']],
  ['<p>公式 <img src="/a.png"></p>', false, ['公式']],
  ['<p>&sum;</p>', false, ['&sum;']],
  ['<table><tr><td>a</td><td>b</td></tr></table><script>c</script>', false, ['a', 'b']],
])('%s is plain text: %s', (html, plain, paragraphs) => {
  expect([isPlain(html), paragraphsOf(html)]).toEqual([plain, paragraphs]);
});

test('what editors leave in a text is shown in the reading size, without its ground, black ink and scripts', async () => {
  renderView(
    <RichText
      {...size}
      html={`<p style="font-size:40px;line-height:9px;font-family:Arial;background:yellow;color:#000">大字<o:p>办公软件</o:p></p>
        <center>居中</center><p><font color="red">红字</font> 10<sup>2</sup></p><script>document.title = '脚本'</script>`}
    />,
    {isDarkMode: true},
  );
  const text = await screen.findByText('大字');
  expect(text).toHaveStyle({fontSize: '17px', lineHeight: '26px', color: '#D1D1D1'});
  expect(text.closest('[style*=background]')).toBeNull();
  expect(screen.getByText('红字')).toHaveStyle({color: 'rgb(255, 0, 0)'});
  expect(document.body).toHaveTextContent('大字办公软件居中红字 10²');
  expect(document.body).not.toHaveTextContent('脚本');
});

test('only links to web pages are followed, only safe pictures drawn', async () => {
  const onLink = jest.fn();
  renderView(
    <RichText
      {...size}
      html={`<a href="javascript:alert(1)">坏</a><a href="/a.png">好</a>
        <img alt="图" src="https://pelimor.test/a.png"><img alt="坏图" src="javascript:alert(1)">`}
      onLink={onLink}
    />,
  );
  fireEvent.click(await screen.findByRole('link', {name: '好'}));
  fireEvent.click(screen.getByText('坏'));
  expect(onLink.mock.calls).toEqual([['http://localhost/a.png']]);
  expect(screen.getByLabelText('图')).toBeVisible();
  expect(screen.queryByLabelText('坏图')).toBeNull();
});

const cell = (columnSpan: number, rowSpan: number, textWidth = 50) => ({columnSpan, rowSpan, textWidth});

test('cells that reach over rows and columns push the others aside', () => {
  const cells = placeCells([
    [cell(1, 2), cell(2, 1), cell(1, 9)],
    [cell(1, 1), cell(1, 1)],
  ]);
  // The first cell reaches down into column 0, so the second row begins at column 1. The span of 9
  // is cut to the 2 rows there are.
  expect(cells.map(({row, column, rowSpan}) => [row, column, rowSpan])).toEqual([[0, 0, 2], [0, 1, 1], [0, 3, 2], [1, 1, 1], [1, 2, 1]]);
  // Single-row cells give 30 and 40. The first cell needs 100 over both rows, so the last one
  // grows to 100 - 30 = 70.
  expect(rowHeights(cells, [100, 30, 20, 40, 30])).toEqual([30, 70]);
});

// In the second case the limit of 220 gives 50 + 220 = 270, which is stretched by 300 / 270 and
// rounded down to 55 and 244. Seven columns of 58 exceed 300 and keep their width.
test.each([
  ['fills the width', [50, 100], 300, [100, 200]],
  ['breaks long texts', [50, 900], 300, [55, 244]],
  ['scrolls with many columns', Array<number>(7).fill(200), 300, Array<number>(7).fill(58)],
])('a table %s', (_, texts, room, widths) => {
  expect(columnWidths(placeCells([texts.map((width) => cell(1, 1, width))]), room)).toEqual(widths);
});
