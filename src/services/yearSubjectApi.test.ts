/*
 * Checks how the newest edition is picked: years compare as numbers, since as text '999' would
 * come after '2026'.
 */
import {newestSubjects} from './yearSubjectApi';

test('the newest edition counts by its year, and none is no answer', () => {
  const [old, latest] = [[{id: 1, name: '旧', shortName: '旧'}], [{id: 2, name: '新', shortName: '新'}]];
  expect(newestSubjects({'2026': latest, '2025': old, '999': old})).toBe(latest);
  expect(newestSubjects({})).toBeUndefined();
});
