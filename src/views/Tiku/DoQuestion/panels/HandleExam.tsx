/*
 * Counts the unanswered questions of each part and picks one of three messages: all filled in, a
 * daily practice with gaps, or another paper with gaps. Below the counts, one button leads back to
 * the answer card. The other hands the paper in and is left out for a daily practice. Gaps in
 * other papers only bring a reminder; they don't block the button.
 */
import {ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {shades} from '../../../../components/shades';
import {Entry} from '../../../../services/questionEnums';
import {cardGroups} from '../engine/card';
import {handIn} from '../engine/handIn';
import {useSession} from '../engine/useSession';

/** What is still open before a paper is handed in. A daily practice has to be complete. */
export default function HandleExam() {
  const styles = useStyles();
  const session = useSession();
  const {panels, params, state} = session;
  // Only `undo` counts as open, so `right`, `wrong` and `done` all pass as answered. A part with
  // the statuses done, undo, undo shows 2, and one such part is enough to rule out the message
  // that all is filled in.
  const groups = cardGroups(state.card, state.questions, state.parts).map(({quesionTypeName, questions}) => ({
    name: quesionTypeName,
    open: questions.filter(({status}) => status === 'undo').length,
  }));
  // Decides both the wording for open questions and whether the hand-in button exists.
  const isDaily = params.entry === Entry.QuestionDay;

  // `handIn` goes to `panels.close` as its callback, which leaves its timing to the panels. `void`
  // drops the promise: nothing here waits for the result.
  return (
    <View style={styles.sheet}>
      <Text style={styles.title}>交卷</Text>
      {!groups.some(({open}) => open) ? (
        <Text style={styles.tip}>所有题目已经全部填写</Text>
      ) : isDaily ? (
        <Text style={styles.tip}>
          您还有题目未作答，<Text style={styles.strong}>必须答完10道题之后才可以交卷</Text>
        </Text>
      ) : (
        <Text style={styles.tip}>你还有题目未答，请确认</Text>
      )}
      <ScrollView style={styles.groups}>
        {groups.map(({name, open}, index) => (
          <View key={index} style={styles.group}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.count}>
              <Text style={styles.open}>{open}</Text> 题未做
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <DialogButton text="查看答题卡" style={[styles.button, styles.plain]} textStyle={styles.plainText} onPress={() => panels.open('answerCard')} />
        {!isDaily && (
          <DialogButton
            text="确认交卷"
            style={[styles.button, styles.main]}
            textStyle={styles.mainText}
            onPress={() => panels.close(() => void handIn(session))}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `groups` doesn't grow, so a few parts keep the sheet low; with many parts the list scrolls. Each
 * button has `flex: 1`, so a single one fills the whole row.
 */
const useStyles = createStyles({
  sheet: {
    flexShrink: 1,
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 34,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shades.surface,
  },
  title: {fontSize: 18, fontWeight: '600', textAlign: 'center', color: shades.text},
  tip: {marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center', color: shades.quietText},
  strong: {color: shades.wrong},
  groups: {flexGrow: 0, marginVertical: 20, paddingHorizontal: 16, borderRadius: 10, backgroundColor: shades.inset},
  group: {flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 13},
  name: {fontSize: 15, color: shades.text},
  count: {fontSize: 14, color: shades.quietText},
  open: {fontWeight: '600', color: shades.wrong},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, height: 46, borderRadius: 23},
  plain: {backgroundColor: shades.inset},
  plainText: {fontSize: 16, color: shades.softText},
  main: {backgroundColor: shades.accent},
  mainText: {fontSize: 16, fontWeight: '600', color: '#FFFFFF'},
});
