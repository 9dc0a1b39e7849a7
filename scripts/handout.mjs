// Prints the sample handout of the local school, after a change to the text below: node scripts/handout.mjs
import {chromium} from '@playwright/test';

import {findBrowser} from './browser.mjs';

/**
 * The figures have to agree when you change them: 30 less 12 adds 18, 8 less 12 takes back 4, and
 * the first exercise comes to 500 × 4% − 6 = 14. The class next starts the second page.
 */
const text = `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><title>课堂讲义</title>
<style>body {font: 15px/1.9 'Noto Sans CJK SC', sans-serif; color: #2b2b2b} h1 {font-size: 24px; color: #2459d8} h2 {margin-top: 28px; font-size: 18px}
table {border-collapse: collapse} td, th {padding: 4px 14px; border: 1px solid #b9c6de} .next {break-before: page}</style>
<h1>应收款项：坏账准备</h1><p>课前读一遍，课上带着问题听，课后做完最后一页的练习。</p>
<h2>一、先问应该有多少，再问已经有多少</h2><p>年末应有的坏账准备由应收账款的预期信用损失决定。账上已有的余额只需要补足，或者转回多提的部分。</p>
<table><tr><th>年末应有</th><th>已有贷方余额</th><th>本年处理</th></tr><tr><td>30 万元</td><td>12 万元</td><td>补提 18 万元</td></tr>
<tr><td>8 万元</td><td>12 万元</td><td>转回 4 万元</td></tr></table>
<h2>二、四笔分录</h2><p>计提　借：信用减值损失　贷：坏账准备</p><p>转回　借：坏账准备　贷：信用减值损失</p>
<p>核销　借：坏账准备　贷：应收账款</p><p>收回　借：应收账款　贷：坏账准备；同时借：银行存款　贷：应收账款</p>
<h1 class="next">课后练习</h1><p>1. 年末应收账款余额 500 万元，预期信用损失率 4%，坏账准备已有贷方余额 6 万元。本年应计提多少？</p>
<p>2. 次年确认一笔 3 万元的应收账款无法收回。写出分录，并说明账面价值是否变化。</p><p>3. 上题的款项后来又收回 1 万元。写出分录。</p></html>`;

/**
 * The text asks for Noto Sans CJK SC; without that font the browser falls back to another and the
 * pages may break elsewhere.
 */
const browser = await chromium.launch({executablePath: findBrowser()});
const page = await browser.newPage();
await page.setContent(text);
// The path is relative, so run this from the project's root. It replaces the handout that is
// there.
await page.pdf({path: 'school/static/handout.pdf', format: 'A4', margin: {top: '18mm', bottom: '18mm', left: '16mm', right: '16mm'}});
await browser.close();
