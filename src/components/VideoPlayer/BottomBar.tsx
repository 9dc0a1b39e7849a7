/*
 * Draws the player's lower bar with the times, the slider and the buttons for speed, definition,
 * next video and full screen. It keeps no state: what it shows follows from state and props, and a
 * tap goes back to the player. The speed and definition buttons merely ask the player to show a
 * list, which Controls then renders.
 */
import {StyleSheet, Text, View} from 'react-native';

import ImageRes from '../../image/ImageRes';
import {minutesAndSeconds} from '../../utils/dates/duration';
import {isIphoneX} from '../../utils/device/deviceUtils';
import Touchable from '../Touchable';
import {Bar} from './Bar';
import {IconButton} from './buttons';
import type {ControlsProps} from './Controls';
import {showFullScreen} from './fullScreen';
import {SeekSlider} from './SeekSlider';
import {hasNext} from './videoList';

const fullScreen = require('./image/full_screen.png') as number;

export function BottomBar({player, state, props}: ControlsProps) {
  const {currentTime, duration, playRate, isFullScreen, videoUrl} = state;
  // Without these props there is no definition button, and the full-screen button is offered.
  const {definition = [], enableSwitchScreen = true, isLandscape, isNextActionDismiss, onSlidingStart, onSlidingComplete} = props;
  // While the slider moves its value goes to the player, but the start and the end of the movement
  // go straight to the page's own callbacks. The definition button stays without a label when the
  // playing address is not in the list.
  return (
    <Bar edge="bottom" style={isFullScreen ? styles.full : styles.bar}>
      <Text style={styles.time}>{minutesAndSeconds(currentTime)}</Text>
      <SeekSlider
        value={currentTime}
        maximum={duration}
        onSlidingStart={onSlidingStart}
        onValueChange={player.slide}
        onSlidingComplete={onSlidingComplete}
      />
      <Text style={styles.time}>{minutesAndSeconds(duration)}</Text>
      <Choice label={playRate === 1 ? '倍速' : `${playRate}X`} onPress={() => player.show('rates')} />
      {isFullScreen && definition.length > 0 && (
        <Choice
          label={definition.find(({src}) => src === videoUrl)?.label ?? ''}
          onPress={() => player.show('definitions')}
        />
      )}
      {isFullScreen && !isNextActionDismiss && hasNext(props) && <IconButton picture={ImageRes.next} aria-label="下一个" onPress={player.playNext} />}
      {enableSwitchScreen && !isFullScreen && !isLandscape ? (
        <IconButton picture={fullScreen} aria-label="全屏" onPress={() => showFullScreen(player)} />
      ) : (
        <View style={styles.gap} />
      )}
    </Bar>
  );
}

/**
 * The style stretches it over the height of the row, so a tap above or below the text counts too.
 */
function Choice({label, onPress}: {label: string; onPress: () => void}) {
  return (
    <Touchable style={styles.choice} onPress={onPress}>
      <Text style={styles.choiceText}>{label}</Text>
    </Touchable>
  );
}

/** The shade reaches the edge, the controls keep clear of an iPhone's home line. */
const homeLine = isIphoneX() ? 34 : 0;
/**
 * With a home line of 34 the full bar is 42 + 34 = 76 high and pads the 34 away, which leaves the
 * controls the same 42 as in the small bar.
 */
const styles = StyleSheet.create({
  bar: {height: 42, paddingLeft: 10},
  full: {height: 42 + homeLine, paddingBottom: homeLine, paddingLeft: 20},
  time: {fontSize: 12, fontVariant: ['tabular-nums'], color: '#fff'},
  choice: {alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10},
  choiceText: {fontSize: 13, fontWeight: '500', color: '#fff'},
  gap: {width: 20},
});
