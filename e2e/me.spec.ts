/*
 * Browser tests of what a student does with his own account: registering, changing profile and
 * addresses, switching the theme, signing out, deleting the account and opening the rows of "我的".
 * Each test works on the page that openApp returns and turns to school where the screen can't
 * prove what the server kept or was asked. Such a value is polled while the request may still be
 * under way, and read directly once a visible result shows that it is done. After registering and
 * after signing out, localStorage is read too, for what stays on the device.
 */
import {expect, pageLink, test} from './journey.ts';

const picture = 'src/image/logo.png';

test('a new number registers; a weak password and a number that is taken are told', async ({openApp, school}) => {
  const page = await openApp({link: pageLink('Register', {Type: 'register'})});
  const number = page.getByLabel('请输入手机号');
  const next = page.getByRole('button', {name: '下一步'});
  // This number already has an account, so the way leads on to 找回密码. The agreement is asked for
  // before that is found out.
  await number.fill('13800000001');
  await next.click();
  await expect(page.getByText('请先勾选同意协议')).toBeVisible();
  await page.getByRole('checkbox').click();
  await next.click();
  await page.getByText('该手机号码已注册 点击').click();
  await expect(page.getByRole('heading', {name: '找回密码'})).toBeVisible();

  // Locators are looked up at each use, so number and next now work on the 找回密码 page. A number
  // without an account is sent from there back to registering.
  await number.fill('13900001234');
  await next.click();
  await page.getByText('该手机号码还未注册 点击').click();
  await next.click();
  // The first three and the last four digits stay readable: 13900001234 becomes 139****1234.
  await expect(page.getByText('验证码已发送至139****1234')).toBeVisible();
  await expect(page.getByText(/s重新获取/)).toBeVisible();

  await page.getByLabel('请输入验证码').fill('wrong');
  // Eight digits are long enough and still refused, so length alone doesn't do. The wrong code
  // typed above is reported only after the password has passed.
  await page.getByLabel('请输入密码').fill('12345678');
  await page.getByRole('button', {name: '立即登录'}).click();
  await expect(page.getByText(/密码为8-20位/)).toBeVisible();
  await page.getByLabel('请输入密码').fill('evening2027');
  await page.getByRole('button', {name: '立即登录'}).click();
  await expect(page.getByText('验证码错误')).toBeVisible();
  await page.getByLabel('请输入验证码').fill('123456');
  await page.getByRole('button', {name: '立即登录'}).click();
  await expect(page.getByText('提示：登录成功')).toBeVisible();
  // The new student is added at the end of the list, hence at(-1).
  await expect.poll(() => school.state.students.at(-1)).toMatchObject({password: 'evening2027', info: {mobile: '13900001234'}});
  // The whole storage is searched as one text, so the password is found under whatever key it
  // might lie.
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toContain('evening2027');
});

test('a new name and picture show on "我的" at once', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: '我的'}).click();
  await page.getByText('Hi，林小夏').click();
  // A row's name begins with its label and goes on with its value. Matching only the beginning
  // finds the row before and after the value changes.
  const row = (name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});
  await expect(page.getByText('1996-06-01')).toBeVisible();
  await page.waitForTimeout(600);
  await row('昵称').click();
  await page.getByLabel('输入昵称').fill('小夏');
  await page.getByText('保存').click();
  await expect(row('昵称')).toContainText('小夏');

  await row('头像').click();
  // The wait starts before the tap, or a chooser that opens quickly would be missed. It must not
  // be awaited here either: the chooser opens only after the consent below, which would then never
  // be reached.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('本地相册').click();
  const consent = page.getByText('同意', {exact: true});
  await consent.click();
  await (await chooser).setFiles(picture);
  await page.getByRole('dialog', {name: '裁剪头像'}).getByText('确定').click();
  await expect.poll(() => school.state.students[0]?.info.avatar).toContain('/uploads/1');
  // The address alone would also be there for an empty upload; the size shows that a picture has
  // arrived.
  expect(school.state.uploads[0]?.size).toBeGreaterThan(500);

  await row('学历').click();
  await page.getByRole('radio', {name: '硕士'}).click();
  await page.getByRole('button', {name: '确定'}).click();
  // The server keeps the level as a number, and 硕士 has to arrive as 4.
  await expect.poll(() => school.state.students[0]?.info.educationLevelID).toBe(4);

  // Pages below the top one can have a 返回 of their own; the last in the document belongs to the
  // page on top.
  await page.getByRole('button', {name: '返回'}).last().click();
  await expect(page.getByText('Hi，小夏')).toBeVisible();
});

test('an address is added, changed and deleted', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: '我的'}).click();
  await page.getByRole('button', {name: '地址管理'}).click();
  await page.getByRole('button', {name: '添加地址'}).click();
  const save = page.getByRole('button', {name: '保存'});
  // Everything but the region is filled in, so the refusal after the first 保存 can only be about
  // the region.
  await page.getByLabel('手机号码').fill('13800000001');
  await page.getByLabel('收货人').fill('林小夏');
  await page.getByLabel('详细地址').fill('西湖路 8 号');
  await save.click();
  await expect(page.getByText('请输入省市区')).toBeVisible();
  await page.getByText('选择地区').click();
  // Only the province is chosen. City and district come along with it, which gives 杭州市 上城区 in the
  // saved address.
  await page.getByRole('radio', {name: '浙江省'}).click();
  await page.getByRole('button', {name: '确定'}).click();
  // Two quick taps must still add one address, as the length below shows.
  await save.dblclick();
  await expect(page.getByText('浙江省 杭州市 上城区 西湖路 8 号')).toBeVisible();
  expect(school.state.addresses['1001']).toHaveLength(1);

  await page.getByRole('button', {name: '编辑地址'}).click();
  await page.getByLabel('详细地址').fill('西湖路 9 号');
  await save.click();
  await expect(page.getByText('浙江省 杭州市 上城区 西湖路 9 号')).toBeVisible();
  // Still one: the change has replaced the address and not added a second.
  expect(school.state.addresses['1001']).toHaveLength(1);

  await page.getByRole('button', {name: '编辑地址'}).click();
  await page.getByText('删除').click();
  await expect(page.getByText('还没有添加地址哦~')).toBeVisible();
  expect(school.state.addresses['1001']).toEqual([]);
});

test('the theme switches at once and stays; a sign-out leaves nothing of the student', async ({openApp}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: '我的'}).click();
  await page.getByRole('button', {name: '设置'}).click();
  await page.getByRole('button', {name: /^主题设置/}).click();
  await page.getByText('深色主题').click();
  await expect(page.getByRole('button', {name: /^主题设置/})).toContainText('深色主题');
  // Reads the colour of the label's text as the browser computes it, which proves that the theme
  // has reached the page and not just the setting's own row.
  const ground = () => page.getByText('重置密码').evaluate((label) => getComputedStyle(label).color);
  await expect.poll(ground).toBe('rgb(209, 209, 209)');

  await page.getByText('安全退出').click();
  await expect(page.getByRole('button', {name: /立即登录 登录领取/})).toBeVisible();
  // Name, token and phone number are looked for in every key at once. The theme may stay, since it
  // belongs to the device.
  const left = await page.evaluate(() => JSON.stringify(localStorage));
  expect(left).not.toMatch(/林小夏|token-1001|13800000001/);
  await page.reload();
  await page.getByRole('tab', {name: '我的'}).click();
  // The same colour as before the sign-out, so the choice of theme outlives both the sign-out and
  // the reload.
  await expect(page.getByText('立即登录').last()).toHaveCSS('color', 'rgb(209, 209, 209)');
});

test('an account is deleted for good, also when the sign-out behind it fails', async ({openApp, school}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: '我的'}).click();
  await page.getByRole('button', {name: '设置'}).click();
  await page.getByText('注销账号').click();
  await page.getByRole('button', {name: '已清楚风险，申请注销'}).click();
  // Only one request is broken off, so the next tap on 我要注销 reaches the server.
  await page.route('**/users/info/delete', (route) => route.abort(), {times: 1});
  await page.getByText('我要注销').click();
  await expect(page.getByText('注销失败')).toBeVisible();
  // From here on each sign-out request fails. The account is already gone by then, so the app has
  // to end up signed out all the same.
  await page.route('**/login/mLogout', (route) => route.abort());
  await page.getByText('我要注销').dblclick();
  await expect(page.getByText('注销成功')).toBeVisible();
  await expect(page.getByRole('button', {name: /立即登录 登录领取/})).toBeVisible();
  // The broken-off request never got to the server. One entry therefore means that the double tap
  // has sent a single deletion.
  expect(school.asked.filter((asked) => asked.endsWith('/users/info/delete'))).toHaveLength(1);
  expect(school.state.students.map(({info}) => info.uid)).not.toContain('1001');
});

test('a question bank is shared with a friend', async ({openApp}) => {
  const page = await openApp({student: '1001', link: pageLink('TiKuShare', {id: 1})});
  await page.getByRole('button', {name: '立即分享'}).click();
  await expect(page.getByText('请选择题库')).toBeVisible();
  await page.getByRole('radio', {name: /中级精品题库/}).click();
  // Set up before the tap, because a request sent earlier than the wait would not be seen.
  const shared = page.waitForRequest('**/shareQuestion/share');
  await page.getByRole('button', {name: '立即分享'}).click();
  // shareId is the id from the link, resourceId that of the bank chosen in the dialog.
  expect((await shared).postDataJSON()).toEqual({shareId: 1, resourceId: 12});
  await expect(page.getByRole('dialog', {name: '分享'})).toBeVisible();
});

/**
 * These rows open a page titled like the row itself; those in named open a page with another
 * title, given as the value.
 */
const rows = ['积分中心', '邀请好友', '兑换码', '我的下载', '在线客服', '扫一扫', '设置'];
const named = {优惠券: '我的优惠券', 订单: '我的订单', 投诉建议: '产品建议', '协议&保单': '协议和保单', 地址管理: '编辑地址'};

test('every row of "我的" opens and comes back', async ({openApp}) => {
  const page = await openApp({student: '1001'});
  await page.getByRole('tab', {name: '我的'}).click();
  // Plain names become pairs of the same name twice, so both kinds go through one loop.
  for (const [row, title] of [...rows.map((name) => [name, name] as const), ...Object.entries(named)]) {
    await page.getByRole('button', {name: row}).click();
    if (row === '扫一扫') await page.getByText('同意', {exact: true}).click();
    const heading = page.getByRole('heading', {name: title, exact: true});
    await expect(heading).toBeVisible();
    await page.evaluate(() => window.phone.back());
    // The page has to be gone before the next row is tapped, or it would still lie over "我的".
    await expect(heading).toHaveCount(0);
  }
  // This one stands apart because a choice lies between the row and the page it opens.
  await page.getByRole('button', {name: '体验评价'}).click();
  await page.getByText('五星好评').click();
  await expect(page.getByRole('heading', {name: '应用商店'})).toBeVisible();
});
