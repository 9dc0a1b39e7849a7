/*
 * Drives the tab's dialogs, its empty sections and the whole study screen through what a student
 * sees and presses, with a test school giving the answers. Dialogs take time to leave, so tests
 * wait for them to be gone before they go on or end.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';

import {CLASS, OTHER_CLASS} from '../../../../school/data/ids';
import {phone} from '../../../host/phone';
import {navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {signInAs, useSchool} from '../../../testing/school';
import {listen} from '../../../utils/events';
import {RemoveClassDialog} from './ClassDialogs';
import {ClassMigration} from './ClassMigration';
import {StudyEmptyView} from './StudyEmptyView';
import {VersionSwitch} from './VersionSwitch';

/**
 * `queryByRole` gives null where `getByRole` would throw, so absence can be waited for.
 */
const gone = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

test('a move to another class is not called done before the school has answered', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const changeClass = jest.fn();
  const migration = new ClassMigration({changeClass, openMenu: jest.fn()});
  renderView(<RemoveClassDialog migration={migration} />);
  const targets = [{classroomId: OTHER_CLASS.nextJunior, title: '暑期班'}, {classroomId: CLASS, title: '通关班'}];
  // The dialog is opened from outside React's own events; `act` lets it render before the radio
  // buttons are looked for.
  act(() => migration.showWithClassId({id: OTHER_CLASS.closed}, targets));
  fireEvent.click(screen.getByRole('radio', {name: /暑期班/}));
  // Held before the press, so that the request stays unanswered while the busy button and the
  // missing `changeClass` are checked. Held afterwards, the answer could get in first.
  const release = school.hold('addMigrationCourse');
  press('保存并进入班级');
  await waitFor(() => expect(school.sent('addMigrationCourse')).toHaveLength(1));
  const button = screen.getByRole('button', {name: '保存并进入班级'});
  expect(button).toHaveAttribute('aria-busy', 'true');
  expect(button).toHaveTextContent('保存并进入班级');
  expect(changeClass).not.toHaveBeenCalled();
  release();
  // The chosen target's `classroomId` arrives as `id`, followed by the id of the class that the
  // student leaves.
  await waitFor(() => expect(changeClass).toHaveBeenCalledWith({id: OTHER_CLASS.nextJunior, title: '暑期班'}, OTHER_CLASS.closed));
  await gone();
});

test('a second tap, beside the offer of the other form as it slides away, does not undo the first', async () => {
  const choices: string[] = [];
  const changes = listen('UpdateOldStudy', (choice) => void choices.push(choice));
  renderView(<VersionSwitch to="old" />);
  press('老版学习页');
  const offer = await screen.findByRole('button', {name: /点击切回老版本/});
  fireEvent.click(offer);
  // The tap alone stores nothing yet: the choice is written later, which leaves a gap that further
  // taps could fall into.
  expect(localStorage.getItem('isOldStudy')).toBeNull();
  // Real time passes here, so that the next two taps meet the dialog on its way out.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  fireEvent.click(offer);
  const beside = document.querySelector('[role="dialog"] [aria-hidden="true"]')!;
  fireEvent.click(beside);
  // The list must hold a single '1': a second announcement, or one with another value, would fail
  // here.
  await waitFor(() => expect(choices).toEqual(['1']));
  expect(localStorage.getItem('isOldStudy')).toBe('1');
  await gone();
  changes.remove();
});

test('an empty section has a button only where that leads somewhere', () => {
  const onPress = jest.fn();
  // A label without `onPress` makes no button, and without `text` the default sentence appears.
  const {show} = renderView(<StudyEmptyView btnText="查看全部直播" />);
  expect(screen.getByText('暂无数据')).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
  show(<StudyEmptyView text="抱歉，暂无直播" btnText="查看全部直播" onPress={onPress} />);
  press('查看全部直播');
  expect(onPress).toHaveBeenCalled();
});

test('the back key closes the drawer where that leaves something to study, else the page', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('NewStudy');
  // Read anew at each call, since the route changes with the back key.
  const route = () => navigationRef.getCurrentRoute()?.name;
  const pressBackKey = () => act(async () => phone.back());
  // The last report comes first.
  fireEvent.click(within(await screen.findByRole('dialog')).getByRole('button', {name: '关闭'}));
  await gone();
  // This prompt shows that the drawer is open. No subject has been chosen yet, so there is nothing
  // to go back to behind it and the key leaves the page.
  await screen.findByText('请选择品类');
  await pressBackKey();
  expect(route()).not.toBe('NewStudy');
  await act(async () => navigate('NewStudy'));
  // Several subjects can bear this name, one for each exam, so the first is taken. Choosing it
  // closes the drawer and gives the tab something to study.
  fireEvent.click((await screen.findAllByRole('radio', {name: '会计实务'}))[0]!);
  await waitFor(() => expect(screen.queryByText('请选择品类')).toBeNull());
  // Opens the drawer again, now over a chosen subject: the first back key closes it and the route
  // stays, the second leaves the page.
  press('初级会计职称');
  await screen.findByText('请选择品类');
  await pressBackKey();
  await waitFor(() => expect(screen.queryByText('请选择品类')).toBeNull());
  expect(route()).toBe('NewStudy');
  await pressBackKey();
  expect(route()).not.toBe('NewStudy');
});
