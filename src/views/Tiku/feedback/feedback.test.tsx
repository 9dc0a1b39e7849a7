import {fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../../host/phone';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('a report that the school refuses, or that an error page answers, stays on the screen until it has arrived', async () => {
  signInAs(useSchool(), '1001');
  const school = globalThis.fetch;
  const answers = [new Response('<h1>502</h1>', {status: 502}), Response.json({code: 500, msg: '维护中'}), new Response('1')];
  const sent: FormData[] = [];
  globalThis.fetch = async (input, init) => {
    if (!String(input).includes('save_report_err')) return school(input, init);
    sent.push(init?.body as FormData);
    return answers.shift()!;
  };
  await renderScreen('WrongFeedback', {subjectID: 9239, question_id: 9239004, content: '%u5B58货&emsp;100%'});
  const field = await screen.findByPlaceholderText(/存货\s+100%/);
  fireEvent.change(field, {target: {value: ' 单位写错了 '}});

  const told = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
  for (const expected of [['反馈失败'], ['反馈失败', '反馈失败'], ['反馈失败', '反馈失败', '反馈成功']]) {
    expect(navigationRef.getCurrentRoute()?.name).toBe('WrongFeedback');
    await waitFor(() => {
      // The button takes no press until the one before has ended.
      if (told().length < expected.length) fireEvent.click(screen.getByText('提交错误'));
      expect(told()).toEqual(expected);
    });
  }
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toBe('WrongFeedback'));
  expect(sent.map((form) => form.get('reportdata'))).toEqual(Array(3).fill('单位写错了'));
});
