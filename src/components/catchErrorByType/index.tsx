import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {navigate} from '../../utils/navigation/navigationRef';
import {useShade} from '../createStyles';
import {shades} from '../shades';
import Touchable from '../Touchable';

const picture = require('./crash.png') as number;

/**
 * Keeps a failing card from taking its screen down: what `render` throws becomes nothing (type 1) or a note with a
 * way to customer service. It wraps a plain function that draws from data, after the hooks of its component:
 *
 *     const drawCard = catchErrorByType(0)((lesson: Lesson) => <View>…</View>);
 */
export const catchErrorByType =
  (type: number) =>
  <Self, Args extends unknown[]>(render: (this: Self, ...args: Args) => ReactNode) =>
    function guarded(this: Self, ...args: Args): ReactNode {
      try {
        return render.apply(this, args);
      } catch (error) {
        return type === 1 ? null : <CrashTip error={error} />;
      }
    };

function CrashTip({error}: {error: unknown}) {
  const color = useShade(shades.text);
  return (
    <View style={styles.box}>
      <Image source={picture} style={styles.picture} />
      <Text style={[styles.text, {color}]}>{String(error)}</Text>
      <Touchable activeOpacity={0.6} style={styles.button} onPress={() => navigate('ChatOnline')}>
        <Text style={styles.buttonText}>联系客服</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 130, height: 95},
  text: {marginTop: 8, paddingHorizontal: 20, textAlign: 'center'},
  button: {alignItems: 'center', justifyContent: 'center', width: 130, height: 45, marginTop: 15, borderRadius: 5, backgroundColor: '#EE8945'},
  buttonText: {fontSize: 18, color: 'white'},
});
