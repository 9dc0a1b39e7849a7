/*
 * Draws a picture, the error as text and a button to the support chat, with a retry button only
 * when the caller passes `onRetry`. The error may be any thrown value, as `String` turns it into
 * text: an `Error` with the message "x" reads "Error: x".
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import {navigate} from '../../navigation/navigationRef';
import {useShade} from '../createStyles';
import {shades} from '../shades';
import Touchable from '../Touchable';

const picture = require('./crash.png') as number;

/** What stands in the place of something that could not be drawn. */
export function CrashTip({error, onRetry}: {error: unknown; onRetry?: () => void}) {
  // The sheet below is made once and holds fixed values, so the colour that follows day and night
  // is added at each render.
  const color = useShade(shades.text);
  return (
    <View style={styles.box}>
      <Image source={picture} style={styles.picture} />
      <Text style={[styles.text, {color}]}>{String(error)}</Text>
      <Touchable activeOpacity={0.6} style={styles.button} onPress={() => navigate('ChatOnline')}>
        <Text style={styles.buttonText}>联系客服</Text>
      </Touchable>
      {onRetry && (
        <Touchable style={styles.retry} onPress={onRetry}>
          <Text style={{color}}>重试</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 130, height: 95},
  text: {marginTop: 8, paddingHorizontal: 20, textAlign: 'center'},
  button: {alignItems: 'center', justifyContent: 'center', width: 130, height: 45, marginTop: 15, borderRadius: 5, backgroundColor: '#EE8945'},
  buttonText: {fontSize: 18, color: 'white'},
  retry: {marginTop: 4, paddingVertical: 12, paddingHorizontal: 24},
});
