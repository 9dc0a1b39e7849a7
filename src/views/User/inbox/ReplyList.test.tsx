/*
 * Checks the reply and notice lists as whole screens against a simulated school. The tests cover
 * an answer that comes late, the toast after a reload that fails and then succeeds, and day names
 * when the date changes. Taps and typing go through the rendered screen, while phone.calls shows
 * what the host was asked to do.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {phone} from '../../../host/phone';
import {renderScreen} from '../../../testing/renderScreen';
import {offline, signInAs, useSchool} from '../../../testing/school';

test('an answer that arrives after its sheet was closed leaves the next one open, with its text', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Reply');
  const open = async (place: number) => userEvent.click((await screen.findAllByText('回复'))[place]!);
  const field = () => screen.findByRole('textbox', {name: '回复内容'});
  // The school's answer to the first reply waits until arrive is called. That leaves time to close
  // its sheet and to write in the second one.
  const arrive = school.hold('/replyComment');
  await open(0);
  await userEvent.type(await field(), '明白了');
  await userEvent.click(screen.getByText('发送'));
  act(phone.back);
  await open(1);
  await userEvent.type(await field(), '不客气');
  await act(async () => arrive());
  // The toast proves that the late answer has been dealt with. Without this wait the field could
  // be checked too early, and the test would pass even if the answer closed the sheet.
  await waitFor(() => expect(phone.calls).toContainEqual(expect.objectContaining({operation: 'showToast'})));
  expect(await field()).toHaveValue('不客气');

  await userEvent.click(screen.getByText('发送'));
  await waitFor(() => expect(school.state.sentReplies).toMatchObject([{replyContent: '明白了'}, {replyContent: '不客气'}]));
  await waitFor(() => expect(screen.queryByRole('textbox', {name: '回复内容'})).toBeNull());
});

test.each(['Reply', 'Notice'] as const)('%s says that it is fresh only once it is', async (name) => {
  const school = useSchool();
  signInAs(school, '1001');
  // Requests that match Msg fail until speak is called. Two toasts are awaited before that;
  // slice(2) then leaves them out, so the last check sees only what the successful retry showed.
  const speak = school.reply('Msg', offline);
  await renderScreen(name);
  const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
  await userEvent.click(await screen.findByText('重试'));
  await waitFor(() => expect(toasts()).toHaveLength(2));
  expect(toasts()).not.toContain('刷新成功');
  speak();
  await userEvent.click(await screen.findByText('重试'));
  await waitFor(() => expect(toasts().slice(2)).toEqual(['刷新成功']));
});

test.each(['Reply', 'Notice'] as const)('the times of %s go on in an app that stays open overnight', async (name) => {
  // Only 22 hours pass between the two times, less than a full day but across midnight. A text
  // that counted hours instead of calendar days would fail here. Animation frames stay real.
  jest.useFakeTimers({now: new Date('2027-01-08T10:00:00+08:00'), advanceTimers: true, doNotFake: ['requestAnimationFrame', 'cancelAnimationFrame']});
  signInAs(useSchool(), '1001');
  await renderScreen(name);
  expect((await screen.findAllByText(/^今天/))[0]).toBeVisible();
  jest.setSystemTime(new Date('2027-01-09T08:00:00+08:00'));
  // Setting the clock alone draws nothing anew. This event stands for the app coming back into
  // view, when the day has to be read again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.queryByText(/^今天/)).toBeNull();
  jest.useRealTimers();
});
