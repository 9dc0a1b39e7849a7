/*
 * Lists a subject's knowledge points page by page and starts a practice from the one pressed. The
 * press goes through openIfBought, which gets the student's access and decides whether the
 * navigation runs.
 */
import {StyleSheet} from 'react-native';

import {Page} from '../../../components/Page';
import {PagedList} from '../../../components/PagedList';
import {useApp} from '../../../hooks/useApp';
import {usePagedList} from '../../../hooks/usePagedList';
import {useParams} from '../../../hooks/useParams';
import {navigate} from '../../../navigation';
import {knowledgeApi} from '../../../services/knowledgeApi';
import {openIfBought} from '../../../shared/study/access';
import {KnowledgeItem, TikuEmpty} from '../components/tikuComponents';
import {practiceOf} from '../practice';

/** The knowledge points of a subject, each to be practised by itself. */
export default function Knowledge() {
  const {subjectID = 0, year, categoryID} = useParams<'Knowledge'>();
  const access = useApp((app) => app.access);
  // Year and subject identify the list, so a change of either has to start it anew. The page
  // number comes from usePagedList and therefore isn't among them.
  const points = usePagedList((page) => knowledgeApi.getSubjectKnowledgeList({page, year, subjectID}), [year, subjectID], {quiet: true});
  // The practice is built inside the callback, so nothing is prepared for a point that may not be
  // opened.
  const _redirect = (id: number) =>
    openIfBought({access, subjectID, categoryID}, () => navigate('DoQuestion', practiceOf({entry: 'Knowledge', id, subjectID})));

  return (
    <Page isFixed title="知识点练习">
      <PagedList
        list={points}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.list}
        empty={<TikuEmpty title="暂无知识点" subTitle="暂无新的知识点，等待老师给你添加吧.." background="transparent" />}
        renderItem={({item}) => <KnowledgeItem scene="knowledgeListPage" data={item} redirect={_redirect} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, paddingTop: 5, paddingBottom: 40}});
