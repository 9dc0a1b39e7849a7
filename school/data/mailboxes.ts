import type {ConversationEntry, ImPartEntry, ImUserInfo} from '../../src/models/app/types.ts';
import {classes, teachers} from './catalogue.ts';
import {CLASS, TEACHER} from './ids.ts';

const minutesAgo = (minutes: number) => Math.floor(Date.now() / 1000) - minutes * 60;
const group = classes.find(({id}) => id === CLASS)!.group;
const nameOf = (teacher: number) => teachers.find(({id}) => id === teacher)!.name;
const noStatus = {id: 0, name: '', image: {id: 0, url: ''}};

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
});
