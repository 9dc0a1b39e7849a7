import type {ComponentProps} from 'react';
import {StyleSheet, TextInput} from 'react-native';

/** A text field that keeps its size when the system's font is enlarged. */
export default function NoScaleTextInput({style, ...props}: ComponentProps<typeof TextInput>) {
  return <TextInput allowFontScaling={false} style={[styles.input, style]} {...props} />;
}

// A browser would frame the field that is written in, right across the design.
const styles = StyleSheet.create({input: {outlineStyle: 'solid', outlineWidth: 0}});
