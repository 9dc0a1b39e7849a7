import type {ComponentProps} from 'react';
import {TextInput} from 'react-native';

/** A text field that keeps its size when the system's font is enlarged. */
export default function NoScaleTextInput(props: ComponentProps<typeof TextInput>) {
  return <TextInput allowFontScaling={false} {...props} />;
}
