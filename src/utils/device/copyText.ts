import {setStringAsync} from 'expo-clipboard';

/** Puts a text on the clipboard; false when that was refused. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
