/*
 * Takes the picker through a failed load, then through two openings at once and a confirmed
 * choice.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../host/phone';
import {renderScreen} from '../../testing/renderScreen';
import {offline, useSchool} from '../../testing/school';
import {initSelectCityPicker} from './initSelectCityPicker';

test('the city picker opens when the districts have come, and says why when they do not', async () => {
  const school = useSchool();
  await renderScreen('AddressManger');
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  const open = () => initSelectCityPicker('浙江省', '宁波市', '', onConfirm, onCancel);
  const speak = school.reply('getAllDistrict', offline);
  await act(open);
  // A failed load counts as cancelling, so the caller isn't left waiting.
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast', args: ['网络错误，请检查网络!', undefined]}));

  speak();
  await act(async () => void (await Promise.all([open(), open()])));
  // One request failed, and the two openings shared the second, because loadDistricts hands the
  // pending one to whoever asks meanwhile.
  expect(school.sent('getAllDistrict')).toHaveLength(2);
  // No district was given, so the test takes whichever one the wheel has checked and expects it
  // back on confirming.
  const [province, city, district] = screen.getAllByRole('radio', {checked: true}).map(({textContent}) => textContent);
  expect([province, city]).toEqual(['浙江省', '宁波市']);
  fireEvent.click(screen.getByRole('button', {name: '确定'}));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith({province, city, district}));
});
