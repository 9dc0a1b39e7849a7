/*
 * Draws the student's replays as course rows and opens one on a tap. Paging is left to the shared
 * PagedList component, which gets the caller's list object unchanged; that object's type is
 * imported as Pages because it has the same name as the component.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {PagedList} from '../../../components/PagedList';
import {shades} from '../../../components/shades';
import type {PagedList as Pages} from '../../../hooks/usePagedList';
import {useTapGate} from '../../../hooks/useTapGate';
import ImageRes from '../../../image/ImageRes';
import {goLive} from '../../../navigation';
import type {OwnLive} from '../../../services/liveApi';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {TimeUtil} from '../../../utils/dates/TimeUtil';

/** The student's replays. */
export function PlaybackList({list}: {list: Pages<OwnLive>}) {
  const styles = useStyles();
  // Made once for the list rather than in each row, so that quick taps on two different replays
  // meet the same gate.
  const open = useTapGate((live: OwnLive) => goLive(live), 2000);
  // The index in the key tells entries with the same mediaId apart. A missing play count is shown
  // as 0播放.
  return (
    <PagedList
      list={list}
      empty="暂无回放视频"
      hasEndNote
      contentContainerStyle={styles.list}
      keyExtractor={({mediaId}, index) => `${mediaId} ${index}`}
      renderItem={({item}) => (
        <CourseRow title={item.lessonTitle} picture={item.picture} badge="回放" onPress={() => open(item)}>
          <View style={styles.row}>
            <Image source={ImageRes.user_default} style={styles.face} />
            <Text style={styles.text}>{item.nickname}</Text>
          </View>
          <Text style={styles.text}>{`${item.number ?? 0}播放丨${TimeUtil.formatTime(item.start_time, 'YYYY-MM-DD HH:mm')}`}</Text>
        </CourseRow>
      )}
    />
  );
}

const useStyles = createStyles({
  list: {paddingTop: 15},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  face: {width: 16, height: 16},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
