/*
 * Lists the student's classes and makes the tapped one the class of his study tab. The choice
 * isn't handed over in the navigation: it is written to the store under his uid, and the tab reads
 * it from there. That is why the write is awaited before the tab is opened.
 */
import {FlatList, Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {RefreshControl} from '../../../components/RefreshControl';
import {shades} from '../../../components/shades';
import {useRequest} from '../../../hooks/useRequest';
import {useStudentRecord} from '../../../hooks/useStudentRecord';
import {fromHere} from '../../../navigation/fromHere';
import {legacyUserApi, type UserClassroom} from '../../../services/legacyUserApi';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {harmless} from '../../../utils/harmless';
import {studyProductStore} from '../../../utils/storage/tikuStores';
import {Toast} from '../../../utils/Toast';

/** The student's classes. The chosen one is what his study tab shows from now on. */
export function MyClassList() {
  const styles = useStyles();
  const student = useStudentRecord();
  const read = useRequest(() => legacyUserApi.getClassroomLists(), []);
  const goClass = async ({id, title}: UserClassroom) => {
    // Taken before the first await, while the student is still on the screen where he tapped.
    const here = fromHere();
    // The uid is the key of the stored choice. If it can't be had, nothing is written and no tab
    // opens; the rejection ends in the toast at the row.
    const {uid} = await student();
    // The tab reads it as soon as it shows.
    await studyProductStore.set(String(uid), {id, title}).catch(harmless);
    here.goMainTabWithName('Study');
  };
  // Loading replaces the whole list, whereas fetching only turns the spinner above rows that stay
  // in sight.
  if (read.loading) return <PageLoading />;
  return (
    <FlatList
      data={read.data}
      keyExtractor={({id}) => String(id)}
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={read.fetching} onRefresh={() => void read.reload()} />}
      renderItem={({item}) => (
        <CourseRow title={item.title} picture={item.picture} onPress={() => void goClass(item).catch(Toast.showError)}>
          <Text style={styles.begin}>开始学习</Text>
        </CourseRow>
      )}
      ListEmptyComponent={<LoadState {...read}>{null}</LoadState>}
    />
  );
}

const useStyles = createStyles({
  list: {flexGrow: 1, paddingTop: 15},
  begin: {fontSize: 13, lineHeight: 20, color: shades.accentText},
});
