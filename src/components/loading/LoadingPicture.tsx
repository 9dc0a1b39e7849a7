import {useEffect, useState} from 'react';
import {Animated, Easing, View} from 'react-native';

import {createStyles, shade} from '../createStyles';

const dots = ['#3A74FF', '#6C9CFB', '#A9C4FD'];

/** Three dots that jump one after another, on a card of their own: the layer around it is clear. */
export function LoadingPicture() {
  const styles = useStyles();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(Animated.timing(time, {toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver: false}));
    run.start();
    return () => run.stop();
  }, [time]);

  return (
    <View style={styles.picture}>
      {dots.map((colour, index) => {
        const start = index * 0.14;
        const translateY = time.interpolate({inputRange: [start, start + 0.2, start + 0.4], outputRange: [0, -14, 0], extrapolate: 'clamp'});
        return <Animated.View key={colour} style={[styles.dot, {backgroundColor: colour, transform: [{translateY}]}]} />;
      })}
    </View>
  );
}

const useStyles = createStyles({
  picture: {
    width: 130,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingTop: 10,
    borderRadius: 30,
    backgroundColor: shade('#FFFFFF', '#3D3D3D'),
    boxShadow: '0 4px 16px #1F3A7A26',
  },
  dot: {width: 12, height: 12, borderRadius: 6},
});
