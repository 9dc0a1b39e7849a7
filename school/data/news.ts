/*
 * Holds sample news articles, the columns they belong to and help questions grouped by theme, all
 * as plain constants. An article names its column by id and may be limited to one exam category,
 * whose ids come from ids.ts.
 */
import {CATEGORY} from './ids.ts';

export const columns = [
  {id: 11, title: '考试动态', path: 'exam'},
  {id: 12, title: '政策解读', path: 'policy'},
  {id: 13, title: '备考经验', path: 'study'},
];

interface Article {
  id: number;
  /**
   * An `id` from `columns`, so 11, 12 or 13. The type accepts any number; another value would
   * belong to no column here.
   */
  column: number;
  /** Without one it is for all. */
  category?: number;
  title: string;
  /**
   * Age in days instead of a date, so the news stays equally recent whenever it is used. 0 is the
   * newest.
   */
  daysAgo: number;
  /** A pinned article has a picture. */
  cover?: string;
  text: string[];
}
const {junior, intermediate} = CATEGORY;

/**
 * Ids follow the column: 101 to 104 for column 11, 111 to 113 for 12, 121 to 124 for 13. A popup
 * in popups.ts links to `/info/exam/101.html`, so article 101 cannot be renumbered alone.
 */
export const articles: Article[] = [
  {id: 101, column: 11, title: '准考证打印入口开放，考前一周做好这三件事', daysAgo: 0, cover: 'exam', text: ['准考证请用 A4 纸打印两份，一份随身带，一份留在家里。', '核对姓名、身份证号和考点地址，有误请当天联系当地考试管理机构。', '提前走一次去考点的路，记下需要的时间。']},
  {id: 102, column: 11, category: junior, title: '初级会计考试采用机考，计算器和草稿纸由考场提供', daysAgo: 2, text: ['两个科目连续考试，中间不休息，时间不能混用。', '考前可以在题库的“模拟试卷”里用考试模式练习一次完整的流程。']},
  {id: 103, column: 11, category: intermediate, title: '中级会计三科考试时间安排公布', daysAgo: 3, text: ['三科分两天进行，建议按考试顺序安排最后一轮复习。', '报了两科以上的学员，请留意每一科的考点可能不同。']},
  {id: 104, column: 11, title: '成绩公布后怎样申请复核', daysAgo: 9, text: ['成绩公布后十天内可以申请复核，复核只检查计分，不重新阅卷。']},
  {id: 111, column: 12, title: '新收入准则五步法：今年的教材改了哪里', daysAgo: 1, cover: 'law', text: ['合同变更一节增加了两个例子，主观题很可能由此命题。', '五步法的顺序没有变化，原来的笔记可以继续用。']},
  {id: 112, column: 12, category: junior, title: '增值税小规模纳税人的优惠，做题时按哪一年算', daysAgo: 4, text: ['以教材为准。题目给出税率时，按题目计算。']},
  {id: 113, column: 12, category: intermediate, title: '公司法修订后，出资期限的考点怎么记', daysAgo: 6, text: ['有限责任公司的股东自公司成立之日起五年内缴足。', '股份有限公司的发起人应当在公司成立前全额缴纳。']},
  {id: 121, column: 13, title: '每天一小时，三个月过初级：一位妈妈的时间表', daysAgo: 0, cover: 'study', text: ['早上二十分钟听一节录播，通勤路上做十五道题，晚上二十五分钟整理错题。', '周末不学新课，只做一套试卷。']},
  {id: 122, column: 13, category: junior, title: '分录总是记不住？先问自己钱从哪来、到哪去', daysAgo: 5, text: ['不要背分录，先画出资金的方向，再写会计科目。']},
  {id: 123, column: 13, category: intermediate, title: '主观题写不完：先写分录，再补计算过程', daysAgo: 7, text: ['阅卷按步骤给分，分录正确就有大部分分数。']},
  {id: 124, column: 13, title: '错题本怎么用才有效果', daysAgo: 12, text: ['只记错因，不抄题目。每三天重做一次，连续两次做对就移出。']},
];

export const questions = [
  {id: 1, name: '账号与登录', topics: ['收不到短信验证码怎么办', '怎样更换手机号', '一个账号可以在几台设备上使用']},
  {id: 2, name: '课程与直播', topics: ['在哪里找到已经购买的课程', '错过直播可以看回放吗', '怎样下载讲义']},
  {id: 3, name: '题库', topics: ['错题在哪里', '练习到一半退出，答案还在吗']},
];
