import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';

const dots = ['#3A74FF', '#6C9CFB', '#A9C4FD'];

/** Three dots that jump one after another. */
export function LoadingPicture() {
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
        const translateY = time.interpolate({inputRange: [start, start + 0.2, start + 0.4], outputRange: [0, -16, 0], extrapolate: 'clamp'});
        return <Animated.View key={colour} style={[styles.dot, {backgroundColor: colour, transform: [{translateY}]}]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {width: 153, height: 66, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10},
  dot: {width: 14, height: 14, borderRadius: 7},
});
