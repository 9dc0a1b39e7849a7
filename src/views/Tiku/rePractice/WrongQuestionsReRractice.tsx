import {useRoute} from '@react-navigation/native';
import {useEffect, useRef, useState, type ComponentRef} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useRequest} from '../../../components/useRequest';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {useStore} from '../../../utils/Store';
import {ProgressBar} from '../components/tikuComponents';
import {Message} from './Message';
import {RePractice} from './RePractice';
import type {HomeworkReport} from './report';

/** The wrong questions of a homework once more, as a talk with the teacher. */
export default function WrongQuestionsReRractice() {
  const {resourceID = 0} = (useRoute().params ?? {}) as {resourceID?: number};
  const report = useRequest(() => studyPlanApi.getHomeworkReportQuestions({homework_id: resourceID}), [resourceID], {quiet: true});
  if (report.data?.question_list?.length) return <Conversation key={resourceID} report={report.data} />;
  return (
    <LoadState {...report} title="错题再练">
      <EmptyTip text="这份作业没有需要再练的题目" />
    </LoadState>
  );
}

/** The answer has to be laid out first. */
const SETTLING = 300;

function Conversation({report}: {report: HomeworkReport}) {
  const styles = useStyles();
  const [practice] = useState(() => new RePractice(report));
  useEffect(() => practice.start(), [practice]);
  const messages = useStore(practice, (state) => state.messages);
  const curIndex = useStore(practice, (state) => state.curIndex);
  const total = report.question_list.length;

  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const answered = useStore(practice, ({questions}) => questions.filter(({isDone}) => isDone).length);
  const start = useRef(answered);
  useEffect(() => {
    if (answered === start.current) return;
    const timer = setTimeout(() => list.current?.scrollToEnd({animated: true}), SETTLING);
    return () => clearTimeout(timer);
  }, [answered]);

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
      <ScrollView ref={list} contentContainerStyle={styles.messages}>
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
});
