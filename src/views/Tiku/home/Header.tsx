/*
 * Draws the bar on top of the question bank's home page: back button, a strip of subjects that
 * scrolls sideways, and a button for the years when there is more than one. It keeps no choice of
 * its own; a press hands the subject to the parent, and the subjectID that comes back decides
 * which tab is marked. The strip follows that mark by itself.
 */
import {useNavigation} from '@react-navigation/native';
import {useRef, type ComponentRef} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import type {Subject} from '../../../services/tikuRecords';
import {scaleSize} from '../../../utils/device/deviceUtils';
import {paddingTop} from '../../../utils/device/statusBarRoom';

interface Props {
  /** Those of the chosen year. */
  subjects: Subject[];
  /**
   * The subject that is marked. If it is not among the subjects given, no tab is marked and the
   * strip does not scroll.
   */
  subjectID: number;
  onSelect: (subject: Subject) => void;
  /** Offers the other years; without it there is one only. */
  onYears?: () => void;
}

/** The way back, the subjects of one year, and the way to the other years. */
export function Header({subjects, subjectID, onSelect, onYears}: Props) {
  const styles = useStyles();
  const navigation = useNavigation();
  // Held so that the marked tab can scroll the strip to its own left edge once its place is known.
  // That happens on the first layout, and again when a newly chosen name grows from 14 to 18 and
  // is laid out anew.
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Touchable aria-label="返回" style={styles.back} onPress={() => navigation.goBack()}>
          <Image source={ImageRes.back} style={styles.arrow} />
        </Touchable>
        <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} role="tablist" contentContainerStyle={styles.strip}>
          {subjects.map((subject) => {
            const isShown = subject.id === subjectID;
            return (
              <Touchable
                key={subject.id}
                role="tab"
                aria-selected={isShown}
                style={styles.subject}
                onPress={() => onSelect(subject)}
                onLayout={({nativeEvent}) => isShown && strip.current?.scrollTo({x: nativeEvent.layout.x, animated: false})}
              >
                <Text style={[styles.name, isShown && styles.shownName]}>{subject.shortName}</Text>
                {isShown && <View style={styles.mark} />}
              </Touchable>
            );
          })}
        </ScrollView>
        {onYears && (
          <Touchable aria-label="选择年份" onPress={onYears}>
            <Image source={ImageRes.tiku_years} style={styles.years} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The room above for the status bar plus the row. With a paddingTop of 20 and a scale of 1 this is
 * 64, which leaves the row 44, the height of a subject. Change both together.
 */
export const headerHeight = paddingTop + scaleSize(44);

/**
 * The mark is placed absolutely at the bottom, so it takes no room in its tab.
 */
const useStyles = createStyles({
  // Laps over the sky below it: between two scaled edges the page would show as a line.
  header: {zIndex: 1, height: headerHeight, marginBottom: -1, paddingTop, backgroundColor: shade('#285DDD', '#323232')},
  row: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  back: {justifyContent: 'center', height: '100%', paddingLeft: 15, paddingRight: 12},
  arrow: {width: 23, height: 23, tintColor: shades.onBand},
  strip: {gap: 22, paddingRight: 15},
  subject: {alignItems: 'center', justifyContent: 'center', height: scaleSize(44)},
  name: {fontSize: 14, fontWeight: '600', color: shade('#FFFFFF99', '#7A7A7A')},
  shownName: {fontSize: 18, color: shades.onColour},
  mark: {position: 'absolute', bottom: 0, width: 30, height: 4, borderRadius: 2, backgroundColor: shades.onColour},
  years: {width: scaleSize(44), height: scaleSize(44)},
});
