/*
 * Draws one note as a card: the student's text, the question it was written on, and the time. The
 * whole card can be pressed and leaves the navigation to its caller.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {RichText} from '../../../components/RichText';
import {shades} from '../../../components/shades';
import type {NoteListItem} from '../../../services/tikuRecords';
import {setSpText} from '../../../utils/device/deviceUtils';

interface Props {
  data: NoteListItem;
  /**
   * Gets the id of the question and not that of the note, which the list uses as its key.
   */
  redirect: (questionId: number) => void;
}

/** A note above the question that it belongs to. */
export function NoteBookItem({data: {questionId, questionType, questionContent, content, time}, redirect}: Props) {
  const styles = useStyles();
  // A missing stem becomes an empty string, so that includes() can be called on it. Plain text is
  // then wrapped for RichText: "1+1=?" becomes "<p>1+1=?</p>", while a stem that already contains
  // <p> goes through unchanged.
  const stem = questionContent ?? '';
  return (
    <Card onPress={() => redirect(questionId)}>
      <Text style={styles.note}>{content}</Text>
      <View style={styles.question}>
        <Text style={styles.type}>{questionType}</Text>
        <RichText html={stem.includes('<p>') ? stem : `<p>${stem}</p>`} fontSize={setSpText(12)} lineHeight={22} />
      </View>
      <Text style={styles.time}>{time}</Text>
    </Card>
  );
}

const useStyles = createStyles({
  note: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  question: {gap: 4, marginVertical: 12, padding: 12, borderRadius: 8, backgroundColor: shades.inset},
  type: {fontSize: 15, lineHeight: 21, color: shades.accentText},
  time: {fontSize: 11, lineHeight: 16, color: shades.quietText},
});
