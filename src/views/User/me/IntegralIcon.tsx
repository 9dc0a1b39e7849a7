import type {ComponentProps} from 'react';
import Svg, {Defs, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

/** The badge of the bonus points: a gold star on navy, in an amber frame. */
export const IntegralIcon = (props: ComponentProps<typeof Svg>) => (
  <Svg viewBox="0 0 64 64" aria-hidden {...props}>
    <Defs>
      <LinearGradient id="frame" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFD98A" />
        <Stop offset="1" stopColor="#F0A33A" />
      </LinearGradient>
      <LinearGradient id="star" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFEDB5" />
        <Stop offset="1" stopColor="#F6B93B" />
      </LinearGradient>
    </Defs>
    <Rect x={2} y={2} width={60} height={60} rx={16} fill="url(#frame)" stroke="#FFF1CC" strokeWidth={2} />
    <Rect x={11} y={9} width={42} height={42} rx={11} fill="#1E2A4A" />
    <Path
      d="M32 16l4.3 8.9 9.7 1.3-7.1 6.8 1.8 9.7L32 38l-8.7 4.7 1.8-9.7-7.1-6.8 9.7-1.3z"
      fill="url(#star)"
      stroke="url(#star)"
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </Svg>
);
