/*
 * Lists the student's coming lives as cards and opens one on a tap. The request is made by the
 * caller, who passes its whole state in, so an empty or unfinished result can be handed on to
 * LoadState. Each card follows the clock for itself and changes its badge when its live begins.
 */
import {FlatList, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import Icon from '../../../components/Icon';
import {ListEndFooter} from '../../../components/ListEndFooter';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import {WholePicture} from '../../../components/WholePicture';
import {useClock} from '../../../hooks/useClock';
import type {Read} from '../../../hooks/useRequest';
import {useTapGate} from '../../../hooks/useTapGate';
import {goLive} from '../../../navigation';
import type {OwnLive} from '../../../services/liveApi';
import {readTime} from '../../../utils/dates/serverTime';

/** The student's lives to come. */
export function LivePrevueList({lives}: {lives: Read<OwnLive[]>}) {
  const styles = useStyles();
  // One gate for the whole list: taps on different cards pass through it too, not just repeated
  // taps on one.
  const open = useTapGate((live: OwnLive) => goLive(live), 2000);
  // Covers both missing data and an empty array; below this point there is at least one live.
  if (!lives.data?.length) {
    return (
      <LoadState {...lives}>
        <EmptyTip text="最近暂无直播课" />
      </LoadState>
    );
  }
  // The index makes the key unique even when two entries have the same mediaId.
  return (
    <FlatList
      data={lives.data}
      keyExtractor={({mediaId}, index) => `${mediaId} ${index}`}
      contentContainerStyle={styles.list}
      renderItem={({item}) => (
        <Boundary of={item}>
          <LivePrevueItem item={item} click={open} />
        </Boundary>
      )}
      ListFooterComponent={ListEndFooter}
    />
  );
}

function LivePrevueItem({item, click}: {item: OwnLive; click: (item: OwnLive) => void}) {
  const styles = useStyles();
  // A number of milliseconds, so that it can be compared with the clock directly.
  const start = readTime(item.start_time).valueOf();
  // The exact starting moment already counts as on air. The comparison is negated on purpose of
  // its edge: if start is NaN, "less than" is false, and the card shows 正在直播.
  const isOnAir = !(useClock(start) < start);
  return (
    <Card style={styles.card} onPress={() => click(item)}>
      <WholePicture uri={item.picture}>
        <View style={[styles.badge, isOnAir && styles.onAir]}>
          {isOnAir && <Icon type="Ionicons" name="radio-outline" style={styles.sign} />}
          <Text style={styles.word}>{isOnAir ? '正在直播' : '尚未开始'}</Text>
        </View>
      </WholePicture>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.title}>
          {item.lessonTitle}
        </Text>
        <Text style={styles.teacher}>{`讲师: ${item.nickname ?? ''}`}</Text>
      </View>
    </Card>
  );
}

/**
 * The badge is placed absolutely over the picture's corner, and onAir follows it in the style
 * array to replace its dark background. flexGrow lets the content fill the screen when there are
 * few cards.
 */
const useStyles = createStyles({
  list: {flexGrow: 1, gap: 14, padding: 15},
  card: {overflow: 'hidden', padding: 0},
  badge: {position: 'absolute', top: 10, right: 10, flexDirection: 'row', alignItems: 'center', gap: 4, height: 24, paddingHorizontal: 10, borderRadius: 12, backgroundColor: '#000000A6'},
  onAir: {backgroundColor: '#C2500A'},
  sign: {fontSize: 14, color: 'white'},
  word: {fontSize: 12, color: 'white'},
  facts: {gap: 4, padding: 14},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  teacher: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
