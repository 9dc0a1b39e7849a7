/*
 * Shows one paper as a card that either opens it or lets it be chosen, depending on the scene. The
 * choice lives with the caller: the ids come in as a list, and a press reports the new state
 * together with the id.
 */
import {Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {PaperListItem} from '../../../services/tikuRecords';
import {AnswerModeTag} from './AnswerModeTag';
import {CheckCircle} from './CheckCircle';
import {DoneMark} from './DoneMark';
import {GoIcon} from './GoIcon';

interface Props {
  data: PaperListItem;
  /** Opens the paper; only in the scene "Normal". */
  redirect: (id: number, examType: PaperListItem['examType'], answerType: PaperListItem['answerType'], name: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Any other scene than "Normal" lets the student choose papers. */
  scene?: string;
  checkedItems?: number[];
  /**
   * Takes the state first and the id second, the other way round than CheckCircle, and is told the
   * state that is wanted.
   */
  handleSelect?: (checked: boolean, id: number) => void;
}

/** A paper in a list. A paper that can't be answered can't be chosen either. */
export function ExaminationItem({data, redirect, style, scene = 'Normal', checkedItems = [], handleSelect}: Props) {
  const styles = useStyles();
  const {id, name, examType, answerType, hasDone} = data;
  // Unlike a chapter row, a card without a scene opens.
  const opens = scene === 'Normal';
  // While papers are chosen the card is a plain View without a press handler, so only the circle
  // answers. A change of scene changes the element type, and React then mounts the card anew.
  const Row = opens ? Touchable : View;

  // Only an answerType of exactly 0 takes the circle away; a missing one leaves the paper to be
  // chosen, though neither shows a tag.
  return (
    <Row style={[styles.card, style]} {...(opens && {onPress: () => redirect(id, examType, answerType, name)})}>
      <DoneMark isDone={Boolean(hasDone)} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <AnswerModeTag answerType={answerType} />
      </View>
      {opens || answerType === 0 ? (
        <GoIcon style={styles.go} />
      ) : (
        <CheckCircle
          value={id}
          label={name}
          checked={checkedItems.includes(id)}
          handleChange={(_, checked) => handleSelect?.(!checked, id)}
        />
      )}
    </Row>
  );
}

/**
 * The 60 of the icon nearly matches the circle, 39 and a margin of 20, so the text hardly moves
 * between the scenes.
 */
const useStyles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    paddingVertical: 14,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 12,
    backgroundColor: shades.surface,
  },
  texts: {flex: 1, marginLeft: 10},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  go: {width: 60},
});
