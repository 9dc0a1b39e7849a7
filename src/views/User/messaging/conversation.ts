import dayjs from 'dayjs';

import type {ConversationEntry} from '../../../models/app/types';

const EVERYBODY = '[@所有人]';
const ME = '[有人@我]';
const NOTICE = '[班级公告]';

/** The last message of a conversation: what the host marked in it stands out, before or behind the rest. */
interface LastMessage {
  before?: string;
  text: string;
  after?: string;
}

export function lastMessage(message = ''): LastMessage {
  const plain = (...marks: string[]) => marks.reduce((text, mark) => text.replace(mark, ''), message);
  if (message.includes(EVERYBODY)) return {before: EVERYBODY, text: plain(ME, EVERYBODY, '@所有人', NOTICE)};
  if (message.includes(ME)) return {before: ME, text: plain(ME, NOTICE)};
  if (message.includes(NOTICE)) return {text: plain(NOTICE), after: NOTICE};
  return {text: message};
}

/** When the last message came, as short as it can be told. */
export function messageTime(seconds: number, day: string): string {
  if (!seconds) return '';
  const today = dayjs(day);
  const time = dayjs.unix(seconds);
  if (!time.isBefore(today)) return time.format('HH:mm');
  if (!time.isBefore(today.subtract(1, 'day'))) return '昨天';
  return time.format('YYYY-M-D');
}

/** Up to three words behind a name. */
export const tagsOf = (tips: unknown): string[] => (typeof tips === 'string' ? [tips].filter(Boolean) : Array.isArray(tips) ? tips.slice(0, 3).map(String) : []);

/** What a person is busy with; one word in the place of a list of tags leaves no room for it. */
export const statusOf = ({tips, userID, userStatus}: ConversationEntry) =>
  typeof tips !== 'string' && Number(userID) && userStatus?.id ? userStatus : undefined;

export const isSame = (one: ConversationEntry, other: ConversationEntry): boolean =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/** With whom it is. The host writes ids as texts, the school as numbers. */
export const partnerOf = ({groupID, userID}: ConversationEntry): string => String(groupID || userID);
export const keyOf = (entry: ConversationEntry): string => `${entry.timestamp}${partnerOf(entry)}`;
