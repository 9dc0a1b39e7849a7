import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * The key-value store. A key holds either a JSON value (`get`, `set`) or plain text
 * (`getStorageValue`, `setStorageValue`), always in the same form.
 */
export const Storage = {
  async get<T>(key: string, fallback?: T): Promise<T | undefined> {
    const text = await AsyncStorage.getItem(key);
    return text === null ? fallback : (JSON.parse(text) as T);
  },

  /** Refuses empty values (false, 0, ""): they are kept as plain text where they matter. */
  async set(key: string, value: unknown): Promise<void> {
    if (!value) return Promise.reject();
    await AsyncStorage.setItem(key, JSON.stringify(value));
  },

  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),

  async setStorageValue(key: string, text: string): Promise<true> {
    await AsyncStorage.setItem(key, text).catch((error) => Promise.reject(`设置${key}失败${error}`));
    return true;
  },

  getStorageValue: (key: string): Promise<string | null> =>
    AsyncStorage.getItem(key).catch((error) => Promise.reject(`读取${key}失败${error}`)),
};
