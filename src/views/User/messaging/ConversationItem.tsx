/*
 * Draws one conversation as a row of fixed height and passes taps and long presses, together with
 * the conversation, to the handlers it is given. Tags, status, marked message and time are derived
 * by the helpers in conversation at each drawing; nothing is stored here. A row redraws when its
 * data, a handler or something its hooks watch changes. The row height and the unread badge also
 * serve other parts of the messaging screens.
 */
import {memo} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import UserAvatar from '../../../components/UserAvatar';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {useToday} from '../../../hooks/useToday';
import ImageRes from '../../../image/ImageRes';
import type {ConversationEntry} from '../../../models/app/types';
import {isSame, lastMessage, messageTime, statusOf, tagsOf} from './conversation';

/**
 * The list works out from this number which rows to build and how far to push them down: row 20
 * begins at 20 * 81 = 1620. The row's style has to use it too, or rows and scroll position drift
 * apart.
 */
export const ROW = 81;

/**
 * Both handlers should keep their identity between renders: the rows compare them with ===, so a
 * new function redraws each row on display.
 */
export interface RowActions {
  handleClick: (entry: ConversationEntry) => void;
  showLongPressMenu: (entry: ConversationEntry) => void;
}
interface Props extends RowActions {
  item: ConversationEntry;
}

/** A conversation in the list. With a new list only those rows redraw whose conversation has changed. */
export const ConversationItem = memo(
  function ConversationItem({item, handleClick, showLongPressMenu}: Props) {
    const styles = useStyles();
    // Comes from a hook and not from the props, so that a new day can turn a time into 昨天 although
    // the conversation itself is unchanged.
    const day = useToday();
    const isSystem = item.type === 'SYS';
    // Only a system conversation counts as blocked; the flag may be 1 or '1'. Such a row shows a
    // dot and a shield in place of the number.
    const isBlocked = isSystem && Number(item.isBlockMessage) === 1;
    // Without a picture of its own, an entry with a userID gets the default person, one without it
    // the default class. A system conversation has no long press, so no menu opens from its row.
    return (
      <Pressable
        role="button"
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
        onPress={() => handleClick(item)}
        onLongPress={isSystem ? undefined : () => showLongPressMenu(item)}
      >
        <View>
          <UserAvatar avatar={item.faceUrl || (item.userID ? ImageRes.person_default : ImageRes.class_default)} style={styles.face} />
          {isBlocked && item.unreadCount > 0 && <View style={styles.dot} />}
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {item.showName}
            </Text>
            <Tags item={item} />
            <Text style={[styles.quiet, styles.time]}>{messageTime(item.timestamp, day)}</Text>
          </View>
          <View style={styles.line}>
            <LastMessageLine message={item.lastMessageStr} />
            {isBlocked ? <Blocked /> : <Unread count={item.unreadCount} most={99} />}
          </View>
        </View>
        {item.isTop === 1 && <PinMark />}
      </Pressable>
    );
  },
  (before, now) => isSame(before.item, now.item) && before.handleClick === now.handleClick && before.showLongPressMenu === now.showLongPressMenu,
);

function Tags({item}: {item: ConversationEntry}) {
  const styles = useStyles();
  // Without a colour of its own a tag keeps the accent colours of the styles below.
  const colour = item.tipsColor ? {color: item.tipsColor, borderColor: item.tipsColor} : undefined;
  const status = statusOf(item);
  return (
    <>
      {tagsOf(item.tips).map((tag) => (
        <Text key={tag} numberOfLines={1} style={[styles.tag, colour]}>
          {tag}
        </Text>
      ))}
      {status && (
        <>
          {Boolean(status.image?.url) && <Image source={{uri: status.image.url}} style={styles.status} />}
          <Text style={styles.quiet}>{`${status.name}...`}</Text>
        </>
      )}
    </>
  );
}

function LastMessageLine({message}: {message: string}) {
  const styles = useStyles();
  // At most one mark stands out: '[有人@我][班级公告]记得带讲义' gives the marked '[有人@我]' and the plain
  // '记得带讲义'.
  const {before, text, after} = lastMessage(message);
  return (
    <Text numberOfLines={1} style={[styles.quiet, styles.message]}>
      {before && <Text style={styles.marked}>{before}</Text>}
      {text}
      {after && <Text style={styles.marked}>{after}</Text>}
    </Text>
  );
}

/** `most`: what lies above it is only hinted at. */
export function Unread({count, most = Infinity}: {count: number; most?: number}) {
  const styles = useStyles();
  // Nothing unread, no badge. With most = 99 a count of 99 is shown as it is and 100 as '99+';
  // without most the number is written out in full.
  if (count <= 0) return null;
  return <Text style={styles.unread}>{count > most ? `${most}+` : count}</Text>;
}

const Blocked = () => (
  <Image source={useDarkMode() ? ImageRes.icon_shielded_dark : ImageRes.icon_shielded} aria-label="已屏蔽" style={{width: 20, height: 20}} />
);

function PinMark() {
  const isDark = useDarkMode();
  return (
    <Image
      source={isDark ? ImageRes.session_pinning_indication_dark : ImageRes.session_pinning_indication}
      aria-label="已置顶"
      style={{position: 'absolute', top: 0, right: 0, width: 10, height: 10}}
    />
  );
}

/**
 * A long name shrinks while tags and time do not, so the name is cut off first; the automatic
 * margin holds the time at the right edge.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW, paddingHorizontal: 15, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: shades.line, backgroundColor: shades.paper},
  pressed: {backgroundColor: shade('#FAFAFA', '#262626')},
  face: {width: 44, height: 44, marginLeft: 0, borderRadius: 22},
  dot: {position: 'absolute', top: 0, right: 0, width: 8, height: 8, borderRadius: 4, backgroundColor: '#FE6464'},
  texts: {flex: 1, gap: 6},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  quiet: {flexShrink: 0, fontSize: 12, lineHeight: 17, color: shades.quietText},
  time: {marginLeft: 'auto'},
  message: {flex: 1},
  marked: {color: shade('#9A6700', '#FEBE4F')},
  tag: {flexShrink: 0, paddingHorizontal: 4, borderWidth: StyleSheet.hairlineWidth, borderColor: shades.accent, borderRadius: 3, fontSize: 10, lineHeight: 14, color: shades.accentText},
  status: {width: 20, height: 20},
  unread: {minWidth: 17, paddingHorizontal: 5, borderRadius: 9, overflow: 'hidden', fontSize: 10, lineHeight: 17, textAlign: 'center', color: 'white', backgroundColor: '#D93A3A'},
});
