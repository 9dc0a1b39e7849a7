/*
 * Draws one of the tools' pictures by name, in the variant for the current colour mode. The table
 * below is the single source: its keys also make up the type of the names that callers may pass.
 */
import {Image} from 'react-native';

import {useDarkMode} from '../../../../hooks/useDarkMode';

/**
 * Day picture first, then night. `satisfies` checks this shape but keeps the exact keys, which
 * `ToolIconName` needs. The paths are written out because the React Native bundler resolves
 * `require` only from literal strings.
 */
const pictures = {
  card: [require('./image/card.png'), require('./image/cardDark.png')],
  calculator: [require('./image/calculator.png'), require('./image/calculatorDark.png')],
  show: [require('./image/show.png'), require('./image/showDark.png')],
  hide: [require('./image/hide.png'), require('./image/hideDark.png')],
  redo: [require('./image/redo.png'), require('./image/redoDark.png')],
  collect: [require('./image/collect.png'), require('./image/collectDark.png')],
  share: [require('./image/share.png'), require('./image/shareDark.png')],
  note: [require('./image/note.png'), require('./image/noteDark.png')],
  more: [require('./image/more.png'), require('./image/moreDark.png')],
  remove: [require('./image/remove.png'), require('./image/removeDark.png')],
  backspace: [require('./image/backspace.png'), require('./image/backspaceDark.png')],
  negative: [require('./image/negative.png'), require('./image/negativeDark.png')],
  down: [require('./image/down.png'), require('./image/downDark.png')],
  collected: [require('./image/collected.png')],
  handIn: [require('./image/handIn.png')],
  done: [require('./image/done.png'), require('./image/doneDark.png')],
  undone: [require('./image/undone.png'), require('./image/undoneDark.png')],
} satisfies Record<string, [day: number, night?: number]>;

export type ToolIconName = keyof typeof pictures;

/** A picture of the tools, by day or by night. */
export function ToolIcon({name, size = 26}: {name: ToolIconName; size?: number}) {
  // A picture without a night variant, such as `handIn`, uses its day one in both modes.
  const [day, night = day] = pictures[name] as [number, number?];
  return <Image source={useDarkMode() ? night : day} style={{width: size, height: size}} />;
}
