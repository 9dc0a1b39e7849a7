/*
 * Tests the setting's conversion as a plain table and the three books as screens over a simulated
 * school. The screen tests press what a student would press, then check the route, the page or the
 * school's state. Several change how the school answers, or what it holds, halfway through, to
 * show that a book follows the server and not its own guess.
 */
import {act, screen, waitFor, within} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {SUBJECT} from '../../../../school/data/ids';
import {goBack, navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';
import {chosenTitle, rightNumOf} from './autoRemoval';

// Each row goes from a stored number to a title and back. A stored 0 is shown as never and saved
// as 99,999, while 7 and a missing value match no option and land on one right answer.
test.each([
  [0, '不移除', 99_999],
  [99_999, '不移除', 99_999],
  [3, '做对3次', 3],
  [7, '做对1次', 1],
  [undefined, '做对1次', 1],
])('the setting %s stands at %s, which saves %i', (rightNum, title, saved) => {
  expect([chosenTitle(rightNum), rightNumOf(title)]).toEqual([title, saved]);
});

const click = async (name: string) => userEvent.click(await screen.findByText(name));

test('the wrong-question book opens a chapter, keeps a setting, and stays full until the school has emptied it', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const speak = school.reply('/cleanErrorQuestion', () => Promise.reject({code: 500, msg: '暂时不能清空'}));
  await renderScreen('WrongTopic', {subjectID: SUBJECT.accounting});
  await click('第一章概述');
  // A chapter opens with its own id and the mode of the book, not with the entry for all wrong
  // questions.
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'DoQuestion', params: {entry: 'Chapter', mode: 3, chapterID: 923901}});
  await waitFor(() => navigationRef.goBack());

  // A link puts the wheels away.
  await userEvent.click(screen.getByRole('button', {name: '自动移除设置'}));
  // Moves on while the wheel is open, to check that its confirm button doesn't stay over the next
  // screen.
  await act(async () => navigate('NoteBook', {subjectID: SUBJECT.accounting}));
  await waitFor(() => expect(screen.queryByRole('button', {name: '确认'})).toBeNull());
  await act(async () => goBack());

  await userEvent.click(await screen.findByRole('button', {name: '自动移除设置'}));
  await userEvent.click(screen.getByRole('radio', {name: '做对5次'}));
  await userEvent.click(screen.getByRole('button', {name: '确认'}));
  // Read from the school's state and not from the page, which proves that the choice was sent.
  await waitFor(() => expect(school.state.bank.notebooks['1001']?.rightNum).toBe(5));

  await userEvent.click(await screen.findByRole('button', {name: '移除所有错题'}));
  await click('我要移除');
  // The first attempt is refused, so the dialog must still be there to try again.
  expect(within(await screen.findByRole('dialog')).getByText('我要移除')).toBeVisible();
  speak();
  // Forgets the earlier requests, so that the check below sees only what follows the emptying.
  school.asked.length = 0;
  await click('我要移除');
  expect(await screen.findByText('当前暂无错题')).toBeVisible();
  expect(screen.getByText('错题数：0')).toBeVisible();
  // The empty book comes from the values set locally; no request for the errors may be needed for
  // it.
  expect(school.asked.filter((request) => request.includes('/errors'))).toEqual([]);
  expect([screen.queryByText('全部练习'), screen.queryByRole('button', {name: '移除所有错题'})]).toEqual([null, null]);
});

test('a book whose count does not arrive is as full as its chapters', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  school.reply('/errorQuestionCount', () => Promise.reject({code: 500, msg: '系统繁忙'}));
  await renderScreen('WrongTopic', {subjectID: SUBJECT.accounting});
  expect(await screen.findByText('全部练习')).toBeVisible();
  // The pattern accepts neither a dash nor 0, so the number must have come from the chapters' sum.
  expect(screen.getByText(/^错题数：[1-9]/)).toBeVisible();
});

test('who has taken his favourites out comes back to an empty book', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('BookMarks', {subjectID: SUBJECT.accounting});
  await click('全部练习');
  // Changes the school behind the app's back; only a reload on return can bring the 0 onto the
  // page.
  school.state.bank.notebooks['1001']!.favourites.clear();
  await act(async () => goBack());
  expect(await screen.findByText('收藏题目：0')).toBeVisible();
});

test('a note leads to its question, which is read with its explanation, its discussion and the notes', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('NoteBook', {subjectID: SUBJECT.accounting});
  await click('坏账准备先问“应该有多少”，再问“已经有多少”。');
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'QuestionDetail', params: {id: 9239014, subjectID: SUBJECT.accounting}});
  expect(await screen.findByText('文字解析')).toBeVisible();
  expect(await screen.findByText('相关讨论')).toBeVisible();
  // Looked up after the explanation and the discussion have appeared, since an absence on a page
  // that is still loading would prove nothing.
  expect([screen.queryByText('错题反馈'), screen.queryByText('回复')]).toEqual([null, null]);
  await click('查看笔记');
  expect(within(await screen.findByRole('dialog')).getByText(/^坏账准备先问/)).toBeVisible();
});
