/*
 * Lists the subjects of an exam and sends the chosen one to the screen below as an event, then
 * goes back. The list comes from the school, with a substitute from subjectsMeanwhile shown while
 * the request is under way.
 */
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {Row, Rows} from '../../../components/Rows';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {goBack} from '../../../navigation';
import {questionDayApi} from '../../../services/questionDayApi';
import type {DailySubject} from '../../../services/tikuRecords';
import {emit} from '../../../utils/events';
import {subjectsMeanwhile} from './subjects';

/** Lets the student choose whose questions the daily practice asks. The screen below hears of it. */
export default function ChooseSubject() {
  const {examId, subjectObject} = useParams<'ChooseSubject'>();
  const offered = useRequest(() => questionDayApi.getExamSubject({cid: examId ?? 0}), [examId], {quiet: true});
  const choose = (subject: DailySubject) => {
    // Choosing the current subject again sends no event, so listeners are not told of a change
    // that did not happen; the screen closes either way.
    if (subject.subject_id !== subjectObject?.subject_id) emit('ChoosedSubject', subject);
    goBack();
  };
  // Loaded subjects win even beside an error. An error without data drops the substitute too, so
  // that LoadState is shown instead of a list that may not hold.
  const subjects = offered.data ?? (offered.error ? undefined : subjectsMeanwhile(examId));
  if (!subjects) return <LoadState {...offered} title="选择科目" />;
  return (
    <Page title="选择科目">
      <Rows>
        {subjects.map((subject) => (
          <Row
            key={subject.subject_id}
            label={subject.subject_name}
            value={subject.subject_name === subjectObject?.subject_name ? '当前选择' : undefined}
            onPress={() => choose(subject)}
          />
        ))}
      </Rows>
    </Page>
  );
}
