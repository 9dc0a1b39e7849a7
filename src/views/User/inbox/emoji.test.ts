/*
 * Known emoji become colon names and turn back unchanged; digits between colons and unknown names
 * pass through as they were.
 */
import {toEmoji, toShortNames} from './emoji';

test('emoji of one and of several signs go out as short names and come back', () => {
  const text = '加油💪 一家人👨‍👩‍👧‍👦 1:2:3 冲❤️';
  const sent = toShortNames(text);
  expect(sent).toMatch(/^加油:muscle: 一家人:family_man_woman_girl_boy: 1:2:3 冲:heart:$/);
  expect(toEmoji(sent)).toBe(text);
  expect(toEmoji('分录 :不存在: 借:贷')).toBe('分录 :不存在: 借:贷');
});
