/*
 * Builds the message boxes of a student and a teacher, with times counted back from now. The group
 * and the teachers' names are looked up in the catalogue, so they follow a change there.
 * `mailboxes` makes new lists at each call, while the open questions and the statuses are
 * constants made once at load.
 */
import type {ConversationEntry, ImPartEntry, ImUserInfo, UserStatus} from '../../src/models/app/types.ts';
import {classes, teachers} from './catalogue.ts';
import {CLASS, TEACHER} from './ids.ts';

/**
 * Whole seconds since 1970, not milliseconds; 60 * 26 stands for 26 hours ago.
 */
const minutesAgo = (minutes: number) => Math.floor(Date.now() / 1000) - minutes * 60;
/**
 * Read once at load: without the row for `CLASS` in the catalogue, the import itself would fail.
 */
const group = classes.find(({id}) => id === CLASS)!.group;
/**
 * Relies on the teacher being in the catalogue; an unknown number throws instead of giving an
 * empty name.
 */
const nameOf = (teacher: number) => teachers.find(({id}) => id === teacher)!.name;
/**
 * Number 0 heads the list of statuses, so that place and number agree: `workStatuses[1]` has id 1.
 * Several conversations hold this same object, so a change to it would show in each of them.
 */
const noStatus = {id: 0, name: '', image: {id: 0, url: ''}};
/** What a teacher can be busy with. */
export const workStatuses: UserStatus[] = [noStatus, ...['答疑中', '授课中', '批改作业'].map((name, index) => ({id: index + 1, name, image: {id: index + 1, url: ''}}))];

/** What the teacher has to answer. */
export const openQuestions = [
  {student: '沈佳宁', content: '研发支出资本化的时点怎么判断？'},
  {student: '林小夏', content: '可变现净值为什么要扣掉加工成本？'},
  {student: '周一鸣', content: '银行汇票和商业汇票总是分不清，有没有窍门？'},
];
/** 1: asked; 2: asked once more. */
export const questionNotices = [{...openQuestions[0]!, status: 2}, ...openQuestions.map((question) => ({...question, status: 1}))];

/**
 * `parts` has two entries in either box. The teacher's take their unread numbers from the lists: 3
 * open questions and 4 notices, as the first question appears twice there.
 */
interface Mailbox {
  profile: ImUserInfo;
  conversations: ConversationEntry[];
  parts: ImPartEntry[];
}

const conversations = (): ConversationEntry[] => [
  {
    type: 'GROUP',
    groupID: group.id,
    timestamp: minutesAgo(65),
    unreadCount: 2,
    showName: group.name,
    lastMessageStr: '[有人@我]今晚八点直播，记得带上讲义',
    isTop: 1,
    isShow: 1,
    classType: 1,
    faceUrl: '',
  },
  {
    type: 'C2C',
    userID: TEACHER.intermediate,
    timestamp: minutesAgo(4),
    unreadCount: 1,
    showName: nameOf(TEACHER.intermediate),
    lastMessageStr: '长期股权投资那道题我给你写了解析',
    isShow: 1,
    faceUrl: '',
    tips: ['答疑老师'],
    userStatus: noStatus,
  },
  {
    type: 'C2C',
    userID: TEACHER.head,
    timestamp: minutesAgo(60 * 26),
    unreadCount: 0,
    showName: nameOf(TEACHER.head),
    lastMessageStr: '好的，下周继续保持！',
    isShow: 1,
    faceUrl: '',
    tips: ['班主任'],
    userStatus: noStatus,
  },
  {type: 'C2C', userID: 1002, timestamp: minutesAgo(60 * 30), unreadCount: 0, showName: '周一鸣', lastMessageStr: '会计要素那节你听懂了吗？', isShow: 1, faceUrl: '', tips: ['同学']},
  {
    type: 'SYS',
    userID: 9001,
    timestamp: minutesAgo(60 * 50),
    unreadCount: 5,
    showName: '学习提醒',
    lastMessageStr: '你有 2 个学习任务今天到期',
    isShow: 1,
    faceUrl: '',
  },
];

/** The messaging accounts by uid: only the student who has everything finds something under "消息". */
export const mailboxes = (): Record<string, Mailbox> => ({
  '1001': {
    profile: {isHeadMaster: false, IsTeacher: false, userStatus: noStatus},
    conversations: conversations(),
    parts: [
      {unReadNum: 1, latestMessage: {content: '存货跌价准备转回的条件是什么？', status: 3}},
      {unReadNum: 0, latestMessage: {content: '老师已回答你的提问', status: 3}},
    ],
  },
  /** A teacher, who also looks after a class. */
  '1004': {
    profile: {isHeadMaster: true, IsTeacher: true, userStatus: workStatuses[1]!},
    conversations: [
      {type: 'C2C', userID: 1001, timestamp: minutesAgo(12), unreadCount: 1, showName: '林小夏', lastMessageStr: '老师，可变现净值为什么要扣掉加工成本？', isShow: 1, faceUrl: '', tips: ['初级'], userStatus: noStatus},
      {type: 'GROUP', groupID: group.id, timestamp: minutesAgo(65), unreadCount: 0, showName: group.name, lastMessageStr: '今晚八点直播，记得带上讲义[班级公告]', isShow: 1, classType: 1, faceUrl: ''},
    ],
    parts: [
      {unReadNum: openQuestions.length, latestMessage: {content: '', status: 0}},
      {unReadNum: questionNotices.length, latestMessage: questionNotices[0]},
    ],
  },
});
