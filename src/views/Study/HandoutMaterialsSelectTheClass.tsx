/*
 * Lists the student's classes for one subject and leads on from the tapped one. The route's params
 * choose the subject for the request, and origin decides whether a tap opens the lives list in the
 * app or the handouts in the host's group files. While there are no classes, the loading state
 * with its empty text takes the place of the list.
 */
import {Text} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {AppSet} from '../../host/AppSet';
import {checkLogin} from '../../navigation';
import type {StudyClassEntry} from '../../services/classRecords';
import {courseApi} from '../../services/courseApi';
import {Toast} from '../../utils/Toast';

const HANDOUTS = 1;
const LIVES = 2;

/** Who has several classes of a subject says whose handouts or lives he means. */
export default function HandoutMaterialsSelectTheClass() {
  const styles = useStyles();
  const params = useParams<'HandoutMaterialsSelectTheClass'>();
  const {origin, tabActive, exam_type = 0, subject_id = 0} = params;
  const read = useRequest(() => courseApi.postAllStudyClass(exam_type, subject_id), [exam_type, subject_id], {quiet: true});
  // Before the answer, or when it is not a list, this is empty, so the code below can map it
  // without a check.
  const classes = Array.isArray(read.data) ? read.data : [];

  const choose = ({id, service_class_id, group_id}: StudyClassEntry) => {
    // Number() lets origin be 2 or "2". With an origin that is neither of the two constants a tap
    // does nothing.
    if (Number(origin) === LIVES) return void checkLogin({routeName: 'LiveAndBackList', params: {classId: id, tabActive}});
    if (Number(origin) !== HANDOUTS) return;
    // Both ids are needed to find the files; a service_class_id of 0 or an empty group_id ends in
    // the note instead.
    if (service_class_id > 0 && group_id) void AppSet.goGroupFilesPage?.({groupId: group_id, classroomId: service_class_id, classroomType: 2});
    else Toast.showNote({text: '当前班级暂无讲义资料哦～'});
  };
  return (
    <Page title="选择班级">
      {!classes.length && (
        <LoadState {...read}>
          <EmptyTip text="当前品类科目下没有班级哦~" />
        </LoadState>
      )}
      {classes.length > 0 && <Text style={styles.hint}>请先选择班级</Text>}
      {classes.map((each) => (
        <Card key={each.id} style={styles.row} onPress={() => choose(each)}>
          <Text numberOfLines={1} style={styles.title}>
            {each.title}
          </Text>
        </Card>
      ))}
    </Page>
  );
}

/**
 * The fixed height with no vertical padding fits because a title is cut to one line.
 */
const useStyles = createStyles({
  hint: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.quietText},
  row: {justifyContent: 'center', height: 60, paddingVertical: 0},
  title: {fontSize: 15, color: shades.text},
});
