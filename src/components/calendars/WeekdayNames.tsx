/*
 * Draws seven equal columns with the weekday characters, beginning with Sunday unless
 * startsOnMonday is set; the order has to match the first day of the grid below.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../createStyles';

interface Props {
  /** Stands on the plan's blue. */
  isOnBlue?: boolean;
  startsOnMonday?: boolean;
}

/** The heads of a calendar's columns. */
export function WeekdayNames({isOnBlue = false, startsOnMonday = false}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {[...(startsOnMonday ? '一二三四五六日' : '日一二三四五六')].map((name) => (
        <Text key={name} style={[styles.name, isOnBlue && styles.onBlue]}>
          {name}
        </Text>
      ))}
    </View>
  );
}

/**
 * onBlue stands after name in the style list and so replaces its colour.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', height: 34},
  name: {flex: 1, fontSize: 12, lineHeight: 34, textAlign: 'center', color: shade('#686F7B', '#B7B7B7')},
  onBlue: {color: shade('#FFFFFF', '#B7B7B7')},
});
