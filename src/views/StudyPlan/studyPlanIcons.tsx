/*
 * Makes the study plan's SVG icons as components from one factory, which fixes a square frame and
 * the shapes inside it. Props reach the outer Svg alone, so a caller sets size and colour there
 * and the shapes follow through the viewBox and `currentColor`. Some icons also carry fixed hex
 * colours, and those parts ignore `color`.
 */
import type {ComponentProps, ReactNode} from 'react';
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';

type Props = ComponentProps<typeof Svg>;

/** An icon as large as its frame, until the caller says otherwise; `color` paints what is drawn in the current colour. */
const drawn = (size: number, body: ReactNode) =>
  function PlanIcon(props: Props) {
    // The viewBox keeps the drawn size, while the spread comes last and may replace width and
    // height: a 28 icon given 14 for both is scaled to half, not cropped. Shapes without a fill of
    // their own inherit `none` and stay hollow.
    return (
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none" {...props}>
        {body}
      </Svg>
    );
  };
const pen = {stroke: 'currentColor', strokeLinecap: 'round', strokeLinejoin: 'round'} as const;

/** The study plan's icons. */
export const Help = drawn(
  28,
  <G {...pen} strokeWidth={2.4}>
    <Circle cx={14} cy={14} r={11} />
    <Path d="M10.6 11a3.4 3.4 0 1 1 5 3c-1.1.6-1.6 1.2-1.6 2.4" />
    <Path d="M14 20v.1" />
  </G>,
);
export const SavePlan = drawn(
  28,
  <G {...pen} strokeWidth={2.4}>
    <Path d="M7 4h11.5L24 9.5V21a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3Z" />
    <Path d="M9.5 4v6h8V4" />
  </G>,
);
export const StudyStage = drawn(
  28,
  <G {...pen} strokeWidth={2.4}>
    <Path d="M6 4h10.5L22 9.5V24H6Z" />
    <Path d="M16 4v6h6M11 15v5" />
  </G>,
);
/** Two opposed arrows on a frame of 20. */
const ARROWS = 'M5.5 8h8l-2.4-2.4M14.5 12h-8l2.4 2.4';
/**
 * ARROWS is laid out for 20, so scale 1.8 fits it to the frame of 36. The stroke grows too: 1.7 ×
 * 1.8 is about 3.06, close to the ring's 3.
 */
export const TogglePlanBtnIcon = drawn(
  36,
  <>
    <Circle cx={18} cy={18} r={14.5} stroke="currentColor" strokeWidth={3} />
    <G transform="scale(1.8)">
      <Path d={ARROWS} {...pen} strokeWidth={1.7} />
    </G>
  </>,
);
/**
 * `stroke` must come after the spread of `pen`, or `currentColor` would win and the arrows would
 * vanish into the disc of the same colour.
 */
export const ToggleTeacherIcon = drawn(
  20,
  <>
    <Circle cx={10} cy={10} r={10} fill="currentColor" />
    <Circle cx={10} cy={10} r={9} stroke="#7a818d" strokeWidth={1.4} />
    <Path d={ARROWS} {...pen} stroke="#7a818d" strokeWidth={1.6} />
  </>,
);
export const Upcoming = drawn(
  32,
  <G {...pen} strokeWidth={2.4}>
    <Path d="M14 27H8a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v7M11 11h9M11 16h5" />
    <Circle cx={22.5} cy={22.5} r={6} strokeWidth={1.5} />
    <Path d="M22.5 19v3.7l2.4 1.2" strokeWidth={1.5} />
  </G>,
);
/**
 * Painted back to front: disc, shoulders, neck, face, hair, mouth. A shape moved up may be covered
 * by the later ones.
 */
export const StudentDefaultAvatar = drawn(
  64,
  <>
    <Circle cx={32} cy={32} r={32} fill="#5889fb" />
    <Path d="M9 54.4c4-5.4 13-7.4 23-7.4s19 2 23 7.4a32 32 0 0 1-46 0Z" fill="#ee7d90" />
    <Path d="M24 46l8 8 8-8-3-5H27Z" fill="#f29785" />
    <Circle cx={32} cy={30} r={13} fill="#ffc7ad" />
    <Path d="M17 31c-2-13 6-20 16-20s17 7 14 20c-3-3-4-7-5-9-6 3-14 3-19 1-2 2-4 5-6 8Z" fill="#59392a" />
    <Path d="M28 36c2.5 2.5 5.5 2.5 8 0" stroke="#f47567" strokeWidth={1.8} strokeLinecap="round" />
  </>,
);
export const ExamIcon = drawn(
  64,
  <>
    <Circle cx={32} cy={32} r={31} fill="#e2f2ff" stroke="#77bce8" strokeWidth={1} />
    <Rect x={19} y={14} width={26} height={35} rx={3} fill="#ffffff" stroke="#77bce8" strokeWidth={1.6} />
    <Path d="M24 22h10M24 28h16M24 34h16M24 40h9" stroke="#5889fb" strokeWidth={2} strokeLinecap="round" />
  </>,
);
/**
 * The round cap turns the line of 0.1 into the dot of the i.
 */
export const Hint = drawn(
  20,
  <G stroke="#999" strokeWidth={1.6} strokeLinecap="round">
    <Circle cx={10} cy={10} r={8.5} />
    <Path d="M10 9v5M10 6v.100" />
  </G>,
);
/** Opens the menu with everything else. */
export const PlusCircleIcon = drawn(
  69,
  <>
    <Circle cx={35} cy={35} r={20.5} stroke="currentColor" strokeWidth={3} />
    <Rect x={24} y={33} width={22} height={4} rx={2} fill="currentColor" />
    <Rect x={33} y={24} width={4} height={22} rx={2} fill="currentColor" />
  </>,
);
