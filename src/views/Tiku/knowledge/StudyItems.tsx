/*
 * Draws a card with an icon, a title and one pressable row for each item. Lessons, questions and
 * lives share the same rows, and the item's own fields decide what a row shows. Pressing hands the
 * item to openStudyItem, so the card needs no knowledge of where each sort leads.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {TeacherLine} from '../../../shared/lives/TeacherLine';
import {stripHtmlTags} from '../../../utils/texts/html';
import {openStudyItem, type StudyItem} from './studyItem';

interface Props {
  /**
   * Becomes part of a key in ImageRes: `live` in dark mode gives `live_dark`. A new kind therefore
   * needs both a `_dark` and a `_light` picture there.
   */
  kind: 'video' | 'book' | 'live';
  title: string;
  items: StudyItem[];
  /** Stands at the right of the title. */
  children?: ReactNode;
}

/** What covers a knowledge point: its lessons, its lives or its questions. */
export function StudyItems({kind, title, items, children}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // Rows are keyed by their place, so they are told apart even if two items are alike. The
  // dividing line begins with the second row. A teacher line needs a `liveID` and also a teacher's
  // name or a course note; a recorded lesson without a `liveID` has none, even if it names its
  // teacher.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={ImageRes[`${kind}_${isDark ? 'dark' : 'light'}`]} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
      {items.map((item, place) => (
        <Touchable key={place} style={[styles.row, place > 0 && styles.divided]} onPress={() => openStudyItem(item)}>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.name}>
              {stripHtmlTags(item.name ?? '')}
            </Text>
            <Text style={styles.info}>{item.studyInfo}</Text>
            {item.liveID !== undefined && Boolean(item.teacherName || item.haveCourseNote) && (
              <TeacherLine teacher={item.teacherName} avatar={item.teacherAvatar || ImageRes.user_default2} hasFile={item.haveCourseNote} />
            )}
          </View>
          <Text style={styles.go}>去学习</Text>
          <Image source={ImageRes.arrow_right} style={styles.arrow} />
        </Touchable>
      ))}
    </Card>
  );
}

/**
 * The title takes all the free width, which pushes the children to the right edge.
 */
const useStyles = createStyles({
  card: {paddingVertical: 6},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 42},
  icon: {width: 20, height: 20},
  title: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 56, paddingVertical: 10},
  divided: {borderTopWidth: 1, borderColor: shades.line},
  texts: {flex: 1, gap: 4, marginRight: 12},
  name: {fontSize: 14, lineHeight: 20, color: shades.text},
  info: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  go: {fontSize: 13, color: shades.accentText},
  arrow: {width: 12, height: 12},
});
