/*
 * Edits the study hours of the weekdays for one exam and hands them back through the emitData
 * callback of the route. The page works on its own copy of the days: a row opens the sheet, the
 * sheet's choice goes into that row, and nothing leaves the page before confirm.
 */
import {useState} from 'react';

import {ChoiceSheet} from '../../components/ChoiceSheet';
import {HeaderButton} from '../../components/HeaderButton';
import {Page} from '../../components/Page';
import {Row, Rows} from '../../components/Rows';
import {useParams} from '../../hooks/useParams';
import {goBack} from '../../navigation';
import type {StudyHourRecord} from '../../services/studyPlanRecords';
import {dayHoursOf, hasHours} from './application/options';

const hours = [6, 4, 3, 2, 0];

/** How many hours the student studies on each weekday for one exam. */
export default function SelectStudyTime() {
  const {dayHours, examID = 0, emitData} = useParams<'SelectStudyTime'>();
  // Days that were passed in win; a missing or empty list starts from dayHoursOf({}).
  const [days, setDays] = useState(() => (dayHours?.length ? dayHours : dayHoursOf({})));
  // The index of the row being edited, with -1 for a closed sheet.
  const [open, setOpen] = useState(-1);

  const set = (value: number) => {
    // Rows are replaced, not changed, so the array from the route parameters stays as it was.
    setDays(days.map((day, index) => (index === open ? {...day, value} : day)));
    setOpen(-1);
  };
  const confirm = () => {
    // Folds the rows into one record: a row with key k and value 4 becomes the field k with 4.
    const record = Object.fromEntries(days.map(({key, value}) => [key, value])) as Omit<StudyHourRecord, 'examId'>;
    emitData?.({...record, examId: Number(examID)}, days, examID);
    goBack();
  };
  return (
    <Page title="选择学习时间" action={<HeaderButton label="确定" disabled={!hasHours(days)} onPress={confirm} />}>
      <Rows>
        {days.map(({key, title, value}, index) => (
          <Row key={key} label={title} value={`${value}小时`} onPress={() => setOpen(index)} />
        ))}
      </Rows>
      <ChoiceSheet
        label={days[open]?.title ?? ''}
        isVisible={open >= 0}
        choices={hours.map((value) => ({label: `${value}小时`, onPress: () => set(value)}))}
        onClose={() => setOpen(-1)}
      />
    </Page>
  );
}
