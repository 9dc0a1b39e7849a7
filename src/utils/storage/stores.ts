import {AppSet} from '../../host/AppSet';
import type {ExamCategory, UserInfo} from '../../models/app/types';
import {harmless} from '../harmless';
import {soundAnswer} from '../request/soundAnswer';
import {Storage} from './Storage';

const TOKEN = 'X-TOKEN';
const UID = 'uid';
const PARTNER = 'QELTAOEM';

/** The sign-in values, mirrored to the host before they are stored. On a full phone they hold until the app closes. */
export const loginStore = {
  get: () => Storage.getStorageValue(TOKEN),
  async set(token: string) {
    void AppSet.saveToken?.(token);
    await Storage.setStorageValue(TOKEN, token).catch(harmless);
  },
  remove() {
    void AppSet.removeToken?.();
    return Storage.remove(TOKEN);
  },
  getUid: () => Storage.getStorageValue(UID),
  setUid(uid: string | number) {
    void AppSet.saveToUid?.(String(uid));
    Storage.setStorageValue(UID, String(uid)).catch(harmless);
  },
  removeUid() {
    void AppSet.removeUid?.();
    Storage.remove(UID).catch(harmless);
  },
  readOEM: () => Storage.getStorageValue(PARTNER),
  /** The empty text is a valid partner code: no partner. */
  async saveOEM(code?: string | null) {
    if (typeof code === 'string') await Storage.setStorageValue(PARTNER, code).catch(harmless);
  },
  setUserInfo: (user: string) => void AppSet.setUserInfo?.(user),
  removeUserInfo: () => void AppSet.removeUserInfo?.(),
};

/** A store of one record of the school; the empty text while nothing is stored. An earlier edition of the app may have kept its numbers as texts. */
export const createStore = <T>(key: string) => ({
  get: async (): Promise<T | ''> => soundAnswer(await Storage.get<T | ''>(key, '')) ?? '',
  set: (value: T) => Storage.set(key, value),
  remove: () => Storage.remove(key),
});

export const categoryStore = createStore<ExamCategory>('CATEGORY');
export const userInfoStore = createStore<UserInfo>('USER_INFO');

const NOTICES = 'NOTICES_CHOICE';

/** Whether the student has switched the notices on or off himself: what he chose stands at the next start. */
export const noticesStore = {
  areOff: async () => (await Storage.getStorageValue(NOTICES)) === '0',
  set: (areOn: boolean) => Storage.setStorageValue(NOTICES, areOn ? '1' : '0'),
};

const BACKGROUND_PLAY = 'openVideoPlayBackKey1';

/** "1": a playing video goes on in the background. */
export const videoBackPlayStore = {
  get: async () => (await Storage.getStorageValue(BACKGROUND_PLAY)) ?? '1',
  remove: () => Storage.remove(BACKGROUND_PLAY),
};
