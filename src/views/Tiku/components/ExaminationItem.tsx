import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {PaperListItem} from '../../../services/tikuRecords';
import {ExamModeStr} from '../../../utils/study/examEnums';
import {CheckCircle} from './CheckCircle';
import {GoIcon} from './GoIcon';
import {done} from './pictures';

interface Props {
  data: PaperListItem;
  /** Opens the paper; only in the scene "Normal". */
  redirect: (id: number, examType: PaperListItem['examType'], answerType: PaperListItem['answerType'], name: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Any other scene than "Normal" lets the student choose papers. */
  scene?: string;
  checkedItems?: number[];
  handleSelect?: (checked: boolean, id: number) => void;
}

/** A paper in a list. A paper that can't be answered can't be chosen either. */
export function ExaminationItem({data, redirect, style, scene = 'Normal', checkedItems = [], handleSelect}: Props) {
  const styles = useStyles();
  const {id, name, examType, answerType, hasDone} = data;
  const opens = scene === 'Normal';
  const Row = opens ? Touchable : View;

  return (
    <Row style={[styles.card, style]} {...(opens && {onPress: () => redirect(id, examType, answerType, name)})}>
      {hasDone ? <Image source={done} aria-label="已完成" style={styles.done} /> : <View style={styles.dot} />}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {Boolean(answerType) && <Text style={styles.mode}>{ExamModeStr[answerType!]}</Text>}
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
  done: {width: 16, height: 16},
  dot: {width: 8, height: 8, marginHorizontal: 4, borderRadius: 4, backgroundColor: shades.border},
  texts: {flex: 1, alignItems: 'flex-start', marginLeft: 10},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  mode: {
    marginTop: 6,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: shade('#B9CFFF', '#4F6FAF'),
    fontSize: 10,
    lineHeight: 15,
    color: shades.accentText,
  },
  go: {width: 60},
});
