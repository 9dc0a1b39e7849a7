/*
 * Offers all replays, those of one course or those of one class, in a sheet that opens below the
 * header. The dialog keeps no state: the caller owns both the open flag and the filter, and a tap
 * reports a complete new filter rather than a change to the old one.
 */
import {Pressable, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {ReplayFilterOptions} from '../../../services/liveApi';
import {paddingTop} from '../../../utils/device/statusBarRoom';

/** 0: all. A course and a class exclude each other. */
export interface ReplayFilter {
  sortCourse: number;
  sortClassroom: number;
}
interface Props {
  isOpen: boolean;
  options?: ReplayFilterOptions;
  filter: ReplayFilter;
  onChoose: (filter: ReplayFilter) => void;
  onClose: () => void;
}

/**
 * Added to the top padding as the sheet's margin, so it has to match the height of the header
 * above it.
 */
const HEADER = 44;

/** Chooses the course or the class whose replays show. It hangs under the header. */
export function PlaybackFilterDialog({isOpen, options, filter, onChoose, onClose}: Props) {
  const styles = useStyles();
  // As at most one of the two is set, this is the id in force, or 0 when all replays show.
  const chosen = filter.sortCourse || filter.sortClassroom;
  // Closing is asked for first, then the new filter is reported; choosing the current entry again
  // does both as well.
  const choose = (next: ReplayFilter) => {
    onClose();
    onChoose(next);
  };
  // Each group builds its filter with the other field at 0, which is what keeps course and class
  // exclusive: class 7 gives sortCourse 0 and sortClassroom 7. Without options both headings stand
  // with no entries.
  const groups = [
    {title: '课程', entries: options?.liveIds ?? [], filterBy: (id: number) => ({sortCourse: id, sortClassroom: 0})},
    {title: '班级', entries: options?.classroomIds ?? [], filterBy: (id: number) => ({sortCourse: 0, sortClassroom: id})},
  ];
  const entry = (title: string, isChosen: boolean, next: ReplayFilter) => (
    // Courses of two years can have one title.
    <Touchable key={`${next.sortCourse} ${next.sortClassroom}`} role="radio" aria-checked={isChosen} style={styles.entry} onPress={() => choose(next)}>
      <Text style={[styles.text, isChosen && styles.chosen]}>{title}</Text>
    </Touchable>
  );
  // The sheet's own backdrop is fully transparent; the Pressable under the panel does the dimming,
  // so the header stays clear. It is hidden from screen readers and the keyboard, being only a
  // larger area to close with.
  return (
    <Sheet isVisible={isOpen} label="筛选回放" animation="fade" backdropOpacity={0} style={styles.sheet} onBackdropPress={onClose} onBackButtonPress={onClose}>
      <ScrollView style={styles.panel}>
        {entry('全部回放', chosen === 0, {sortCourse: 0, sortClassroom: 0})}
        {groups.map(({title, entries, filterBy}) => (
          <View key={title}>
            <Text style={styles.group}>{title}</Text>
            {entries.map((each) => entry(each.title, each.id === chosen, filterBy(each.id)))}
          </View>
        ))}
      </ScrollView>
      <Pressable aria-hidden tabIndex={-1} style={styles.rest} onPress={onClose} />
    </Sheet>
  );
}

/**
 * The panel does not grow and stops at 70% of the height, then scrolls; rest takes what is left,
 * so there is room below to tap.
 */
const useStyles = createStyles({
  sheet: {justifyContent: 'flex-start', margin: 0, marginTop: paddingTop + HEADER},
  panel: {flexGrow: 0, maxHeight: '70%', paddingHorizontal: 16, paddingVertical: 8, backgroundColor: shades.surface},
  entry: {justifyContent: 'center', minHeight: 44, paddingVertical: 8},
  text: {fontSize: 14, lineHeight: 20, color: shades.text},
  chosen: {fontWeight: '600', color: shades.accentText},
  group: {alignSelf: 'flex-start', marginTop: 8, paddingHorizontal: 10, borderRadius: 4, overflow: 'hidden', fontSize: 12, lineHeight: 22, color: shades.softText, backgroundColor: shades.inset},
  rest: {flex: 1, backgroundColor: '#00000080'},
});
