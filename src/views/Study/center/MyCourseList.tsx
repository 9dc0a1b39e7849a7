/*
 * Shows the recorded courses under a bar that names the chosen category. The bar opens a dialog,
 * the dialog gives back a name, and the name is turned into the category number by which
 * CategoryCourses filters. One request feeds the dialog and the cards alike, so choosing a
 * category asks the school nothing.
 */
import {useRef, useState} from 'react';
import {Text, View} from 'react-native';

import {ArrayListSelectDialog, type ArrayListSelectDialogHandle} from '../../../components/ArrayListSelectDialog';
import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useRequest} from '../../../hooks/useRequest';
import {enterRecordLesson} from '../../../navigation';
import {userApi} from '../../../services/userApi';
import {CategoryCourses} from './CategoryCourses';

/**
 * Stands first among the choices and is told from the categories by its text alone.
 */
const ALL = '全部';
/** The header, the tabs and the bar itself stand above the choices. */
const ABOVE = 127;

/** The student's recorded courses. */
export function MyCourseList() {
  const styles = useStyles();
  // The shop is offered only when this is exactly false; as long as it is undefined, nobody is
  // sent there.
  const isPartner = useApp((app) => app.user.isQELTA);
  const read = useRequest(() => userApi.getUserCourses({topId: 0}), [], {quietLater: true});
  const categories = read.data?.topCateList ?? [];
  const [name, setName] = useState(ALL);
  const dialog = useRef<ArrayListSelectDialogHandle>(null);
  // The first choice gives undefined, which means no filter. A name that a later answer no longer
  // holds gives 0, which still filters; undefined would suddenly bring all the courses back.
  const chosen = name === ALL ? undefined : (categories.find((category) => category.name === name)?.id ?? 0);
  return (
    <View style={styles.page}>
      <Touchable style={styles.bar} onPress={() => dialog.current?.showOrDismiss(true)}>
        <Text style={styles.name}>{name}</Text>
        <Icon type="AntDesign" name="down" style={styles.arrow} />
      </Touchable>
      <CategoryCourses
        read={read}
        courses={read.data?.courseInfo}
        categories={categories}
        chosen={chosen}
        hasShop={isPartner === false}
        onPress={({id, last_learn_lesson}) => {
          // Spreading undefined adds nothing, so a course not yet begun is entered with its
          // courseID alone.
          const lesson = last_learn_lesson ? {lessonID: last_learn_lesson} : undefined;
          void enterRecordLesson({courseID: Number(id), ...lesson});
        }}
      />
      <ArrayListSelectDialog ref={dialog} top={ABOVE} array={[ALL, ...categories.map((category) => category.name)]} onPress={setName} />
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  bar: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 16, backgroundColor: shades.surface},
  name: {fontSize: 14, color: shades.text},
  arrow: {fontSize: 12, color: shades.quietText},
});
