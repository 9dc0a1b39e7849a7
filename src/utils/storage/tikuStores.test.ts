/*
 * Follows one stored record through two exams: the second choice for exam 10 replaces 1 by 2 and
 * leaves the 4 of exam 20, and a kept text '3' is read as the number 3.
 */
import {Storage} from './Storage';
import {tikuSubjectStore} from './tikuStores';

test('Each exam keeps the subject last chosen for it', async () => {
  expect(await tikuSubjectStore.get(10)).toBeUndefined();
  await tikuSubjectStore.set({examID: 10, subjectID: 1});
  await tikuSubjectStore.set({examID: 20, subjectID: 4});
  await tikuSubjectStore.set({examID: 10, subjectID: 2});
  expect([await tikuSubjectStore.get(10), await tikuSubjectStore.get(20)]).toEqual([2, 4]);
  await Storage.set('TIKU_SUBJECT', {10: '3'});
  expect(await tikuSubjectStore.get(10)).toBe(3);
});
