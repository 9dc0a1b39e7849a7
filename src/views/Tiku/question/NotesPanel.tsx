/*
 * Lays a sheet over the page with one block of text per note, in the order of the array. It keeps
 * no state of its own: the parent decides through `isVisible` whether it shows, and `onClose` is
 * handed to the mask as its toggle handler. With an empty array the title stands above an empty
 * list.
 */
import {ScrollView, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import type {QuestionNote} from '../../../services/tikuRecords';
import {scaleSize} from '../../../utils/device/deviceUtils';

interface Props {
  isVisible: boolean;
  notes: QuestionNote[];
  onClose: () => void;
}

/** The student's notes on the question above which it lies. */
export function NotesPanel({isVisible, notes, onClose}: Props) {
  const styles = useStyles();
  // The inset is added to the 16 of the list's own bottom padding, so an inset of 34 gives 50 and
  // the last note can scroll clear of the screen's edge.
  const {bottom} = useSafeAreaInsets();
  return (
    <Mask visible={isVisible} width="100%" maxHeight={scaleSize(261)} handleToggleVisible={onClose} childrenStyle={styles.panel}>
      <Text style={styles.title}>我的笔记</Text>
      <ScrollView contentContainerStyle={[styles.notes, {paddingBottom: 16 + bottom}]}>
        {notes.map(({id, content}) => (
          <Text key={id} style={styles.note}>
            {content}
          </Text>
        ))}
      </ScrollView>
    </Mask>
  );
}

const useStyles = createStyles({
  panel: {paddingTop: 18, paddingHorizontal: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  title: {marginBottom: 12, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  notes: {gap: 10},
  note: {padding: 12, borderRadius: 8, overflow: 'hidden', fontSize: 14, lineHeight: 22, color: shades.text, backgroundColor: shades.inset},
});
