/*
 * Opens a sheet for one conversation and pins or unpins it. A tap closes the sheet at once and the
 * request runs on behind it. Only after it succeeds are the stored list, the listeners to the pin
 * event and the owner of the menu told, in this order.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import {useAppDispatch, useStateNow} from '../../../hooks/useApp';
import type {ConversationEntry} from '../../../models/app/types';
import {imMessageApi} from '../../../services/imApi';
import {emit} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {partnerOf} from './conversation';

/** Pins a conversation to the top of the list, or takes it from there. A refusal changes nothing. */
async function requestSetConversationTop(entry: ConversationEntry): Promise<0 | 1> {
  // Anything but 1, a missing flag too, counts as not pinned and asks for 1.
  const isTop = entry.isTop === 1 ? 0 : 1;
  // A groupID takes precedence; otherwise the userID, which may be a text, goes out as a number:
  // '7' becomes 7.
  const who = entry.groupID
    ? ({setType: 'group', friendId: null, groupId: entry.groupID} as const)
    : ({setType: 'friend', friendId: parseInt(String(entry.userID), 10)} as const);
  await imMessageApi.postSetConversationTop({isTop, ...who});
  return isTop;
}

interface Props {
  /** The conversation whose menu is open. */
  entry: ConversationEntry | null;
  onClose: () => void;
  onMoved: () => void;
}

/** What can be done with a conversation without opening it. */
export function ConversationMenu({entry, onClose, onMoved}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const stateNow = useStateNow();
  // Remembers the conversation while the sheet fades out and entry is already null; otherwise the
  // name would vanish from the caption too early.
  const [last, setLast] = useState(entry);
  // Set during rendering; the comparison with last keeps this from looping.
  if (entry && entry !== last) setLast(entry);

  const pin = async (pinned: ConversationEntry) => {
    const isTop = await requestSetConversationTop(pinned);
    // Read after the answer, so that changes which came in meanwhile are kept. Comparing through
    // partnerOf lets 7 and '7' be the same partner.
    const list = stateNow().app.conversationList.map((each) => (partnerOf(each) === partnerOf(pinned) ? {...each, isTop} : each));
    dispatch({type: 'app/setConversationList', payload: list});
    emit('onConversationPinned', isTop ? pinned : 'unpin');
    onMoved();
  };
  const press = () => {
    onClose();
    // This is the entry of the current render, so it outlives onClose; once it is null, a further
    // tap asks for nothing.
    if (entry) pin(entry).catch(harmless);
  };
  return (
    <Sheet isVisible={entry !== null} label="会话菜单" animation="fade" backdropOpacity={0.6} style={styles.sheet} onBackdropPress={onClose}>
      <View style={[styles.panel, {paddingBottom: bottom}]}>
        <Text numberOfLines={1} style={styles.caption}>{`与 "${last?.showName ?? ''}" 的对话`}</Text>
        <DialogButton text={last?.isTop === 1 ? '取消置顶' : '设为置顶'} style={styles.action} textStyle={styles.actionText} onPress={press} />
        <DialogButton text="返回" style={styles.action} textStyle={styles.backText} onPress={onClose} />
      </View>
    </Sheet>
  );
}

const useStyles = createStyles({
  sheet: {justifyContent: 'flex-end', margin: 0},
  panel: {borderTopLeftRadius: 13, borderTopRightRadius: 13, backgroundColor: shades.surface},
  caption: {paddingVertical: 14, paddingHorizontal: 24, fontSize: 12, textAlign: 'center', color: shades.quietText},
  action: {height: 58, borderTopWidth: 1, borderColor: shades.line},
  actionText: {fontSize: 17, color: shades.text},
  backText: {fontSize: 17, color: shades.quietText},
});
