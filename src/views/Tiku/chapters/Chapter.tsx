/*
 * Lists the chapters from useChapters and switches between two uses, practising and clearing
 * records. The cards store is shared: each ChapterCard writes its choices there, and the page
 * reads it to know whether anything is chosen. In normal use a press leads to a practice, with a
 * bar for the last one if it can be continued; clean-up mode takes away both that bar and the
 * trial bar.
 */
import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {LoadState} from '../../../components/LoadState';
import {useParams} from '../../../hooks/useParams';
import {navigate, PracticeType} from '../../../navigation';
import type {ContinuePracticeInfo} from '../../../services/tikuRecords';
import {useStore} from '../../../utils/Store';
import {CleanUpPage} from '../components/CleanUpPage';
import {FreeTrialBar} from '../components/FreeTrialBar';
import {TikuEmpty} from '../components/tikuComponents';
import {practiceOf} from '../practice';
import {ChapterCard} from './ChapterCard';
import {ContinueBar} from './ContinueBar';
import {useChapters} from './useChapters';

/** The chapters of a subject or of a curated set: to practise, or to clear section by section. */
export default function Chapter() {
  // The default stands before the spread so that a subject from the route replaces it.
  const params = {subjectID: 0, ...useParams<'Chapter'>()};
  const {subjectID, categoryID, name, niceChapterConfigId} = params;
  const {chapters, cards, isFreeTrial, lastPractice, trial, clean} = useChapters(params);
  const hasChoice = useStore(cards, ({checkedSections}) => checkedSections.length > 0);
  const [isCleanUp, setCleanUp] = useState(false);
  // Also decides the list's bottom padding, so the extra room goes away together with the bar.
  const continued = isCleanUp ? undefined : continuedPractice(lastPractice);

  // In a free trial the pressed chapter or section doesn't count: every press opens the same free
  // practice of the subject. Otherwise the entry and the id go along, with the curated set's id if
  // the route has one.
  const practise = (entry: 'Chapter' | 'Section', id: number) =>
    navigate(
      'DoQuestion',
      isFreeTrial ? practiceOf({entry: 'Free', subjectID, categoryID}) : practiceOf({entry, id, subjectID, niceChapterConfigId}),
    );
  // Clears first and leaves clean-up mode afterwards, then answers CleanUpPage with true.
  const handleClean = () => {
    clean();
    setCleanUp(false);
    return true;
  };
  // Used twice, for the bar and for the page's bottom padding, which is 0 whenever the bar is
  // there.
  const hasTrialBar = isFreeTrial && !isCleanUp;

  return (
    <CleanUpPage
      title={name || '章节练习'}
      tip="确定要删除章节记录？删除以后 答题记录无法恢复"
      isCleanUp={isCleanUp}
      handleCleanUp={setCleanUp}
      hasChoice={hasChoice}
      handleClean={handleClean}
      style={hasTrialBar ? {paddingBottom: 0} : undefined}
    >
      <View style={styles.chapters}>
        <FlatList
          data={chapters.data}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={[styles.list, continued && styles.underBar]}
          ListEmptyComponent={
            <LoadState {...chapters}>
              <TikuEmpty title="暂无章节" subTitle="暂无章节，等待老师给你添加吧.." background="transparent" />
            </LoadState>
          }
          renderItem={({item}) => (
            <Boundary of={item}>
              <ChapterCard scene={isCleanUp ? 'Cleanup' : 'Normal'} data={item} cards={cards} handleDoExercise={practise} />
            </Boundary>
          )}
        />
        {continued && (
          <ContinueBar name={continued.name} onPress={() => navigate('DoQuestion', practiceOf({...continued.practice, subjectID}))} />
        )}
      </View>
      {hasTrialBar && <FreeTrialBar {...trial} clickBuyNow={() => navigate('GoodList', {examId: categoryID || 0})} />}
    </CleanUpPage>
  );
}

/** Only chapters and sections of the subject itself go on from here. */
function continuedPractice({practiceType = 0, practiceID, lastPracticeName: name}: Partial<ContinuePracticeInfo> = {}) {
  // A type without an entry in the table gives undefined, and so does a missing name, so no bar is
  // drawn. The empty default parameter covers the time before the last practice is known.
  const entry = entries[practiceType];
  return entry && name ? {name, practice: {entry, id: practiceID}} : undefined;
}
/**
 * Declared below its reader, which works because the function runs only during a render, after the
 * whole module has been evaluated.
 */
const entries: Record<number, 'Chapter' | 'Section'> = {
  [PracticeType.PracticeChapter]: 'Chapter',
  [PracticeType.PracticeSection]: 'Section',
};

const styles = StyleSheet.create({
  chapters: {flex: 1},
  list: {flexGrow: 1, gap: 12, paddingVertical: 12, paddingHorizontal: 15},
  /** The last chapter stays clear of the bar. */
  underBar: {paddingBottom: 130},
});
