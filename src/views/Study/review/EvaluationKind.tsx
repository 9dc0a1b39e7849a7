/*
 * Turns the numeric type of an evaluation into a coloured circle with an icon and a name beside
 * it, all taken from one table.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {shades} from '../../../components/shades';

/**
 * The position in the array is the type, so a new kind may not be put in between without renaming
 * those after it.
 */
const kinds: {text: string; icon: IconProps['name']; colour: string}[] = [
  {text: '录播课', icon: 'play', colour: '#2F62D0'},
  {text: '直播课/直播回放', icon: 'videocam', colour: '#C2500A'},
  {text: '题库视频解析', icon: 'document-text', colour: '#0F7F50'},
];

/** What was rated: 0 a recorded lesson, 1 a live or its replay, else the film of a question. */
export function EvaluationKind({type}: {type: number}) {
  const styles = useStyles();
  // Type 1 gives the videocam; 5 or -1 finds nothing and falls back to the last entry, so the
  // destructuring has an object to read.
  const {text, icon, colour} = kinds[type] ?? kinds[2]!;
  return (
    <View style={styles.row}>
      <View style={[styles.circle, {backgroundColor: colour}]}>
        <Icon type="Ionicons" name={icon as 'play'} style={styles.icon} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  circle: {alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12},
  icon: {fontSize: 13, color: 'white'},
  text: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
});
