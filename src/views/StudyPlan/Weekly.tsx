/*
 * Puts two tabs into the header and shows the report or the study data below them. One boolean,
 * `isData`, decides both which tab is marked and which part is seen.
 */
import {useState} from 'react';
import {Pressable, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {Report} from './weekly/Report';
import {StudyData} from './weekly/StudyData';

/** The weekly report of the plan, and how far the student is with his courses. */
export default function Weekly() {
  const styles = useStyles();
  const {studyData = false} = useParams<'Weekly'>();
  // The param only chooses the tab shown at first; after that the state belongs to the tabs.
  const [isData, setData] = useState(Boolean(studyData));
  // The booleans are the tabs themselves: `false` is the report, `true` the data.
  const tabs = (
    <View role="tablist" style={styles.tabs}>
      {[false, true].map((each) => (
        <Pressable key={String(each)} role="tab" aria-selected={each === isData} style={styles.tab} onPress={() => setData(each)}>
          <Text style={each === isData ? styles.chosen : styles.name}>{each ? '数据' : '周报'}</Text>
          <View style={[styles.mark, each === isData && styles.chosenMark]} />
        </Pressable>
      ))}
    </View>
  );
  // The two parts are treated differently. The report stays mounted and is merely hidden, so it
  // keeps its state while the data is looked at. The data is mounted when its tab is chosen and
  // dropped when it is left, so it starts afresh each time.
  return (
    <Page isFixed header={{middleComponent: () => tabs}}>
      <View style={isData ? styles.hidden : styles.page}>
        <Report />
      </View>
      {isData && <StudyData />}
    </Page>
  );
}

const useStyles = createStyles({
  page: {flex: 1},
  hidden: {display: 'none'},
  tabs: {flexDirection: 'row', gap: 8},
  tab: {alignItems: 'center', justifyContent: 'flex-end', width: 64, height: 44},
  name: {fontSize: 16, lineHeight: 24, color: shades.quietText},
  chosen: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  mark: {width: 20, height: 3, marginTop: 5, borderRadius: 2},
  chosenMark: {backgroundColor: shades.accent},
});
