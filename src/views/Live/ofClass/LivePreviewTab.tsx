/*
 * Loads a class's coming lives and narrows them on the device: the response becomes one filter per
 * subject, the picked filter's lives become day sections, and those feed the list. Picking a
 * subject therefore sends no request; a different class does. The picked index is state of the
 * tab, while the open state of the subject panel belongs to the parent. Each control in the panel,
 * and the back key, ends in the same callback, which stores the index and asks the parent to
 * close.
 */
import {useState} from 'react';
import {SectionList, StyleSheet, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useBackKey} from '../../../hooks/useBackKey';
import {useFresh} from '../../../hooks/useFresh';
import {useRequest} from '../../../hooks/useRequest';
import {useToday} from '../../../hooks/useToday';
import ImageRes from '../../../image/ImageRes';
import {goLive} from '../../../navigation';
import {classLiveApi} from '../../../services/classLiveApi';
import {LiveLessonCard} from '../../../shared/lives/LiveLessonCard';
import {daySections, dayTitle, subjectFilters, type LiveSubjectFilter} from './lives';

interface Props {
  classId: number | string;
  /** The panel with the subjects is open. */
  show: boolean;
  /** Asks to close it; true: the list shows one subject alone. */
  dismiss: (highlight: boolean) => void;
}

/** A class's lives to come, by day. */
export function LivePreviewTab({classId, show, dismiss}: Props) {
  const styles = useStyles();
  const read = useRequest(() => classLiveApi.getLiveList(classId), [classId], {quiet: true});
  useFresh(read.reload);
  // Compared for equality with the section titles in dayTitle, so it has to be written in the same
  // form as the first ten characters of a live's start.
  const now = useToday();
  // A position in filters, not a subject's id; 0 is the entry that holds the lives of all
  // subjects.
  const [chosen, setChosen] = useState(0);
  // Without data the empty object still yields the entry for all subjects, with an empty list, so
  // position 0 exists from the first render.
  const filters = subjectFilters(read.data ?? {});
  // A reload can bring fewer subjects than the stored position needs; the fallback then gives no
  // sections instead of a crash.
  const sections = daySections(filters[chosen]?.list ?? []);
  const choose = (index: number) => {
    setChosen(index);
    // Position 2 sends true and position 0 sends false, so the parent learns whether the list is
    // narrowed without knowing the subjects.
    dismiss(index !== 0);
  };
  // Only the number of sections decides between list and LoadState, so lives already there stay
  // visible whatever the request does next. The index in each key keeps two lives with the same
  // media id, or with none, apart. The panel comes last in the page so that it lies over the list.
  return (
    <View style={styles.page}>
      {sections.length ? (
        <SectionList
          sections={sections}
          stickySectionHeadersEnabled
          keyExtractor={({mediaId, mediaID}, index) => `${mediaId || mediaID} ${index}`}
          renderSectionHeader={({section}) => <Text style={styles.day}>{dayTitle(section.title, now)}</Text>}
          renderItem={({item}) => (
            <Boundary of={item}>
              <LiveLessonCard item={item} click={goLive} />
            </Boundary>
          )}
        />
      ) : (
        <LoadState {...read}>
          <EmptyTip img={ImageRes.sorry} text="当前暂无直播" />
        </LoadState>
      )}
      {show && read.data && <SubjectPanel filters={filters} chosen={chosen} onChoose={choose} />}
    </View>
  );
}

interface PanelProps {
  /**
   * The same array that the tab picks its list from, so a position handed back fits it.
   */
  filters: LiveSubjectFilter[];
  chosen: number;
  onChoose: (index: number) => void;
}

function SubjectPanel({filters, chosen, onChoose}: PanelProps) {
  const styles = useStyles();
  // Back closes the panel by choosing the current position again: with 3 chosen, the list stays on
  // 3 and the parent is told true. Returning true marks the key press as handled, as with React
  // Native's own back handlers.
  useBackKey(() => {
    onChoose(chosen);
    return true;
  });
  // A tap on a subject takes effect and closes at once; there is no separate confirming step.
  // Subjects without lives are disabled.
  return (
    <View style={[StyleSheet.absoluteFill, styles.dim]}>
      <View style={styles.panel}>
        <Text role="heading" style={styles.title}>
          科目
        </Text>
        <View role="radiogroup" style={styles.chips}>
          {filters.map(({id, name, list}, index) => (
            <Touchable
              key={id}
              role="radio"
              aria-checked={index === chosen}
              disabled={!list.length}
              style={[styles.chip, index === chosen && styles.chosen, !list.length && styles.none]}
              onPress={() => onChoose(index)}
            >
              <Text numberOfLines={1} style={[styles.name, index === chosen && styles.chosenName]}>
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
        <View style={styles.buttons}>
          <Touchable style={[styles.button, styles.reset]} onPress={() => onChoose(0)}>
            <Text style={styles.name}>重置</Text>
          </Touchable>
          <Touchable style={[styles.button, styles.look]} onPress={() => onChoose(chosen)}>
            <Text style={styles.lookText}>{` 查看${filters[chosen]?.list.length ?? 0}条直播预告`}</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

/**
 * Three chips fit in a row only while 93% of the width plus two gaps of 10 stays within it: at 300
 * that is 3 × 93 + 20 = 299. In the style arrays the later entry wins, so chosen replaces the
 * chip's background.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  day: {paddingHorizontal: 15, fontSize: 13, lineHeight: 44, fontWeight: '500', color: shades.softText, backgroundColor: shades.page},
  dim: {backgroundColor: '#00000080'},
  panel: {gap: 14, padding: 16, backgroundColor: shades.surface},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  chip: {alignItems: 'center', justifyContent: 'center', width: '31%', height: 36, paddingHorizontal: 6, borderRadius: 18, backgroundColor: shades.inset},
  none: {opacity: 0.5},
  chosen: {backgroundColor: shades.accent},
  name: {fontSize: 13, color: shades.text},
  chosenName: {color: 'white'},
  buttons: {flexDirection: 'row', gap: 12},
  button: {alignItems: 'center', justifyContent: 'center', height: 42, borderRadius: 21},
  reset: {flex: 1, backgroundColor: shades.inset},
  look: {flex: 2, backgroundColor: shades.accent},
  lookText: {fontSize: 14, fontWeight: '500', color: 'white'},
});
