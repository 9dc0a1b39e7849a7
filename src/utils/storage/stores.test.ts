/*
 * Pins down what the stores answer at their edges: refused values, missing keys, ids kept as
 * texts, a full storage, and the order in which a token reaches the host and the storage.
 */
import {phone} from '../../host/phone';
import {Storage} from './Storage';
import {categoryStore, loginStore, videoBackPlayStore} from './stores';

// The refusal comes without a reason, and [1], kept before it, is still there afterwards.
test.each([0, false, '', null])('%j is no JSON value to keep', async (value) => {
  await Storage.set('key', [1]);
  await expect(Storage.set('key', value)).rejects.toBeUndefined();
  await expect(Storage.get('key')).resolves.toEqual([1]);
});

test('what was never stored has an answer of its own in each store', async () => {
  await expect(Storage.get('CATEGORY', 'fallback')).resolves.toBe('fallback');
  await expect(Storage.getStorageValue('CATEGORY')).resolves.toBeNull();
  await expect(categoryStore.get()).resolves.toBe('');
  await expect(videoBackPlayStore.get()).resolves.toBe('1');
});

test('a record that an earlier edition of the app kept has numbers for ids', async () => {
  await Storage.set('CATEGORY', {id: '3', name: '2026'});
  await expect(categoryStore.get()).resolves.toEqual({id: 3, name: '2026'});
});

test('a full storage tells which key it could not write', async () => {
  const setItem = jest.spyOn(window.Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  await expect(Storage.setStorageValue('uid', '1')).rejects.toBe('设置uid失败Error: full');
  setItem.mockRestore();
});

// Undefined writes nothing, so 'morvi' survives it, while the empty text replaces 'morvi'.
test('"no partner" is a partner code; nothing is none', async () => {
  await loginStore.saveOEM('morvi');
  await loginStore.saveOEM(undefined);
  await expect(loginStore.readOEM()).resolves.toBe('morvi');
  await loginStore.saveOEM('');
  await expect(loginStore.readOEM()).resolves.toBe('');
});

// The host's answer reads localStorage at the moment it is called. Null proves that the token was
// not there yet; 'unknown' would mean that the host was never told.
test('the phone learns of a token before it is stored', async () => {
  let before: string | null = 'unknown';
  phone.answer('AppSet', 'saveToken', () => (before = localStorage.getItem('X-TOKEN')));
  await loginStore.set('secret');
  expect([before, localStorage.getItem('X-TOKEN')]).toEqual([null, 'secret']);
});
