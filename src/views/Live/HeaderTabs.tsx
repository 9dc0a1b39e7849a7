/*
 * Draws a small row of tabs and holds no state: the parent owns `index`, and a press only reports
 * the place of the pressed title.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';

interface Props {
  /**
   * Each title is also its React key, so they must differ from one another.
   */
  titles: readonly string[];
  /**
   * Counts from 0; a value outside the list simply leaves no tab marked.
   */
  index: number;
  /**
   * Called for the tab already chosen too, which the student's own lives use to reload an empty
   * list.
   */
  onChange: (index: number) => void;
}

/** Takes the place of a header's title. */
export function HeaderTabs({titles, index, onChange}: Props) {
  const styles = useStyles();
  return (
    <View role="tablist" style={styles.bar}>
      {titles.map((title, place) => (
        <Touchable key={title} role="tab" aria-selected={place === index} style={[styles.tab, place === index && styles.chosen]} onPress={() => onChange(place)}>
          <Text style={[styles.title, place === index && styles.chosenTitle]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const useStyles = createStyles({
  bar: {flexDirection: 'row', padding: 3, borderRadius: 17, backgroundColor: shades.inset},
  tab: {alignItems: 'center', justifyContent: 'center', width: 68, height: 28, borderRadius: 14},
  chosen: {backgroundColor: shades.accent},
  title: {fontSize: 14, color: shades.softText},
  chosenTitle: {fontWeight: '600', color: 'white'},
});
