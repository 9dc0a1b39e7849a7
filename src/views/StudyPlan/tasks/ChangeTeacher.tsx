/*
 * A sheet that lists the teachers of one task group and reports the one tapped. The parent opens
 * it through the ref handle with a group; the rows are read from that group's `knowledgeInfo`, and
 * a tap closes the sheet and hands the ids of group and teacher to `itemClick`. The choice is not
 * stored here: the mark follows the `recordTeacherID` of the group last shown.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import ImageRes from '../../../image/ImageRes';
import type {PlanTaskGroup} from '../../../services/studyPlanRecords';

export interface ChangeTeacherHandle {
  show: (group: PlanTaskGroup) => void;
}
interface Props {
  itemClick: (groupID: number, teacherID: number) => unknown;
  ref?: Ref<ChangeTeacherHandle>;
}

/** Lets the student choose who teaches a knowledge point. */
export function ChangeTeacher({itemClick, ref}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const [isVisible, setVisible] = useState(false);
  // Closing leaves the group in place, so the rows do not disappear while the sheet is still
  // going; the next `show` replaces it.
  const [group, setGroup] = useState<PlanTaskGroup>();
  // Before the first `show`, or without `knowledgeInfo`, the list falls back to empty and no row
  // is drawn.
  const {recordTeacherList = [], recordTeacherID, recordTeacherSelectType} = group?.knowledgeInfo ?? {};
  useImperativeHandle(
    ref,
    () => ({
      // Uses nothing but state setters, which keep their identity, so the handle can be built once
      // with empty dependencies.
      show(next) {
        setGroup(next);
        setVisible(true);
      },
    }),
    [],
  );
  // Tapping the teacher already marked is reported like any other choice. The sheet closes without
  // waiting for `itemClick`.
  const choose = (teacherID: number) => {
    setVisible(false);
    if (group) void itemClick(group.id, teacherID);
  };

  return (
    <Mask visible={isVisible} handleToggleVisible={() => setVisible(false)} margin={10} moreProps={{label: '选择授课老师'}} childrenStyle={[styles.panel, {paddingBottom: 10 + bottom}]}>
      <View style={styles.head}>
        <Text style={styles.title}>选择授课老师</Text>
        <Text style={styles.note}>切换老师后的打卡记录会单独记录哦</Text>
      </View>
      {recordTeacherList.map(({id, name, avatar}) => (
        <Touchable key={id} style={styles.row} onPress={() => choose(id)}>
          <UserAvatar avatar={avatar} style={styles.face} />
          <View style={styles.names}>
            <Text style={styles.name}>{name}</Text>
            {id === recordTeacherID && <Text style={styles.current}>{recordTeacherSelectType}</Text>}
          </View>
          <Image source={ImageRes.arrow_right} style={styles.arrow} />
        </Touchable>
      ))}
    </Mask>
  );
}

const useStyles = createStyles({
  panel: {overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: shades.surface},
  head: {alignItems: 'center', justifyContent: 'center', gap: 4, height: 78, backgroundColor: shade('#F2F6FD', '#3D3D3D')},
  title: {fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  note: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 16},
  face: {width: 40, height: 40, marginLeft: 0, borderRadius: 20},
  names: {flex: 1},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  current: {fontSize: 12, lineHeight: 17, color: shades.right},
  arrow: {width: 12, height: 12},
});
