/*
 * Checks when the two dialogs tell their owner of a closing, and when they must keep quiet. The
 * tests play the device themselves: `phone` gives the back key and the API level, and the
 * document's visibility stands for the app going to the background.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {Text} from 'react-native';

import {phone} from '../host/phone';
import {renderView} from '../testing/renderView';
import Mask from './Mask';
import SafeModal from './SafeModal';

test('a mask tells its owner when it has closed; it can keep taps beside it away', () => {
  const happened: string[] = [];
  const mask = (visible: boolean) => (
    <Mask visible={visible} handleCancel handleToggleVisible={() => happened.push('toggle')} handleHide={() => happened.push('hidden')}>
      <Text>答题卡</Text>
    </Mask>
  );
  const {show} = renderView(mask(true));
  // A tap beside the content does nothing here, while the back key below still asks to close.
  fireEvent.click(screen.getByRole('dialog').querySelector('[aria-hidden]')!);
  expect(happened).toEqual([]);
  act(phone.back);
  // The mask only asks; it reports `hidden` after the owner has passed `visible` as false.
  expect(happened).toEqual(['toggle']);
  show(mask(false));
  expect(happened).toEqual(['toggle', 'hidden']);
});

test.each([
  [25, false],
  [26, true],
])('on Android API %i a modal stays in the background: %s', async (level, stays) => {
  phone.apiLevel = level;
  const onHidden = jest.fn();
  const turn = (visibilityState: string) =>
    act(() => {
      Object.defineProperty(document, 'visibilityState', {configurable: true, value: visibilityState});
      document.dispatchEvent(new Event('visibilitychange'));
    });
  const {show} = renderView(<SafeModal visible onModalHide={onHidden} />);
  turn('hidden');
  expect(Boolean(screen.queryByRole('dialog'))).toBe(stays);
  turn('visible');
  expect(screen.getByRole('dialog')).toBeVisible();
  // Leaving the screen in the background is no closing, so on level 25 too the owner hears nothing
  // until it clears `visible` itself.
  expect(onHidden).not.toHaveBeenCalled();
  show(<SafeModal visible={false} onModalHide={onHidden} />);
  await waitFor(() => expect(onHidden).toHaveBeenCalledTimes(1));
});
