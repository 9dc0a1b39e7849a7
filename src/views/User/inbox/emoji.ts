import {emojiToName, nameToEmoji} from 'gemoji';

/** Emoji travel as short names between colons. One that nobody knows stays as it was written. */
export const toEmoji = (text: string): string => text.replace(/:([\w+-]+):/g, (written, name: string) => nameToEmoji[name] ?? written);

const LONGEST = Math.max(...Object.keys(emojiToName).map((emoji) => [...emoji].length));

/** Some emoji are several signs long: the longest that is known counts. */
export function toShortNames(text: string): string {
  const signs = [...text];
  let written = '';
  for (let place = 0; place < signs.length; ) {
    let length = Math.min(LONGEST, signs.length - place);
    while (length > 0 && !emojiToName[signs.slice(place, place + length).join('')]) length--;
    const emoji = signs.slice(place, place + Math.max(length, 1)).join('');
    written += length > 0 ? `:${emojiToName[emoji]}:` : emoji;
    place += Math.max(length, 1);
  }
  return written;
}
