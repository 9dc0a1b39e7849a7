import {useEffect, useRef, useState, type ComponentRef} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {outbox} from '../../../shared/study/outbox';
import {useStore} from '../../../utils/Store';
import {ProgressBar} from '../components/tikuComponents';
import {Message} from './Message';
import {withUnsent, type HomeworkReport} from './report';
import {RePractice} from './RePractice';

/** The wrong questions of a homework once more, as a talk with the teacher. */
export default function WrongQuestionsReRractice() {
  const {resourceID = 0} = useParams<'WrongQuestionsReRractice'>();
  // A link may put another homework under the open screen.
  return <Exercises key={resourceID} homeworkID={resourceID} />;
}

function Exercises({homeworkID}: {homeworkID: number}) {
  const exercises = useRequest(() => loadReport(homeworkID), [homeworkID], {quiet: true});
  if (exercises.data?.report.question_list?.length) return <Conversation {...exercises.data} />;
  return (
    <LoadState {...exercises} title="错题再练">
      <EmptyTip text="这份作业没有需要再练的题目" />
    </LoadState>
  );
}

/** The homework's wrong questions; nothing for one without. A practice that the school has not heard of yet is finished all the same. */
async function loadReport(homeworkID: number): Promise<{report: HomeworkReport; uid: string} | undefined> {
  const {answer: report, uid, unsent} = await outbox.load(() => studyPlanApi.getHomeworkReportQuestions({homework_id: homeworkID}));
  return report && {report: withUnsent(report, unsent), uid};
}

/** The answer has to be laid out first. */
const SETTLING = 300;
/** By then the next question has come to rest, and a double tap on the one before is over. */
const SETTLED = 700;

function Conversation({report, uid}: {report: HomeworkReport; uid: string}) {
  const styles = useStyles();
  const [practice] = useState(() => new RePractice(report, uid, outbox));
  useEffect(() => practice.start(), [practice]);
  const messages = useStore(practice, (state) => state.messages);
  const curIndex = useStore(practice, (state) => state.curIndex);
  const total = report.question_list.length;

  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const answered = useStore(practice, ({questions}) => questions.filter(({isDone}) => isDone).length);
  const [settled, setSettled] = useState(answered);
  useEffect(() => {
    if (answered === settled) return;
    const timers = [
      setTimeout(() => list.current?.scrollToEnd({animated: true}), SETTLING),
      setTimeout(() => setSettled(answered), SETTLED),
    ];
    return () => timers.forEach(clearTimeout);
  }, [answered, settled]);

  return (
    <Page
      isFixed
      header={{
        middleComponent: () => (
          <View style={styles.progress}>
            <ProgressBar percent={Math.round(((curIndex + 1) * 100) / total)} />
          </View>
        ),
      }}
      action={<Text style={styles.count}>{`${curIndex + 1}/${total}`}</Text>}
    >
      <ScrollView ref={list} contentContainerStyle={[styles.messages, answered !== settled && styles.moving]}>
        {messages.map((message, place) => (
          <Boundary key={place} of={message}>
            <Message message={message} practice={practice} />
          </Boundary>
        ))}
      </ScrollView>
    </Page>
  );
}

const useStyles = createStyles({
  progress: {width: '100%'},
  count: {paddingRight: 16, fontSize: 14, fontVariant: ['tabular-nums'], color: shades.softText},
  messages: {gap: 16, padding: 15, paddingBottom: 60},
  moving: {pointerEvents: 'none'},
});
