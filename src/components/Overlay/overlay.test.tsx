/*
 * Runs sheets, alerts and toasts through the overlay store with animations that take real time, so
 * what follows a closing has to be awaited. Dialogs are read by role, which leaves out whatever is
 * hidden from a screen reader: a covered dialog can be mounted and still not be found. The back
 * key is played through the phone host, and the last test also moves between screens.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {useState} from 'react';
import {Pressable, Text, TextInput} from 'react-native';

import {phone} from '../../host/phone';
import {goBack, navigate} from '../../navigation';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {useSchool} from '../../testing/school';
import {alert} from './alert';
import {overlays} from './overlays';
import {Sheet} from './Sheet';
import {toast} from './toast';

// Animations take their time here, as they do on a phone.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual<object>('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

/**
 * Gives the labels of the reachable dialogs only. One that is closing still counts until its
 * animation has ended and it unmounts.
 */
const dialogs = () => screen.queryAllByRole('dialog').map((dialog) => dialog.getAttribute('aria-label'));

test('a closing sheet keeps what it showed, tells once that it has gone, and gives the focus back', async () => {
  const onHidden = jest.fn();
  function Page() {
    const [chosen, choose] = useState('');
    return (
      <>
        <Pressable role="button" onPress={() => choose('第一章')}>
          <Text>打开</Text>
        </Pressable>
        <Sheet isVisible={Boolean(chosen)} label="章节" onBackButtonPress={() => choose('')} onModalHide={onHidden}>
          <Text>{chosen}</Text>
          <TextInput aria-label="笔记" autoFocus />
        </Sheet>
      </>
    );
  }
  renderView(<Page />);
  const opener = screen.getByRole('button', {name: '打开'});
  act(() => opener.focus());

  fireEvent.click(opener);
  expect(dialogs()).toEqual(['章节']);
  expect(screen.getByRole('textbox', {name: '笔记'})).toHaveFocus();
  expect(screen.queryByRole('button', {name: '打开'})).toBeNull();

  // Back empties `chosen`, yet the text stays, because the sheet's content doesn't render again
  // while it closes.
  act(phone.back);
  expect(screen.getByText('第一章')).toBeInTheDocument();
  // Opens the sheet again halfway through its closing. The stopped animation reports that it
  // didn't finish, so only the second closing reaches `onModalHide`.
  fireEvent.click(opener);
  act(phone.back);
  await waitFor(() => expect(dialogs()).toEqual([]));
  expect(onHidden).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(opener).toHaveFocus());
});

test('who closes a sheet long after his last tap on it may tap the page there at once', async () => {
  const sheet = (isVisible: boolean) => (
    <Sheet isVisible={isVisible}>
      <Text>第一章</Text>
    </Sheet>
  );
  const {show} = renderView(sheet(true));
  fireEvent.mouseDown(screen.getByText('第一章'));
  fireEvent.mouseUp(screen.getByText('第一章'));
  // The wait outlasts the 400 ms in which a second tap is expected. A tap 500 ms old adds no
  // blocking view, so the sheet's own layer is the only one left.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  show(sheet(false));
  // It is still closing, and nothing else lies there.
  expect(overlays.state.layers).toHaveLength(1);
});

test('a second dialog lies above the first and takes the back key; a toast stays above both', async () => {
  renderView(<Text>页面</Text>);
  const onContinue = jest.fn();
  act(() => alert('第一个'));
  act(() => toast('已保存'));
  act(() => alert('第二个', '', [{text: '取消'}, {text: '继续', onPress: onContinue}], {cancelable: false}));
  expect(dialogs()).toEqual(['第二个']);
  expect(screen.getByRole('status')).toHaveTextContent('已保存');

  // This alert can't be cancelled: it uses up the back key and stays, and the first one below
  // doesn't get it either.
  act(phone.back);
  fireEvent.click(screen.getByRole('button', {name: '继续'}));
  // The button's `onPress` runs only after the alert has gone, hence the wait.
  await waitFor(() => expect(onContinue).toHaveBeenCalled());
  expect(dialogs()).toEqual(['第一个']);
  act(phone.back);
  await waitFor(() => expect(dialogs()).toEqual([]));
});

test('a sheet stays behind with its screen when a link opens another, and is there on the way back', async () => {
  useSchool();
  await renderScreen('StudyLink', {item: {title: '小企业真账实训', picture: '', activationTime: '', deadline: ''}});
  fireEvent.click(await screen.findByRole('button', {name: '分享'}));
  expect(dialogs()).toEqual(['分享']);
  act(() => navigate('StudyHelpCenter', {classID: 1}));
  await screen.findByText('我要咨询');
  // The sheet is still mounted with its screen, but no longer displayed and no longer modal.
  expect(dialogs()).toEqual([]);
  act(goBack);
  await waitFor(() => expect(dialogs()).toEqual(['分享']));
  act(phone.back);
  await waitFor(() => expect(dialogs()).toEqual([]));
  expect(screen.getByRole('button', {name: '分享'})).toBeVisible();
});
