/*
 * Scales a list of daily counts to a fixed height and draws it in SVG, with tick labels to the
 * left and dates below. The horizontal scale needs the field's width, which is unknown until
 * onLayout reports it; that stores it in state and the next render draws the SVG. Labels, grid
 * lines, curve and dots share the same x and y helpers, so they stay aligned.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {Circle, Defs, G, Line, LinearGradient, Path, Stop, Svg} from 'react-native-svg';

import {createStyles, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import type {StudySummary} from '../../../services/studyPlanRecords';

const HEIGHT = 160;
const INSET = 20;

/** The check-ins of each day as a line over a coloured field. */
export function DailyCheckedChart({dailyCheckedNumList: days = []}: Pick<StudySummary, 'dailyCheckedNumList'>) {
  const styles = useStyles();
  const grid = useShade(shades.line);
  const [width, setWidth] = useState(0);
  const most = Math.max(0, ...days.map(({checkedNum}) => checkedNum));
  // One above the largest count, so y never divides by zero and the highest dot stays below the
  // upper edge.
  const top = most + 1;
  // At most five ticks result: for a largest count of 10 the step is 3, giving 0, 3, 6 and 9. With
  // nothing but zeros the step is 1 and the single tick is 0.
  const step = Math.max(1, Math.ceil(most / 4));
  const ticks = Array.from({length: Math.floor(most / step) + 1}, (_, place) => place * step);
  // With a width of 340 and seven days the points stand 50 apart, from 20 to 320. A single day
  // divides by 1 instead of 0 and lands on the left inset.
  const x = (place: number) => INSET + (place * (width - 2 * INSET)) / Math.max(1, days.length - 1);
  // SVG counts downwards, so 0 lies at 152 and larger values lie higher; top itself would lie at
  // 12.
  const y = (value: number) => HEIGHT - 8 - (value * (HEIGHT - 20)) / top;
  // Stays below the hooks, since React needs the same hooks in every render.
  if (!days.length) return null;
  const line = days.map(({checkedNum}, place) => `${place ? 'L' : 'M'}${x(place)} ${y(checkedNum)}`).join('');

  return (
    <View style={styles.chart}>
      <View style={styles.axis}>
        {ticks.map((tick) => (
          <Text key={tick} style={[styles.tick, {top: y(tick) - 8}]}>{`0${tick}`}</Text>
        ))}
      </View>
      <View style={styles.field} onLayout={({nativeEvent: {layout}}) => layout.width && setWidth(layout.width)}>
        {width > 0 && (
          <Svg width={width} height={HEIGHT}>
            <Defs>
              <LinearGradient id="checked" x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor="rgb(58,116,255)" stopOpacity={0.8} />
                <Stop offset="1" stopColor="rgb(58,116,255)" stopOpacity={0.2} />
              </LinearGradient>
            </Defs>
            {ticks.map((tick) => (
              <Line key={tick} x1={0} x2={width} y1={y(tick)} y2={y(tick)} stroke={grid} />
            ))}
            <Path d={`${line}L${x(days.length - 1)} ${y(0)}L${x(0)} ${y(0)}Z`} fill="url(#checked)" />
            <Path d={line} stroke={shades.accent} strokeWidth={2} fill="none" />
            <G>
              {days.map(({checkedNum}, place) => (
                <Circle key={place} cx={x(place)} cy={y(checkedNum)} r={5} fill={shades.accent} stroke="white" strokeWidth={2} />
              ))}
            </G>
          </Svg>
        )}
        <View style={styles.days}>
          {days.map(({date}, place) => (
            <Text key={place} style={[styles.day, {left: x(place) - 20}]}>
              {date}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const useStyles = createStyles({
  chart: {flexDirection: 'row', height: 200},
  axis: {width: 28},
  tick: {position: 'absolute', fontSize: 11, lineHeight: 16, color: shades.quietText},
  field: {flex: 1},
  days: {height: 24},
  day: {position: 'absolute', top: 4, width: 40, fontSize: 11, lineHeight: 16, textAlign: 'center', color: shades.quietText},
});
