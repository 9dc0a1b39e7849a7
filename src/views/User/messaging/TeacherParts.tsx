/*
 * Holds the pieces that a teacher sees around the conversations: his own work status, and a header
 * with the search and two counted entries. The status comes from useOwnStatus, the counts and the
 * latest question from the app's state, so both redraw by themselves when these change. Taps leave
 * for the host's own screens or for pages of the school's site.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {ImShow} from '../../../host/ImShow';
import ImageRes from '../../../image/ImageRes';
import {appConfig} from '../../../utils/request/appConfig';
import {Unread} from './ConversationItem';
import {useOwnStatus} from './useTeacher';

/** What a head master is busy with. A tap chooses something else. */
export function WorkStatus() {
  const styles = useStyles();
  const {status, choose} = useOwnStatus();
  // An id of 0 counts as no status, just like a missing one, and brings the invitation to set it.
  const text = status?.id ? status.name : '设置工作状态';
  // The text serves as the key: a new status mounts Arriving afresh, and so its movement plays
  // again. With a fixed key the words would change in place.
  return (
    <Touchable style={styles.status} onPress={choose}>
      {Boolean(status?.image?.url) && <Image source={{uri: status?.image.url}} style={styles.statusPicture} />}
      <Arriving key={text}>
        <Text style={[styles.statusText, !status?.id && styles.unset]}>{`${text}...`}</Text>
      </Arriving>
    </Touchable>
  );
}

/** Comes up from below, so that a change is seen. */
function Arriving({children}: {children: ReactNode}) {
  // The initializer runs once per mount, so later renders go on with the same value instead of
  // starting over.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(progress, {toValue: 1, duration: 400, useNativeDriver: false});
    move.start();
    // Stops the movement if the text is replaced before the 400 ms are over.
    return () => move.stop();
  }, [progress]);
  // Tied to the same progress as the opacity: at 0.5 the text is half visible and 10 below its
  // place.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [20, 0]});
  return <Animated.View style={{opacity: progress, transform: [{translateY}]}}>{children}</Animated.View>;
}

/**
 * Keyed by the status of the latest question. The undefined in the type makes callers reckon with
 * a status that has no word.
 */
const kinds: Record<number, [word: string, colour: string] | undefined> = {1: ['[提问]', '#3F6FE0'], 2: ['[催办]', '#D93A3A'], 3: ['[已答]', '#1E8F57']};
/**
 * The path has to begin with a slash or fit directly behind the base address, as the two are
 * simply joined. On a host without this method a tap does nothing.
 */
const openPage = (path: string) => void ImShow.openWebView?.(appConfig.BASE_URL + path);

/** Above a teacher's conversations: the search, his open questions and what students ask. */
export function TeacherHeader() {
  const styles = useStyles();
  const toDo = useApp((app) => app.teachersToDoCount);
  const questions = useApp((app) => app.studentsQuestions);
  // The second part of the list; while the list is shorter, latest is undefined and the hint is
  // shown in place of a question.
  const latest = useApp((app) => app.partList[1]?.latestMessage);
  // Status 2 or '2' gives '[催办]' in red. A missing status becomes NaN, finds no entry, and the
  // empty array leaves both word and colour undefined.
  const [word, colour] = kinds[Number(latest?.status)] ?? [];
  // Neither badge sets a limit, so 120 open questions read 120 and not '99+'.
  return (
    <View style={styles.header}>
      <Touchable style={styles.search} onPress={() => void ImShow.jumpNativeSearch?.()}>
        <Icon type="Ionicons" name="search" style={styles.quiet} />
        <Text style={styles.quiet}>搜索</Text>
      </Touchable>
      <Touchable style={styles.row} onPress={() => openPage('/i/im/qa/teacher')}>
        <Image source={ImageRes.teacher_Todo} style={styles.icon} />
        <Text style={styles.title}>我的待办</Text>
        <Unread count={toDo} />
      </Touchable>
      <Touchable style={styles.row} onPress={() => openPage('/i/im/qa/notification?type=teacher')}>
        <Image source={ImageRes.student_Qes} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.title}>消息通知</Text>
          <Text numberOfLines={1} style={styles.quiet}>
            {latest?.content ? (
              <>
                {word && <Text style={{color: colour}}>{word}</Text>}
                {latest.content}
              </>
            ) : (
              '学员提的问题都会在这里哦~'
            )}
          </Text>
        </View>
        <Unread count={questions} />
      </Touchable>
    </View>
  );
}

/**
 * The title grows to fill the row, which pushes the badge to the right edge.
 */
const useStyles = createStyles({
  status: {flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%', paddingLeft: 15},
  statusPicture: {width: 30, height: 30},
  statusText: {fontSize: 14, fontWeight: '500', color: shades.text},
  unset: {fontSize: 12, fontWeight: '400', color: shades.quietText},
  header: {borderBottomWidth: 10, borderColor: shades.page, backgroundColor: shades.paper},
  search: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 36, marginHorizontal: 15, marginVertical: 10, borderRadius: 18, backgroundColor: shades.inset},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 68, paddingHorizontal: 15},
  icon: {width: 42, height: 42},
  texts: {flex: 1, gap: 3},
  title: {flexGrow: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  quiet: {fontSize: 12, lineHeight: 17, color: shades.quietText},
});
