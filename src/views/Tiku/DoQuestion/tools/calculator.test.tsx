/*
 * Drives the calculator through its buttons and compares both lines of the display. The table
 * covers single calculations, and the last test closes and reopens the panel to check that the
 * calculation is kept.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';

import {renderView} from '../../../../testing/renderView';
import Calculator from './Calculator';

/**
 * Keys whose accessible name differs from their sign; the others are found by the sign itself.
 */
const names: Record<string, string> = {'⌫': '删除', '±': '正负号'};
const press = (keys: string) => [...keys].forEach((key) => fireEvent.click(screen.getByRole('button', {name: names[key] ?? key})));
const open = () => renderView(<Calculator handleToggleVisible={() => undefined} />);
/** Both lines of the display. */
const shows = (above: string, value: string) =>
  waitFor(() => {
    const lines = [...screen.getByRole('status').children].map(({textContent}) => textContent?.trim());
    expect(lines).toEqual([above, value]);
  });

// In `5+-3=` the second operator replaces the first, giving 5 - 3 = 2. In `5+3==4=` the second `=`
// has no typed number and changes nothing, so 8 + 4 gives 12.
test.each([
  ['123456789', '', '12345678'],
  ['1.2.', '', '1.2'],
  ['.1+.2=', '0.3 +', '0.3'],
  ['2÷3=', '0.666667 ÷', '0.666667'],
  ['0.0000005', '', '0.000000'],
  ['.0000005+0=', '0.000001 +', '0.000001'],
  ['0-.0000005=', '0 -', '0'],
  ['5÷0=', 'Infinity ÷', 'Infinity'],
  ['0÷0=±', 'NaN ÷', 'NaN'],
  ['99999999×99999999×99999999=', '9.999999700000002e+23 ×', '9.999999700000002e+23'],
  ['5+=', '5 +', '5'],
  ['5+3', '5 + 3', '3'],
  ['2+3×', '5 ×', '5'],
  ['5+-3=', '2 -', '2'],
  ['5+3==4=', '12 +', '12'],
  ['5+3=⌫7=', '8', '8'],
  ['5+3=⌫7×', '7 ×', '7'],
  ['7+⌫', '7', '7'],
  ['7+⌫⌫', '', '0'],
  ['±+=⌫', '', '0'],
  ['12345678±9', '', '-12345678'],
  ['12±±', '', '12'],
  ['9-12=±', '3 -', '3'],
  ['5+3C', '', '0'],
])('%s shows "%s" and %s', async (keys, above, value) => {
  open();
  press(keys);
  await shows(above, value);
});

test('a calculation outlives its panel, and keys pressed at once go on with it', async () => {
  const {unmount} = open();
  press('7+');
  await shows('7 +', '7');
  unmount();
  open();
  // Pressed without waiting, so the keys may come before the stored 7 and `+` are read; they must
  // still give 7 + 5 = 12.
  press('5=');
  await shows('12 +', '12');
  expect(localStorage.getItem('CalculatorStoredNumber')).toBe('12');
});
