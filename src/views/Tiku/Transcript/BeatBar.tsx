import {LinearGradient} from 'expo-linear-gradient';
import {Image, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import ImageRes from '../../../image/ImageRes';
import {beatPercentage} from './bands';

/** The share of students that the attempt beat, marked on a track; an empty track until it is known. */
export function BeatBar({winRatio}: {winRatio?: number}) {
  const styles = useStyles();
  if (winRatio === undefined) return <View style={styles.track} />;
  const share = Number(beatPercentage(winRatio));
  return (
    <View role="progressbar" aria-label="击败的学员" aria-valuenow={share} style={styles.track}>
      <LinearGradient colors={['#8BF0A5', '#0BC726']} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={[styles.fill, {width: `${share}%`}]} />
      <Image source={ImageRes.pk} style={[styles.marker, {left: `${share}%`}]} />
    </View>
  );
}

const useStyles = createStyles({
  track: {justifyContent: 'center', width: '86%', height: 10, marginTop: 10, borderRadius: 5, backgroundColor: shade('#D8F7DF', '#3D5A45')},
  fill: {height: 10, borderRadius: 5},
  /** On the end of the bar, however wide that is. */
  marker: {position: 'absolute', width: 30, height: 30, marginLeft: -20},
});
