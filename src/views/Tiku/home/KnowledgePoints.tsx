/*
 * Lists the knowledge points of a subject on the home page, under a heading that says whether they
 * are weak or recommended ones. What shows follows from the page of data: without one a loading
 * text or a retry, with an empty one a short notice, otherwise the points and an end line. A page
 * already there stays visible during a reload.
 */
import {StyleSheet, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {navigate} from '../../../navigation';
import {openIfBought} from '../../../shared/study/access';
import {KnowledgeItem} from '../components/tikuComponents';
import {practiceOf} from '../practice';
import type {Shown} from './shown';

/**
 * The page type that means recommended points; a page of another type counts as weak ones.
 */
const RECOMMENDED = 1;

/** What the student should revise: own weak points, or those that matter most. */
export function KnowledgePoints({subjectID, categoryID, access, info, isLoading, reload}: Shown) {
  const styles = useStyles();
  const page = info?.knowData;
  // Without a page this is false, so the heading says recommended until the data has come.
  const isWeak = page !== undefined && page.type !== RECOMMENDED;
  const points = page?.list ?? [];
  // The navigation is handed over as a callback, so openIfBought decides whether the questions
  // open.
  const practise = (id: number) =>
    openIfBought({access, subjectID, categoryID}, () => navigate('DoQuestion', practiceOf({entry: 'Knowledge', id, subjectID})));

  return (
    <View>
      <Text role="heading" style={styles.title}>
        {isWeak ? '薄弱知识点' : '推荐知识点'}
      </Text>
      {!page && isLoading && <Text style={styles.empty}>正在加载...</Text>}
      {!page && !isLoading && (
        <Touchable onPress={reload}>
          <Text style={styles.empty}>加载失败，点击重试</Text>
        </Touchable>
      )}
      {page && points.length === 0 && <Text style={styles.empty}>暂无{isWeak ? '薄弱' : '推荐'}知识点</Text>}
      {points.map((point) => (
        <Boundary key={point.id} of={point}>
          <KnowledgeItem scene="tkIndexPage" data={point} redirect={practise} style={styles.point} />
        </Boundary>
      ))}
      {points.length > 0 && (
        <View style={styles.end}>
          <View style={styles.line} />
          <Text style={styles.endText}>已无更多知识点</Text>
          <View style={styles.line} />
        </View>
      )}
    </View>
  );
}

/**
 * In empty, lineHeight equals height, which centres its single line.
 */
const useStyles = createStyles({
  title: {marginBottom: 5, paddingHorizontal: 15, fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  point: {backgroundColor: shades.panel},
  empty: {height: 60, marginTop: 20, fontSize: 14, lineHeight: 60, textAlign: 'center', color: shades.quietText},
  end: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, paddingVertical: 16},
  endText: {fontSize: 12, color: '#999999'},
  line: {width: 32, height: StyleSheet.hairlineWidth, backgroundColor: '#999999'},
});
