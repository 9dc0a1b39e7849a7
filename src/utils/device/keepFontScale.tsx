import type {ComponentType} from 'react';
import type {TextProps} from 'react-native';

import {isIOS} from './deviceUtils';

/**
 * The system's font size never enlarges the app's texts, and Android writes them in its own font.
 * React has no default props for functions any more, so the component itself is wrapped, before anyone takes it.
 */
export function keepFontScale(): void {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const module = require('react-native/Libraries/Text/Text') as {default: ComponentType<TextProps>};
    const SystemText = module.default;
    const systemFont = isIOS() ? undefined : {fontFamily: ''};
    module.default = function Text(props: TextProps) {
      return <SystemText {...props} allowFontScaling={false} style={[systemFont, props.style]} />;
    };
  } catch {
    // Texts then show as the platform draws them.
  }
}
