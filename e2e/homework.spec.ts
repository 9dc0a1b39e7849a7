/*
 * Opens the class homework, then the practice of its wrong questions, and answers until nothing is
 * left to choose. The school must then hold one practice, and the same link must show it again
 * with its answers and nothing open.
 */
import {EXAM, PAPER, SUBJECT} from '../school/data/ids.ts';
import {expect, pageLink, test} from './journey.ts';

test('homework is sat, and its wrong questions are practised again with the teacher', async ({openApp, school}) => {
  const subjectID = SUBJECT.accounting;
  const page = await openApp({student: '1001', link: pageLink('ClassHomework', {subjectID, examID: EXAM.junior, canSelected: true})});
  await page.getByText(/月 班级作业/).first().click();
  await expect(page.getByRole('button', {name: /^打开/}).first()).toBeVisible();

  // Looked up anew at each use, so it stands for whatever can still be answered at that moment.
  const open = page.getByRole('radio', {disabled: false}).or(page.getByRole('checkbox', {disabled: false}));
  const answerAll = async () => {
    // `count` does not wait, so the check that ends each round does: after the second answer it
    // waits for two 我选, and only then is the next question looked for.
    for (let answered = 1; await open.count(); answered += 1) {
      await open.last().click();
      const confirm = page.getByRole('button', {name: '确认选择'});
      if (await confirm.count()) await confirm.click();
      // The next question comes with it.
      await expect(page.getByText(/^我选/)).toHaveCount(answered);
    }
  };
  await openApp({student: '1001', link: pageLink('WrongQuestionsReRractice', {resourceID: PAPER.homework})});
  await expect(page.getByText('本次班级作业完成了哦~')).toBeVisible();
  await expect(open.first()).toBeVisible();
  await answerAll();
  await expect(page.getByText(/今天的作业完成的非常好|我们发现你对以下知识点掌握的不是很好/)).toBeInViewport();
  await expect.poll(() => Object.keys(school.state.bank.rePractices)).toHaveLength(1);

  // It is told again as it went.
  await openApp({student: '1001', link: pageLink('WrongQuestionsReRractice', {resourceID: PAPER.homework})});
  // Has to come first: on a page still loading, the count of 0 below would hold as well.
  await expect(page.getByText(/^我选/).first()).toBeVisible();
  await expect(page.getByRole('radio', {disabled: false})).toHaveCount(0);
});
