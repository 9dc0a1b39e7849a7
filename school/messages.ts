/*
 * Answers for a student's conversations, his inbox of notices and replies, and the receipts of
 * push notices. Handlers find the mailbox or inbox by the uid of who is signed in and change its
 * entries in place, so a later request sees what an earlier one marked. The routes under
 * /im/client play the messaging service itself: they read, mute, change the status and let a
 * message arrive, and the other routes then report the result.
 */
import type {ConversationEntry, ImPartEntry, ImUserInfo, UserStatus} from '../src/models/app/types.ts';
import type {ErrorReportDetail, InteractiveMessage, MessageUnreadCount, SystemNotice} from '../src/services/messageCenterApi.ts';
import {teachers} from './data/catalogue.ts';
import {errorReports, type Inbox} from './data/inbox.ts';
import {workStatuses} from './data/mailboxes.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {portraitOf} from './study/lessons.ts';

/** Not every student has a messaging account. */
function mailbox(asked: Asked) {
  const {uid} = signedIn(asked).info;
  return asked.state.mailboxes[uid] ?? refuse(404, '未开通消息服务');
}

/**
 * A student without an inbox gets an empty one instead of a refusal. It is made for this request
 * and not put into the state.
 */
const inboxOf = (asked: Asked): Inbox => asked.state.inboxes[signedIn(asked).info.uid] ?? {notices: [], replies: []};
/**
 * Pages count from 1: page 2 with a pageSize of 10 gives rows 10 to 19. The count is that of all
 * rows, and a page past the end is an empty list.
 */
const pageOf = <Row>(rows: Row[], {page, pageSize}: Asked['body']) => ({list: rows.slice((page - 1) * pageSize, page * pageSize), count: rows.length});

const entryOf = (asked: Asked): ConversationEntry | undefined => {
  const {userID, groupID} = asked.body;
  // A groupID goes before a userID. User ids are compared as text, so 1004 also finds '1004'.
  // Without a match the result is undefined, and the caller decides whether that is a refusal.
  return mailbox(asked).conversations.find((entry) => (groupID ? entry.groupID === groupID : String(entry.userID) === String(userID)));
};
/** Teachers bring their portraits. */
function withFace(entry: ConversationEntry, root: string): ConversationEntry {
  // The portrait's address depends on the root of the request, so it goes into a copy and the
  // stored entry stays free of it.
  const teacher = teachers.find(({id}) => id === entry.userID);
  return teacher ? {...entry, faceUrl: portraitOf(teacher, root)} : entry;
}
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
/** A question for a status is held so long when nothing changes; the app gives up after ten seconds. */
const HOLD = 8000;

/** Conversations, the inbox, and the push notices with their receipts. */
export const messages: Endpoints = {
  'GET /api/v1/im/imUser/getUserInfo': (asked): ImUserInfo => mailbox(asked).profile,
  'GET /api/v1/im/messageCenter/getConversationList': (asked): {list: ConversationEntry[]} => ({
    list: mailbox(asked).conversations.map((entry) => withFace(entry, asked.root)),
  }),
  'GET /api/v1/im/messageCenter/getPartList': (asked): {list: ImPartEntry[]} => ({list: mailbox(asked).parts}),

  'GET /api/v1/app/getPushContent': ({state, query}): {type: string; resource: unknown} =>
    state.pushes[query.pushID ?? ''] ?? refuse(404, '消息不存在'),
  'POST /api/v1/app/successReceiveMessage': ({state, body}) => void state.receipts.push(`received ${body.id}`),
  'POST /api/v1/app/successReadMessage': ({state, body}) => void state.receipts.push(`read ${body.id}`),

  'POST /api/v1/im/messageCenter/setConversationTop'(asked) {
    const {isTop, friendId, groupId} = asked.body;
    // This call names its ids friendId and groupId, so they are put under the names that entryOf
    // reads.
    const entry = entryOf({...asked, body: {userID: friendId, groupID: groupId}}) ?? refuse(404, '会话不存在');
    entry.isTop = isTop;
  },
  'GET /api/v1/im/message/clearImMsg': (asked) => mailbox(asked).conversations.forEach((entry) => void (entry.unreadCount = 0)),
  async 'GET /api/v1/im/userStatus/getUserStatusByUserID'(asked): Promise<{userStatus: UserStatus}> {
    const {profile} = mailbox(asked);
    // A phone whose status id is out of date gets its answer at once. Otherwise the status is
    // looked at every 200 ms, at most 8000 / 200 = 40 times, and then returned unchanged. It must
    // be read through profile each time, or a change made during the wait would be missed.
    for (let left = HOLD; left > 0 && String(profile.userStatus.id) === asked.query.userStatusID; left -= 200) await wait(200);
    return {userStatus: profile.userStatus};
  },
  'POST /api/v1/im/userStatus/getUserStatusListByUserIDs': ({state, body}): {list: UserStatus[]} => ({
    list: (body.userStatusList as {userID: number}[]).map(({userID}) => ({...(state.workStatus[userID] ?? workStatuses[0]!), userID})),
  }),
  /** What the phone's messaging client tells the service. */
  'POST /im/client/read'(asked): ConversationEntry | undefined {
    const entry = entryOf(asked);
    if (entry) entry.unreadCount = 0;
    return entry && withFace(entry, asked.root);
  },
  'POST /im/client/mute'(asked) {
    const entry = entryOf(asked);
    if (entry) entry.isBlockMessage = asked.body.isMuted ? 1 : 0;
  },
  'POST /im/client/states': () => workStatuses,
  'POST /im/client/state'(asked) {
    // An unknown id falls back to the first status. Only userStatus is replaced: a request that is
    // waiting for a change holds on to this same profile object.
    mailbox(asked).profile.userStatus = workStatuses.find(({id}) => id === asked.body.id) ?? workStatuses[0]!;
  },
  'POST /im/client/receive'(asked): ConversationEntry | undefined {
    const entry = mailbox(asked).conversations.find(({type}) => type === 'C2C');
    if (!entry) return undefined;
    // The text depends on who is at the other end: a teacher reminds his student of the homework,
    // anyone else writes to a teacher as his student.
    const lastMessageStr = teachers.some(({id}) => id === entry.userID) ? '今天的作业记得提交哦，有问题随时找我' : '老师，今天的作业我已经提交了';
    // Object.assign changes the stored entry and returns it, so the conversation list shows the
    // new message too. The timestamp is in seconds, not milliseconds.
    return Object.assign(entry, {timestamp: Math.floor(Date.now() / 1000), unreadCount: entry.unreadCount + 1, lastMessageStr});
  },

  'GET /api/v1/message/center/unreadMsgNum'(asked): MessageUnreadCount {
    const {notices, replies} = inboxOf(asked);
    // Notices are marked with 1 and replies with true; the negation serves both.
    return {sysMsgNum: notices.filter(({isRead}) => !isRead).length, intMsgNum: replies.filter(({isRead}) => !isRead).length};
  },
  'POST /api/v1/message/center/systemMsgs': (asked): {list: SystemNotice[]; count: number} => {
    // Notices lead to pages of this very school.
    const here = ({resource, ...notice}: SystemNotice) => ({...notice, resource: typeof resource === 'string' ? resource.replace('http://localhost', asked.root) : resource});
    return pageOf(inboxOf(asked).notices.map(here), asked.body);
  },
  'POST /api/v1/message/center/readOneSysMsg'(asked) {
    const notice = inboxOf(asked).notices.find(({id}) => id === Number(asked.body.id)) ?? refuse(404, '消息不存在');
    notice.isRead = 1;
  },
  'POST /api/v1/message/center/readAllMsg'(asked) {
    const {notices, replies} = inboxOf(asked);
    // Type 1 marks the notices; any other value marks the replies.
    if (asked.body.messageType === 1) notices.forEach((notice) => void (notice.isRead = 1));
    else replies.forEach((reply) => void (reply.isRead = true));
  },
  'POST /api/v1/message/center/interactiveMsgs': (asked): {list: InteractiveMessage[]; count: number} => pageOf(inboxOf(asked).replies, asked.body),
  'POST /api/v1/message/center/replyComment'(asked) {
    signedIn(asked);
    asked.state.sentReplies.push(asked.body as {replyContent: string});
  },
  'GET /api/v1/message/center/reportErrorInfo': ({query}): ErrorReportDetail => errorReports[query.id ?? ''] ?? refuse(404, '反馈记录不存在'),
};
