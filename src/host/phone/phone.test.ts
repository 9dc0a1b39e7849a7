/*
 * Calls the host modules as the app does, then plays the person by pressing buttons in the
 * document or the back key. Pages are drawn during the call and their promises settle on leaving,
 * so a test keeps the promise, acts, and awaits it last. The phone, document and storage are
 * shared between tests, and the last test leaves the phone an iPhone.
 */
import {screen} from '@testing-library/react';

import {listen} from '../../utils/events';
import {AppSet} from '../AppSet';
import {LiveShow} from '../LiveShow';
import {WebServer, WebViewAct} from '../webPages';
import {WeChat} from '../WeChat';
import {phone} from './index';

/**
 * `getByRole` throws unless exactly one button has the name, so two open pages with the same
 * button can't be told apart here.
 */
const press = (name: string) => screen.getByRole('button', {name}).click();

test('a web page tells when it closes, by its button or the back key', async () => {
  const closed = jest.fn();
  const listener = listen('webViewGoBackEvent', closed);
  for (const close of [() => press('关闭'), () => phone.back()]) {
    // Awaiting here would hang, since the promise settles only after the page closes.
    const page = WebViewAct.setUrl?.('https://pelimor.test/', null, '', '');
    expect(document.querySelector('iframe')?.src).toBe('https://pelimor.test/');
    close();
    await page;
    expect(document.querySelector('iframe')).toBeNull();
  }
  listener.remove();
  expect(closed).toHaveBeenCalledTimes(2);
});

test('a live room returns when the student leaves it', async () => {
  const left = jest.fn();
  // Without a `RecordId` no request is made. The tags in the title must show up as plain text.
  const room = LiveShow.LiveCCShow?.({Title: '<b>第一讲</b>'}).then(left);
  expect(document.body.textContent).toContain('<b>第一讲</b>');
  await Promise.resolve();
  expect(left).not.toHaveBeenCalled();
  press('关闭');
  await room;
  expect(left).toHaveBeenCalled();
});

test('the chosen theme outlasts a reload', async () => {
  await AppSet.setDarkModelType?.(2);
  // Fresh copies of the modules hold nothing from the call above, so '2' has to come from what was
  // stored.
  await jest.isolateModulesAsync(async () => {
    const {AppSet: reloaded} = await import('../AppSet');
    await expect(reloaded.getDarkModeType?.()).resolves.toBe('2');
    await expect(reloaded.getDarkMode?.()).resolves.toBe('true');
  });
});

test('a share takes the screen like the other app that it is; one that is called off is refused', async () => {
  const share = () => WeChat.shareToSession?.({type: 'news', title: 'Pelimor', description: '', thumbImage: ''});
  const [sent, calledOff] = [share(), share()];
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // Back closes the newer page, which is the second share. It must come first, as two send buttons
  // would make `press` throw.
  phone.back();
  await expect(calledOff).rejects.toThrow();
  press('发送');
  await expect(sent).resolves.toBeUndefined();
});

test('each phone offers its own modules, and a test decides what they answer', async () => {
  expect([WebServer.WebView, AppSet.goToPurchaseVC]).toEqual([undefined, undefined]);
  phone.reset('ios');
  expect([WebViewAct.setUrl, AppSet.getPhoneModel]).toEqual([undefined, undefined]);
  // A function is called with the operation's arguments: none here, so the answer is 0 and not the
  // installed '0'.
  phone.answer('AppSet', 'canShanYanLogin', (...args: unknown[]) => args.length);
  await expect(AppSet.canShanYanLogin?.()).resolves.toBe(0);
  // Reading an operation isn't recorded, only calling it, and `reset` has emptied the list before.
  expect(phone.calls).toEqual([{module: 'AppSet', operation: 'canShanYanLogin', args: []}]);
});
