import AsyncStorage from '@react-native-async-storage/async-storage';

/** What the phone has not written yet, or could not, as when its storage is full; null: it is to be deleted. */
const unwritten = new Map<string, string | null>();

async function read(key: string): Promise<string | null> {
  const text = unwritten.get(key);
  return text === undefined ? AsyncStorage.getItem(key) : text;
}

async function write(key: string, text: string | null): Promise<void> {
  unwritten.set(key, text);
  await (text === null ? AsyncStorage.removeItem(key) : AsyncStorage.setItem(key, text));
  if (unwritten.get(key) === text) unwritten.delete(key);
}

/**
 * The key-value store. A key holds either a JSON value (`get`, `set`) or plain text
 * (`getStorageValue`, `setStorageValue`), always in the same form.
 * A write or a removal that fails says so, but it counts until the app closes: who only needs it until then goes on.
 */
export const Storage = {
  async get<T>(key: string, fallback?: T): Promise<T | undefined> {
    const text = await read(key);
    return text === null ? fallback : (JSON.parse(text) as T);
  },

  /** Refuses empty values (false, 0, ""): they are kept as plain text where they matter. */
  async set(key: string, value: unknown): Promise<void> {
    if (!value) return Promise.reject();
    await write(key, JSON.stringify(value));
  },

  remove: (key: string): Promise<void> => write(key, null),

  async setStorageValue(key: string, text: string): Promise<true> {
    await write(key, text).catch((error) => Promise.reject(`设置${key}失败${error}`));
    return true;
  },

  getStorageValue: (key: string): Promise<string | null> =>
    read(key).catch((error) => Promise.reject(`读取${key}失败${error}`)),
};
