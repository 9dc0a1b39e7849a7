/*
 * Signs students in by password, by SMS code and by the host's one-key page, and checks where each
 * way leads. A sign-in can begin from a link, from a tab or above a question, and it should end at
 * the page it was asked for. The tests also take the refusals on the way: a wrong password, a
 * missing number, an agreement that isn't ticked, a closed one-key page. The list school.asked
 * shows what really reached the school.
 */
import {expect, pageLink, test} from './journey.ts';

/**
 * Builds the link by which a web page asks the app for something. encodeURI turns the JSON's
 * braces and quotes into %7B, %7D and %22 but leaves & and # alone, so a request must not contain
 * these.
 */
const gate = (request: object) => `pelimor://h5/openPage?params=${encodeURI(JSON.stringify(request))}`;

test('by password, and back to the page that asked for it', async ({openApp}) => {
  const page = await openApp({link: gate({action: 'login', loginType: 2, params: {routeName: 'AddressManger'}})});
  await page.getByLabel('请输入账号').fill('13800000001');
  // Enter in the account field moves on to the password: the typing that follows names no field
  // and relies on the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.type('pelimor12');
  await page.getByRole('checkbox').click();
  await page.getByLabel('请输入密码').press('Enter');
  await expect(page.getByText('账号或密码错误')).toBeVisible();

  await page.getByLabel('请输入密码').fill('pelimor123');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', {name: '编辑地址'})).toBeVisible();
  // Back leads to Home, so the sign-in page is no longer beneath the address page.
  await page.evaluate(() => window.phone.back());
  await expect(page.getByText(/^继续(学习|练习)/)).toBeVisible();
});

test('a new number signs in by SMS code, and its student stays signed in', async ({openApp, school}) => {
  const page = await openApp();
  await page.getByRole('button', {name: '登录'}).click();
  await page.getByRole('button', {name: '短信验证'}).click();
  // Without a number no code is sent, and the page says why.
  await page.getByRole('button', {name: '获取验证码'}).click();
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible();

  await page.getByLabel('请输入手机号码').fill('13912345678');
  await page.getByRole('button', {name: '获取验证码'}).click();
  await expect(page.getByText('s重新获取')).toBeVisible();
  await page.getByLabel('请输入验证码').fill('2468');
  await page.getByRole('button', {name: '验证码登录'}).click();
  await expect(page.getByText('请先勾选同意协议')).toBeVisible();
  await page.getByRole('checkbox').click();
  // The refusal has kept number and code, so ticking the box and pressing again is enough.
  await page.getByRole('button', {name: '验证码登录'}).click();
  // A locator is looked up anew at each use, so this one also serves after the reload. The name
  // ends in the last four digits of the number above.
  const student = page.getByText('学员5678').filter({visible: true});
  await page.getByRole('tab', {name: '我的'}).click();
  await expect(student).toBeVisible();

  await page.reload();
  await page.getByRole('tab', {name: '我的'}).click();
  await expect(student).toBeVisible();
});

test('a slow school: the screen says what it waits for, and sends once', async ({openApp, school}) => {
  const page = await openApp();
  for (const path of ['**/login/password', '**/users/info']) {
    await page.route(path, async (route) => {
      // Holds both requests back for four seconds, one after the other, so that each waiting text
      // stands long enough to be seen and Enter can be pressed during it.
      await new Promise((resolve) => setTimeout(resolve, 4000));
      await route.continue();
    });
  }
  await page.getByRole('button', {name: '登录'}).click();
  await page.getByRole('checkbox').click();
  await page.getByLabel('请输入账号').fill('13800000001');
  await page.getByLabel('请输入密码').fill('pelimor123');
  await page.getByLabel('请输入密码').press('Enter');
  await expect(page.getByText('正在登录…')).toBeVisible();
  await page.getByLabel('请输入密码').press('Enter');
  await expect(page.getByText('登录成功，正在进入…')).toBeVisible();
  await page.getByLabel('请输入密码').press('Enter');
  await expect(page.getByText(/^继续(学习|练习)/)).toBeVisible();
  // Enter was pressed three times, twice of these while an answer was still awaited.
  expect(school.asked.filter((asked) => asked.endsWith('/login/password'))).toHaveLength(1);
});

// brings is what has to be in sight after the sign-in: the question, Home or the study centre from
// which it was begun.
for (const {from, link, brings} of [
  {from: 'a question', link: pageLink('DoQuestion', {entry: 'Chapter', chapterID: 923904, subjectID: 9239}), brings: '查看解析'},
  {from: 'a tab', link: undefined, brings: /^继续(学习|练习)/},
  {from: 'a page above the tabs', link: pageLink('MyStudyCenter'), brings: '录播课'},
]) {
  test(`by one key, on the host's own page above ${from}`, async ({openApp}) => {
    const page = await openApp({link, hasOneKey: true});
    await page.getByRole('button', {name: '登录'}).click();
    // The page beneath has a 登录 button too, so the search stays within the host's page.
    await page.getByRole('alertdialog', {name: '一键登录'}).getByRole('button', {name: '登录'}).click();
    await expect(page.getByText(brings).filter({visible: true}).first()).toBeVisible();
  });
}

test('who closes the one-key page above a question can ask for it again there', async ({openApp}) => {
  const page = await openApp({link: pageLink('DoQuestion', {entry: 'Chapter', chapterID: 923904, subjectID: 9239}), hasOneKey: true});
  const oneKey = page.getByRole('alertdialog', {name: '一键登录'});
  const expired = page.getByRole('dialog', {name: '登录已过期'});
  await expired.getByRole('button', {name: '立即登录'}).click();
  // The notice has to be gone while the host's page is open. After the cancel, 立即登录 is to be found
  // once more, and from there the same sign-in succeeds.
  await expect(expired).toHaveCount(0);
  await oneKey.getByRole('button', {name: '取消'}).click();
  await page.getByRole('button', {name: '立即登录'}).click();
  await oneKey.getByRole('button', {name: '登录'}).click();
  await expect(page.getByRole('button', {name: '查看解析'})).toBeVisible();
});
