/*
 * Collects a judgement for each plan and sends them all in one request. The dialog owns the
 * answers, one for each template at the same place in the list. A block of questions holds no
 * state: it gets its answer, works out the next one with the tap functions and hands it back
 * whole. The button stays disabled until every answer is complete, and success is reported to the
 * caller, who closes the dialog.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import UserAvatar from '../../../components/UserAvatar';
import {WideButton} from '../../../components/WideButton';
import {eduApi, type EvaluatePlanTemplate} from '../../../services/eduApi';
import {Toast} from '../../../utils/Toast';
import {isComplete, noAnswer, recordOf, tap, type Answer} from './answers';
import {JudgementSheet, Tags} from './parts';
import {evaluateTags, reasonTags, teacherTags, wishTags} from './tags';

interface Props {
  nickName: string;
  /**
   * Must keep its order and length while the dialog is mounted, because answers are matched to it
   * by place.
   */
  evaluatePlanTemplateModel: readonly EvaluatePlanTemplate[];
  submitSuccess: () => void;
  dismiss: () => void;
}

/** Asks for a judgement of plans that end. All of them go out together. */
export function RemindStudyPlanEvaluationDialog({nickName, evaluatePlanTemplateModel: templates, submitSuccess, dismiss}: Props) {
  // Runs on the first render alone. Another list of plans needs a new mount, which the caller
  // forces with a key made of the template ids.
  const [answers, setAnswers] = useState(() => templates.map(() => noAnswer));
  const submit = async () => {
    // On failure the message is shown and the answers stay in state, so the student can submit
    // again without filling in anything twice.
    try {
      await eduApi.postAddPlanEvaluateInfo(templates.map((template, place) => recordOf(answers[place] ?? noAnswer, template)));
    } catch (failure) {
      return Toast.showNote({text: (failure as {msg?: string}).msg});
    }
    // Stands outside the try, so that an error thrown by the caller's handler is not shown as a
    // failed request.
    submitSuccess();
  };
  return (
    <JudgementSheet
      greeting={`${nickName}同学，您对当前学习计划有什么想法或建议吗？我们将根据您的情况给您定制个性化计划~`}
      dismiss={dismiss}
      foot={<WideButton label="提交" disabled={!answers.every(isComplete)} onPress={submit} />}
    >
      {templates.map((template, place) => (
        <Questions
          key={template.templateId}
          template={template}
          answer={answers[place] ?? noAnswer}
          onAnswer={(answer) => setAnswers(answers.map((other, index) => (index === place ? answer : other)))}
        />
      ))}
    </JudgementSheet>
  );
}

interface QuestionsProps {
  template: EvaluatePlanTemplate;
  answer: Answer;
  /**
   * Takes the complete next answer, not just the changed field.
   */
  onAnswer: (answer: Answer) => void;
}

/**
 * The later tags depend on the earlier choices. Judgement 0 and 0 stars have empty tables, so
 * reasons and teacher tags appear once a judgement and a rating are given. The single judgement is
 * wrapped in a list for Tags; its starting 0 matches no tag, as they are numbered from 1.
 */
function Questions({template: {examTypeName, teacherName, teacherAvatar}, answer, onAnswer}: QuestionsProps) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      {Boolean(examTypeName) && <Text style={styles.exam}>{examTypeName}</Text>}
      <Text style={styles.question}>1. 请对本次计划做出评价</Text>
      <Tags isSingle hasMood tags={evaluateTags} chosen={[answer.judgement]} onTap={(tag) => onAnswer(tap.judgement(answer, tag))} />
      <Tags tags={reasonTags(answer.judgement)} chosen={answer.reasons} onTap={(tag) => onAnswer(tap.reason(answer, tag))} />
      <Comment label="对本次计划的意见" value={answer.comment} onChange={(comment) => onAnswer({...answer, comment})} />
      <Text style={styles.question}>2. 您对下次计划有什么期待和想法吗？</Text>
      <Tags tags={wishTags} chosen={answer.wishes} onTap={(tag) => onAnswer(tap.wish(answer, tag))} />
      <Comment label="对下次计划的期待" value={answer.wishComment} onChange={(wishComment) => onAnswer({...answer, wishComment})} />
      <View style={styles.teacher}>
        <UserAvatar avatar={teacherAvatar} style={styles.face} />
        <Text style={styles.name}>{teacherName}</Text>
        <Text style={styles.ask}>{`请对班主任${teacherName}本阶段服务进行评价`}</Text>
        <StarRating rating={answer.stars} starSize={32} fullStarColor="#FEBA1F" onChange={(stars) => onAnswer(tap.stars(answer, stars))} />
      </View>
      <Tags tags={teacherTags(answer.stars)} chosen={answer.teacherTags} onTap={(tag) => onAnswer(tap.teacherTag(answer, tag))} />
      <Comment label="对班主任的意见" value={answer.teacherComment} onChange={(teacherComment) => onAnswer({...answer, teacherComment})} />
    </View>
  );
}

/**
 * Passes the text on exactly as typed. Trimming waits until the record is built, or a space could
 * not be typed at the end of a word.
 */
function Comment({label, value, onChange}: {label: string; value: string; onChange: (text: string) => void}) {
  const styles = useStyles();
  return (
    <NoScaleTextInput
      multiline
      aria-label={label}
      placeholder="亲爱的学员，还想说点什么（非必填）.."
      value={value}
      style={styles.input}
      onChangeText={onChange}
    />
  );
}

/**
 * Android centres the text of a multiline input vertically unless it is told to start at the top.
 */
const useStyles = createStyles({
  block: {gap: 12},
  exam: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.accentText},
  question: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  input: {minHeight: 72, padding: 12, borderRadius: 10, fontSize: 14, lineHeight: 20, textAlignVertical: 'top', color: shades.text, backgroundColor: shades.box},
  teacher: {alignItems: 'center', gap: 8, marginTop: 8},
  face: {width: 56, height: 56, marginLeft: 0, borderRadius: 28},
  name: {fontSize: 15, fontWeight: '600', color: shades.text},
  ask: {fontSize: 13, color: shades.softText},
});
