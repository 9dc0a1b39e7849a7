/*
 * Drives `Boundary` and `catchErrorByType` through drawing failures in a list, in a guarded card,
 * in a dialog and on a whole screen. `LessonCard` is the piece that breaks in the first three; the
 * last one gets an odd reply for a screen's data instead. Each test sets up `useSchool` before it
 * draws, then checks what stands in the failed place and that the rest can still be used.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {useState} from 'react';
import {Text} from 'react-native';

import {EXAM, SUBJECT} from '../../../school/data/ids';
import {navigate} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {signInAs, useSchool} from '../../testing/school';
import {catchErrorByType} from '../catchErrorByType';
import {Dialog} from '../Overlay/Dialog';
import {Boundary} from './index';

/** React tells of every error that a boundary has caught. */
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => undefined));

interface Lesson {
  id: number;
  teacher?: {name: string};
}
/**
 * The `!` only quiets the type checker. Without a teacher this throws a TypeError while React
 * draws, which is the failure that these tests need.
 */
const LessonCard = ({lesson}: {lesson: Lesson}) => <Text>{lesson.teacher!.name}</Text>;

test('one odd record fails alone, and another one in its place is drawn', async () => {
  const school = useSchool();
  // Each call makes new records but keeps the keys 1 and 2. So the boundaries stay mounted and see
  // another `of`, and the second drawing tests their retry rather than a fresh mount.
  const lessons = (second?: Lesson['teacher']) =>
    [{id: 1, teacher: {name: '林老师'}}, {id: 2, teacher: second}].map((lesson) => (
      <Boundary key={lesson.id} of={lesson}>
        <LessonCard lesson={lesson} />
      </Boundary>
    ));
  const {show} = renderView(<>{lessons()}</>);
  expect(screen.getByText('林老师')).toBeVisible();
  expect(screen.getByText('联系客服')).toBeVisible();
  await waitFor(() => expect(school.state.crashes).toEqual([expect.objectContaining({appVersion: '3.5.0', msg: expect.stringContaining('TypeError')})]));

  show(<>{lessons({name: '周老师'})}</>);
  expect(screen.getByText('周老师')).toBeVisible();
  expect(screen.queryByText('联系客服')).toBeNull();
});

test('a card of type 1 leaves its place empty', () => {
  useSchool();
  const Guarded = catchErrorByType(1)(LessonCard);
  // The pattern allows no text at all, so the note with 联系客服 would fail here as well.
  expect(renderView(<Guarded lesson={{id: 1}} />).container).toHaveTextContent(/^$/);
});

test('a dialog that can\'t be drawn does not lock the app behind it', () => {
  useSchool();
  function Lessons() {
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <Text role="button" onPress={() => setOpen(true)}>
          老师
        </Text>
        <Dialog visible={isOpen}>
          <LessonCard lesson={{id: 1}} />
        </Dialog>
      </>
    );
  }
  renderView(<Lessons />);
  fireEvent.click(screen.getByRole('button'));
  // `getByRole` passes over what is hidden from a screen reader, so a page still covered by an
  // open dialog would not be found.
  expect(screen.getByRole('button', {name: '老师'})).toBeVisible();
});

test('a screen that fails can be left or tried again; the others live on', async () => {
  const subjectID = SUBJECT.accounting;
  const school = useSchool();
  signInAs(school, '1001');
  // React throws when it is given a plain object to draw where a text belongs.
  const odd = {subjects: [{id: subjectID, year: 2026, shortName: {odd: true}}]};
  const speak = school.reply(`/${EXAM.junior}/subjects`, odd);
  await renderScreen('ModelTestPaper', {subjectID});

  await act(async () => navigate('Tiku', {subjectID}));
  const note = await screen.findByText('联系客服');
  fireEvent.click(screen.getByRole('button', {name: '返回'}));
  // The first visit is left by 返回. Waiting for this very element to go keeps the search after the
  // second visit from finding the old note.
  await waitFor(() => expect(note).not.toBeInTheDocument());
  expect(screen.getByRole('heading', {name: '模拟试卷'})).toBeVisible();

  await act(async () => navigate('Tiku', {subjectID}));
  await screen.findByText('联系客服');
  // Has to come before 重试: the retry draws anew, and with the odd reply still in force it would
  // fail again.
  speak();
  fireEvent.click(screen.getByText('重试'));
  expect(await screen.findByText('真题卷')).toBeVisible();
});
