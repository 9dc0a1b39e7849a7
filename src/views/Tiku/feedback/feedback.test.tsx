/*
 * Sends one report three times, twice into a failure and once with success, and checks that the
 * form keeps its text and stays open until the report has arrived.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../../host/phone';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('a report that the school refuses, or that an error page answers, stays on the screen until it has arrived', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('WrongFeedback', {subjectID: 9239, question_id: 9239004, content: '%u5B58货&emsp;100%'});
  // The placeholder is the decoded question: "%u5B58" has become a sign, while the "%" of "100%"
  // has no digits after it and stays.
  const field = await screen.findByPlaceholderText(/存货\s+100%/);
  fireEvent.change(field, {target: {value: ' 单位写错了 '}});

  const told = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
  const send = async (outcome: string) => {
    // Counted first, so that only new toasts are compared.
    const before = told().length;
    await waitFor(() => {
      // The button takes no press until the one before has ended.
      if (told().length === before) fireEvent.click(screen.getByText('提交错误'));
      expect(told().slice(before)).toEqual([outcome]);
    });
  };
  // One fails by its HTTP status, the other by the code inside a normal answer.
  for (const failure of [new Response('<h1>502</h1>', {status: 502}), Response.json({code: 500, msg: '维护中'})]) {
    const speak = school.reply('/save_report_err', failure);
    await send('反馈失败');
    expect(navigationRef.getCurrentRoute()?.name).toBe('WrongFeedback');
    speak();
  }
  await send('反馈成功');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).not.toBe('WrongFeedback'));
  expect(school.sent('/save_report_err')).toHaveLength(3);
  // One report was kept, without the blanks around it.
  expect(school.state.bank.reports).toMatchObject([{reportdata: '单位写错了'}]);
});
