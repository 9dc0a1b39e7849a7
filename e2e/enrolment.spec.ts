/*
 * Takes students through enrolment: agreements, contracts, the application form and the plan that
 * follows. What waits for a student is set in the school's state, where an entry with an id is an
 * agreement to read and one with a templateID a contract signed on a page outside. Some tests hold
 * back or break off an answer with a route, to fix the order in which things arrive. What the
 * school has accepted is read from its state afterwards.
 */
import {expect, pageLink, test} from './journey.ts';

/**
 * The order matters: the agreements come up one after the other, and a slice of this list tells
 * how far the student has got.
 */
const agreements = [{id: 12, classroomID: 31}, {id: 500, classroomID: 32}];

test('agreements are read to their end, one by one, before anything is accepted', async ({openApp, school}) => {
  school.state.studyPlan = {status: 1, appendStatus: 0, unAgreedArticleList: agreements};
  const page = await openApp({student: '1002', link: pageLink('Agreement', {unAgreedArticleList: agreements, status: 1, link: 'MakeStudyPlan'})});
  await page.getByRole('button', {name: '跳过'}).click();
  const agree = page.getByRole('button', {name: '我已阅读，并同意'});
  const retry = page.getByRole('button', {name: '重试'});
  // So low that the end of the text is out of sight and has to be scrolled to.
  await page.setViewportSize({width: 375, height: 360});
  await expect(page.getByText('欢迎使用 Pelimor')).toBeVisible();
  await page.reload();
  await page.getByRole('button', {name: '跳过'}).click();
  await agree.click();
  await expect(page.getByText('请滑动至底部阅读全部协议~')).toBeVisible();
  // The page has refused the tap, and nothing may have reached the school either.
  expect(school.state.agreed).toEqual([]);

  // A text that doesn't arrive can't be accepted.
  await page.route('**/article/get?id=500*', (route) => route.abort());
  await page.getByText('四、如需注销账号').scrollIntoViewIfNeeded();
  await page.mouse.move(180, 150);
  await page.mouse.wheel(0, 4000);
  await expect(page.getByText('请滑动至底部阅读全部协议', {exact: true})).toBeHidden();
  // Accepts the first agreement. The text of the second is broken off by the route, so the page
  // offers a retry in its place.
  await agree.click();
  await expect(retry).toBeVisible();
  // Accepting without a text makes the app ask for it again, which fails again. Listening starts
  // before the tap, and waiting for the failure puts the check below behind it.
  const lost = page.waitForEvent('requestfailed');
  await agree.click();
  await lost;
  expect(school.state.agreed).toEqual(agreements.slice(0, 1));

  // One that needs no scrolling can, on a very tall screen as well.
  await page.unroute('**/article/get?id=500*');
  await page.setViewportSize({width: 375, height: 2000});
  await retry.click();
  await expect(retry).toBeHidden();
  await expect(page.getByText('请滑动至底部阅读全部协议', {exact: true})).toBeHidden();
  await agree.click();
  await expect(page.getByText('01. 学习计划申请')).toBeVisible();
  expect(school.state.agreed).toEqual(agreements);
});

test('a picture that arrives late has to be read, too', async ({openApp, page}) => {
  // The Promise constructor runs its function at once, so send is the real resolve before the
  // route is set up; the empty function only gives the variable a first value.
  let send = () => {};
  const arrives = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/article/get?*', (route) =>
    route.fulfill({json: {code: 200, result: {title: '入学协议', content: '<p>全文如下：</p><img src="/scan.svg">'}}}),
  );
  await page.route('**/scan.svg', async (route) => {
    // Holds the picture back until send() is called, so the page is first seen without it.
    await arrives;
    await route.fulfill({contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="900"/>'});
  });
  await openApp({student: '1002', link: pageLink('Agreement', {unAgreedArticleList: agreements.slice(0, 1)})});
  const hint = page.getByText('请滑动至底部阅读全部协议', {exact: true});
  await expect(page.getByText('全文如下：')).toBeVisible();
  // One line of text fits on the screen. Only the picture, 900 high, makes the page longer, and
  // then the hint has to come although the text had counted as read.
  await expect(hint).toBeHidden();
  send();
  await expect(hint).toBeVisible();
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, 4000);
  await expect(hint).toBeHidden();
});

test('an application is filled in, left, found again, and handed in', async ({openApp, school}) => {
  school.state.studyPlan = {status: 2, appendStatus: 0, unAgreedArticleList: []};
  const page = await openApp({student: '1002', link: pageLink('MakeStudyPlan', {status: 2})});
  const cell = (name: string) => page.getByRole('button', {name}).last();
  const pick = async (name: string, word: string) => {
    // Without the pause the tap on the cell could be taken for a slip and open nothing.
    await page.waitForTimeout(550);
    await cell(name).click();
    await page.getByRole('radio', {name: word}).first().click();
    await page.getByRole('button', {name: '确定'}).last().click();
  };
  await page.getByRole('button', {name: '立即开始'}).click();
  await page.getByRole('button', {name: '下一步'}).click();
  await expect(page.getByText('请选择报考（备考）科目', {exact: true})).toBeVisible();

  await cell('报考（备考）科目').click();
  await page.getByRole('checkbox', {name: '中级会计职称'}).click();
  await page.getByText('确定').click();
  // An exam alone isn't enough: the sheet goes on to its subjects and wants one of them as well.
  await expect(page.getByText('请选择中级会计职称下的科目')).toBeVisible();
  await page.getByRole('checkbox', {name: '财务管理'}).click();
  await page.getByText('确定').click();
  await expect(page.getByText('中级·财务管理')).toBeVisible();

  await page.getByLabel('身份证号码').fill('330106199606010028');
  await pick('您的学历', '本科');
  await pick('备战经验', '第2次');
  await pick('是否从事财会工作', '未从事会计相关工作');
  await pick('报考（备考）地区', '北京市');
  await cell('您的专业').click();
  await page.getByLabel('请输入关键字搜索专业').fill('会计');
  await page.getByText('保存').click();
  await page.getByRole('button', {name: '下一步'}).click();

  await pick('学习提醒', '08');
  await cell('报班后您最关注的服务').click();
  await page.getByRole('radio', {name: '督学服务'}).click();
  await cell('选择学习时间').click();
  await page.getByRole('button', {name: /周六/}).click();
  await page.getByRole('button', {name: '4小时'}).click();
  await page.getByText('确定').click();
  await expect(page.getByText('周六·4小时')).toBeVisible();

  // What was answered is there the next time.
  await page.reload();
  await page.getByRole('button', {name: '立即开始'}).click();
  await expect(page.getByText('中级·财务管理')).toBeVisible();
  await expect(page.getByLabel('身份证号码')).toHaveValue('330106199606010028');
  await page.getByRole('button', {name: '下一步'}).click();
  await expect(page.getByText('周六·4小时')).toBeVisible();
  await page.getByRole('button', {name: '预览'}).click();
  await expect(page.getByText('未从事会计相关工作', {exact: true}).last()).toBeVisible();
  await page.getByRole('button', {name: '隐藏身份证号'}).click();
  // The first 3 and the last 4 of the 18 characters stay; six stars stand for the 11 between them.
  await expect(page.getByText('330******0028')).toBeVisible();
  await page.getByRole('button', {name: '提交'}).click();
  // Handing in takes the status from 2 to 5; the poll gives the request time to arrive.
  await expect.poll(() => school.state.studyPlan.status).toBe(5);
  // The way back leads past what has been handed in.
  await page.getByRole('button', {name: '跳过'}).click();
  await expect(page.getByText('学习老师为您制定计划中')).toBeVisible();
  await page.getByRole('button', {name: '返回'}).filter({visible: true}).click();
  await expect(page.getByRole('radiogroup', {name: '考试'})).toBeVisible();
});

test('contracts are signed outside, and the page knows when none is left', async ({openApp, school}) => {
  school.state.contracts = [{templateID: 7, classroomID: 31}, {templateID: 7, classroomID: 32}];
  const page = await openApp({student: '1001', link: pageLink('Sign')});
  const sign = page.getByRole('button', {name: '立即签署协议'});
  // Two contracts take three visits: the first proves who signs, and each of the others signs one
  // contract. Both have the same template, so they differ by classroomID alone.
  for (const title of ['身份认证', '班级学习合同', '班级学习合同']) {
    await sign.click();
    await expect(page.getByRole('heading', {name: title})).toBeVisible();
    await page.getByRole('button', {name: '关闭'}).click();
  }
  await expect(sign).toBeHidden();
  expect(school.state.contracts).toEqual([]);
});

test('a signed contract opens once on a slow line, however often it is tapped', async ({openApp, page, school}) => {
  let answer = () => {};
  const waits = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/contract/viewPage*', async (route) => {
    await waits;
    await route.continue();
  });
  await openApp({student: '1001', link: pageLink('AgreementAndPolicy')});
  const contract = page.getByRole('button', {name: /班级学习合同/});
  // The box is null for a button that can't be seen, and 0 then stands in for its place.
  const {x = 0, y = 0} = (await contract.boundingBox()) ?? {};
  // Taps by coordinates, since a locator's click waits until the button can be reached, and the
  // second and third tap might then not fall into the wait.
  for (let tap = 0; tap < 3; tap += 1) await page.mouse.click(x + 40, y + 20);
  answer();
  await expect(page.getByRole('heading', {name: '班级学习合同'})).toBeVisible();
  // Released only after the third tap, the answer finds all three made, yet one request has gone
  // out.
  expect(school.asked.filter((path) => path.includes('/contract/viewPage'))).toHaveLength(1);
});

test('an answer that the school refuses leads to what waits, and is given once more', async ({openApp, school}) => {
  // Holds the student's own record, so the last check sees what the school has written into it.
  const {student} = school.state.enrolments['1001']!;
  school.state.studyPlan = {status: 2, appendStatus: 0, unAgreedArticleList: agreements.slice(0, 1)};
  const page = await openApp({student: '1001', link: pageLink('StudyPlanApplication', {status: 2})});
  const education = page.getByRole('button', {name: '您的学历'});
  const choose = async (word: string) => {
    // A tap right after the form has opened, or after another one, counts as a slip.
    await expect(education).toBeVisible();
    await page.waitForTimeout(550);
    await education.click();
    await page.getByRole('radio', {name: word}).click();
    await page.getByRole('button', {name: '确定'}).last().click();
    // The form shows the choice before the school has answered, so this holds even while the route
    // keeps the answer back.
    await expect(education).toContainText(word);
  };
  await page.getByRole('button', {name: '跳过'}).click();
  // Two refusals open the agreement once: the first comes when the second answer has been given.
  let refuse = () => undefined as void;
  const waits = new Promise<void>((resolve) => (refuse = resolve));
  await page.route('**/updateStudentInfo', async (route) => {
    await waits;
    await route.continue();
  });
  await choose('大专');
  await choose('硕士');
  refuse();
  await expect(page.getByText('请滑动至底部阅读全部协议', {exact: true})).toBeHidden();
  await page.getByRole('button', {name: '我已阅读，并同意'}).click();
  // Neither choice was taken: the form is back at the answer it had before both.
  await expect(education).toContainText('本科');

  // A contract takes two visits to its platform.
  school.state.studyPlan.unAgreedArticleList = [{templateID: 7, classroomID: 31}];
  // The refused choice itself leads to each visit, first to prove the identity and then to sign.
  // After each the old answer stands in the form again.
  for (const title of ['身份认证', '班级学习合同']) {
    await choose('硕士');
    await expect(page.getByRole('heading', {name: title})).toBeVisible();
    await page.getByRole('button', {name: '关闭'}).click();
    await expect(education).toContainText('本科');
  }
  await choose('硕士');
  // Nothing is left to sign, so the same choice is taken at last, and 硕士 is stored as 2.
  await expect.poll(() => student.educationLevelID).toBe(2);
});

test('the whole way, taken up again after a break: agreement, contract, application, plan book, letter, and the running plan', async ({openApp, page, school}) => {
  // An init script runs before the page's own scripts at each load, so the entry is there after
  // the reloads, too. The value is JSON for a string, hence the inner quotes.
  await page.addInitScript(() => localStorage.setItem('GuidanceStep', '"true"'));
  // The way starts before there is a plan, so the student's own is taken away first.
  delete school.state.plans['1001'];
  school.state.studyPlan = {status: 1, appendStatus: 0, unAgreedArticleList: [{id: 12, classroomID: 31}, {templateID: 7, classroomID: 31}]};
  await openApp({student: '1001', link: pageLink('StudyPlan')});
  const press = (name: string) => page.getByRole('button', {name}).click();

  await press('跳过');
  await press('立即制定学习计划');
  await expect(page.getByText('请滑动至底部阅读全部协议', {exact: true})).toBeHidden();
  await press('我已阅读，并同意');
  await expect(page.getByRole('heading', {name: '身份认证'})).toBeVisible();
  await press('关闭');
  // So far only the identity is proved, so the same button has to lead on to the contract itself.
  await press('立即制定学习计划');
  await press('同意并进行下一步');
  await expect(page.getByRole('heading', {name: '班级学习合同'})).toBeVisible();
  await press('关闭');

  // The break: agreement and contract are settled at the school, so after the reload the button
  // leads straight to the application.
  await page.reload();
  await press('立即制定学习计划');
  await press('立即开始');
  // Nothing is filled in here, unlike with student 1002 above: the answers of this one are there
  // already, and the steps let them pass.
  await press('下一步');
  await press('预览');
  await press('提交');
  await press('跳过');
  await expect(page.getByText('学习老师为您制定计划中')).toBeVisible();

  // Stands for the teacher who has finished the plan; the app learns of it by the reload.
  school.state.studyPlan.status = 8;
  await page.reload();
  await press('查看我的计划书');
  await press('信件');
  await expect(page.getByText('亲爱的学员 林小夏 ,你好~')).toBeVisible();
  await page.evaluate(() => window.phone.back());
  await press('开启我的学习计划');
  await expect(page.getByText(/^今日学习：0/)).toBeVisible();
});
