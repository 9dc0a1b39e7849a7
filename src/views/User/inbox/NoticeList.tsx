/*
 * Lists the school's notices in pages, marks them as read and opens what they point to. A tap does
 * two things side by side: it reports the notice as read and it opens the target by the notice's
 * type. What was read here is kept beside the loaded list, so a card changes without a reload. The
 * parent is told through callbacks and can mark everything as read through the ref.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {PagedList} from '../../../components/PagedList';
import {shades} from '../../../components/shades';
import {usePagedList} from '../../../hooks/usePagedList';
import {useToday} from '../../../hooks/useToday';
import {AppSet, CacheMode} from '../../../host/AppSet';
import {goLive, goWebview, navigate} from '../../../navigation';
import {messageCenterApi, type SystemNotice} from '../../../services/messageCenterApi';
import {comTime} from '../../../utils/dates/dateUtils';
import {Toast} from '../../../utils/Toast';
import {aloud, onError, pageSize} from './pages';

/**
 * The promise lasts until the list has been loaded again, or until the school's refusal has been
 * shown.
 */
export interface NoticeListHandle {
  allRead: () => Promise<void>;
}
/**
 * The callbacks are optional and the list works without them. They let a parent keep its own count
 * of unread notices in step.
 */
interface Props {
  /** Every notice has been read. */
  changeMsg?: () => void;
  /** One more has been read. */
  comMsgNum?: () => void;
  /** The list is asked for anew. */
  refresh?: () => Promise<void>;
  ref?: Ref<NoticeListHandle>;
}

/** The school's notices. A tap marks one as read and opens what it speaks of. */
export function NoticeList({changeMsg, comMsgNum, refresh, ref}: Props) {
  const styles = useStyles();
  const list = usePagedList((page) => messageCenterApi.systemMsgs({page, pageSize}), [], {onError});
  // Two records of the same ids. The ref is up to date at once, so it can stop a second answer
  // that comes before the next render; the state is a copy of it that makes the cards draw again.
  const [read, setRead] = useState<number[]>([]);
  const counted = useRef(new Set<number>());

  // The school is asked first. If it refuses, the failure is shown and nothing else happens, so
  // neither the parent's count nor the list claims something untrue. After success the parent is
  // told before the reload, and need not wait for it.
  useImperativeHandle(ref, () => ({
    async allRead() {
      try {
        await messageCenterApi.readAllMsg({messageType: 1});
      } catch (failure) {
        return Toast.showError(failure, 'top');
      }
      Toast.show({text: '已全部标记为已读', position: 'top', type: 'success'});
      changeMsg?.();
      await list.reload();
    },
  }));

  // Runs after the school has accepted the report. Notices that were loaded as read are left out
  // as well, or opening an old one would lower the parent's count again.
  const markRead = ({id, isRead}: SystemNotice) => {
    // A double tap reads one notice once.
    if (isRead === 1 || counted.current.has(id)) return;
    counted.current.add(id);
    setRead([...counted.current]);
    comMsgNum?.();
  };
  // Opening does not wait for the report, so a slow network holds nobody up. If the report fails,
  // the card simply stays unread and a later tap tries again.
  const open = (notice: SystemNotice) => {
    messageCenterApi.readOneSysMsg({id: notice.id}).then(
      () => markRead(notice),
      () => undefined,
    );
    openNotice(notice);
  };
  return (
    <PagedList
      list={aloud(list, refresh)}
      empty="暂时还没有消息哦！"
      hasEndNote
      contentContainerStyle={styles.list}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <NoticeCard notice={item} isRead={item.isRead === 1 || read.includes(item.id)} onPress={() => open(item)} />}
    />
  );
}

/**
 * Also the link text of a notice whose type has no entry in kinds. That fits openNotice, which
 * treats such a type as a live lesson.
 */
const live = '点击此处，进入直播间学习~';
const more = '更多详情，点击查看~';
type Kind = {title: string; icon: IconProps['name']; colours: readonly [string, string]; link: string};
const lesson = {icon: 'videocam', colours: [shades.accent, '#2B5BD0'], link: live} as const;
/**
 * Gives a card its coloured head and its link text. A type that is not listed gets no head, but
 * its content and link are still shown. A new type needs an entry here and, unless it leads to a
 * live lesson, a branch in openNotice.
 */
const kinds: Record<number, Kind | undefined> = {
  1: {title: '开课提醒', ...lesson},
  2: {title: '上课提醒', ...lesson},
  3: {title: '预约&报名提醒', icon: 'alarm', colours: ['#7B5BD6', '#5B3FB0'], link: live},
  4: {title: '活动提醒', icon: 'gift', colours: ['#C54A1F', '#B53E16'], link: more},
  5: {title: '系统通知', icon: 'notifications', colours: ['#1B7F67', '#146350'], link: more},
  6: {title: '学习报告', icon: 'stats-chart', colours: ['#A06A00', '#7A5000'], link: more},
};

/**
 * The meaning of resource depends on the type: an address for 4, the id of a notice's details for
 * 5, and a media id for 1, 2, 3 and unlisted types. Type 6 ignores it and uses date_type, 0 if
 * missing; where the host offers no goLearnReport, nothing opens.
 */
function openNotice({type, resource, date_type = 0}: SystemNotice) {
  if (type === 4) void goWebview({url: String(resource)});
  else if (type === 5) navigate('SystemDetails', {id: resource});
  else if (type === 6) void AppSet.goLearnReport?.(date_type, 0, CacheMode.NO_CACHE);
  else void goLive({mediaId: resource});
}

function NoticeCard({notice, isRead, onPress}: {notice: SystemNotice; isRead: boolean; onPress: () => void}) {
  const styles = useStyles();
  // The head cuts month and day out of the text by position: "2027-01-08 10:00" gives 01月08日. This
  // relies on a year of four digits and months and days of two. The empty default keeps slice from
  // failing when the time is missing.
  const {type, createdAt = '', content} = notice;
  const kind = kinds[type];
  return (
    <View>
      <Text style={styles.time}>{comTime(createdAt, useToday())}</Text>
      <Card style={styles.card} onPress={onPress}>
        {kind && (
          <LinearGradient colors={kind.colours} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.head}>
            <Icon type="Ionicons" name={kind.icon as 'gift'} style={styles.icon} />
            <Text style={styles.title}>{kind.title}</Text>
            <Text style={styles.date}>{`${createdAt.slice(5, 7)}月${createdAt.slice(8, 10)}日`}</Text>
          </LinearGradient>
        )}
        <View style={styles.body}>
          <Text style={styles.content}>{content}</Text>
          <View style={styles.foot}>
            <Text style={styles.link}>{kind?.link ?? live}</Text>
            {!isRead && <View style={styles.dot} />}
            <Text style={styles.state}>{isRead ? '已读' : '未读'}</Text>
          </View>
        </View>
      </Card>
    </View>
  );
}

/**
 * The card has no padding of its own, so that the coloured head reaches its edges; head and body
 * bring their own. overflow cuts the head to the card's outline.
 */
const useStyles = createStyles({
  list: {gap: 14, padding: 15},
  time: {marginBottom: 8, fontSize: 12, lineHeight: 17, textAlign: 'center', color: shades.quietText},
  card: {overflow: 'hidden', padding: 0},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingHorizontal: 14},
  icon: {fontSize: 22, color: 'white'},
  title: {flex: 1, fontSize: 17, fontWeight: '600', color: 'white'},
  date: {paddingHorizontal: 8, borderRadius: 6, overflow: 'hidden', fontSize: 12, lineHeight: 22, color: 'white', backgroundColor: '#00000040'},
  body: {gap: 12, padding: 14},
  content: {fontSize: 14, lineHeight: 22, color: shades.text},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 5, paddingTop: 10, borderTopWidth: 1, borderColor: shades.line},
  link: {flex: 1, fontSize: 12, lineHeight: 18, color: shades.accentText},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: '#D93A3A'},
  state: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
