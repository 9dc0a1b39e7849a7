/*
 * Fetches the notice of a class and shows it in a dialog whose confirm button stays locked for a
 * countdown. The outer component asks for the data and renders nothing until there is some. The
 * inner one mounts only then, so its countdown starts when the notice appears and not when the
 * request is sent. The links to the notice pages work during the countdown too.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useClock} from '../../../hooks/useClock';
import {useRequest} from '../../../hooks/useRequest';
import {classApi} from '../../../services/classApi';
import type {ClassBulletin} from '../../../services/classRecords';
import {openClassPage} from './openClassPage';

/** The notice that every student of the class reads when he comes in. */
export function BulletinModal({classID}: {classID: number | string}) {
  const notice = useRequest(() => classApi.getNewsDialog({id: classID}), [classID], {quiet: true});
  return notice.data ? <Bulletin notice={notice.data} path={`/i/v2/study/class/${classID}/news`} /> : null;
}

function Bulletin({notice, path}: {notice: ClassBulletin; path: string}) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  // Date.now is passed uncalled, so React runs it once on mount. Later renders keep the same
  // start, without which the countdown would never end.
  const [openedAt] = useState(Date.now);
  // showTime is in seconds. A missing, zero or negative value still gives one second: 0 becomes
  // 1000 ms, 5 becomes 5000 ms.
  const readableUntil = openedAt + Math.max(1, notice.showTime || 0) * 1000;
  // Rounded up, so 4.2 seconds left read "5s" and the button opens only when the time has fully
  // run out. From then on the value is 0 or less, which the button tests with left > 0.
  const left = Math.ceil((readableUntil - useClock(readableUntil)) / 1000);
  // Closes the dialog before leaving, so that it doesn't stand over the page or wait there on the
  // way back.
  const open = (page: string) => {
    setOpen(false);
    openClassPage(page);
  };
  return (
    <Dialog visible={isOpen} label="班级公告" backdropOpacity={0.8} style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" style={styles.heading}>
          班级公告
        </Text>
        <Text role="link" style={styles.link} onPress={() => open(path)}>
          更多&gt;&gt;
        </Text>
      </View>
      <Text style={styles.title}>{notice.title}</Text>
      <View style={styles.row}>
        <Text style={styles.quiet}>{`Pelimor老师\u00a0\u00a0\u00a0\u00a0${notice.createdAt ?? ''}`}</Text>
        <Text style={styles.quiet}>{`${notice.readNumber ?? 0}人已阅`}</Text>
      </View>
      <Text numberOfLines={5} style={styles.content}>
        {notice.content}
      </Text>
      <Text role="link" style={[styles.link, styles.details]} onPress={() => open(`${path}/${notice.id}`)}>
        查看详情&gt;&gt;
      </Text>
      <Touchable disabled={left > 0} style={[styles.button, left > 0 && styles.waiting]} onPress={() => setOpen(false)}>
        <Text style={[styles.label, left > 0 && styles.waitingLabel]}>{left > 0 ? `${left}s` : '我知道了'}</Text>
      </Touchable>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {gap: 10, width: 310, padding: 20},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  heading: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  link: {fontSize: 13, lineHeight: 20, color: shades.accentText},
  details: {alignSelf: 'flex-end'},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  quiet: {flexShrink: 1, fontSize: 11, lineHeight: 16, color: shades.quietText},
  content: {fontSize: 14, lineHeight: 22, color: shades.softText},
  button: {alignItems: 'center', justifyContent: 'center', height: 42, marginTop: 6, borderRadius: 21, backgroundColor: shades.accent},
  waiting: {backgroundColor: shades.inset},
  label: {fontSize: 15, fontWeight: '500', color: 'white'},
  waitingLabel: {color: shades.quietText},
});
