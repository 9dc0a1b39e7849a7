import {useState, type ReactNode} from 'react';
import {View} from 'react-native';
import type {CarouselPanGesture, CarouselProps} from 'react-native-reanimated-carousel';

import {useInFront} from '../hooks/useInFront';
import {createStyles} from './createStyles';
import {late} from './late';
import {shades} from './shades';

interface Props<Slide> {
  slides: readonly Slide[];
  renderSlide: (slide: Slide, index: number) => ReactNode;
  height: number;
  /** Milliseconds that each slide stays. */
  interval?: number;
  /** Marks show which slide is there: white ones over its foot, or blue ones in the room that it leaves below. */
  dots?: 'over' | 'below';
  /** Moves upward. */
  isVertical?: boolean;
}

/** What moves the slides is heavy, and Home has some at the top. */
const Swiper = late<CarouselProps<unknown>>(async () => (await import('react-native-reanimated-carousel')).Carousel);

/** An upright swipe scrolls the page that holds the slides. Its library builds the gesture anew for every new function. */
function takeLevelSwipes(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-12, 12]);
  // A browser decides at the first touch who gets it.
  Object.assign(gesture.config, {touchAction: 'pan-y'});
}

/** Slides that turn by themselves while their screen is in front, and by a swipe. Another number of them begins anew. */
export function Carousel<Slide>({slides, renderSlide, height, interval = 4000, dots, isVertical = false}: Props<Slide>) {
  const styles = useStyles();
  const isFocused = useInFront();
  const [width, setWidth] = useState(0);
  const [shown, setShown] = useState({run: '', index: 0});
  const isAlone = slides.length < 2;
  // Another number of slides, or another width on a tablet that was turned, begins anew.
  const run = `${slides.length} ${width}`;
  const marked = shown.run === run ? shown.index : 0;
  return (
    <View style={{height}} onLayout={({nativeEvent: {layout}}) => layout.width && setWidth(layout.width)}>
      {width > 0 && (
        <Swiper
          key={run}
          data={[...slides]}
          renderItem={({item, index}) => <>{renderSlide(item as Slide, index)}</>}
          meanwhile={slides[0] !== undefined && <View style={{width, height}}>{renderSlide(slides[0], 0)}</View>}
          style={{width, height}}
          orientation={isVertical ? 'vertical' : 'horizontal'}
          loop={!isAlone}
          scrollEnabled={!isAlone}
          autoplay={isFocused && !isAlone}
          autoplayInterval={interval}
          onSnapToItem={(index) => setShown({run, index})}
          onConfigurePanGesture={isVertical ? undefined : takeLevelSwipes}
        />
      )}
      {dots && !isAlone && (
        <View style={styles.dots}>
          {slides.map((_, index) => (
            <View key={index} style={[styles.dot, dots === 'below' && styles.blue, index === marked && [styles.shown, dots === 'below' && styles.blueShown]]} />
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles({
  dots: {position: 'absolute', bottom: 8, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 5, pointerEvents: 'none'},
  dot: {width: 5, height: 4, borderRadius: 2, backgroundColor: '#FFFFFF66'},
  shown: {width: 8, backgroundColor: 'white'},
  blue: {backgroundColor: shades.border},
  blueShown: {width: 14, backgroundColor: shades.accent},
});
