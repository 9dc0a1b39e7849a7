/*
 * Draws the state of each question as rows of numbered circles and turns a tap into a move to that
 * question. Questions come in the groups that `cardGroups` makes from the parts, or in one group
 * named after the chosen type when there are no parts. `rowsOf` cuts the groups into single rows,
 * so that the `FlatList` mounts rows as they are needed instead of a whole group at once. Outside
 * papers and analysis mode, a bar below the list opens the type picker and passes the choice to
 * `chooseType`. The legend takes its dots from the same colour table as the circles.
 */
import {useState} from 'react';
import {FlatList, Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import {QuestionTypeEnum, QuestionTypeString} from '../../../../services/questionEnums';
import {cardGroups} from '../engine/card';
import {isPaper} from '../engine/entries';
import {chooseType} from '../engine/moves';
import type {Session} from '../engine/Session';
import {useSession} from '../engine/useSession';
import type {AnswerCardGroup} from '../types';
import {AnswerCardItem, IN_A_ROW, useStatusColours} from './AnswerCardItem';
import {QuestionTypePicker} from './QuestionTypePicker';

/**
 * The order counts: `Legend` drops the first two entries by position when `isSat` is set. The
 * first word of each pair is also the key into the status colours.
 */
const all = [
  ['right', '答对'],
  ['wrong', '答错'],
  ['done', '已答'],
  ['undo', '未答'],
] as const;

/** Every question as a numbered circle that leads to it. */
export default function AnswerCard() {
  const styles = useStyles();
  const session = useSession();
  const {params, isSat, state} = session;
  const {card, questions, parts, record} = state;
  // `||` instead of `??`, so that a type of 0 falls back to `All` just as a missing one does.
  const typeID = params.questionTypeID || QuestionTypeEnum.All;
  // Also settles who keeps clear of the screen's bottom inset: the type bar when it shows,
  // otherwise the padding at the end of the list.
  const canNarrow = !isPaper(params) && !params.isAnalysisMode;
  const {bottom} = useSafeAreaInsets();
  // Without parts, the position in `card` is itself the question index. `rowsOf` then splits each
  // group: 12 questions at 5 in a row give rows of 5, 5 and 2, and only the first has the name. A
  // group without questions still gets one row, or its name would vanish.
  const groups = parts.length
    ? cardGroups(card, questions, parts)
    : [{quesionTypeName: nameOf(typeID), questions: card.map((status, questionIndex) => ({questionIndex, status}))}];

  // Takes the zero-based question index, not the number in the circle.
  const jump = (index: number) => {
    // While the session is held, the card gives way to the notice about too few answers, and the
    // current question stays.
    if (session.isHeld) return session.panels.open('oneChoice');
    session.panels.close();
    session.goTo(index);
  };
  return (
    <View style={styles.sheet}>
      {params.isAnalysisMode && record && <Figures seconds={record.state.answerTime} score={record.result.userScore} />}
      <View style={styles.head}>
        <Text style={styles.title}>答题卡</Text>
        <Legend isSat={isSat} />
      </View>
      <FlatList
        style={styles.list}
        contentContainerStyle={{paddingBottom: canNarrow ? 24 : 24 + bottom}}
        data={rowsOf(groups)}
        keyExtractor={(_, index) => String(index)}
        // A book of mistakes may hold thousands: a sheet full of them is drawn at once, and the next ones ahead of the finger.
        initialNumToRender={16}
        windowSize={5}
        renderItem={({item: {name, entries}, index}) => (
          <>
            {name !== undefined && <Text style={[styles.name, index > 0 && styles.next]}>{name}</Text>}
            <AnswerCardItem userAnswers={entries} handleSlideToQuestionByIndex={jump} />
          </>
        )}
      />
      {canNarrow && <TypeBar session={session} typeID={typeID} />}
    </View>
  );
}

/** The circles row by row; the first row of a group has its name. */
const rowsOf = (groups: AnswerCardGroup[]) =>
  groups.flatMap(({quesionTypeName, questions}) =>
    Array.from({length: Math.max(1, Math.ceil(questions.length / IN_A_ROW))}, (_, row) => ({
      name: row === 0 ? quesionTypeName : undefined,
      entries: questions.slice(row * IN_A_ROW, (row + 1) * IN_A_ROW),
    })),
  );

/**
 * A type without an entry in `QuestionTypeString` reads as all types, both in the list heading and
 * on the bar.
 */
const nameOf = (typeID: number) => QuestionTypeString[typeID] ?? '全部题型';

/**
 * With `isSat` the slice starts at 2 and leaves 已答 and 未答; otherwise all four signs show.
 */
function Legend({isSat}: {isSat: boolean}) {
  const styles = useStyles();
  const colours = useStatusColours();
  return (
    <View style={styles.legend}>
      {all.slice(isSat ? 2 : 0).map(([status, name]) => (
        <View key={status} style={styles.sign}>
          <View style={[styles.dot, {backgroundColor: colours[status].dot}]} />
          <Text style={styles.signText}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

/** Time and points of a handed-in paper. */
function Figures({seconds, score}: {seconds: number; score: number}) {
  const styles = useStyles();
  // Whole minutes, rounded down, from one minute on: 59 stays 59 秒, 60 becomes 1 分钟 and 119 is
  // still 1 分钟.
  const [time, unit] = seconds < 60 ? [seconds, '秒'] : [Math.floor(seconds / 60), '分钟'];
  // The labels serve as React keys below, so they have to differ.
  const figures = [
    ['总共用时', time, unit],
    ['本次得分', score, '分'],
  ] as const;
  return (
    <View style={styles.figures}>
      {figures.map(([label, value, sign]) => (
        <View key={label} style={styles.figure}>
          <Text style={styles.value}>
            {value} <Text style={styles.unit}>{sign}</Text>
          </Text>
          <Text style={styles.signText}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/** Narrows the list to one question type. */
function TypeBar({session, typeID}: {session: Session; typeID: number}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The picker has its own open state here and isn't one of the session's panels, so the card
  // stays open beneath it.
  const [isOpen, setOpen] = useState(false);
  // The picker is told to close first, then the session gets the new type; the picker itself only
  // reports the tap.
  const choose = (type: number) => {
    setOpen(false);
    chooseType(session, type);
  };
  return (
    <>
      <Pressable role="button" style={[styles.bar, {paddingBottom: 14 + bottom}]} onPress={() => setOpen(true)}>
        <Text style={styles.barText}>{typeID > 0 ? `已选择"${nameOf(typeID)}" 点击重新选择` : '选择题型'}</Text>
      </Pressable>
      <QuestionTypePicker
        visible={isOpen}
        selectQuestionTypeList={session.state.types}
        changeQuestionType={choose}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * `list` takes the height that the head and the bar leave. `overflow` on the sheet clips the
 * children to its rounded top corners.
 */
const useStyles = createStyles({
  sheet: {flex: 1, overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 20, paddingBottom: 12, paddingHorizontal: 20},
  title: {fontSize: 18, fontWeight: '600', color: shades.text},
  legend: {flexDirection: 'row', gap: 12},
  sign: {flexDirection: 'row', alignItems: 'center', gap: 5},
  dot: {width: 8, height: 8, borderRadius: 4},
  signText: {fontSize: 12, color: shades.quietText},
  figures: {flexDirection: 'row', marginTop: 20, marginHorizontal: 20, paddingVertical: 14, borderRadius: 10, backgroundColor: shades.inset},
  figure: {flex: 1, alignItems: 'center', gap: 4},
  value: {fontSize: 24, fontWeight: '600', color: shades.accentText},
  unit: {fontSize: 13, fontWeight: '400', color: shades.quietText},
  list: {flex: 1},
  name: {paddingHorizontal: 20, paddingVertical: 8, fontSize: 14, color: shades.quietText},
  next: {marginTop: 8},
  bar: {alignItems: 'center', paddingTop: 14, backgroundColor: shades.accent},
  barText: {fontSize: 16, fontWeight: '500', color: '#FFFFFF'},
});
