/*
 * Runs the festival skin's download against a pretended school and a map in place of the phone's
 * files. A test changes the school's answer or the files, calls runHomeConfig, and then compares
 * three things: the pictures on the phone, the sections that the readers give back, and how often
 * a refresh was announced. Steps within a test build on the skin that the earlier runs have
 * stored.
 */
import {offline, useSchool} from '../../testing/school';
import {listen} from '../../utils/events';
import {GetBottomConfig, GetHomeTopConfig, runHomeConfig} from './HomeConfigUtils';

/**
 * From a file's path to the address it came from. The prefix "mock" is needed: Jest lifts
 * jest.mock above these lines and lets its factory use just outside variables named so.
 */
const mockFiles = new Map<string, string>();
const mockLost = new Set(['broken.png']);

// The phone's files.
jest.mock('../../utils/device/pictureFiles', () => ({
  storedPath: (path: string) => path,
  currentPath: (path: string) => path,
  hasPicture: async (path: string) => mockFiles.has(path),
  removePicture: async (path: string) => mockFiles.delete(path),
  removePictures: async () => mockFiles.clear(),
  downloadPicture: async (url: string, folder: string, name: string) => {
    // Fails before anything is written, as a broken download would.
    if (mockLost.has(url)) throw new Error(url);
    const path = `/${folder}/${name}.jpg`;
    mockFiles.set(path, url);
    return path;
  },
}));

const homeTop = {name: 'homeTop', festivalConfigArray: [{name: '题库', picture: 'a.png'}, {name: '直播', picture: 'b.png'}]};
const bottomNavigation = {
  name: 'bottomNavigation',
  festivalConfigArray: [{name: '首页', picture: 'home.png', pictureSelect: 'home-select.png'}],
};

let told = 0;
// The listener stays for the whole file, so the count is set back before each test.
listen('ImageConfigRefresh', () => told++);
beforeEach(() => {
  mockFiles.clear();
  told = 0;
});

/**
 * A Map keeps the order of insertion, so this also shows the order of the downloads.
 */
const pictures = () => [...mockFiles.values()];

test('a skin is downloaded once, and again only as far as something is missing', async () => {
  useSchool((state) => (state.skin = {homeTop, bottomNavigation}));
  // The second call finds the first still running and returns at once; otherwise the pictures
  // would be there twice.
  await Promise.all([runHomeConfig(), runHomeConfig()]);
  expect(pictures()).toEqual(['a.png', 'b.png', 'home.png', 'home-select.png']);
  const [tab] = (await GetBottomConfig())!.festivalConfigArray!;
  expect(mockFiles.get(tab!.localUrlSelect!)).toBe('home-select.png');

  await runHomeConfig();
  // Still four pictures and one announcement: an unchanged, complete skin is not stored again.
  expect([pictures().length, told]).toEqual([4, 1]);

  mockFiles.delete((await GetHomeTopConfig())!.festivalConfigArray![1]!.localUrl!);
  expect(await GetHomeTopConfig()).toBeNull();
  await runHomeConfig();
  // The incomplete section is downloaded afresh as a whole, so a.png is there a second time under
  // a new name; the tabs' pictures are kept.
  expect(pictures()).toEqual(['a.png', 'home.png', 'home-select.png', 'a.png', 'b.png']);
  expect([(await GetHomeTopConfig())?.name, told]).toEqual(['homeTop', 2]);
});

test('a section that the school drops goes with its pictures; without a festival nothing is left', async () => {
  const {state} = useSchool((school) => (school.skin = {homeTop, bottomNavigation}));
  await runHomeConfig();

  // The section that stays is unchanged, so the run gets as far as looking for dropped ones and
  // removes their files.
  state.skin = {homeTop};
  await runHomeConfig();
  expect(pictures()).toEqual(['a.png', 'b.png']);
  expect(await GetBottomConfig()).toBeNull();

  state.skin = {};
  await runHomeConfig();
  // The second run finds no stored skin and announces nothing, hence three in all: saved, section
  // dropped, cleared.
  await runHomeConfig();
  expect([pictures(), await GetHomeTopConfig(), told]).toEqual([[], null, 3]);
});

test('a picture that cannot be loaded, or a lost network, leaves the skin as it was', async () => {
  const school = useSchool((state) => (state.skin = {homeTop}));
  await runHomeConfig();

  // The broken picture stands in the middle: c.png is saved before it, and d.png is not reached.
  const next = {...homeTop, festivalConfigArray: ['c.png', 'broken.png', 'd.png'].map((picture) => ({name: picture, picture}))};
  school.state.skin = {homeTop: next, bottomNavigation};
  await runHomeConfig();
  const speak = school.reply('', offline);
  await runHomeConfig();
  // Neither the failed download nor the lost network touched the stored skin: still its two old
  // entries and one announcement.
  expect([(await GetHomeTopConfig())?.festivalConfigArray?.length, told]).toEqual([2, 1]);

  // The next run goes on with what this one has saved.
  speak();
  await runHomeConfig();
  mockLost.clear();
  await runHomeConfig();
  // c.png is there once although three runs wanted it, because the later ones found it saved.
  expect(pictures()).toEqual(['a.png', 'b.png', 'c.png', 'broken.png', 'd.png', 'home.png', 'home-select.png']);
  expect([(await GetHomeTopConfig())?.festivalConfigArray?.length, told]).toEqual([3, 2]);
});
