import type {ComponentProps} from 'react';
import {StyleSheet, TextInput} from 'react-native';

import {useShade} from './createStyles';
import {shades} from './shades';

/** A text field that keeps its size when the system's font is enlarged. Its hint never looks like something written. */
export default function NoScaleTextInput({style, ...props}: ComponentProps<typeof TextInput>) {
  return <TextInput allowFontScaling={false} placeholderTextColor={useShade(shades.quietText)} style={[styles.input, style]} {...props} />;
}

// A browser would frame the field that is written in, right across the design.
const styles = StyleSheet.create({input: {outlineStyle: 'solid', outlineWidth: 0}});
