import {LinearGradient} from 'expo-linear-gradient';
import {useLayoutEffect, useRef, useState, type ComponentRef} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View, type ViewStyle} from 'react-native';

import {useDarkMode} from '../../hooks/useDarkMode';
import {useRest} from '../../hooks/useRest';
import {createStyles, shade} from '../createStyles';
import {shades} from '../shades';
import {useMouseDrag} from './useMouseDrag';

const ROWS_SHOWN = 5;

interface Props {
  names: string[];
  row: number;
  /** The wheel has come to rest on a row, or one was tapped. */
  onTurn: (row: number) => void;
  /** It moves, by hand or by itself. Its `onTurn` comes before any timer of the same length that starts here. */
  onMove?: () => void;
  rowHeight?: number;
  label?: string;
}

/** One turning column; the row in the middle is the chosen one. */
export function Wheel({names, row, onTurn, onMove, rowHeight = 40, label}: Props) {
  const styles = useStyles();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({x: 0, y: row * rowHeight});
  const standsAt = useRef<number>(undefined);
  useMouseDrag(scroller, rowHeight);

  // The browser does not know `contentOffset`; and a wheel that another one refilled starts anew.
  useLayoutEffect(() => {
    if (standsAt.current !== row) scroller.current?.scrollTo({y: row * rowHeight, animated: false});
    standsAt.current = row;
  }, [row, rowHeight]);

  const turnTo = (next: number) => {
    standsAt.current = next;
    if (next !== row) onTurn(next);
  };
  const stand = useRest((y) => turnTo(Math.max(0, Math.min(names.length - 1, Math.round(y / rowHeight)))));
  const onScroll = (y: number) => {
    stand(y);
    onMove?.();
  };
  const onTap = (next: number) => {
    scroller.current?.scrollTo({y: next * rowHeight, animated: true});
    turnTo(next);
    stand(next * rowHeight);
  };

  const margin = ((ROWS_SHOWN - 1) / 2) * rowHeight;
  return (
    <View style={[styles.wheel, {height: ROWS_SHOWN * rowHeight}]}>
      <View style={[styles.band, {top: margin, height: rowHeight}]} />
      <ScrollView
        ref={scroller}
        role="radiogroup"
        aria-label={label}
        tabIndex={0}
        style={snap.wheel}
        contentContainerStyle={{paddingVertical: margin}}
        contentOffset={start}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.y)}
      >
        {names.map((name, index) => (
          <Pressable
            key={index}
            role="radio"
            aria-checked={index === row}
            tabIndex={-1}
            style={[styles.row, snap.row, {height: rowHeight}]}
            onPress={() => onTap(index)}
          >
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
      <Fade style={{top: 0, height: margin}} />
      <Fade style={{bottom: 0, height: margin, transform: [{scaleY: -1}]}} />
    </View>
  );
}

/** The rows pale towards the edge. */
function Fade({style}: {style: ViewStyle}) {
  const colours = useDarkMode() ? (['#323232F2', '#32323266'] as const) : (['#FFFFFFF2', '#FFFFFF66'] as const);
  return <LinearGradient pointerEvents="none" colors={colours} style={[layout.fade, style]} />;
}

// The browser snaps by style, phones by property.
const snap = {
  wheel: {scrollSnapType: 'y mandatory', userSelect: 'none'} as ViewStyle,
  row: {scrollSnapAlign: 'center'} as ViewStyle,
};
const layout = StyleSheet.create({fade: {position: 'absolute', left: 0, right: 0}});

const useStyles = createStyles({
  wheel: {flex: 1},
  band: {position: 'absolute', left: 0, right: 0, backgroundColor: shade('#F3F6FB', '#3F3F3F')},
  row: {justifyContent: 'center', paddingHorizontal: 6},
  name: {fontSize: 17, lineHeight: 24, textAlign: 'center', color: shades.text},
});
