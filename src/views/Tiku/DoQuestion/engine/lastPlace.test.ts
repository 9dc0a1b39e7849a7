/*
 * Fills the store with a hundred attempts, renews one and drops another; nothing is awaited in
 * between, since `get` waits for the changes queued before it.
 */
import {lastPlace} from './lastPlace';

test('each attempt keeps its newest place, and those of long ago end', async () => {
  for (let examTempID = 1; examTempID <= 100; examTempID += 1) lastPlace.keep({examTempID, questionID: 1, remainTime: 900});
  lastPlace.keep({examTempID: 99, questionID: 2, remainTime: 800});
  lastPlace.forget(100);
  const places = await lastPlace.get();
  expect(places.slice(0, 2)).toEqual([{examTempID: 99, questionID: 2, remainTime: 800}, {examTempID: 98, questionID: 1, remainTime: 900}]);
  expect(places.length).toBeLessThan(50);
});
