import type {ConversationEntry, ImPartEntry, ImUserInfo} from '../src/models/app/types.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';

/** Not every student has a messaging account. */
function mailbox(asked: Asked) {
  const {uid} = signedIn(asked).info;
  return asked.state.mailboxes[uid] ?? refuse(404, '未开通消息服务');
}

/** Conversations, and the push notices with their receipts. */
export const messages: Endpoints = {
  'GET /api/v1/im/imUser/getUserInfo': (asked): ImUserInfo => mailbox(asked).profile,
  'GET /api/v1/im/messageCenter/getConversationList': (asked): {list: ConversationEntry[]} => ({list: mailbox(asked).conversations}),
  'GET /api/v1/im/messageCenter/getPartList': (asked): {list: ImPartEntry[]} => ({list: mailbox(asked).parts}),

  'GET /api/v1/app/getPushContent': ({state, query}): {type: string; resource: unknown} =>
    state.pushes[query.pushID ?? ''] ?? refuse(404, '消息不存在'),
  'POST /api/v1/app/successReceiveMessage': ({state, body}) => void state.receipts.push(`received ${body.id}`),
  'POST /api/v1/app/successReadMessage': ({state, body}) => void state.receipts.push(`read ${body.id}`),
};
