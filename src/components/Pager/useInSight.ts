import {useEffect, useRef, useState, type ComponentRef} from 'react';
import {useWindowDimensions, type LayoutChangeEvent, type LayoutRectangle, type ScrollView} from 'react-native';

/**
 * Brings the chosen entry of a strip that is scrolled sideways to the middle of the screen, also when the strip first shows.
 * The strip takes `strip` as its `ref`, each entry `onLayout={placeOf(id)}`.
 */
export function useInSight(chosen: number | undefined) {
  const {width} = useWindowDimensions();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const [places, setPlaces] = useState<Record<number, LayoutRectangle>>({});
  const place = chosen === undefined ? undefined : places[chosen];
  useEffect(() => {
    if (place) strip.current?.scrollTo({x: place.x + (place.width - width) / 2});
  }, [place, width]);
  const placeOf =
    (id: number) =>
    ({nativeEvent: {layout}}: LayoutChangeEvent) =>
      setPlaces((known) => ({...known, [id]: layout}));
  return {strip, placeOf};
}
