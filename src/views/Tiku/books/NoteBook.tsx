/*
 * Lists the notes of one subject page by page. usePagedList fetches the pages, PagedList draws
 * them, and a press on a note opens QuestionDetail with the question's id and the subject.
 */
import {StyleSheet} from 'react-native';

import {Page} from '../../../components/Page';
import {PagedList} from '../../../components/PagedList';
import {usePagedList} from '../../../hooks/usePagedList';
import {useParams} from '../../../hooks/useParams';
import {navigate} from '../../../navigation';
import {tikuApi} from '../../../services/tikuApi';
import {TikuEmpty} from '../components/tikuComponents';
import {NoteBookItem} from './NoteBookItem';

const PAGE_SIZE = 10;

/** All notes of a subject; each leads to its question. */
export default function NoteBook() {
  // A route without a subject asks for subject 0.
  const {subjectID = 0} = useParams<'NoteBook'>();
  const notes = usePagedList(
    async (page) => {
      // Renames the reply's list to the shape that usePagedList works with. The spelling
      // quesitonNoteList is the key of the reply, so correcting it here alone would leave the list
      // undefined.
      const {count, quesitonNoteList: list} = await tikuApi.getQuestionNoteList({subjectId: subjectID, page, pageSize: PAGE_SIZE});
      return {count, list};
    },
    [subjectID],
    {quiet: true},
  );
  return (
    <Page isFixed title="我的笔记">
      <PagedList
        list={notes}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.list}
        empty={<TikuEmpty title="暂无笔记" subTitle="当前暂无笔记，等待您的添加.." background="transparent" />}
        renderItem={({item}) => <NoteBookItem data={item} redirect={(id) => navigate('QuestionDetail', {id, subjectID})} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, gap: 12, padding: 15, paddingBottom: 40}});
