/*
 * Draws three small round signs as SVG on a 16 by 16 grid, scaled to `size`. The two price signs
 * share one coin and differ only in their colours.
 */
import {Circle, G, Path, Svg} from 'react-native-svg';

import {shades} from '../../components/shades';

interface Props {
  size: number;
}

/**
 * Strokes only, so the caller must give a stroke colour and no fill.
 */
const letter = 'M6 4.2v7.6M10.4 4.2 6.2 8.4M7.4 7.4l3.2 4.4';

/**
 * The outline is centred on the radius: 7.3 plus half of 1.2 reaches 7.9, just inside the grid's
 * edge at 8.
 */
function Coin({size, fill, ink}: Props & {fill: string; ink: string}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 16 16" aria-label="zu">
      <Circle cx={8} cy={8} r={7.3} fill={fill} stroke={ink} strokeWidth={1.2} />
      <Path d={letter} stroke={ink} strokeWidth={1.9} strokeLinecap="round" fill="none" />
    </Svg>
  );
}

/** The sign of the school's coin, in which an iPhone's prices are counted. */
export const Price = ({size}: Props) => <Coin size={size} fill="#FFE3E0" ink="#E5432F" />;
/** Before a price that no longer holds. */
export const DesPrice = ({size}: Props) => <Coin size={size} fill="#F1F1F3" ink="#8E939C" />;

/**
 * Without an outline, its disc can take the full radius of 8.
 */
export const Recommed = ({size}: Props) => (
  <Svg width={size} height={size} viewBox="0 0 16 16">
    <Circle cx={8} cy={8} r={8} fill="#E4EDFF" />
    <G>
      <Path d="M8.3 2.6c.4 2.4 3.4 3.6 3.4 6.7A3.7 3.7 0 0 1 8 13a3.7 3.7 0 0 1-3.7-3.7c0-1.6.9-2.6 1.7-3.5.3.9.8 1.3 1.2 1.4.1-1.7.3-3.2 1.1-4.6Z" fill={shades.accent} />
      <Path d="M8 8.6c.9.8 1.5 1.4 1.5 2.3A1.5 1.5 0 0 1 8 12.400a1.5 1.5 0 0 1-1.500-1.500c0-.9.6-1.500 1.500-2.300Z" fill="white" />
    </G>
  </Svg>
);
