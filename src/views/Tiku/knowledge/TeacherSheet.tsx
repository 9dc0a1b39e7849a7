/*
 * Offers the teachers of a knowledge point in a sheet and reports the one pressed. It keeps no
 * choice of its own: the caller saves it, closes the sheet and passes fresh teachers, whose
 * `selectType` then moves the mark.
 */
import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useOnePress} from '../../../hooks/useOnePress';
import ImageRes from '../../../image/ImageRes';
import type {KnowledgePointTeacher} from '../../../services/eduApi';

interface Props {
  isVisible: boolean;
  teachers: KnowledgePointTeacher[];
  /**
   * The promise is handed on to useOnePress in the pressed row, so it should settle only when the
   * change is complete.
   */
  onChoose: (teacherID: number) => Promise<unknown>;
  onClose: () => void;
}

/** Lets the student choose whose recorded lessons the knowledge point has. */
export function TeacherSheet({isVisible, teachers, onChoose, onClose}: Props) {
  const styles = useStyles();
  // Added to the sheet's padding to keep the last row above the system's bottom bar: an inset of
  // 34 gives 50.
  const {bottom} = useSafeAreaInsets();
  return (
    <Mask visible={isVisible} width="100%" handleToggleVisible={onClose} childrenStyle={[styles.sheet, {paddingBottom: 16 + bottom}]}>
      <Text style={styles.title}>选择授课老师</Text>
      <Text style={styles.note}>选择不同授课老师切换不同的录播课</Text>
      {teachers.map((teacher) => (
        <TeacherRow key={teacher.teacherID} teacher={teacher} onChoose={onChoose} />
      ))}
    </Mask>
  );
}

/**
 * Keyed by `selectType`. Any other value finds nothing here, and the row goes without a mark.
 */
const marks: Record<number, string> = {1: '默认选择', 2: '上次选择'};

/**
 * A component of its own because each teacher needs a useOnePress, and hooks can't be called
 * inside the `map` above.
 */
function TeacherRow({teacher, onChoose}: {teacher: KnowledgePointTeacher; onChoose: Props['onChoose']}) {
  const styles = useStyles();
  const {teacherID, teacherName, teacherAvatar, selectType} = teacher;
  // A marked teacher isn't held back: pressing him calls `onChoose` like any other.
  const {press} = useOnePress(() => onChoose(teacherID));
  // An empty avatar falls back to the default picture just as a missing one does, hence `||` and
  // not `??`.
  return (
    <Touchable style={styles.row} onPress={press}>
      <UserAvatar avatar={teacherAvatar || ImageRes.user_default2} style={styles.face} />
      <View style={styles.names}>
        <Text style={styles.name}>{teacherName}</Text>
        {marks[selectType] && <Text style={styles.mark}>{marks[selectType]}</Text>}
      </View>
      <Image source={ImageRes.arrow_right} style={styles.arrow} />
    </Touchable>
  );
}

const useStyles = createStyles({
  sheet: {paddingTop: 20, paddingHorizontal: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  title: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  note: {marginTop: 4, marginBottom: 8, fontSize: 12, lineHeight: 18, color: shades.quietText},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, borderTopWidth: 1, borderColor: shades.line},
  face: {width: 40, height: 40, marginLeft: 0, borderRadius: 20},
  names: {flex: 1, gap: 2},
  name: {fontSize: 15, lineHeight: 21, color: shades.text},
  mark: {fontSize: 12, lineHeight: 17, color: shades.right},
  arrow: {width: 12, height: 12},
});
