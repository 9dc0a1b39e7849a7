/*
 * Lays out the questions of the first page in one card and ties each to the answers of
 * `useParticulars`. Name and identity number are typed; the others open a wheel or a screen of
 * their own, whose result comes back through a callback. The form holds no answer itself, so what
 * shows is what the hook makes of saved and newly given answers.
 */
import {Card} from '../../../components/Card';
import {openWheelPicker} from '../../../components/Wheel';
import {useTapGate} from '../../../hooks/useTapGate';
import {navigate} from '../../../navigation';
import {ChoiceCell, TextCell} from './Cell';
import {titles, type Particulars} from './missing';
import type {OptionField} from './options';
import {pickOption} from './pickers';
import {getCityDataArray1} from './provinceCities';
import type {useParticulars} from './useParticulars';

const PAUSE = 500;

/** Who the student is, and what he prepares for. */
export function ParticularsForm({particulars}: {particulars: ReturnType<typeof useParticulars>}) {
  const {answers, subjects, selectList, mayType, saveTyped} = particulars;
  // One gate serves the option wheels and the city wheel; the screens for subjects and major are
  // opened without it.
  const tap = useTapGate((open: () => void) => open(), PAUSE, true);

  // Each keystroke is only noted by `type`; leaving the field sends what was noted.
  const text = (field: 'name' | 'idCard') => (
    <TextCell
      title={titles[field]}
      value={answers[field]}
      isOpen={mayType}
      onChangeText={(typed) => particulars.type(field, typed)}
      onBlur={saveTyped}
    />
  );
  // Wheel and cell deal in words; `pick` turns the chosen word into its code.
  const option = (field: OptionField & keyof Particulars) => (
    <ChoiceCell title={titles[field]} value={answers[field]} onPress={() => tap(() => pickOption(field, answers[field], (label) => particulars.pick(field, label)))} />
  );
  const chooseSubjects = () =>
    navigate('ChooseItem', {
      title: '意向备考科目',
      itemTitle: ['考试类型（可多选）', '备考科目（可多选）'],
      type: 1,
      data: () => ({selectList}),
      emitData: particulars.setSelectList,
    });
  // "浙江省 杭州市" opens the wheels at two names; a city that is a province stands once in the answer
  // and gives one.
  const chooseCity = () =>
    openWheelPicker({data: getCityDataArray1(), selected: answers.preparationCity.split(' '), onConfirm: particulars.pickCity});

  return (
    <Card>
      {text('name')}
      {text('idCard')}
      {option('educationLevelID')}
      <ChoiceCell
        title={titles.majorName}
        value={answers.majorName}
        onPress={() => navigate('SelectMajor', {type: 1, emitData: particulars.setMajor, majorName: () => answers.majorName})}
      />
      {option('preparationNum')}
      {option('accountWorkYears')}
      <ChoiceCell title="报考（备考）科目" chips={subjects.map(({label}) => label)} onPress={chooseSubjects} />
      <ChoiceCell title={titles.preparationCity} value={answers.preparationCity} onPress={() => tap(chooseCity)} />
    </Card>
  );
}
