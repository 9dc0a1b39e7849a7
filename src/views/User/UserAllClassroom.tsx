/*
 * Lists the student's classes with their remaining study time and opens one on a press. The
 * classes are requested on mount, and their reload is handed to useFresh. When there is nothing to
 * list, LoadState takes over, and the tip with a button to the courses is given to it as its
 * child.
 */
import {FlatList, Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {ListEndFooter} from '../../components/ListEndFooter';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useFresh} from '../../hooks/useFresh';
import {useRequest} from '../../hooks/useRequest';
import {navigate} from '../../navigation';
import {legacyUserApi, type UserClassroom} from '../../services/legacyUserApi';
import {CourseRow} from '../../shared/courses/CourseRow';

/** The classes that the student has joined. */
export default function UserAllClassroom() {
  const styles = useStyles();
  const classes = useRequest(() => legacyUserApi.getClassroomLists(), [], {quiet: true});
  useFresh(classes.reload);
  // Ids of 0 or below do not open anything: the row is still listed, but a press on it has no
  // effect.
  const open = ({id}: UserClassroom) => {
    if (id > 0) navigate('StudyClassroom', {classID: id});
  };
  // The index is part of the row key, so two entries with the same id still get different keys. An
  // expiryDay of 30 reads 学习期:30天, while 0 or a negative number reads 永久有效.
  return (
    <Page isFixed title="我的班级">
      {classes.data?.length ? (
        <FlatList
          data={classes.data}
          keyExtractor={({id}, index) => `${index} ${id}`}
          contentContainerStyle={styles.list}
          renderItem={({item}) => (
            <CourseRow title={item.title} picture={item.picture} onPress={() => open(item)}>
              <Text style={styles.text}>{item.expiryDay > 0 ? `学习期:${item.expiryDay}天` : '永久有效'}</Text>
            </CourseRow>
          )}
          ListFooterComponent={<ListEndFooter text="没有更多班级了啦~" />}
        />
      ) : (
        <LoadState {...classes}>
          <EmptyTip text="您还未加入班级~" button={{label: '去选课', onPress: () => navigate('ChatOnline')}} />
        </LoadState>
      )}
    </Page>
  );
}

const useStyles = createStyles({
  list: {paddingTop: 15},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
