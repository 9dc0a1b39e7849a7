/*
 * Builds what student 1001 finds in his inbox: notices from the school and replies to what he
 * wrote, beside the reports on questions. `inboxes` makes new objects at each call, so a read mark
 * set on one result does not reach the next. Notice 3 leads to report 1 of `errorReports` through
 * its `resource`.
 */
import type {ErrorReportDetail, InteractiveMessage, SystemNotice} from '../../src/services/messageCenterApi.ts';
import {timeText} from '../clock.ts';
import {CLASS, COURSE, LIVE, SUBJECT, TEACHER} from './ids.ts';

/** The question on bad debts. */
const BAD_DEBTS = SUBJECT.accounting * 1000 + 14;

export interface Inbox {
  notices: SystemNotice[];
  replies: (InteractiveMessage & {isRead: boolean})[];
}

/**
 * `timeText` takes days, so 52 hours become 52 / 24. What `resource` holds depends on the type: a
 * live for 1 to 3, a web address for 4, a report for 5. `date_type` is added for type 6 alone, as
 * spreading `false` adds nothing.
 */
const notice = (id: number, type: number, resource: number | string, hoursAgo: number, content: string, isRead: 0 | 1 = 0): SystemNotice => ({
  id,
  type,
  resource,
  content,
  createdAt: timeText(hoursAgo / 24),
  isRead,
  ...(type === 6 && {date_type: 2}),
});

/**
 * `fk` and `fkSub` follow the type: a question and its subject for 2, a lesson and its course for
 * 1, the class twice for 4.
 */
type Said = Pick<InteractiveMessage, 'type' | 'sendUser' | 'sendNickName' | 'replyContent' | 'commentContent' | 'fk' | 'fkSub' | 'fkName' | 'fkSubName'>;
/**
 * The recipient is fixed here, so these replies suit one student's inbox only.
 */
const reply = (commentID: number, hoursAgo: number, said: Said): Inbox['replies'][number] => ({
  ...said,
  commentID,
  createdAt: timeText(hoursAgo / 24),
  sendUserName: `user${said.sendUser}`,
  sendTserAvatar: '',
  userName: '13800000001',
  userNickName: '林小夏',
  isRead: false,
});

/** The school's inbox, by uid. */
export const inboxes = (): Record<string, Inbox> => ({
  '1001': {
    notices: [
      notice(1, 2, LIVE.soon, 0, '《经济法基础 直播精讲》十分钟后开课，周若兰老师在直播间等你。'),
      notice(2, 4, 'http://localhost/i/sprint', 5, '考前冲刺营开放报名，老学员立减 20 元，今晚八点截止。'),
      notice(3, 5, 1, 28, '您反馈的题目已处理，点击查看老师的回复。'),
      notice(4, 3, LIVE.tomorrow, 30, '《中级会计实务 直播精讲》下一讲可以预约了，开播前会提醒你。', 1),
      notice(5, 6, 0, 52, '上周的学习报告已经生成，看看你学了多久、答对多少。', 1),
      notice(6, 1, LIVE.over, 74, '《初级会计实务 直播精讲》已经开课，错过的课可以看回放。', 1),
    ],
    replies: [
      reply(61, 2, {type: 2, sendUser: TEACHER.accounting, sendNickName: '林书雅老师', replyContent: '抓住“应该有多少”和“已经有多少”就不会错了:muscle:', commentContent: '为什么不是补提 30 万元？', fk: BAD_DEBTS, fkSub: SUBJECT.accounting, fkName: '<p>坏账准备的计提</p>', fkSubName: '初级会计实务'}),
      reply(62, 20, {type: 1, sendUser: 1002, sendNickName: '周一鸣', replyContent: '我也卡在这里，听第二遍就懂了:joy:', commentContent: '第三节的例题太快了', fk: COURSE.accounting * 100 + 3, fkSub: COURSE.accounting, fkName: '会计等式与借贷记账法', fkSubName: '初级会计实务 零基础入门'}),
      reply(63, 46, {type: 4, sendUser: TEACHER.head, sendNickName: '李明远老师', replyContent: '讲义已经补发到群文件，记得下载。', commentContent: '第五讲的讲义打不开', fk: CLASS, fkSub: CLASS, fkName: '', fkSubName: '2026 初级会计职称 全科通关班'}),
    ],
  },
});

export const errorReports: Record<string, ErrorReportDetail> = {
  1: {
    subjectID: SUBJECT.accounting,
    questionID: BAD_DEBTS,
    subjectName: '初级会计实务',
    quesContent: '<p>年末应收账款的预期信用损失为 30 万元，“坏账准备”已有贷方余额 12 万元……</p>',
    reportType: 2,
    reportData: '解析里把补提写成了转回。',
    dealResult: '感谢反馈！解析已经改正：应有 30 万元，已有 12 万元，需要补提 18 万元。',
  },
};
