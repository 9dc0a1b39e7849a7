/*
 * Lists the weak knowledge points as rows that lead to practice, and below them what there is to
 * study for all the points together. The material is gathered from the points by kind, into up to
 * three lists, and a kind without items is left out. Everything follows from `weakPoints`; nothing
 * is loaded or kept here.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {practisePoint} from '../../../navigation/practisePoint';
import type {KnowledgeRecommendation} from '../../../services/studyPlanApi';
import {stripHtmlTags} from '../../../utils/texts/html';
import {StudyItems} from '../knowledge/StudyItems';
import {Interlude} from './Bubble';

/** What the answers have shown to be weak, and what helps. */
export function Recommended({weakPoints}: {weakPoints: KnowledgeRecommendation[]}) {
  const styles = useStyles();
  // A point without films adds nothing, and the order of the points is kept: two films, none and
  // one make a list of three. Items that occur under two points are not merged.
  const videos = weakPoints.flatMap(({knowledgeVideo}) => knowledgeVideo?.videoList ?? []);
  const lives = weakPoints.flatMap(({knowledgeLiveList}) => knowledgeLiveList ?? []);
  // Here a point has a single object instead of a list; `flatMap` takes a value that is no array
  // as one element, so each point adds one practice or none.
  const practices = weakPoints.flatMap(({knowledgeQuestion}) => knowledgeQuestion ?? []);
  // A row without questions is disabled, since there would be no subject to hand to
  // `practisePoint`. The heading needs an item in just one of the lists. The comparisons with 0
  // matter: a bare length of 0 would be rendered as a number, which React Native does not allow
  // outside a `Text`.
  return (
    <View style={styles.box}>
      <Interlude title="我们发现你对以下知识点掌握的不是很好，给您推荐了一些课程，记得去看哦~" text="我们还会再抽查你的掌握情况哦~" />
      <View style={styles.points}>
        {weakPoints.map(({id, name, knowledgeQuestion}) => (
          <Touchable key={id} disabled={!knowledgeQuestion} style={styles.point} onPress={() => practisePoint(id, knowledgeQuestion?.subjectID)}>
            <View style={styles.dot} />
            <Text numberOfLines={1} style={styles.name}>
              {stripHtmlTags(name)}
            </Text>
          </Touchable>
        ))}
      </View>
      {videos.length + lives.length + practices.length > 0 && (
        <Text role="heading" style={styles.heading}>
          推荐课程
        </Text>
      )}
      {videos.length > 0 && <StudyItems kind="video" title="录播课" items={videos} />}
      {lives.length > 0 && <StudyItems kind="live" title="直播回放" items={lives} />}
      {practices.length > 0 && <StudyItems kind="book" title="练习题" items={practices} />}
    </View>
  );
}

const useStyles = createStyles({
  box: {gap: 12},
  points: {paddingHorizontal: 14, borderRadius: 12, backgroundColor: shades.surface},
  point: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: shades.accent},
  name: {flex: 1, fontSize: 14, color: shades.text},
  heading: {marginTop: 4, fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
});
