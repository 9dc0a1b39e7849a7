import type {ComponentType} from 'react';
import {Animated, type TextProps} from 'react-native';

import {isIOS} from './deviceUtils';

/** Everybody takes `Text` from React Native's main record, or from `Animated`. There it can be replaced, which its own module doesn't allow. */
function wrapTextOf(kit: {Text: ComponentType<TextProps>}) {
  const SystemText = kit.Text;
  const systemFont = isIOS() ? undefined : {fontFamily: ''};
  function Text(props: TextProps) {
    return <SystemText {...props} allowFontScaling={false} style={[systemFont, props.style]} />;
  }
  Object.defineProperty(kit, 'Text', {configurable: true, enumerable: true, value: Text});
}

/**
 * The system's font size never enlarges a text of the app or its libraries, and Android writes them in its own font.
 * Loaded first: some libraries take the text when they load.
 */
try {
  // An import would give a copy of the record.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  wrapTextOf(require('react-native') as {Text: ComponentType<TextProps>});
  wrapTextOf(Animated as unknown as {Text: ComponentType<TextProps>});
} catch {
  // Texts then show as the platform draws them.
}
