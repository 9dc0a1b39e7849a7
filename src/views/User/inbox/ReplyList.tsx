/*
 * Lists the answers that the student has received and lets him answer each in a sheet at the
 * bottom. ReplyList owns the pages and the state of the sheet; Message draws one answer and asks
 * for the sheet; ReplySheet holds the text and sends it. After a successful send the sheet closes
 * and the list is loaded again. Emoji are turned into short names for sending and back for
 * display.
 */
import {useState} from 'react';
import {Image, Keyboard, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import Mask from '../../../components/Mask';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {PagedList} from '../../../components/PagedList';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useFootRoom} from '../../../hooks/useFootRoom';
import {useOnePress} from '../../../hooks/useOnePress';
import {usePagedList} from '../../../hooks/usePagedList';
import {useToday} from '../../../hooks/useToday';
import {goWebview} from '../../../navigation';
import {messageCenterApi, type InteractiveMessage} from '../../../services/messageCenterApi';
import {comTime} from '../../../utils/dates/dateUtils';
import {Toast} from '../../../utils/Toast';
import {toEmoji, toShortNames} from './emoji';
import {aloud, onError, pageSize} from './pages';
import {pageOf, relatedText} from './reply';

/**
 * An empty nickname falls through to the user name as well, since || is used. The result is always
 * a string and can stand in the placeholder as it is.
 */
const nameOf = ({sendNickName, sendUserName}: InteractiveMessage) => sendNickName || sendUserName || '';

/** Answers to what the student wrote below lessons and questions. He can answer back. */
export function ReplyList() {
  const styles = useStyles();
  const list = usePagedList((page) => messageCenterApi.interactiveMsgs({page, pageSize}), [], {onError});
  // number goes up with each opening and serves as the sheet's key, so every opening starts with
  // an empty text. Closing drops the message but keeps the number: the same sheet stays mounted
  // and only turns invisible.
  const [sheet, setSheet] = useState<{number: number; message?: InteractiveMessage}>({number: 0});
  /** Each answer has a sheet of its own: one that arrives late closes no other. */
  const close = () => setSheet((now) => (now.number === sheet.number ? {number: now.number} : now));
  return (
    <>
      <PagedList
        list={aloud(list)}
        empty="暂时还没有消息哦！"
        hasEndNote
        contentContainerStyle={styles.list}
        keyExtractor={({commentID, createdAt}, index) => `${commentID} ${createdAt} ${index}`}
        renderItem={({item}) => <Message message={item} onReply={() => setSheet(({number}) => ({number: number + 1, message: item}))} />}
      />
      <ReplySheet
        key={sheet.number}
        message={sheet.message}
        onClose={close}
        onSent={() => {
          // This close belongs to the sheet that sent the answer. Say sheet 1 is sent and closed,
          // and sheet 2 is opened: when the answer to 1 arrives, close compares 2 with 1 and
          // changes nothing, so the text in sheet 2 is kept. The list is reloaded in either case.
          close();
          void list.reload();
        }}
      />
    </>
  );
}

/**
 * A type that is not listed here is shown without an icon; its related text still appears.
 */
const icons: Record<number, IconProps['name'] | undefined> = {1: 'play-circle', 2: 'document-text', 3: 'videocam', 4: 'people'};

function Message({message, onReply}: {message: InteractiveMessage; onReply: () => void}) {
  const styles = useStyles();
  // The defaults let an answer without pictures or texts be drawn: images[0] is then undefined and
  // no picture appears, and toEmoji gets a string each time.
  const {type, images = [], createdAt, replyContent = '', commentContent = ''} = message;
  // Without a page the related row can still be read but not pressed. The empty address in its
  // onPress only satisfies the type.
  const page = pageOf(message);
  const icon = icons[type];
  return (
    <View style={styles.message}>
      <View style={styles.head}>
        <UserAvatar avatar={message.sendTserAvatar} style={styles.face} />
        <View style={styles.who}>
          <Text style={styles.name}>{nameOf(message)}</Text>
          <Text style={styles.quiet}>{comTime(createdAt, useToday())}</Text>
        </View>
        <Touchable hitSlop={10} onPress={onReply}>
          <Text style={styles.reply}>回复</Text>
        </Touchable>
      </View>
      <Text style={styles.text}>{toEmoji(replyContent)}</Text>
      <View style={styles.quote}>
        <Text style={styles.quoted}>
          {`${message.userNickName || message.userName || ''}：`}
          {toEmoji(commentContent)}
        </Text>
        {type === 4 && Boolean(images[0]) && <Image source={{uri: images[0]}} style={styles.picture} />}
      </View>
      <Touchable disabled={!page} style={styles.related} onPress={() => void goWebview({url: page ?? ''})}>
        {icon && <Icon type="Ionicons" name={icon as 'people'} style={styles.icon} />}
        <Text numberOfLines={2} style={styles.relatedText}>
          {relatedText(message)}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * A missing message means that the sheet is hidden. onClose is for leaving without an answer,
 * onSent for after the school has accepted one; the sheet does not hide itself.
 */
interface SheetProps {
  message: InteractiveMessage | undefined;
  onClose: () => void;
  onSent: () => void;
}

/**
 * Lives as long as its key, so text needs no clearing after a send or a close. Text typed but not
 * sent is gone when the next sheet opens.
 */
function ReplySheet({message, onClose, onSent}: SheetProps) {
  const styles = useStyles();
  const room = useFootRoom();
  const [text, setText] = useState('');
  // isVisible is called only where the platform's Keyboard has it. Elsewhere the test is undefined
  // and the first tap closes the sheet at once.
  const close = () => {
    // A first tap beside the sheet only puts the keyboard away.
    if (Keyboard.isVisible?.()) return Keyboard.dismiss();
    onClose();
  };
  // The send button and the keyboard's send key share this one press, so both pass through the
  // same useOnePress. isBusy also disables the button while a reply is on its way.
  const {isBusy, press} = useOnePress(async () => {
    // The sheet stays mounted while hidden, so the message can be undefined here. The check also
    // lets the lines below read its fields.
    if (!message) return;
    Keyboard.dismiss();
    // Stops before the request and leaves the sheet open, so the student can go on writing.
    if (!text) return Toast.show({text: '回复的内容不能为空', position: 'top'});
    // The roles turn round: whoever sent the message becomes the target, and what he wrote becomes
    // the comment that is answered. The remaining fields go back unchanged and tie the reply to
    // the same place.
    const {sendUser: targetUserID, replyContent: commentContent, commentID, type, fk, fkSub} = message;
    // If this fails, the lines below do not run: no success is shown, and the sheet stays open
    // with its text for another try.
    await messageCenterApi.replyComment({targetUserID, commentContent, replyContent: toShortNames(text), commentID, device: 2, type, fk, fkSub});
    Toast.show({text: '回复成功', position: 'top', type: 'success'});
    onSent();
  });
  return (
    <Mask visible={message !== undefined} width="100%" childrenStyle={[styles.sheet, {paddingBottom: 15 + room}]} handleToggleVisible={close} moreProps={{label: '回复', backdropOpacity: 0.5}}>
      <NoScaleTextInput
        multiline
        autoFocus
        aria-label="回复内容"
        placeholder={message && `回复：${nameOf(message)}`}
        value={text}
        onChangeText={setText}
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={press}
        style={styles.input}
      />
      <Touchable disabled={isBusy} style={styles.send} onPress={press}>
        <Text style={styles.sendText}>发送</Text>
      </Touchable>
    </Mask>
  );
}

/**
 * The sheet's padding is the same on all sides here; ReplySheet replaces the lower one with 15
 * plus the room at the foot of the screen, so it has to come later in the style array.
 */
const useStyles = createStyles({
  list: {paddingVertical: 10},
  message: {gap: 10, marginBottom: 10, padding: 15, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  face: {width: 38, height: 38, marginLeft: 0, borderRadius: 19},
  who: {flex: 1},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  quiet: {fontSize: 11, lineHeight: 16, color: shades.quietText},
  reply: {fontSize: 13, color: shades.accentText},
  text: {fontSize: 15, lineHeight: 23, color: shades.text},
  quote: {flexDirection: 'row', gap: 10, paddingLeft: 10, borderLeftWidth: 2, borderColor: shades.border},
  quoted: {flex: 1, fontSize: 13, lineHeight: 20, color: shades.softText},
  picture: {width: 52, height: 52, borderRadius: 6},
  related: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10, borderRadius: 8, backgroundColor: shades.inset},
  icon: {fontSize: 18, color: shades.accentText},
  relatedText: {flex: 1, fontSize: 12, lineHeight: 18, color: shades.softText},
  sheet: {padding: 15, backgroundColor: shades.surface},
  input: {height: 96, padding: 12, borderRadius: 10, fontSize: 15, lineHeight: 22, textAlignVertical: 'top', color: shades.text, backgroundColor: shades.inset},
  send: {alignSelf: 'flex-end', marginTop: 12, paddingHorizontal: 22, borderRadius: 17, backgroundColor: shades.accent},
  sendText: {fontSize: 14, lineHeight: 34, fontWeight: '500', color: 'white'},
});
