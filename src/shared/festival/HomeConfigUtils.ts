import {festivalApi, type FestivalSection, type FestivalSkinConfig, type FestivalSkinSection} from '../../services/festivalApi';
import {isPad} from '../../utils/device/deviceUtils';
import {currentPath, downloadPicture, hasPicture, removePicture, removePictures, storedPath} from '../../utils/device/pictureFiles';
import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';

/** The answer as it came, and beside each section its copy with the paths of the downloaded pictures. */
type StoredSkin = FestivalSkinConfig & Partial<Record<`${FestivalSection}Local`, FestivalSkinSection>>;

export const ImageConfigRefresh = 'ImageConfigRefresh';

const KEY = 'homeConfig';
const FOLDER = 'festivalSkin';
const sections: FestivalSection[] = [
  'homeTop',
  'homeTopBg',
  'homeSwiperBg',
  'homeTopAdvert',
  'bottomNavigation',
  'activityCornerMarker',
];

export const homeConfigStore = {
  get: async (key: string, fallback: string | null) => (await Storage.getStorageValue(key)) ?? fallback,
  set: (key: string, text: string) => Storage.setStorageValue(key, text),
};

async function readSkin(): Promise<StoredSkin | null> {
  try {
    return JSON.parse((await homeConfigStore.get(KEY, null)) || 'null') as StoredSkin | null;
  } catch {
    return null;
  }
}

/** A picture's address from the school and the path it is saved under; tabs have a second pair. */
const pairsOf = (section: FestivalSkinSection) =>
  section.name === 'bottomNavigation'
    ? ([['picture', 'localUrl'], ['pictureSelect', 'localUrlSelect']] as const)
    : ([['picture', 'localUrl']] as const);

const entriesOf = (section?: FestivalSkinSection | null) => section?.festivalConfigArray ?? [];

let lastName = 0;
/** The time, and never the same twice. */
const newName = () => String((lastName = Math.max(Date.now(), lastName + 1)));

/**
 * Sections whose pictures are being saved, by their text in the school's answer. A picture that can't be loaded ends the run:
 * the next one finds here what is saved already.
 */
const begun = new Map<string, FestivalSkinSection>();

/** Saves a section's pictures, and answers its copy with their paths. */
async function download(key: FestivalSection, section: FestivalSkinSection): Promise<FestivalSkinSection> {
  const text = JSON.stringify(section);
  const copy = begun.get(key + text) ?? (JSON.parse(text) as FestivalSkinSection);
  begun.set(key + text, copy);
  for (const entry of entriesOf(copy)) {
    for (const [url, path] of pairsOf(copy)) {
      if (entry[path] && (await hasPicture(currentPath(entry[path])))) continue;
      entry[path] = storedPath(await downloadPicture(entry[url] ?? '', FOLDER, newName()));
    }
  }
  return copy;
}

/** Whether a section has pictures and all of them are there; its paths are then today's. */
async function isComplete(section?: FestivalSkinSection): Promise<boolean> {
  if (!section) return false;
  for (const entry of entriesOf(section)) {
    for (const [, path] of pairsOf(section)) {
      if (!entry[path]) return false;
      entry[path] = currentPath(entry[path]);
      if (!(await hasPicture(entry[path]))) return false;
    }
  }
  return entriesOf(section).length > 0;
}

async function removeFiles(section?: FestivalSkinSection) {
  for (const entry of entriesOf(section)) {
    for (const [, path] of pairsOf(section!)) {
      if (entry[path]) await removePicture(currentPath(entry[path])).catch(harmless);
    }
  }
}

async function clear() {
  if (!(await homeConfigStore.get(KEY, null))) return;
  await removePictures(FOLDER).catch(harmless);
  await homeConfigStore.set(KEY, '');
  emit(ImageConfigRefresh, true);
}

async function refresh() {
  const answer: FestivalSkinConfig | undefined = await festivalApi
    .homeConfig({type: isPad ? 'pad' : 'mobile'})
    .catch((failure: {code?: number}) => (failure.code === 404 ? {} : undefined));
  if (!answer) return;
  if ((answer as {code?: number}).code === 404 || JSON.stringify(answer) === '{}') return clear();

  const stored = await readSkin();
  const skin: StoredSkin = {...answer};
  let hasChanged = false;
  for (const key of Object.keys(answer) as FestivalSection[]) {
    const old = stored?.[`${key}Local`];
    const isSame = entriesOf(stored?.[key]).length > 0 && JSON.stringify(stored?.[key]) === JSON.stringify(answer[key]);
    if (isSame && (await isComplete(old))) {
      skin[`${key}Local`] = old;
      continue;
    }
    hasChanged = true;
    const section = answer[key];
    if (section) skin[`${key}Local`] = await download(key, section);
  }
  if (!hasChanged) {
    for (const key of sections.filter((section) => stored?.[section] && !answer[section])) {
      await removeFiles(stored?.[`${key}Local`]);
      hasChanged = true;
    }
  }
  if (!hasChanged) return;
  await homeConfigStore.set(KEY, JSON.stringify(skin));
  begun.clear();
  emit(ImageConfigRefresh, true);
}

let isRunning = false;

/** Fetches the school's festival skin with its pictures. One run at a time; a failure leaves the skin as it was. */
export async function runHomeConfig(): Promise<void> {
  if (isRunning) return;
  isRunning = true;
  try {
    await refresh();
  } catch {
  } finally {
    isRunning = false;
  }
}

/** Reads a section of the skin, or null while any of its pictures is missing. */
const reader = (key: FestivalSection) => async (): Promise<FestivalSkinSection | null> => {
  const section = (await readSkin())?.[`${key}Local`];
  return section && (await isComplete(section)) ? section : null;
};

export const GetHomeTopConfig = reader('homeTop');
export const GetHomeTopBgConfig = reader('homeTopBg');
export const GetHomeSwiperBgConfig = reader('homeSwiperBg');
export const GetHomeTopAdvertConfig = reader('homeTopAdvert');
export const GetBottomConfig = reader('bottomNavigation');
export const GetActivityCornerMarkerConfig = reader('activityCornerMarker');

export const GetNavBgColor = async (): Promise<string | null> => (await readSkin())?.homeTopBg?.color ?? null;

/** Saves a picture for good and resolves with its path. */
export const downloadPng = (url: string, name = ''): Promise<string> =>
  downloadPicture(url, 'pelimorPng', name || String(Date.now())).catch(() => Promise.reject());
