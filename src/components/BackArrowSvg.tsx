import type {ComponentProps} from 'react';
import {Path, Svg} from 'react-native-svg';

/** The chevron that leads back, in the colour it is given. */
export default function BackArrowSvg(props: ComponentProps<typeof Svg>) {
  return (
    <Svg viewBox="0 0 46 46" fill="none" {...props}>
      <Path d="M28.5 10.5 16 23l12.5 12.5" stroke="currentColor" strokeWidth={3.4} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
