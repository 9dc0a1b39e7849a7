/*
 * Lets a student choose between an answer from the assistant and one from a teacher, and leads
 * through the wait to the result. `currentStatus` picks the view: a choice of the assistant sends
 * the request and moves to Answering, from where an answer or a failure leads to AnswerComplete,
 * and a long wait first to AnswerTimedOut. The buttons that settle the matter close the sheet and
 * then call `solved` or `waitTeacherAnswer`. `dismiss` is tied to the sheet having hidden, not to
 * the press.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {ActivityIndicator, Image, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../../components/createStyles';
import Icon from '../../../../components/Icon';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {Sheet} from '../../../../components/Overlay/Sheet';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {commentApi} from '../../../../services/commentApi';

export type AssistantDialogStatus = 'SelectAnswerType' | 'Answering' | 'AnswerTimedOut' | 'AnswerComplete';

/**
 * Closing by the back button or the backdrop reports neither `solved` nor `waitTeacherAnswer`; the
 * owner then hears only `dismiss`. After a deciding button it hears the decision first and
 * `dismiss` once the sheet is hidden, so it should keep the dialog mounted until then.
 */
interface AssistantDialogProps {
  questionID: number;
  pageSource: 'questionReply';
  /** The student's question. */
  commentString: string;
  /** A teacher is to answer: 0 at once, 2 because the assistant didn't help. */
  waitTeacherAnswer: (status: 0 | 2) => unknown;
  /** The assistant's answer helped. */
  solved: (answer: string) => unknown;
  /** The dialog has gone. */
  dismiss: () => void;
}

/**
 * In milliseconds. When it runs out only the view changes; the request goes on.
 */
const PATIENCE = 10_000;
const NAME = 'Pelimor智能学习助手';

/** Before a question goes to a teacher, the assistant offers an answer at once. */
export function AssistantDialog({questionID, pageSource, commentString, waitTeacherAnswer, solved, dismiss}: AssistantDialogProps) {
  // Kept apart from being mounted, so that the sheet can be closed here while the owner removes
  // the dialog later, on `dismiss`.
  const [isOpen, setOpen] = useState(true);
  const [currentStatus, setStatus] = useState<AssistantDialogStatus>('SelectAnswerType');
  // Stays empty until the request ends. Empty together with AnswerComplete means that no answer
  // came.
  const [responseString, setResponse] = useState('');
  const isChoosing = currentStatus === 'SelectAnswerType';

  useEffect(() => {
    // The timer belongs to Answering alone. Leaving that status, by an answer or by the cross,
    // runs the cleanup, so an old timer can't push a finished answer back to AnswerTimedOut.
    if (currentStatus !== 'Answering') return undefined;
    const timer = setTimeout(() => setStatus('AnswerTimedOut'), PATIENCE);
    return () => clearTimeout(timer);
  }, [currentStatus]);

  // The status changes before the request starts, so the choice is gone at once and can't be
  // tapped twice.
  const ask = async () => {
    setStatus('Answering');
    const request = {ask: commentString, scene: pageSource, sceneKey: String(questionID)};
    // A rejected request, a null and an empty text all end as an empty string. Nothing is thrown
    // past this line, so the status below is reached after a failure too and the student isn't
    // left waiting.
    setResponse((await commentApi.postChatGpt(request).catch(() => '')) || '');
    // Even after the wait ran out: a late answer is better than none.
    setStatus('AnswerComplete');
  };
  const close = () => setOpen(false);
  // Returns a handler with its status already fixed, so the press event can't be taken for the
  // status. The choice passes 0, both later views pass 2.
  const waitForTeacher = (status: 0 | 2) => () => {
    close();
    waitTeacherAnswer(status);
  };

  // The Record makes the compiler ask for a view whenever a status is added. The entries are
  // functions, so only the current view is built.
  const views: Record<AssistantDialogStatus, () => ReactNode> = {
    SelectAnswerType: () => <Choice onAssistant={() => void ask()} onTeacher={waitForTeacher(0)} />,
    Answering: () => <Waiting title="我正在努力理解并回答您的问题" tip="哈喽同学~请您耐心等待一下哦" />,
    AnswerTimedOut: () => (
      <>
        <Waiting title="我还在解答您的问题" tip="很抱歉，让您久等了" />
        <Action isMain label="不等了，希望老师来回答" onPress={waitForTeacher(2)} />
      </>
    ),
    AnswerComplete: () => (
      <Answer
        text={responseString}
        onSolved={() => {
          close();
          solved(responseString);
        }}
        onUnsolved={waitForTeacher(2)}
      />
    ),
  };
  // A tap beside the sheet closes it only during the choice; later it would throw away a wait or
  // an answer by accident. The back button closes it in every status. The cross in the heading is
  // given only while Answering, and it doesn't close either: it goes straight to AnswerTimedOut,
  // where a teacher can be asked.
  return (
    <Sheet
      isVisible={isOpen}
      label={NAME}
      style={{justifyContent: 'flex-end', margin: 0}}
      onBackdropPress={isChoosing ? close : undefined}
      onBackButtonPress={close}
      onModalHide={dismiss}
    >
      <Panel isLow={isChoosing}>
        {!isChoosing && <Question text={commentString} onStopWaiting={currentStatus === 'Answering' ? () => setStatus('AnswerTimedOut') : undefined} />}
        {views[currentStatus]()}
      </Panel>
    </Sheet>
  );
}

/**
 * The choice is as high as its content. The other views share one fixed height, so the sheet
 * doesn't jump when waiting turns into an answer. The safe area is added to the padding: an inset
 * of 34 gives 54.
 */
function Panel({isLow, children}: {isLow: boolean; children: ReactNode}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  return <View style={[styles.panel, !isLow && styles.high, {paddingBottom: 20 + bottom}]}>{children}</View>;
}

/**
 * In React Native `require` of an image gives a number that stands for the asset, hence the cast.
 */
const Portrait = () => <Image source={require('./image/assistant.png') as number} style={{width: 40, height: 40}} />;

/**
 * Holds no state: either card just reports the press, and AssistantDialog decides what follows.
 */
function Choice({onAssistant, onTeacher}: {onAssistant: () => void; onTeacher: () => void}) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.head}>
        <Portrait />
        <Text style={styles.name}>您好，我是Pelimor智能助手！</Text>
      </View>
      <Touchable style={[styles.card, styles.advised]} onPress={onAssistant}>
        <Text style={[styles.cardTitle, styles.advisedTitle]}>{`${NAME}解答`}</Text>
        <Text style={styles.cardText}>
          <Text style={styles.bold}>无需等待，立即识别</Text>并回答您的问题
        </Text>
        <Text style={styles.badge}>立即体验</Text>
      </Touchable>
      <Touchable style={styles.card} onPress={onTeacher}>
        <Text style={styles.cardTitle}>等待老师解答</Text>
        <Text style={styles.cardText}>若您对智能助手不满意，可以让老师来回答您的问题</Text>
      </Touchable>
    </>
  );
}

/**
 * Without `onStopWaiting` the cross isn't drawn. The question is cut after two lines, which leaves
 * the room to the answer below.
 */
function Question({text, onStopWaiting}: {text: string; onStopWaiting?: () => void}) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.head}>
        <Portrait />
        <Text style={styles.name}>{NAME}</Text>
        {onStopWaiting && (
          <Touchable aria-label="不再等待" hitSlop={12} onPress={onStopWaiting}>
            <Icon type="Ionicons" name="close" style={styles.close} />
          </Touchable>
        )}
      </View>
      <View style={styles.question}>
        <Text numberOfLines={2} style={styles.questionText}>{`提问：${text}`}</Text>
      </View>
    </>
  );
}

/**
 * Serves both Answering and AnswerTimedOut; the latter adds a button under it. The status role
 * lets screen readers treat the text as a progress message.
 */
function Waiting({title, tip}: {title: string; tip: string}) {
  const styles = useStyles();
  return (
    <View role="status" style={styles.waiting}>
      <ActivityIndicator size="large" color={shades.accent} />
      <Text style={styles.waitingTitle}>{title}</Text>
      <Text style={styles.waitingTip}>{tip}</Text>
    </View>
  );
}

/** Without a text the request has failed: that has solved nothing. */
function Answer({text, onSolved, onUnsolved}: {text: string; onSolved: () => void; onUnsolved: () => void}) {
  const styles = useStyles();
  // The text scrolls inside its box, so a long answer doesn't push the buttons out of the panel.
  // The button for a teacher stands in both cases, as the way on after a failed request, while the
  // question whether it helped needs a text.
  return (
    <>
      <View style={styles.answer}>
        <Text style={styles.answerTitle}>智能回答</Text>
        <ScrollView>
          <Text style={styles.answerText}>{text || '请求失败，请返回重试!'}</Text>
        </ScrollView>
      </View>
      {text !== '' && (
        <>
          <Text style={styles.ask}>以上回答解决了您的问题吗？</Text>
          <Action isMain label="解决了" onPress={onSolved} />
        </>
      )}
      <Action label="没解决，希望老师来回答" onPress={onUnsolved} />
    </>
  );
}

/**
 * The main style comes after the common one and adds only the filling; border and rounding stay
 * the same for both kinds.
 */
function Action({label, isMain = false, onPress}: {label: string; isMain?: boolean; onPress: () => void}) {
  const styles = useStyles();
  return <DialogButton text={label} style={[styles.action, isMain && styles.main]} textStyle={isMain ? styles.mainText : styles.actionText} onPress={onPress} />;
}

/**
 * `waiting` and `answer` fill their space with `flex: 1`, which works because `high` gives the
 * panel a definite height. In `name` it pushes the cross to the right edge.
 */
const useStyles = createStyles({
  panel: {gap: 12, paddingTop: 20, paddingHorizontal: 20, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: shades.surface},
  high: {height: 480},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4},
  name: {flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  close: {fontSize: 24, color: '#999999'},
  card: {padding: 16, borderWidth: 1, borderColor: shades.line, borderRadius: 12},
  advised: {borderColor: shades.accent, backgroundColor: shade('#F0F5FF', '#2B3550')},
  cardTitle: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  advisedTitle: {color: shades.accentText},
  cardText: {marginTop: 4, fontSize: 13, lineHeight: 20, color: shades.softText},
  bold: {fontWeight: '700'},
  badge: {
    position: 'absolute',
    top: -1,
    right: -1,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    fontWeight: '500',
    color: '#FFFFFF',
    backgroundColor: '#F75345',
  },
  question: {padding: 12, borderRadius: 10, backgroundColor: shades.inset},
  questionText: {fontSize: 14, lineHeight: 22, color: shades.text},
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  waitingTitle: {marginTop: 20, fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  waitingTip: {marginTop: 4, fontSize: 13, lineHeight: 20, color: shades.quietText},
  answer: {flex: 1, padding: 14, borderWidth: 1, borderColor: shade('#CDE9D6', '#3F652F'), borderRadius: 10},
  answerTitle: {marginBottom: 6, fontSize: 14, lineHeight: 20, fontWeight: '600', color: shade('#2C8B4C', '#7FBF8F')},
  answerText: {fontSize: 14, lineHeight: 23, color: shades.text},
  ask: {fontSize: 13, lineHeight: 20, textAlign: 'center', color: shades.quietText},
  action: {borderWidth: 1, borderColor: shades.accent, borderRadius: 22},
  actionText: {fontWeight: '500', color: shades.accentText},
  main: {backgroundColor: shades.accent},
  mainText: {fontWeight: '600', color: '#FFFFFF'},
});
