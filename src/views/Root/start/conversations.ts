import type {ConversationEntry, UserStatus} from '../../../models/app/types';

/** What asked for the list again: a text, or the conversation that belongs at its very front. */
export type ListTrigger = string | Pick<ConversationEntry, 'groupID' | 'userID'>;

export const sortConversationlistByTop = (list: ConversationEntry[]): ConversationEntry[] => [
  ...list.filter(({isTop}) => isTop === 1),
  ...list.filter(({isTop}) => isTop !== 1),
];

function moveToFront(list: ConversationEntry[], isWanted: (entry: ConversationEntry) => boolean): ConversationEntry[] {
  const wanted = list.find(isWanted);
  return wanted ? [wanted, ...list.filter((entry) => entry !== wanted)] : list;
}

/** The newest first, pinned ones above, and above all of them the conversation that was just touched. */
export function orderConversations(list: ConversationEntry[], trigger: ListTrigger = ''): ConversationEntry[] {
  let ordered = sortConversationlistByTop([...list].sort((one, other) => other.timestamp - one.timestamp));
  if (typeof trigger === 'string') return ordered;
  const {groupID, userID} = trigger;
  if (groupID) ordered = moveToFront(ordered, (entry) => entry.groupID === groupID);
  if (Number(userID) > 0) ordered = moveToFront(ordered, (entry) => entry.userID === userID);
  return ordered;
}

/** What the badge counts; the system account's messages never do. */
export const unreadTotal = (list: ConversationEntry[]): number =>
  list.reduce((total, {type, unreadCount}) => (type === 'SYS' ? total : total + (Number(unreadCount) || 0)), 0);

const keyOf = ({groupID, userID}: ConversationEntry) => String(groupID || userID);
const shown = ['timestamp', 'unreadCount', 'showName', 'lastMessageStr'] as const;

/** Takes over what the host says has changed. What the host does not know stays as the school gave it. */
export function mergeConversations(list: ConversationEntry[], changes: ConversationEntry[], statuses: UserStatus[]): ConversationEntry[] {
  // By id: after "all read" every conversation of a long list has changed.
  const statusOfUser = new Map(statuses.map((status) => [Number(status.userID), status]));
  const places = new Map(list.map((entry, place) => [keyOf(entry), place]));
  const merged = [...list];
  for (const change of changes) {
    const place = places.get(keyOf(change));
    const known = place === undefined ? undefined : merged[place];
    if (place === undefined || !known || shown.every((field) => change[field] === known[field])) continue;
    const userStatus = statuses.length > 0 && change.userID ? statusOfUser.get(Number(change.userID)) : change.userStatus;
    const {isShow = 1, classType, agentInfo, isTop, showName, tipsColor = change.tipsColor} = known;
    merged[place] = {...change, userStatus, isShow, classType, agentInfo, isTop, showName, tipsColor};
  }
  return merged;
}
