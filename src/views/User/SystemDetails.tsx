/*
 * Shows one error report: the question it concerns, the kind and text of the report, and the
 * result. The report is requested by the id from the route params, and LoadState stands in until
 * data is there. Pressing the question card opens its web page, whose address is built from the
 * subject and question ids.
 */
import {Text} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goWebview} from '../../navigation';
import {messageCenterApi} from '../../services/messageCenterApi';
import {plainText, questionPage} from './inbox/reply';

/**
 * Labels by reportType. The type allows undefined because the number comes from the service: 2
 * gives 解析, while a number outside 0 to 4 gives no label, and the line for the kind is then left
 * out.
 */
const kinds: Record<number, string | undefined> = {0: '其他', 1: '题目', 2: '解析', 3: '答案', 4: '分章节'};

/** What became of an error that the student reported in a question. */
export default function SystemDetails() {
  const styles = useStyles();
  const {id = 0} = useParams<'SystemDetails'>();
  // A missing id becomes 0, which switches the request off. The id is also the dependency, so a
  // different report is requested anew.
  const report = useRequest(() => messageCenterApi.reportErrorInfo({id}), [id], {enabled: Boolean(id)});
  if (!report.data) return <LoadState {...report} title="详情" />;

  const {subjectID, questionID, subjectName, quesContent, reportType, reportData, dealResult} = report.data;
  const kind = kinds[reportType];
  return (
    <Page title="详情">
      <Card onPress={() => void goWebview({url: questionPage(subjectID, questionID)})}>
        <Text numberOfLines={2} style={styles.question}>{`${subjectName ?? ''} | ${plainText(quesContent)}`}</Text>
      </Card>
      <Card style={styles.card}>
        {kind && <Text style={styles.kind}>{`类型 | ${kind}`}</Text>}
        <Text style={styles.text}>{reportData}</Text>
      </Card>
      <Text style={styles.text}>{dealResult}</Text>
    </Page>
  );
}

const useStyles = createStyles({
  card: {gap: 8},
  question: {fontSize: 14, lineHeight: 21, color: shades.softText},
  kind: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  text: {fontSize: 15, lineHeight: 24, color: shades.text},
});
