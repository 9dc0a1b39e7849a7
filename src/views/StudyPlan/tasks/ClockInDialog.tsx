/*
 * Checks study plan tasks in or out and shows the messages around it. `postData` decides by the
 * task's state whether to warn, ask or send at once; whatever needs the dialog becomes a card in a
 * queue, of which the first is shown. Confirming a card runs `send`, which flips the check on the
 * server, queues a card for a successful check-in, emits the event and drops the answered card.
 * The dialog asks for its turn when the queue gets its first card and hides when the last has
 * left.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';
import {useOnePress} from '../../../hooks/useOnePress';
import {useQueuedDialog} from '../../../hooks/useQueuedDialog';
import ImageRes from '../../../image/ImageRes';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {readLive} from '../../../shared/lives/readLive';
import {emit} from '../../../utils/events';
import {Toast} from '../../../utils/Toast';
import {pictures} from '../pictures';
import {targetParts, timeRuleOf} from './checkInRules';
import type {TaskRecord} from './groups';

export interface ClockInHandle {
  /** Checks a task in, or asks whether its check-in shall be taken back. It ends when the school has answered. */
  postData: (task: TaskRecord) => Promise<void>;
}
interface Props {
  /** Waits for its turn among the app's dialogs. */
  isQueued?: boolean;
  /** The student has closed "打卡成功" by its button. */
  onCheckSuccessCallBack?: (task: TaskRecord) => void;
  ref?: Ref<ClockInHandle>;
}

type Confirmation = Awaited<ReturnType<typeof studyPlanApi.getCheckInConfirmMessage>>;
/**
 * `question` exists on `confirm` cards alone, so test `kind` before reading it.
 */
type Card = {task: TaskRecord} & ({kind: 'done' | 'undo' | 'running'} | {kind: 'confirm'; question: Confirmation});

/** Checks tasks in: at once, or after a question. Every change is told by "Checked". */
export function ClockInDialog({isQueued = false, onCheckSuccessCallBack, ref}: Props) {
  const styles = useStyles();
  const turn = useTurn(isQueued);
  // Tasks can be ticked faster than a slow line answers: what there is to say comes one after the other.
  const [cards, setCards] = useState<Card[]>([]);
  const [card] = cards;
  const hasCards = cards.length > 0;
  // The effect depends on `hasCards`, not on the cards: passing from one card to the next neither
  // asks for a new turn nor hides the dialog.
  const follow = useEffectEvent(() => (hasCards ? turn.ask() : turn.hide()));
  useEffect(() => follow(), [hasCards]);

  const isOpen = useRef(false);
  useEffect(() => {
    // Set in the effect and not just as an initial value, so that an effect run again after its
    // cleanup counts as open.
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  // Successes in a row share one card: with A's success last in the queue, B's is dropped, and
  // closing by the button reports A. After a card of another kind a success is added.
  const put = (next: Card) => setCards((all) => (next.kind === 'done' && all.at(-1)?.kind === 'done' ? all : [...all, next]));
  // Compares by identity, so a card already closed, or none given, removes nothing.
  const take = (gone?: Card) => setCards((all) => all.filter((each) => each !== gone));
  // The success card is queued before the answered one is taken, so the queue does not run empty
  // between: [confirm] becomes [confirm, done], then [done]. Taking a check-in back adds no card.
  // A failed request skips card and event, yet `finally` still removes the question, and the error
  // goes on to the caller.
  const send = async (task: TaskRecord, answered?: Card) => {
    const isChecked = !task.isChecked;
    try {
      await studyPlanApi.setStudyPlanTaskCheckStatus({id: task.id, isChecked});
      if (isChecked) put({kind: 'done', task});
      emit('Checked', {id: task.id, isChecked: isChecked ? 1 : 0});
    } finally {
      take(answered);
    }
  };
  const postData = async (task: TaskRecord) => {
    // Comes before the live's time rule, so a check-in can be taken back whatever the time. The
    // promise ends here once the card is queued, not when the student has answered.
    if (task.isChecked) return put({kind: 'undo', task});
    const rule = timeRuleOf(task.resourceType, readLive(task));
    if (rule === 'ahead') return Toast.show({text: '直播暂未开始，还无法打卡哦~'});
    if (rule === 'running') return put({kind: 'running', task});
    const question = await studyPlanApi.getCheckInConfirmMessage({id: task.id});
    // Who has closed the page was not asked any more.
    if (!isOpen.current) return;
    // Without a message there is nothing to ask, and the check-in is sent with no card to remove.
    if (question?.message) put({kind: 'confirm', task, question});
    else await send(task);
  };
  useImperativeHandle(ref, () => ({postData}));
  const confirm = useOnePress(() => card && send(card.task, card));

  const isDone = card?.kind === 'done';
  const close = () => take(card);
  // `card` still names the closed one after `close()`, as it belongs to this render. The backdrop
  // and the back button use `close` directly and skip the callback.
  const closeByButton = () => {
    close();
    if (card?.kind === 'done') onCheckSuccessCallBack?.(card.task);
  };
  return (
    <Dialog visible={turn.visible} label="打卡" style={styles.card} onBackdropPress={close} onBackButtonPress={close} onModalHide={turn.release}>
      {card && (
        <>
          <Image source={faces[card.kind]} style={styles.picture} />
          <Text style={styles.text}>{card.kind === 'confirm' ? <Question {...card.question} /> : texts[card.kind]}</Text>
          {card.kind === 'confirm' && Boolean(card.question.totalDuration) && <Duration {...card.question} />}
        </>
      )}
      <View style={styles.buttons}>
        {!isDone && (
          <DialogButton text={confirm.isBusy ? '请稍候...' : '确定'} style={[styles.button, styles.quiet]} textStyle={styles.quietText} onPress={confirm.press} />
        )}
        <DialogButton text={isDone ? '完成' : '我再想想'} style={[styles.button, styles.main]} textStyle={styles.mainText} onPress={closeByButton} />
      </View>
    </Dialog>
  );
}

/** The app's queue, or no waiting at all. */
function useTurn(isQueued: boolean): ReturnType<typeof useQueuedDialog> {
  // Both hooks run before the choice, since hooks must be called in the same order on every
  // render.
  const queued = useQueuedDialog('clockInDialog');
  const [visible, setVisible] = useState(false);
  if (isQueued) return queued;
  return {visible, ask: () => setVisible(true), hide: () => setVisible(false), release: () => undefined};
}

/**
 * `confirm` has no entry here: its text comes from the server's message.
 */
const texts = {done: '打卡成功', undo: '是否取消打卡', running: '直播还未结束，\n确认已学完打卡么？'};
const faces = {done: pictures.thumb, undo: pictures.surprised, running: pictures.surprised, confirm: pictures.notice};

function Question({message, targetProgress}: Confirmation) {
  const styles = useStyles();
  return targetParts(message, targetProgress).map(({text, isTarget}, place) => (
    <Text key={place} style={isTarget && styles.target}>
      {text}
    </Text>
  ));
}

function Duration({watchDuration, totalDuration}: Confirmation) {
  const styles = useStyles();
  return (
    <View style={styles.duration}>
      <Image source={ImageRes.watch_duration} style={styles.watch} />
      <Text style={styles.time}>
        累积学习时长<Text style={styles.figure}>{` ${watchDuration} `}</Text>/ 总时长<Text style={styles.figure}>{` ${totalDuration} `}</Text>
      </Text>
    </View>
  );
}

const useStyles = createStyles({
  card: {alignItems: 'center', width: 315, paddingVertical: 24, paddingHorizontal: 18, borderRadius: 18},
  picture: {width: 120, height: 120},
  text: {marginTop: 12, fontSize: 17, lineHeight: 25, fontWeight: '600', textAlign: 'center', color: shades.text},
  target: {color: shades.accentText},
  duration: {flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 14, paddingHorizontal: 12, borderRadius: 14, backgroundColor: shade('#FFF8E1', '#4A4330')},
  watch: {width: 16, height: 16},
  time: {fontSize: 11, lineHeight: 28, color: shades.softText},
  figure: {color: shade('#8A5A00', '#FEBA1F')},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 22},
  button: {flex: 1, height: 45, borderRadius: 23},
  quiet: {backgroundColor: shade('#F4F4F4', '#4A4A4A')},
  quietText: {color: shade('#636363', '#D1D1D1')},
  main: {backgroundColor: shades.accent},
  mainText: {fontWeight: '600', color: 'white'},
});
