/*
 * Draws one group of plan tasks as a heading with cards under it. A knowledge group starts with a
 * card that holds both its point and its first task; a live or a material starts with a card for
 * itself, built by `ownTask`; the remaining children follow in a card each. No state is kept here:
 * taps go up through `actions`, and a check-in or another teacher shows once a new `item` comes
 * down.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {checkLogin} from '../../../navigation';
import type {PlanTask, PlanTaskGroup} from '../../../services/studyPlanRecords';
import {ToggleTeacherIcon} from '../studyPlanIcons';
import {ownTask, type TaskRecord} from './groups';
import {LiveTaskRow} from './LiveTaskRow';
import {TaskRow} from './TaskRow';
import type {PlanTaskActions} from './usePlanTasks';

interface Props {
  item: PlanTaskGroup;
  /**
   * Place in the list. At 0 the heading gets the top margin that `hasTitle` gives the first
   * finished group.
   */
  index: number;
  /** In a list by days the headings are smaller. */
  isSection?: boolean;
  /**
   * `onChangeTeacher` is called here with the whole group; the rest is handed on to the rows.
   */
  actions: PlanTaskActions;
}

/** The tasks of a plan day that belong together. */
export function StudyTaskItem({item, index, isSection = false, actions}: Props) {
  const styles = useStyles();
  const {type, subjectName, knowledgeInfo, children = [], hasTitle, planStartDate, planEndDate} = item;
  const isKnowledge = type === 'knowledge';
  // A knowledge group carries its subject inside `knowledgeInfo`, the other kinds on the group
  // itself. Without either no heading is drawn.
  const heading = isKnowledge ? knowledgeInfo?.subjectName : subjectName;
  // Both dates are needed, or the period stays blank and `TaskRow` leaves its line out. The cut
  // drops the year: '2026-05-06' becomes '05-06'.
  const period = planStartDate && planEndDate ? `任务时长：${planStartDate.slice(5, 12)}-${planEndDate.slice(5, 12)}` : '';
  // Undefined for a knowledge group, for papers, and for a live or material that came without its
  // info, so these get no card of their own.
  const own = ownTask(item);
  // Spread into each row below: the dates belong to the group, so its tasks all show the same
  // period.
  const row = {period, actions};
  // The `undefined` put in front keeps `first` empty outside knowledge groups, so no child is
  // lost: children [a, b] give others [b] for a knowledge point, but [a, b] for a live.
  // `applyChecked` moves checked tasks to the back, so the task that shares the knowledge card can
  // change after a check-in.
  const [first, ...others] = isKnowledge ? children : [undefined, ...children];

  return (
    <View style={isSection ? styles.compactGroup : styles.group}>
      {Boolean(heading) && <Text style={[styles.heading, isSection && styles.compactHeading, (hasTitle || index === 0) && styles.first]}>{heading}</Text>}
      {isKnowledge && (
        <View style={styles.card}>
          <KnowledgeRow item={item} onPress={() => actions.onChangeTeacher(item)} />
          {first && <TaskRow {...row} task={first} />}
        </View>
      )}
      {own && <View style={styles.card}>{own.resourceType === 3 ? <LiveTaskRow {...row} task={own} /> : <TaskRow {...row} task={own} />}</View>}
      {others.map(
        (task) =>
          task && (
            <View key={task.id} style={styles.card}>
              <TaskRow {...row} task={isKnowledge ? task : withAccuracy(task)} />
              {!isKnowledge && task.resourceType === 4 && task.studyProgress === 100 && <HomeworkReport resourceID={task.resourceID} />}
            </View>
          ),
      )}
    </View>
  );
}

/**
 * Adds the score to a finished task's line in a copy, leaving the record in the list as it was.
 * Info '第3章' with 85 gives '第3章 正确率85%'; without info the trim removes the leading blank. A score
 * of 0 is shown too, since the test is for undefined.
 */
const withAccuracy = (task: PlanTask): TaskRecord =>
  task.studyProgress === 100 && task.homework_accuracy !== undefined ? {...task, info: `${task.info ?? ''} 正确率${task.homework_accuracy}%`.trim()} : task;

const LONGEST = 5;
/**
 * Five characters stay whole; six or more become the first three and two dots, which is again five
 * wide. The default covers a teacher who was not found.
 */
const shortName = (name = '') => (name.length > LONGEST ? `${name.slice(0, 3)}..` : name);

/**
 * The top of a knowledge card. It can be tapped just when there are teachers to choose from, and
 * the pill with the teacher's name follows the same condition.
 */
function KnowledgeRow({item: {knowledgeInfo}, onPress}: {item: PlanTaskGroup; onPress: () => void}) {
  const styles = useStyles();
  // Read through a hook and not from the style sheet, because the icon needs the colour as a prop.
  const pill = useShade(shade('#E6EAEF', '#4A4A4A'));
  const {name, weight, recordTeacherList = [], recordTeacherID} = knowledgeInfo ?? {};
  // Can be undefined when the chosen number is not in the list; the pill then stands without a
  // name but still opens the choice.
  const teacher = recordTeacherList.find(({id}) => id === recordTeacherID);
  const facts: ReactNode = (
    <>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.point}>
          {name}
        </Text>
        <View style={styles.weight}>
          <Text style={styles.quiet}>重要性</Text>
          <StarRating rating={weight} starSize={13} fullStarColor="#FEBA1F" containerStyle={styles.stars} />
        </View>
      </View>
      {recordTeacherList.length > 0 && (
        <View style={[styles.pill, {backgroundColor: pill}]}>
          <Image source={ImageRes.user_default2} style={styles.face} />
          <Text style={styles.teacher}>{shortName(teacher?.name)}</Text>
          <ToggleTeacherIcon width={12} height={12} color={pill} />
        </View>
      )}
    </>
  );
  // Stands after the hooks, so that they run in the same order whether or not there are teachers.
  if (!recordTeacherList.length) return <View style={styles.knowledge}>{facts}</View>;
  return (
    <Touchable style={styles.knowledge} onPress={onPress}>
      {facts}
    </Touchable>
  );
}

/** The wrong questions of a finished homework wait to be practised. */
function HomeworkReport({resourceID}: {resourceID: number}) {
  const styles = useStyles();
  // Placed beside `TaskRow` in the card, not inside it, so a tap here does not open the homework
  // as well.
  return (
    <Touchable style={styles.report} onPress={() => void checkLogin({routeName: 'WrongQuestionsReRractice', params: {resourceID}})}>
      <View style={styles.names}>
        <View style={styles.weight}>
          <Text style={styles.badge}>报告</Text>
          <Text style={styles.reportTitle}>作业报告已生成</Text>
        </View>
        <Text style={styles.quiet}>已为您生成专项练习，速度来学！</Text>
      </View>
      <Text style={styles.look}>查看</Text>
      <Image source={ImageRes.arrow_right} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * `names`, `weight` and `quiet` serve both the knowledge row and the homework report, so a change
 * shows in both. `knowledge` rounds its upper corners alone, with the card's radius of 12, because
 * a task may follow below it.
 */
const useStyles = createStyles({
  group: {gap: 10, marginBottom: 22, paddingHorizontal: 15},
  compactGroup: {gap: 10, marginBottom: 14, paddingHorizontal: 15},
  heading: {fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: shades.text},
  compactHeading: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.softText},
  first: {marginTop: 10},
  card: {borderRadius: 12, backgroundColor: shades.surface, boxShadow: shade('0 2px 10px #1B3A7A0D', 'none')},
  knowledge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: shade('#F2F6FF', '#3A3D45'),
  },
  names: {flex: 1, gap: 4},
  point: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  weight: {flexDirection: 'row', alignItems: 'center', gap: 8},
  stars: {marginTop: 0},
  quiet: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  pill: {flexDirection: 'row', alignItems: 'center', gap: 5, height: 26, paddingHorizontal: 8, borderRadius: 13},
  face: {width: 16, height: 16},
  teacher: {fontSize: 12, color: shades.text},
  report: {flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: 14, paddingVertical: 12, borderTopWidth: 1, borderColor: shades.line},
  badge: {paddingHorizontal: 5, borderRadius: 3, overflow: 'hidden', fontSize: 10, lineHeight: 16, color: 'white', backgroundColor: shades.accent},
  reportTitle: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: shades.text},
  look: {fontSize: 13, color: shades.accentText},
  arrow: {width: 12, height: 12},
});
