/*
 * Lists a course's held lessons under chapter headings, with progress figures and a filter by kind
 * where the course has kinds. The request's answer is flattened into rows of known height and
 * place, and those drive the list, the sticky headings, the marked chapter and the jump to the new
 * lesson. Choosing a kind changes the request's dependencies and so reads the lessons again.
 * Opening a lesson merges it with the course's parameters.
 */
import {useEffect, useRef, useState} from 'react';
import {FlatList, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {HeaderButton} from '../../components/HeaderButton';
import Linkage from '../../components/linkage';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {orNone} from '../../hooks/useFailure';
import {useFresh} from '../../hooks/useFresh';
import {useLastShown} from '../../hooks/useLastShown';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {LiveShow} from '../../host/LiveShow';
import ImageRes from '../../image/ImageRes';
import {goLive} from '../../navigation';
import {liveRecordApi, type LiveRecordLesson, type LiveRecordLessonList} from '../../services/liveRecordApi';
import {harmless} from '../../utils/harmless';
import {ALL, lessonKinds} from './lessonKinds';
import {LiveRecordLessonItem} from './ofCourse/LiveRecordLessonItem';
import {offsetOfNew, percent, rowsOf, type Row} from './ofCourse/rows';
import type {LiveCourseParams} from './params';

/** The lessons of a live course that have been held, chapter by chapter, and what the student has seen of them. */
export default function LiveCourse() {
  const params = useParams<'LiveCourse'>();
  // The key mounts everything afresh for another course, so its kind, marked chapter and scroll
  // position do not carry over.
  return <Lessons key={params.courseID} params={params} />;
}

function Lessons({params}: {params: Partial<LiveCourseParams>}) {
  const styles = useStyles();
  const {courseID: id = 0, title, picture, isMustLearn: hasKinds} = params;
  // `||` turns a missing value and 0 alike into 1; the next line does the same.
  const classroomType = params.classroomType || 1;
  const classroomID = params.classroomID || 1;
  const [kind, setKind] = useState(ALL);
  // A course without kinds has no filter bar, so it asks for all lessons whatever `kind` holds.
  const isMustLearn = hasKinds ? kind : ALL;

  const read = useRequest(
    () => liveRecordApi.getLiveRecordLessonList({id, isMustLearn, classroomType, classroomID}).catch(orNone),
    [id, isMustLearn, classroomType, classroomID],
    {quietLater: true},
  );
  useFresh(read.reload);
  const shown = useLastShown(read);
  // Each row carries its own `length` and `offset`, which `getItemLayout` passes on so the list
  // can jump to rows not yet drawn. The heights actually rendered must match them, or jumps and
  // the marked chapter go astray.
  const rows = rowsOf(shown?.list);

  const list = useRef<FlatList<Row>>(null);
  // The chapter at the top of the view: the first row that ends below the scroll position. With
  // rows of 40 and 60, a position of 45 passes the first, which ends at 40, and picks the second,
  // which ends at 100. With no such row it is 0.
  const [section, setSection] = useState(0);
  // Who comes back to the same new lesson finds the list where he has left it, also when others have learned meanwhile.
  const offset = read.loading ? undefined : offsetOfNew(rows);
  // Without a new lesson, or while loading, the list stays where it is. The timer puts the scroll
  // after the current work, and clearing it drops a jump whose offset is outdated or whose list
  // has gone.
  useEffect(() => {
    if (offset === undefined) return;
    const timer = setTimeout(() => list.current?.scrollToOffset({offset, animated: true}));
    return () => clearTimeout(timer);
  }, [offset]);

  const open = (lesson: LiveRecordLesson) => {
    // The lesson's fields win over the course's of the same name. Its title moves to
    // `lessonTitle`, and `title` is cleared last so that neither of the two titles remains under
    // that name.
    const item = {...params, ...lesson, lessonTitle: lesson.title, title: undefined};
    void goLive(item);
  };
  // The host may not offer this function; the optional call then gives undefined, and
  // `Promise.resolve` makes a value to which `catch` can still be attached.
  const download = () => void Promise.resolve(LiveShow.openLiveVideoOrPdfDownload?.({courseImg: picture, courseId: String(id), type: 'live'})).catch(harmless);
  // The rows of another kind have other offsets, so the list returns to its top at once, without
  // animation.
  const choose = (value: number) => {
    setKind(value);
    list.current?.scrollToOffset({offset: 0, animated: false});
  };

  return (
    <Page isFixed title={title} action={<HeaderButton label="下载" onPress={download} />}>
      {Boolean(hasKinds) && (
        <View style={styles.bar}>
          <View style={styles.filter}>
            <Linkage align="left" dataList={[{value: kind, list: lessonKinds}]} updateData={([column]) => choose(column?.value ?? ALL)} />
          </View>
          {shown && <Text style={styles.progress}>{progressText(kind, shown)}</Text>}
        </View>
      )}
      {rows.length ? (
        <FlatList
          ref={list}
          data={rows}
          showsVerticalScrollIndicator={false}
          keyExtractor={({key}) => key}
          getItemLayout={(_, index) => ({length: rows[index]?.length ?? 0, offset: rows[index]?.offset ?? 0, index})}
          stickyHeaderIndices={rows.flatMap(({chapter}, index) => (chapter === undefined ? [] : [index]))}
          scrollEventThrottle={50}
          onScroll={({nativeEvent: {contentOffset}}) =>
            setSection(rows.find(({offset, length}) => offset + length > contentOffset.y)?.section ?? 0)
          }
          renderItem={({item}) =>
            item.lesson ? (
              <Boundary of={item.lesson}>
                <LiveRecordLessonItem item={item.lesson} click={open} />
              </Boundary>
            ) : (
              <Text numberOfLines={1} style={[styles.chapter, {height: item.length, lineHeight: item.length}, item.section === section && styles.current]}>
                {item.chapter}
              </Text>
            )
          }
        />
      ) : (
        <LoadState {...read}>
          <EmptyTip img={ImageRes.sorry} text="抱歉，暂无直播回放" />
        </LoadState>
      )}
    </Page>
  );
}

/**
 * Shows both figures for all lessons, otherwise only the one for the chosen kind: 0 is the
 * optional lessons, any other value the required ones.
 */
function progressText(kind: number, {selectLearnProgress, mustLearnProgress}: LiveRecordLessonList): string {
  const optional = `选学课 ${percent(selectLearnProgress)}%`;
  const required = `必学课${percent(mustLearnProgress)}%`;
  if (kind === ALL) return `${optional} | ${required}`;
  return kind === 0 ? optional : required;
}

/**
 * Chapter headings stick while lessons pass beneath them, so both heading styles need an opaque
 * background.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', alignItems: 'center', backgroundColor: shades.surface},
  filter: {flex: 1},
  progress: {paddingRight: 16, fontSize: 12, color: shades.quietText},
  chapter: {paddingHorizontal: 16, fontSize: 14, fontWeight: '600', color: shades.text, backgroundColor: shades.page},
  current: {color: shades.accentText, backgroundColor: shades.paleAccent},
});
