/*
 * Opens a dialog when the plan's status reports a new book or a new class, and leads to the screen
 * that deals with it. Each new answeredAt runs the check again, and the status object that was
 * last closed holds it back. Closing remembers that object; going on doesn't, so a matter still
 * open is announced again with the next answer.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Image, Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import {WideButton} from '../../../components/WideButton';
import {useQueuedDialog} from '../../../hooks/useQueuedDialog';
import {useReturn} from '../../../hooks/useReturn';
import {navigate} from '../../../navigation';
import type {StudyPlanStatus} from '../../../services/studyPlanApi';
import {openAgreements} from '../agreements/openAgreements';
import {pictures} from '../pictures';

interface Props {
  dataStatus: StudyPlanStatus;
  /** When the school has said so. */
  answeredAt: number;
}

/**
 * Announces a new plan book, or a new class that still needs a plan. It comes back with each answer until that is
 * done; who has closed it is left in peace until he returns from another screen.
 */
export function UpdateStudyPlanDialog({dataStatus, answeredAt}: Props) {
  const styles = useStyles();
  const dialog = useQueuedDialog('updateStudyPlanDialog');
  const {status, appendStatus, showNewStudyPlanNotification, unAgreedArticleList} = dataStatus;
  const hasNewBook = Boolean(showNewStudyPlanNotification);
  const hasNewClass = appendStatus === 1 || appendStatus === 2;

  // Compared by identity, not by content. It is a ref because remembering a closed status needs no
  // new drawing.
  const closed = useRef<StudyPlanStatus>(undefined);
  // Clearing the ref opens nothing by itself; the next change of answeredAt does.
  useReturn(() => void (closed.current = undefined));
  const announce = useEffectEvent(() => {
    if ((hasNewBook || hasNewClass) && closed.current !== dataStatus) dialog.ask();
  });
  // Depends on the time of the answer, not on the status, so two answers with the same status are
  // two occasions to ask.
  useEffect(() => announce(), [answeredAt]);
  const close = () => {
    closed.current = dataStatus;
    dialog.hide();
  };

  const goOn = () => {
    dialog.hide();
    // The book goes first, as in the text and the label above the button: with a new book and
    // appendStatus 1 together, this opens the book. Without a book, 1 leads to the agreements and
    // 2 to making the plan.
    if (hasNewBook) navigate('StudyPlanBook', {status, showNewStudyPlanNotification, appendStatus});
    else if (appendStatus === 1) void openAgreements(unAgreedArticleList, {status, appendStatus});
    else navigate('MakeStudyPlan', {status, appendStatus});
  };
  return (
    <Dialog
      visible={dialog.visible}
      label="学习计划更新"
      backdropOpacity={0.6}
      style={styles.card}
      onBackdropPress={close}
      onBackButtonPress={close}
      onModalHide={dialog.release}
    >
      <Image source={pictures.notice} style={styles.picture} />
      <Text style={styles.text}>{hasNewBook ? '您收到了新的学习计划书\n点击查看' : '您开通了新的协议班，快来\n追加申请学习计划吧'}</Text>
      <WideButton label={hasNewBook ? '立即查看' : '追加申请新班级学习计划'} style={styles.button} onPress={goOn} />
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {alignItems: 'center', width: 309, padding: 24, borderRadius: 18},
  picture: {width: 120, height: 120},
  text: {marginVertical: 18, fontSize: 17, lineHeight: 26, fontWeight: '600', textAlign: 'center', color: shades.text},
  button: {width: '100%'},
});
