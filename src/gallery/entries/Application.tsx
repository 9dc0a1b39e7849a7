/*
 * Shows the choice cells of a study plan application and a row of chips. Pressing a cell opens a
 * picker with the current answer, and the picked label comes back into answers, which the cell
 * then displays.
 */
import {useState} from 'react';

import {Card} from '../../components/Card';
import {ChoiceCell, Chips} from '../../views/StudyPlan/application/Cell';
import {optionList} from '../../views/StudyPlan/application/options';
import {pickBirthday, pickOption} from '../../views/StudyPlan/application/pickers';
import {State} from '../State';

/**
 * The keys do double duty: each is the field given to pickOption and the key under which its
 * answer is kept.
 */
const questions = {
  sex: '性别',
  preparationStatus: '备考状态',
  participateYearExam: '是否报考今年考试',
  workdayStudyTime: '工作日每日学习时间',
  dayOffStudyTime: '休息日每日学习时间',
} as const;

/** What the application of a study plan can ask for beyond its form. */
export default function ApplicationEntry() {
  // Empty at first, so a cell gets undefined as its value while its picker gets "".
  const [answers, setAnswers] = useState<Record<string, string>>({});
  // Shared by the option fields and the birthday, which differ just in the picker. The spread
  // keeps the answers to the other fields.
  const cell = (field: string, title: string, pick: (value: string, onPick: (label: string) => void) => void) => (
    <ChoiceCell key={field} title={title} value={answers[field]} onPress={() => pick(answers[field] ?? '', (label) => setAnswers({...answers, [field]: label}))} />
  );
  return (
    <>
      <State name="ChoiceCell">
        <Card>
          {(Object.keys(questions) as (keyof typeof questions)[]).map((field) =>
            cell(field, questions[field], (value, onPick) => pickOption(field, value, onPick)),
          )}
          {cell('birthday', '生日', pickBirthday)}
        </Card>
      </State>
      <State name="Chips">
        <Chips words={optionList('obtainedCertificate')} />
      </State>
    </>
  );
}
