/*
 * Shows the messaging tab: a login prompt for visitors, the conversation list for a signed-in
 * student. The list lives in the app store, and this code asks for it by emitting an event instead
 * of fetching it. On each arrival at the tab, useVisits refreshes the parts, asks for the list if
 * it is empty, reports the visit and checks the notification permission. Opening a conversation
 * and marking messages read go to the host through ImShow, whose methods are called optionally, so
 * a host without one of them simply does nothing.
 */
import {useEffect, useEffectEvent, useRef, useState, type ComponentRef} from 'react';
import {Image, Text, View, type ScrollView} from 'react-native';

import {AppReading} from '../../components/AppReading';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {UnLogin} from '../../components/UnLogin';
import {useApp, useAppDispatch, useStateNow} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useBackInApp} from '../../hooks/useFresh';
import {useInFront} from '../../hooks/useInFront';
import {useLastPress} from '../../hooks/useLastPress';
import {useStatusBar} from '../../hooks/useStatusBar';
import {useWebPageClosed} from '../../hooks/useWebPageClosed';
import {ImShow} from '../../host/ImShow';
import ImageRes from '../../image/ImageRes';
import type {ConversationEntry} from '../../models/app/types';
import {navigationHelper} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {imMessageApi} from '../../services/imApi';
import {reportVisit} from '../../services/reportVisit';
import {isIOS} from '../../utils/device/deviceUtils';
import {marginTop} from '../../utils/device/statusBarRoom';
import {emit, useAppEvent} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import {keyOf} from './messaging/conversation';
import {ConversationList} from './messaging/ConversationList';
import {ConversationMenu} from './messaging/ConversationMenu';
import {IMHelpStep} from './messaging/IMHelpStep';
import {TeacherHeader, WorkStatus} from './messaging/TeacherParts';
import {useWorkStatus} from './messaging/useTeacher';

/**
 * The host calls take text ids. A missing id, 0 or an empty one becomes an empty string instead of
 * "undefined" or "0"; 42 becomes "42".
 */
const textOf = (id?: number | string) => (id ? String(id) : '');

/** The tab of the conversations. The host's messaging client owns them: here they are listed, pinned, marked and opened. */
export default function Tim() {
  const styles = useStyles();
  const login = useApp((app) => app.login);
  useStatusBar();
  return (
    <View style={styles.page}>
      {login ? (
        <Conversations />
      ) : (
        <>
          <Text role="heading" style={styles.visitorTitle}>
            消息中心
          </Text>
          <UnLogin gotoLogin={() => navigationHelper.goLoginCheckWithOneKeyLogin({routeName: 'Tim'})} />
        </>
      )}
      <IMHelpStep />
    </View>
  );
}

function Conversations() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Reads the store at the moment of the call, whereas list holds what was there at the last
  // render.
  const stateNow = useStateNow();
  const list = useApp((app) => app.conversationList);
  // imUserInfo is an empty string while there is no profile, so that case is ruled out before a
  // field is read.
  const isTeacher = useApp((app) => app.imUserInfo !== '' && app.imUserInfo.IsTeacher);
  const rows = useRef<ComponentRef<typeof ScrollView>>(null);
  // The entry whose menu is open. Null means that no menu is shown, so closing it is setting null.
  const [menuOf, setMenuOf] = useState<ConversationEntry | null>(null);
  const isEnableNotify = useVisits();
  useWorkStatus();

  const open = (entry: ConversationEntry) => {
    // System entries lead to the assistant list and return here, so the unread count in the store
    // is not touched for them.
    if (entry.type === 'SYS') return void ImShow.openAssistantList?.(textOf(entry.userID), entry.isBlockMessage);
    // A new message may have moved the row since it was drawn.
    const place = stateNow().app.conversationList.findIndex((each) => keyOf(each) === keyOf(entry));
    // The place is looked up before the host is called, by key and not by object identity, since
    // the store may hold a newer object for the same conversation.
    void ImShow.openConversation?.(textOf(entry.userID), textOf(entry.groupID), entry.showName, entry.isShow ?? 1, entry.classType);
    // The action takes an index into the list. findIndex gives -1 for a conversation that has gone
    // meanwhile, and then nothing is dispatched; nor is it for an entry without unread messages.
    if (entry.unreadCount && place >= 0) dispatch({type: 'app/setConversationItemUnreadCount', payload: place});
  };

  return (
    <>
      <Header hasMessages={list.length > 0} />
      {list.length === 0 ? (
        <NoConversations />
      ) : (
        <>
          {!isEnableNotify && (
            <View style={styles.notify}>
              <Text style={styles.notifyText}>开启推送通知，及时查收消息</Text>
              <Touchable style={styles.turnOn} onPress={() => void ImShow.openNotifySetting?.()}>
                <Text style={styles.turnOnText}>开启</Text>
              </Touchable>
            </View>
          )}
          <ConversationList ref={rows} list={list} header={isTeacher && <TeacherHeader />} handleClick={open} showLongPressMenu={setMenuOf} />
        </>
      )}
      <ConversationMenu entry={menuOf} onClose={() => setMenuOf(null)} onMoved={() => rows.current?.scrollTo({y: 0, animated: true})} />
    </>
  );
}

/** The tab goes when the school says that there is nothing in it. As long as it is there, the list is still on its way, or was lost. */
function NoConversations() {
  // An empty list has two meanings. With hasImIcon set, a reading state is shown that can ask for
  // the list again; without it, the tab says plainly that there are no messages.
  const isExpected = useApp((app) => app.hasImIcon);
  if (isExpected) return <AppReading ask={() => emit('onGetConversationList', 'asked again')} />;
  return <EmptyTip text="当前暂无消息" img={ImageRes.no_conversation} />;
}

/** What every visit of the tab begins with. Answers whether the phone may notify. */
function useVisits(): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useInFront();
  const isEmpty = useApp((app) => app.conversationList.length === 0);
  // Starts as true, so the bar that asks for notifications does not flash up before the host has
  // answered. It also stays true if the host has no such method or the call fails.
  const [isEnableNotify, setEnableNotify] = useState(true);

  const getPortInfo = async () => {
    const parts = await imMessageApi.getPartList();
    // Parts are stored from two upwards. A missing answer or list counts as 0, and with fewer than
    // two the store keeps what it had.
    if ((parts?.list?.length ?? 0) >= 2) dispatch({type: 'app/setImPartList', payload: parts});
  };
  const reload = () => void getPortInfo().catch(harmless);
  // Called on arrival at the tab and again when the app comes back to the front. A failure leaves
  // the last known answer in place.
  const askHost = () => void ImShow.isEnableNotify?.().then((mayNotify) => setEnableNotify(Boolean(mayNotify)), harmless);
  useAppEvent('updatePortList', reload);
  useWebPageClosed(reload);
  // He may have allowed the notices in the phone's settings.
  useBackInApp(askHost);

  // An effect event sees the isEmpty of the latest render without being a dependency. Were isEmpty
  // one, the visit would be reported again whenever the list filled or emptied.
  const begin = useEffectEvent(async () => {
    // Taken before the await below, so that the move to Home is tied to the place where the visit
    // began.
    const here = fromHere();
    // Android's host tells so that the messaging account has gone.
    const hasIm = isIOS() ? null : await Storage.getStorageValue('HAS_IM').catch(harmless);
    // The first test is needed because Number(null) is 0: without it, iOS, a failed read and a
    // phone with nothing stored would all be sent Home. A stored "0" passes both tests, the tab's
    // icon is switched off, and the rest of the visit is skipped.
    if (hasIm && Number(hasIm) === 0) {
      here.goMainTabWithName('Home');
      return dispatch({type: 'app/setImIcon', payload: false});
    }
    reload();
    // The list is asked for just when it is empty; otherwise the conversations in the store stay
    // as they are.
    if (isEmpty) emit('onGetConversationList', 'Tim_componentDidFocus_length');
    reportVisit({event_type: 'tab', url_path: 'Tim/', title: '消息'});
    askHost();
  });
  useEffect(() => {
    // Runs on mount and when the focus changes, but acts on gaining it, not on losing it.
    if (isFocused) void begin();
  }, [isFocused]);
  return isEnableNotify;
}

function Header({hasMessages}: {hasMessages: boolean}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // Head teachers get the work status in place of the title, and the contacts button besides.
  const isHeadMaster = useApp((app) => app.imUserInfo !== '' && app.imUserInfo.isHeadMaster);
  const stateNow = useStateNow();

  // The total is set to 0 first, so that the badge need not wait for the host. Then the unread
  // conversations are marked one by one, and the service is told separately.
  const allRead = useLastPress(() => {
    emit('conversationUnreadNum', {num: 0});
    // The list is read at the time of the press. An entry with a userID is marked as a one-to-one
    // chat, the others by their groupID. A host without the method yields undefined, which
    // Promise.all accepts as done.
    const marked = stateNow()
      .app.conversationList.filter(({unreadCount}) => unreadCount)
      .map(({userID, groupID}) => (userID ? ImShow.markC2CMessageAsRead?.(String(userID)) : ImShow.markGroupMessageAsRead?.(textOf(groupID))));
    // What the host could not mark still waits for the student, and counts again.
    Promise.all(marked).catch(() => emit('onGetConversationList', 'not all read'));
    // Does not wait for the host's marking, and a failure here neither asks for the list again nor
    // shows anything to the student.
    imMessageApi.getClearImMsg().catch(harmless);
  }, 500);

  return (
    <View style={styles.header}>
      {isHeadMaster ? (
        <WorkStatus />
      ) : (
        <Text role="heading" style={styles.title}>
          消息
        </Text>
      )}
      <View style={styles.buttons}>
        {isHeadMaster && (
          <Touchable aria-label="通讯录" onPress={() => void ImShow.openContact?.()}>
            <Image source={isDark ? ImageRes.txl_dark : ImageRes.txl} style={styles.icon} />
          </Touchable>
        )}
        {hasMessages && (
          <Touchable aria-label="全部已读" onPress={() => allRead()}>
            <Image source={isDark ? ImageRes.read_all_dark : ImageRes.read_all} style={styles.icon} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The header grows by the room of the status bar and pads by the same amount, which leaves 56 for
 * its content: with a marginTop of 24 it is 80 high, 24 of them padding.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  visitorTitle: {paddingTop: marginTop, fontSize: 17, lineHeight: 48, fontWeight: '600', textAlign: 'center', color: shades.text, backgroundColor: shades.surface},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56 + marginTop, paddingTop: marginTop, backgroundColor: shades.surface},
  title: {paddingLeft: 15, fontSize: 20, fontWeight: '600', color: shades.text},
  buttons: {flexDirection: 'row', gap: 12, paddingRight: 15},
  icon: {width: 32, height: 32},
  notify: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 45, paddingHorizontal: 15, backgroundColor: shades.paleAccent},
  notifyText: {fontSize: 13, color: shades.text},
  turnOn: {paddingHorizontal: 14, borderRadius: 13, backgroundColor: shades.accent},
  turnOnText: {fontSize: 12, lineHeight: 26, color: 'white'},
});
