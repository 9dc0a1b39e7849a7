/*
 * Sample data for the question views: questions by type and one stem of mixed markup. Choice
 * questions build their answers with `options`, while other answers are written out, the journal
 * as one string with `;` between entries and `,` between side, account and amount. Its credits of
 * 50000 and 6500 add up to the debit of 56500. `satisfies` checks the samples against `Question`
 * yet keeps their exact keys, so a caller can take `samples.single` without an undefined case.
 */
import type {Question, QuestionOption} from '../../services/questionRecords';

/**
 * Goes whole into the question's field of the same name, so the general counts end up at
 * `statistic.statistic`. The index serves as id, so the first knowledge point has id 0, which a
 * truthiness test would take for missing.
 */
const statistic = {
  statistic: {answerCount: 1876, wrongCount: 612, errorAnswer: 'B'},
  userStatistic: {answerCount: 3, wrongCount: 1},
  KnowledgeList: ['利润的构成', '营业利润的计算', '其他收益', '资产处置损益'].map((name, id) => ({id, name})),
};
/**
 * Ids count from 1 and are unique only inside one question. `['165', 0, 1]` in third place becomes
 * id 3, not true but checked; a pair such as `['160', 1]` leaves `checked` undefined.
 */
const options = (...texts: [content: string, isTrue: 0 | 1, checked?: 0 | 1][]): QuestionOption[] =>
  texts.map(([content, isTrue, checked], index) => ({id: index + 1, content, isTrue, checked}));

/** One question of each type, half of them answered. */
export const samples = {
  single: {
    id: 310024,
    questTypeID: 1,
    content:
      '<p>2025 年度，甲公司取得主营业务收入 500 万元，发生主营业务成本 300 万元、销售费用 40 万元，支付税收滞纳金 5 万元。不考虑其他因素，甲公司 2025 年度的营业利润为（　　）万元。</p>',
    answers: options(['155', 0], ['160', 1], ['165', 0, 1], ['200', 0]),
    describe: {
      content:
        '<p>营业利润 = 500 − 300 − 40 = <strong>160</strong>（万元）。</p><p>税收滞纳金计入<span style="color:#f60">营业外支出</span>，影响利润总额，不影响营业利润。参见<a href="/static/questions/account.png">账户的图</a>。</p>',
      videoID: 9001,
    },
    statistic,
  },
  multiple: {
    id: 310025,
    questTypeID: 2,
    content: '<p>下列各项中，属于会计拓展职能的有（　　）。</p>',
    answers: options(['预测经济前景', 1, 1], ['参与经济决策', 1], ['评价经营业绩', 1, 1], ['对特定主体经济活动的真实性、合法性和合理性进行审查', 0, 1]),
  },
  judge: {
    id: 310026,
    questTypeID: 4,
    content: '<p>银行存款余额调节表可以作为调整银行存款账面余额的记账依据。</p>',
    answers: options(['正确', 0], ['错误', 1, 1]),
  },
  short: {
    id: 310027,
    questTypeID: 3,
    content: '<p>简述可变现净值的含义，并说明为执行合同而持有的存货应以什么价格为基础计算。</p>',
    answers: [{id: 1, content: '*', value: '可变现净值是存货的估计售价减去至完工时估计将要发生的成本、销售费用和相关税费后的金额。'}],
    describe: {content: '<p>有合同的部分以合同价格为基础，超出合同数量的部分以一般销售价格为基础。</p>'},
  },
  blank: {
    id: 310028,
    questTypeID: 9,
    content: '<p>借贷记账法的记账规则是：有借必有贷，借贷必______。</p>',
    answers: [{id: 1, content: '相等', value: '平衡'}],
  },
  journal: {
    id: 310029,
    questTypeID: 8,
    content: '<p>甲公司销售商品一批，价款 50000 元、增值税 6500 元，收到购货方交来的商业汇票。请编制确认收入的会计分录。</p>',
    answers: [{id: 1, value: '借,应收票据,56500;贷,主营业务收入,50000;贷,应交税费,6500'}],
    describe: {content: '<p>借：应收票据 56 500<br>　贷：主营业务收入 50 000<br>　　　应交税费——应交增值税（销项税额） 6 500</p>'},
  },
  practical: {id: 310030, questTypeID: 10, content: ''},
} satisfies Record<string, Question>;

/** A stem with all that editors and word processors leave in one. */
export const richStem = `
<p>某企业采用<b>先进先出法</b>计算发出甲材料的成本。3 月份的收发情况如下表：</p>
<table><tr><th rowspan="2">日期</th><th rowspan="2">摘要</th><th colspan="2">收入</th><th>发出</th></tr><tr><th>数量（件）</th><th>单价（元）</th><th>数量（件）</th></tr>
<tr><td>3 月 1 日</td><td>期初结存</td><td>100</td><td>10</td><td>&nbsp;</td></tr><tr><td>3 月 5 日</td><td>购入</td><td>200</td><td>12</td><td></td></tr>
<tr><td>3 月 12 日</td><td>生产车间领用，用于制造 A 产品</td><td></td><td></td><td>150</td></tr></table>
<p style="font-size:30px;background:yellow;color:#000">这段文字自带字号和底色，X<sub>1</sub> + Y<sup>2</sup> + i<sub>年</sub>。<font color="red">红色的字</font><o:p>和文字处理器的字</o:p></p>
<ul><li>第一条</li><li>第二条</li></ul>
<p>“应付账款”账户的记录如图所示。</p><p><img src="/static/questions/account.png" alt="应付账款账户" /></p>
<script>document.title = 'script'</script>`;
