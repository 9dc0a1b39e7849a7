/*
 * Draws the small pictures of the grade page as vector shapes with colours of their own.
 */
import type {ComponentProps} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

/**
 * Whatever Svg takes. The props are spread after the defaults, so a caller's width and height win,
 * and the viewBox scales the shapes to them: at 30 by 30 the headset is drawn at half its size.
 */
type Props = ComponentProps<typeof Svg>;

/** A headset: somebody to ask. */
export const CustomSvg = (props: Props) => (
  <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
    <Path d="M14 31v-3a16 16 0 0 1 32 0v10c0 6-5 9-12 9" stroke="white" strokeWidth={3.2} strokeLinecap="round" />
    <Rect x={10} y={28} width={7.8} height={12.5} rx={3.4} fill="white" />
    <Rect x={42.2} y={28} width={7.8} height={12.5} rx={3.4} fill="white" />
    <Circle cx={32} cy={47} r={3.1} fill="white" />
  </Svg>
);

/** The badge of who has made no mistake. */
export const KingSvg = (props: Props) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
    <Path d="M4 10l7 6 5-10 5 10 7-6-3 15H7z" fill="#FFC233" stroke="#E59A0C" strokeWidth={1.4} strokeLinejoin="round" />
    <Circle cx={16} cy={6} r={2.2} fill="#FF7A3D" />
    <Circle cx={4} cy={10} r={2} fill="#FF7A3D" />
    <Circle cx={28} cy={10} r={2} fill="#FF7A3D" />
  </Svg>
);
