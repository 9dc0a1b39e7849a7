/*
 * Shows judgements that were already given, one block for each plan, inside the same sheet as the
 * form. The stored answers are numbers in text, and each block turns them back into titles through
 * the tag tables. Nothing here can be changed: the tags get no tap handler and the sheet no foot.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import UserAvatar from '../../../components/UserAvatar';
import type {GivenPlanEvaluation} from '../../../services/eduApi';
import {JudgementSheet, Tags} from './parts';
import {evaluateTags, reasonTags, storedTags, teacherTags, wishTags, type EvaluationTag} from './tags';

interface Props {
  nickName: string;
  planEvaluateInfoModels: readonly GivenPlanEvaluation[];
  dismiss: () => void;
}

/** What the student has said of his plans, to be read again. */
export function RemindStudyPlanEvaluatedDialog({nickName, planEvaluateInfoModels, dismiss}: Props) {
  // Blocks are keyed by template, so a template may occur once in the list.
  return (
    <JudgementSheet
      greeting={`${nickName}同学，感谢您对本次计划进行评价，我们将根据您的评价个性化调整您的计划。如有问题还可以随时联系班主任哦~`}
      dismiss={dismiss}
    >
      {planEvaluateInfoModels.map((given) => (
        <Given key={given.templateId} given={given} />
      ))}
    </JudgementSheet>
  );
}

/**
 * A tag number means something only within its table, so the reasons are looked up by the
 * judgement and the teacher's tags by the stars. With judgement 2 and reasons "3,1", the second
 * table is read and its first and third titles appear, in table order. Numbers that the table
 * lacks are dropped.
 */
function Given({given}: {given: GivenPlanEvaluation}) {
  const styles = useStyles();
  const {examTypeName, thisTab, thisTabSon, thisComment, nextTab, nextComment, teacherName, teacherAvatar, star, tabTeacher, commentTeacher} = given;
  return (
    <View style={styles.block}>
      {Boolean(examTypeName) && <Text style={styles.exam}>{examTypeName}</Text>}
      <Text style={styles.question}>1. 请对本次计划做出评价</Text>
      <Chosen hasMood tags={storedTags(evaluateTags, String(thisTab))} />
      <Chosen tags={storedTags(reasonTags(thisTab), thisTabSon)} />
      <Comment text={thisComment} />
      <Text style={styles.question}>2. 您对下次计划有什么期待和想法吗？</Text>
      <Chosen tags={storedTags(wishTags, nextTab)} />
      <Comment text={nextComment} />
      <View style={styles.teacher}>
        <UserAvatar avatar={teacherAvatar} style={styles.face} />
        <View>
          <Text style={styles.name}>{`对${teacherName}的评价`}</Text>
          <StarRating rating={star} starSize={16} fullStarColor="#FEBA1F" containerStyle={styles.stars} />
        </View>
      </View>
      <Chosen tags={storedTags(teacherTags(star), tabTeacher)} />
      <Comment text={commentTeacher} />
    </View>
  );
}

/**
 * Every tag passed in is also marked as chosen, since those not chosen were filtered out before.
 * An empty list renders nothing, which avoids a blank row with its gap.
 */
const Chosen = ({tags, hasMood}: {tags: EvaluationTag[]; hasMood?: boolean}) =>
  tags.length > 0 && <Tags hasMood={hasMood} tags={tags} chosen={tags.map(({tagIndex}) => tagIndex)} />;

/**
 * Boolean matters here: an empty text would otherwise be returned itself, and React Native allows
 * strings only inside a Text.
 */
function Comment({text}: {text?: string}) {
  const styles = useStyles();
  return Boolean(text) && <Text style={styles.comment}>{text}</Text>;
}

const useStyles = createStyles({
  block: {gap: 12},
  exam: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.accentText},
  question: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  comment: {padding: 12, borderWidth: 1, borderRadius: 10, borderColor: shades.border, fontSize: 14, lineHeight: 20, color: shades.text},
  teacher: {flexDirection: 'row', alignItems: 'center', gap: 12},
  face: {width: 44, height: 44, marginLeft: 0, borderRadius: 22},
  name: {fontSize: 14, fontWeight: '600', color: shades.text},
  stars: {width: 90, marginTop: 4},
});
