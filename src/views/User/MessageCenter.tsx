/*
 * Shows replies and notices as two pages under tabs in the header, with a badge for unread
 * notices. The tabs and the pager share one index, so a tap and a swipe lead to the same state.
 * The badge is the school's count less what was read since, and the notice list reports its
 * readings through callbacks. Marking all as read goes the other way, through a ref into the list.
 */
import {useEffect, useRef, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {Pager} from '../../components/Pager/Pager';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useOnePress} from '../../hooks/useOnePress';
import {useRequest} from '../../hooks/useRequest';
import ImageRes from '../../image/ImageRes';
import {messageCenterApi} from '../../services/messageCenterApi';
import {harmless} from '../../utils/harmless';
import {NoticeList, type NoticeListHandle} from './inbox/NoticeList';
import {ReplyList} from './inbox/ReplyList';

/**
 * The position carries meaning: index 0 is the replies and index 1 the notices, for the badge, the
 * header's action and the pager alike.
 */
const tabNames = ['回复', '通知'];

/** The school's inbox: answers to what the student wrote, and its notices. */
export default function MessageCenter() {
  const styles = useStyles();
  const [tabIndex, setTabIndex] = useState(0);
  // Null until the notice list is mounted; the optional call in markAll then does nothing.
  const notices = useRef<NoticeListHandle>(null);
  const unread = useRequest(() => messageCenterApi.unreadMsgNum(), [], {quiet: true});
  /** Read since the school has counted. */
  const [read, setRead] = useState(0);
  // With 5 counted and 2 read since, 3 remain. Before the count arrives it is 0 and no badge
  // shows.
  const sysMsgNum = (unread.data?.sysMsgNum ?? 0) - read;

  // Whoever opens the inbox has seen the answers.
  useEffect(() => void messageCenterApi.readAllMsg({messageType: 2}).catch(harmless), []);
  const markAll = useOnePress(() => notices.current?.allRead());
  const refresh = async () => {
    // A new count already leaves out what was read, so the local number starts again. After a
    // failed reload the old count stays, and resetting would bring read notices back into the
    // badge.
    if (await unread.reload()) setRead(0);
  };

  const tabs = () => (
    <View role="tablist" style={styles.tabs}>
      {tabNames.map((name, index) => (
        <Touchable key={name} role="tab" aria-selected={index === tabIndex} style={styles.tab} onPress={() => setTabIndex(index)}>
          <Text style={[styles.name, index === tabIndex && styles.chosen]}>{name}</Text>
          {index === 1 && sysMsgNum > 0 && <Text style={styles.badge}>{sysMsgNum}</Text>}
        </Touchable>
      ))}
    </View>
  );
  // Offered from two unread notices on; for a single one the badge shows but this doesn't.
  const allRead = tabIndex === 1 && sysMsgNum > 1 && (
    <Touchable style={styles.allRead} onPress={markAll.press}>
      <Image source={ImageRes.read_all} style={styles.icon} />
      <Text style={styles.allReadText}>全部已读</Text>
    </Touchable>
  );
  return (
    <Page isFixed action={allRead} header={{middleComponent: tabs}}>
      <Pager
        count={tabNames.length}
        index={tabIndex}
        onChange={setTabIndex}
        renderPage={(index) =>
          index === 0 ? (
            <ReplyList />
          ) : (
            <NoticeList ref={notices} changeMsg={() => setRead(unread.data?.sysMsgNum ?? 0)} comMsgNum={() => setRead((all) => all + 1)} refresh={refresh} />
          )
        }
      />
    </Page>
  );
}

/**
 * The badge is absolute, so its coming and going doesn't shift the tabs.
 */
const useStyles = createStyles({
  tabs: {flexDirection: 'row', gap: 28},
  tab: {justifyContent: 'center', height: 44},
  name: {fontSize: 16, color: shades.quietText},
  chosen: {fontWeight: '600', color: shades.text},
  badge: {
    position: 'absolute',
    top: 6,
    left: 30,
    minWidth: 15,
    paddingHorizontal: 4,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 15,
    textAlign: 'center',
    color: 'white',
    backgroundColor: '#D93A3A',
  },
  allRead: {flexDirection: 'row', alignItems: 'center', gap: 2, height: '100%', paddingRight: 10},
  icon: {width: 18, height: 18},
  allReadText: {fontSize: 12, color: shades.quietText},
});
