/*
 * Draws a row of equally wide tabs and reports presses by index. The selection belongs to the
 * parent: a press changes nothing here until a new `selectedTab` comes back.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props {
  /**
   * Titles double as React keys, so they must differ from one another.
   */
  tabs: readonly string[];
  selectedTab: number;
  changeTabs: (index: number) => void;
}

/** The tabs under a product's pictures. The timetable has lessons to try. */
export function SplitTabs({tabs, selectedTab, changeTabs}: Props) {
  const styles = useStyles();
  // The badge depends on the exact title 课表; renaming that tab without changing this test would
  // lose it. The line is drawn under every tab and merely gets its colour on the selected one.
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map((title, index) => (
        <Touchable key={title} role="tab" aria-selected={index === selectedTab} style={styles.tab} onPress={() => changeTabs(index)}>
          <Text style={[styles.title, index === selectedTab && styles.selected]}>{title}</Text>
          {title === '课表' && <Text style={styles.badge}>试听</Text>}
          <View style={[styles.line, index === selectedTab && styles.shown]} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Badge and line are placed absolutely, so neither moves the centred title.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', height: 44, backgroundColor: shades.surface},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {fontSize: 15, color: shades.quietText},
  selected: {fontWeight: '600', color: shades.text},
  badge: {position: 'absolute', top: 4, left: '62%', paddingHorizontal: 4, borderRadius: 6, fontSize: 9, lineHeight: 13, color: 'white', backgroundColor: '#D9381F', overflow: 'hidden'},
  line: {position: 'absolute', bottom: 1, width: 46, height: 3, borderRadius: 2},
  shown: {backgroundColor: shade('#F64A20', '#F6685C')},
});
