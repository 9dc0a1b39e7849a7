/*
 * Lets the student tick exams and then the subjects within them, and hands the result back to the
 * screen that opened this one. The exams on offer come from the server, while an earlier choice
 * comes in through the parameters. Each tap turns the present choice into a new one with the
 * helpers for subjects, and nothing leaves the screen until it is confirmed.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {ChoiceChip} from '../../components/ChoiceChip';
import {createStyles} from '../../components/createStyles';
import {HeaderButton} from '../../components/HeaderButton';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goBack} from '../../navigation';
import {studyPlanApi} from '../../services/studyPlanApi';
import {Toast} from '../../utils/Toast';
import {chosenSubjects, JUNIOR, toggleCategory, toggleSubject, withAllSubjects, withoutSubject, type Choice} from './application/subjects';

/** The exams that the student prepares for, and their subjects. */
export default function ChooseItem() {
  const styles = useStyles();
  const {title, itemTitle = [], type = 1, data, emitData} = useParams<'ChooseItem'>();
  const categories = useRequest(() => studyPlanApi.preparationExamSubject({type}), [type]);
  // An earlier choice arrives through a function, and its selectList is itself a whole choice,
  // with exams and subjects inside. It is read once, when the screen opens; without it the student
  // starts with nothing ticked.
  const [held, setHeld] = useState<Choice>(() => (typeof data === 'function' && data().selectList) || {selectList: [], selectItem: []});
  const all = categories.data ?? [];
  // Worked out anew at each drawing from what is held and what is on offer. The taps below start
  // from this completed choice and not from the held one, so what was filled in is kept with the
  // next change.
  const choice = withAllSubjects(held, all);
  // One that the school no longer offers stays chosen, but there is nothing to change about it.
  const shown = choice.selectList.filter(({id}) => all.some((category) => category.id === id));

  // An exam without a subject stops the confirmation, and the message names it. The result has to
  // be handed over before the screen closes.
  const submit = () => {
    const open = withoutSubject(choice);
    if (open) return Toast.show({text: `请选择${open.name}下的科目`});
    // The choice itself goes back along with a flat list of subjects, whose names are renamed to
    // title on the way out. The named fields stand after the spread, so they would win over fields
    // of the same name in the choice.
    emitData?.({...choice, data: chosenSubjects(choice).map(({id, title: name}) => ({id, title: name})), target: 'preparationExamSubject', id: 8});
    goBack();
  };
  // Confirming needs both the loaded exams and at least one chosen. Until they are loaded an
  // earlier choice can't be sent back, even though it is already held.
  return (
    <Page title={title} action={<HeaderButton label="确定" disabled={!all.length || !choice.selectList.length} onPress={submit} />}>
      <Text role="heading" style={styles.heading}>
        {itemTitle[0]}
      </Text>
      {!all.length && <LoadState {...categories} />}
      <View style={styles.chips}>
        {all.map((category) => (
          <ChoiceChip
            key={category.id}
            role="checkbox"
            name={category.name}
            isChosen={choice.selectList.some(({id}) => id === category.id)}
            onPress={() => setHeld(toggleCategory(choice, category))}
          />
        ))}
      </View>
      {shown.length > 0 && (
        <Text role="heading" style={styles.heading}>
          {itemTitle[1]}
        </Text>
      )}
      {shown.map((category) => (
        <Card key={category.id} style={styles.box}>
          <Text style={styles.name}>
            {category.name}
            {category.id === JUNIOR && <Text style={styles.note}>（初级两科为必选项目，无需操作）</Text>}
          </Text>
          <View style={styles.chips}>
            {(category.children ?? []).map(({id, name}) => (
              <ChoiceChip
                key={id}
                role="checkbox"
                name={name}
                isChosen={choice.selectItem.includes(id)}
                onPress={() => setHeld(toggleSubject(choice, id, category.id))}
              />
            ))}
          </View>
        </Card>
      ))}
    </Page>
  );
}

const useStyles = createStyles({
  heading: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  box: {gap: 12},
  name: {fontSize: 14, lineHeight: 20, color: shades.text},
  note: {fontSize: 12, color: shades.quietText},
});
