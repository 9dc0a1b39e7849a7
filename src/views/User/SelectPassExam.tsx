/*
 * Lets the student tick exams and saves the set after each tap. The exam list and the ticked ids
 * may come with the route params; what is absent there is requested, the list from the dictionary
 * and the ids from the student's record. A tap goes through toggleExam into local state and then
 * to saveChoice.
 */
import {useState} from 'react';

import {Card} from '../../components/Card';
import {ChoiceChip} from '../../components/ChoiceChip';
import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {userApi} from '../../services/userApi';
import {allSaved, saveChoice} from './profile/saveField';
import {toggleExam} from './profile/toggleExam';

/** The exams that the student has passed. */
export default function SelectPassExam() {
  const styles = useStyles();
  const {arr, passArr} = useParams<'SelectPassExam'>();
  const hasList = Boolean(arr?.length);
  const hasChoice = Boolean(passArr?.length);
  const dict = useRequest(() => userApi.infoDict(), [], {enabled: !hasList, quiet: true});
  // allSaved is awaited first, so that the record is read after earlier saves have settled and
  // does not bring back an older choice.
  const record = useRequest(() => allSaved().then(() => userApi.getUserInfo()), [], {enabled: !hasChoice, quiet: true});
  const [chosen, setChosen] = useState<number[]>();

  const exams = hasList ? arr! : (dict.data?.examType ?? []);
  // The first source that exists wins: the taps made here, then the params, then the record. An
  // empty array in chosen still counts, so unticking the last exam does not bring the stored ones
  // back.
  const selectIdArr = chosen ?? (hasChoice ? passArr! : (record.data?.passedExamIDList ?? []));
  const press = (id: number) => {
    const next = toggleExam(selectIdArr, id);
    setChosen(next);
    // The ids travel as one string: [3, 5] is sent as "3,5".
    saveChoice('passedExamIDList', next.join(','));
  };

  return (
    <Page title="选择通过考试类型">
      {/* Before the school has told what is stored, a tap would write one exam over all of them. */}
      {exams.length && (hasChoice || record.data) ? (
        <Card style={styles.chips}>
          {exams.map(({id, name}) => (
            <ChoiceChip key={id} role="checkbox" name={name} isChosen={selectIdArr.includes(id)} onPress={() => press(id)} />
          ))}
        </Card>
      ) : (
        <LoadState {...(exams.length ? record : dict)} />
      )}
    </Page>
  );
}

const useStyles = createStyles({chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 12}});
