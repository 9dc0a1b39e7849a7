import {fireEvent, screen, waitFor, within} from '@testing-library/react';

import {openings} from '../../../../school/data/openings';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';
import type {DayGradeParams} from '../params';

/** The school refuses these requests. */
function openWithout(...paths: string[]) {
  const school = useSchool();
  signInAs(school, '1001');
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const {pathname} = new URL(String(input), location.href);
    const isRefused = paths.some((path) => pathname.endsWith(path));
    if (isRefused) school.asked.push(pathname);
    return isRefused ? Response.json({code: 500, msg: '统计中'}) : answer(input, init);
  };
  return school;
}

test('while nobody knows how the reminder is set, its controls only ask again', async () => {
  const school = openWithout('/isAddRecord');
  await renderScreen('HomeDaily', {examId: 5617, simpleName: '初级会计'});
  const asked = () => school.asked.filter((request) => request.endsWith('/isAddRecord')).length;
  await waitFor(() => expect(asked()).toBeGreaterThan(0));
  for (const control of [screen.getByRole('switch', {name: '每日提醒'}), screen.getByRole('button', {name: /^提醒时间/})]) {
    const before = asked();
    fireEvent.click(control);
    await waitFor(() => expect(asked()).toBe(before + 1));
  }
  expect(screen.queryByText('选择时间')).toBeNull();
  expect(school.asked.filter((request) => request.includes('setRemind'))).toEqual([]);
});

test('a result that does not arrive shows no figures, neither on the page nor on the poster', async () => {
  openWithout('/questionDayV2/report', '/shareConfig');
  await renderScreen('DayGrade', openings.DayGrade?.[0] as unknown as DayGradeParams);
  fireEvent.click(await screen.findByText('邀请好友一起答题'));
  const poster = await screen.findByRole('dialog', {name: '分享'});
  await waitFor(() => expect(within(poster).getByText(/累计打卡--天/)).toBeVisible());
  expect(within(poster).getAllByText('--')).toHaveLength(3);
  expect(screen.getByRole('progressbar', {name: '正确率', hidden: true})).toHaveTextContent(/^-$/);
  expect(screen.queryByText(/您目前的正确率/)).toBeNull();
});
