/*
 * Checks the screen where a student chooses his exam category: the order of keeping and announcing
 * a choice, and the way out when the categories can't be had. Both tests set the store's
 * categories by dispatching, after the screen has been rendered.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {offline, useSchool} from '../../testing/school';
import {listen} from '../../utils/events';

const intermediate = {id: 3, name: '中级会计职称', simpleName: '中级会计'};

test.each([
  ['one root', []],
  ['several roots', [{id: 9, name: '其他考试', simpleName: '其他', children: []}]],
])('a choice among %s is kept before it is announced, and the screen closes', async (_, more) => {
  // The extra roots must be in the school's data before 'app/getCategory' asks for them.
  useSchool(({categories}) => void categories.push(...more));
  const {store} = await renderScreen('HomeCategory');
  await act(async () => store.dispatch({type: 'app/getCategory'}));
  const heard: unknown[] = [];
  // Reads the storage at the very moment of the event. A choice announced before it was kept would
  // be heard as null.
  const listener = listen('changeCategory', () => heard.push(JSON.parse(localStorage.getItem('CATEGORY') ?? 'null')));
  fireEvent.click(await screen.findByRole('radio', {name: intermediate.name}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
  listener.remove();

  // One element only: the choice is announced once.
  expect(heard).toEqual([expect.objectContaining(intermediate)]);
  expect((store.getState() as {app: {user: {current_exam_type: number}}}).app.user.current_exam_type).toBe(3);
  // The place in the tree is kept only if there are several roots: the first root is 0, the chosen
  // child has id 3.
  expect(JSON.parse(localStorage.getItem('category') ?? 'null')).toEqual(more.length ? {selectId: 0, secondId: 3, item: expect.objectContaining(intermediate)} : null);
});

test('without the categories the screen can be left, or asks for them again', async () => {
  const speak = useSchool().reply('', offline);
  const {store} = await renderScreen('HomeCategory');
  await act(async () => store.dispatch({type: 'app/updateState', payload: {category: []}}));
  fireEvent.click(await screen.findByRole('button', {name: /点击重试/}));
  expect(screen.getByRole('button', {name: '关闭'})).toBeVisible();
  speak();
  fireEvent.click(screen.getByRole('button', {name: /点击重试/}));
  expect(await screen.findByRole('radio', {name: intermediate.name})).toBeVisible();
  fireEvent.click(screen.getByRole('button', {name: '关闭'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
});
