/*
 * Loads a paper's facts and the student's attempts at it, and shows them as one list with the
 * facts as its header. The type decides between the homework and the exam requests. Starting
 * passes the purchase check before the answering screen opens, and an attempt leads to its report.
 * Both requests are refreshed together, but the header reads the facts alone and need not wait for
 * the attempts.
 */
import {FlatList, StyleSheet} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {useApp} from '../../../hooks/useApp';
import {useFresh} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {together, useRequest} from '../../../hooks/useRequest';
import {navigate} from '../../../navigation';
import {ExamType, ExamTypeStr} from '../../../services/examEnums';
import {tikuApi} from '../../../services/tikuApi';
import {openIfBought} from '../../../shared/study/access';
import {DoAnswerBtn} from './DoAnswerBtn';
import {ExamCard} from './ExamCard';
import {NoRecords} from './NoRecords';
import {PaperFacts} from './PaperFacts';
import {useHideFree} from './useHideFree';

/** A paper or a homework before it is sat: what awaits the student, and the attempts so far. */
export default function Record() {
  const {id = 0, entry = '', type = ExamType.ModelPaper, subjectID = 0, questionConfigId = 0} = useParams<'Record'>();
  const isHomework = type === ExamType.Homework;
  // `isHomework` is a dependency beside the id because it decides which request the id goes to;
  // the attempts below follow the same rule.
  const info = useRequest(() => (isHomework ? tikuApi.getSimpleWorkInfo({id}) : tikuApi.getSimpleExamInfo({id})), [isHomework, id], {
    quiet: true,
  });
  const records = useRequest(() => (isHomework ? tikuApi.getHomeworkRecords({id}) : tikuApi.getExamMockRecords({id})), [isHomework, id], {
    quiet: true,
  });
  // Joined so that one reload covers both and the empty list has one state to show.
  const read = together(records, info);
  useFresh(read.reload);
  useHideFree();

  const access = useApp((app) => app.access);
  // Serves both places of the start button, of which one shows at a time: the header once there
  // are attempts, else the empty notice, and there only if the paper has questions.
  const start = () => openIfBought({access, subjectID}, () => navigate('DoQuestion', {id, entry, type, subjectID, questionConfigId}));
  // `examId` names the paper, `recordId` the attempt.
  const showReport = (recordId: number) => navigate('Transcript', {type, examId: id, recordId, subjectID});
  // Until the records arrive the list counts as empty, which brings up LoadState and keeps the
  // header's button away.
  const attempts = records.data?.list ?? [];

  return (
    <Page isFixed title={ExamTypeStr[type]}>
      <FlatList
        data={attempts}
        keyExtractor={(attempt) => String(attempt.id)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <PaperFacts type={type} info={info.data}>
            {attempts.length > 0 && <DoAnswerBtn onPress={start} />}
          </PaperFacts>
        }
        ListEmptyComponent={
          <LoadState {...read}>
            <NoRecords isHomework={isHomework}>{Boolean(info.data?.totalQuestion) && <DoAnswerBtn onPress={start} />}</NoRecords>
          </LoadState>
        }
        renderItem={({item}) => (
          <Boundary of={item}>
            <ExamCard data={item} handleRedirect={showReport} />
          </Boundary>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, gap: 12, paddingBottom: 40}});
