/*
 * Runs ChapterCards without a screen: each test hands it a loader of its own, drives it through
 * its public methods and compares the state that results. Calls that may load are awaited before
 * the state is read, while choosing a single section takes effect at once. Failures are looked for
 * among the calls recorded by the host's phone object.
 */
import {phone} from '../../../host/phone';
import type {SectionEntry} from '../../../services/tikuRecords';
import {ChapterCards} from './ChapterCards';

const section = (id: number, more: Partial<SectionEntry> = {}): SectionEntry => ({
  id,
  name: `第${id}节`,
  finishQuestion: 0,
  totalQuestion: 5,
  isHidden: 0,
  ...more,
});
/** Chapter 1 has two sections, a hidden one and an empty one. */
const sections = [section(11), section(12), section(13, {isHidden: 1}), section(14, {totalQuestion: 0})];
/**
 * The total must not be 0, because toggle does not unfold a chapter without questions.
 */
const chapter = {id: 1, name: '第一章', finishQuestion: 0, totalQuestion: 15};

// Choosing the chapter takes 13 and 14 too, although neither counts when the chapter is tested for
// being whole.
test('a chapter that was never unfolded is chosen with all its sections, and unfolds; given up, it clears none', async () => {
  const cards = new ChapterCards(async () => sections);
  await cards.checkChapter(1, true);
  expect(cards.state).toMatchObject({unfolded: [1], checkedChapters: [1], checkedSections: [11, 12, 13, 14]});
  await cards.checkChapter(1, false);
  expect(cards.state).toMatchObject({checkedChapters: [], checkedSections: []});
});

test.each([
  ['every section that counts makes the chapter whole', [11, 12], [], [1], [11, 12]],
  ['a hidden section does not', [11, 13], [], [], [11, 13]],
  ['one that is given up opens it again', [12, 11], [12], [], [11]],
])('%s', async (_, chosen, givenUp, checkedChapters, checkedSections) => {
  const cards = new ChapterCards(async () => sections);
  // checkSection does not load anything itself, so the sections must be there first; of the four,
  // only 11 and 12 then count.
  await cards.toggle(chapter);
  chosen.forEach((id) => cards.checkSection(1, id, true));
  givenUp.forEach((id) => cards.checkSection(1, id, false));
  expect(cards.state).toMatchObject({checkedChapters, checkedSections});
});

test('sections that do not arrive are told of, and leave the chapter folded and not chosen; the next try asks again', async () => {
  // Two failures, one for toggle and one for checkChapter, and then an answer for the last toggle.
  const load = jest.fn().mockRejectedValueOnce({msg: '网络错误'}).mockRejectedValueOnce({msg: '网络错误'}).mockResolvedValue(sections);
  const cards = new ChapterCards(load);
  await cards.toggle(chapter);
  await cards.checkChapter(1, true);
  expect(cards.state).toMatchObject({unfolded: [], checkedChapters: [], checkedSections: []});
  expect(phone.calls.map(({args}) => args[0])).toEqual(['网络错误', '网络错误']);
  await cards.toggle(chapter);
  expect(cards.state).toMatchObject({unfolded: [1], sections: {1: sections}});
});

test('a chapter given up before its sections arrive chooses none', async () => {
  const cards = new ChapterCards(async () => sections);
  // Not awaited on purpose: the chapter is marked at once, and is given up while its sections are
  // still on the way.
  const checking = cards.checkChapter(1, true);
  await cards.checkChapter(1, false);
  await checking;
  expect(cards.state).toMatchObject({checkedChapters: [], checkedSections: []});
});
