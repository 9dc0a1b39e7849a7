/*
 * Drives the chapter page as a student would, against a school that answers in the test and
 * records each request as method and path. Every test signs in before it renders the page, then
 * presses what is on screen and checks the texts, the route reached or the requests made. Replies
 * are changed along the way, to let a request wait, fail or give a new answer.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {CATEGORY, CURATED_SET, SUBJECT} from '../../../../school/data/ids';
import {goBack} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';
import {Storage} from '../../../utils/storage/Storage';

const subjectID = SUBJECT.accounting;
/**
 * Waits until the text is there, so it can follow a step that is still loading.
 */
const click = async (name: string) => userEvent.click(await screen.findByText(name));
const opened = () => navigationRef.getCurrentRoute();

test('the chapters reload once the school has cleared, and a refusal is told', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Chapter', {subjectID});
  await click('清空');
  const loads = `GET /api/v1/subjects/${subjectID}/chapters`;
  // The page loads once on opening and once more about a second later. Both must be over before
  // requests are counted below, and the second needs more than the usual second of waiting.
  await waitFor(() => expect(school.asked.filter((request) => request === loads)).toHaveLength(2), {timeout: 3000});
  await userEvent.click(await screen.findByRole('checkbox', {name: '第一章概述'}));
  await click('确认清空');

  school.reply('/batchClean', () => Promise.reject({code: 500, msg: '暂时不能清空'}));
  // Holds the request back, so that the time before the school has answered can be looked at.
  const release = school.hold('/batchClean');
  // Only requests from here on count as reloads.
  const before = school.asked.length;
  const reloads = () => school.asked.slice(before).filter((request) => request === loads);
  await click('我要清空');
  // The button says "清空" again, so the page has left the choosing while the request is still held.
  expect(await screen.findByText('清空')).toBeVisible();
  // Longer than the 500 ms set for the reload after clearing, so a reload that didn't wait for the
  // school would show up here.
  await act(() => new Promise((resolve) => setTimeout(resolve, 800)));
  expect(reloads()).toEqual([]);
  release();
  expect(await screen.findByText('暂时不能清空')).toBeVisible();
  // The list is loaded again after a refusal too, and once only.
  await waitFor(() => expect(reloads()).toHaveLength(1));

  // Nothing of the last choice is left.
  await click('清空');
  expect(screen.queryByRole('checkbox', {checked: true})).toBeNull();
  expect(screen.queryByText('确认清空')).toBeNull();
});

test('a curated set has its own name, sections and practice', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Chapter', {subjectID, name: '高频考点', niceChapterConfigId: CURATED_SET});
  expect(await screen.findByRole('heading', {name: '高频考点'})).toBeVisible();
  // Unfolds the chapter, which asks for its sections; the press after it opens one of them.
  await click('第一章概述');
  await click('会计信息质量要求');
  expect(opened()).toMatchObject({name: 'DoQuestion', params: {entry: 'Section', niceChapterConfigId: CURATED_SET}});
  expect(school.asked).toContain(`GET /api/v1/chapters/${subjectID}01/niceChapterConfigID/${CURATED_SET}/niceSections`);
});

test('a subject that is not bought opens its free questions from every chapter', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Two ids kept on the device make the 2 in the text expected below.
  await Storage.set(`TryTheQuestionIDForFree${SUBJECT.economicLaw}`, '["1","2"]');
  await renderScreen('Chapter', {subjectID: SUBJECT.economicLaw, categoryID: CATEGORY.intermediate, isFreeTrial: true});
  expect(await screen.findByText(/您已完成的体验题目数量：2\//)).toBeVisible();
  // The name belongs to the button at the right end of the row; the row itself would only unfold
  // the chapter.
  await userEvent.click(await screen.findByRole('button', {name: '练习第一章公司法律制度'}));
  expect(opened()).toMatchObject({name: 'DoQuestion', params: {entry: 'Free', categoryID: CATEGORY.intermediate}});

  // Who buys it in another app finds it open, and the list as he left it.
  await act(async () => goBack());
  // Unfolded after the return, since coming back starts with new cards that are all folded.
  await click('第一章公司法律制度');
  const section = await screen.findByText('有限责任公司');
  school.reply(`/subjects/${SUBJECT.economicLaw}/access`, 3);
  // Stands for the return from another app, upon which the page asks for the access again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(screen.queryByText(/体验题目/)).toBeNull());
  // The very element found before must still be in the document, so the list was neither folded
  // nor built anew when the trial ended.
  expect(section).toBeVisible();
});
