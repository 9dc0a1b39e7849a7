/*
 * Collects one answer for each knowledge point, a star rating and an optional comment, and sends
 * them as one evaluation. The answers live with the caller and come back through `onAnswer`, while
 * stars and text are local state. Submitting opens up once everything required is there;
 * `submission` then builds the request, and the caller hears of success through
 * `sendEvaluationCompleted`. Closing and thanking are left to that callback.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import {FieldScroll} from '../../../components/FieldScroll';
import Icon from '../../../components/Icon';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import type {Failure} from '../../../hooks/useFailure';
import {useOnePress} from '../../../hooks/useOnePress';
import {eduApi, type EvaluationKnowledgePoint} from '../../../services/eduApi';
import {Toast} from '../../../utils/Toast';
import {submission, type Lesson, type PointAnswers} from './evaluation';
import {EvaluationPanel} from './EvaluationPanel';

interface Props {
  lesson: Lesson;
  /**
   * Keyed by `knowledgeId`; a point that has no entry yet is unanswered.
   */
  questionId: number;
  /** They belong to the page: closing the dialog keeps them, unlike the stars and the text. */
  answers: PointAnswers;
  /**
   * 1 stands for not understood and 2 for understood, the values `submission` sends as
   * `gotStatus`.
   */
  onAnswer: (knowledgeId: number, answer: 1 | 2) => void;
  sendEvaluationCompleted: () => void;
  dismiss: () => void;
}

/**
 * A failure with this code shows no toast; the dialog just stays open.
 */
const REFUSED_QUIETLY = 400;

/** Asks what the student has understood, and how good the teacher was. */
export function StartEvaluationDialog({lesson, questionId, answers, onAnswer, sendEvaluationCompleted, dismiss}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const [star, setStar] = useState(0);
  const [comment, setComment] = useState('');
  // Both answers, 1 and 2, are truthy, so only a missing one fails the check. With two points and
  // answers for one of them, the button stays disabled even with five stars. For an empty list
  // `every` is true and the stars alone decide. The comment plays no part, as it is optional.
  const isComplete = star > 0 && lesson.list.every(({knowledgeId}) => answers[knowledgeId]);

  // Success is reported only after the request has gone through, since the callback closes the
  // dialog and clears the answers. When the request fails, neither happens, and the student can
  // press again with stars, text and answers still in place.
  const submit = useOnePress(async () => {
    try {
      await eduApi.postAddEvaluate(submission(questionId, lesson, star, comment, answers));
      sendEvaluationCompleted();
    } catch (failure) {
      // A failure without a `code`, such as a plain error, differs from 400 too and is therefore
      // shown.
      if ((failure as Failure).code !== REFUSED_QUIETLY) Toast.showError(failure);
    }
  });
  // The points come first, then the teacher's stars, then the text and the button. The bottom
  // inset is added to the padding of the scrolled content, so the button can be scrolled clear of
  // the system's bar at the bottom.
  return (
    <EvaluationPanel title="评价" note="为了后续更好给您推荐个性化课程，请对本节课进行点评吧！" dismiss={dismiss}>
      <FieldScroll contentContainerStyle={[styles.body, {paddingBottom: 16 + bottom}]}>
        {lesson.list.map((point) => (
          <Point key={point.knowledgeId} point={point} answer={answers[point.knowledgeId]} onAnswer={onAnswer} />
        ))}
        <View style={styles.teacher}>
          <UserAvatar avatar={lesson.teacherAvatar} style={styles.portrait} />
          <Text style={styles.name}>{lesson.teacherName}</Text>
          <Text style={styles.ask}>请对本节课给老师打分吧!</Text>
          <StarRating rating={star} starSize={30} onChange={setStar} />
        </View>
        <NoScaleTextInput
          multiline
          aria-label="评语"
          placeholder="亲爱的学员，还想说点什么（非必填）.."
          placeholderTextColor="#999999"
          style={styles.field}
          value={comment}
          onChangeText={setComment}
        />
        <Touchable disabled={!isComplete} style={[styles.submit, !isComplete && styles.pale]} onPress={submit.press}>
          <Text style={styles.submitText}>提交</Text>
        </Touchable>
      </FieldScroll>
    </EvaluationPanel>
  );
}

/**
 * `as const` keeps the answers as the literal types 1 and 2; as plain numbers they would not fit
 * `onAnswer`.
 */
const choices = [
  {answer: 1, label: '否', icon: 'sad-outline'},
  {answer: 2, label: '是', icon: 'happy-outline'},
] as const;

/**
 * Asks about one point with two choices that behave as radio buttons. It has no state: a press
 * reports the id and the choice, and the mark moves when the new `answer` comes back down.
 * Pressing the picked choice again reports the same value, so an answer can be changed but not
 * taken back.
 */
function Point({point, answer, onAnswer}: {point: EvaluationKnowledgePoint; answer?: 1 | 2; onAnswer: Props['onAnswer']}) {
  const styles = useStyles();
  const {knowledgeId, knowledgeName, sort} = point;
  return (
    <View>
      <Text style={styles.question}>
        {`${sort}. “`}
        <Text style={styles.point}>{knowledgeName}</Text>”知识点是否听懂了呢？
      </Text>
      <View role="radiogroup" aria-label={knowledgeName} style={styles.choices}>
        {choices.map((choice) => {
          // While `answer` is undefined neither choice matches, so none is marked at first.
          const isPicked = choice.answer === answer;
          return (
            <Touchable
              key={choice.label}
              role="radio"
              aria-checked={isPicked}
              style={[styles.choice, isPicked && styles.picked]}
              onPress={() => onAnswer(knowledgeId, choice.answer)}
            >
              <Icon type="Ionicons" name={choice.icon} style={[styles.choiceIcon, isPicked && styles.pickedText]} />
              <Text style={[styles.choiceText, isPicked && styles.pickedText]}>{choice.label}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = createStyles({
  body: {gap: 18, paddingTop: 16},
  question: {fontSize: 14, lineHeight: 21, color: shades.text},
  point: {fontWeight: '500'},
  choices: {flexDirection: 'row', gap: 12, marginTop: 10},
  choice: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, width: 96, height: 34, borderRadius: 17, backgroundColor: shades.inset},
  picked: {backgroundColor: '#FFF0C3'},
  choiceIcon: {fontSize: 17, color: shades.softText},
  choiceText: {fontSize: 14, color: shades.softText},
  pickedText: {fontWeight: '500', color: '#533F00'},
  teacher: {alignItems: 'center', gap: 8},
  portrait: {width: 52, height: 52, marginLeft: 0, borderRadius: 26},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  ask: {fontSize: 13, lineHeight: 19, color: shades.quietText},
  field: {minHeight: 84, padding: 12, borderRadius: 8, fontSize: 14, lineHeight: 21, textAlignVertical: 'top', color: shades.text, backgroundColor: shades.inset},
  submit: {alignItems: 'center', justifyContent: 'center', height: 44, borderRadius: 22, backgroundColor: shades.accent},
  pale: {backgroundColor: shade('#B0CBFF', '#454B5A')},
  submitText: {fontSize: 16, fontWeight: '600', color: 'white'},
});
