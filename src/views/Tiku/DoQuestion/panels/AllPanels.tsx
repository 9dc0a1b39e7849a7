/*
 * Gathers the panels and dialogs of the answering screen in one place and ties their buttons to
 * the session. A panel is opened and closed by its name through the session's panels, so one panel
 * can lead to another without knowing it. What has to happen after a panel is handed to the
 * closing call as a function, instead of being run beside it. The notes and the end of the list
 * are components of their own, as they also follow the session's state.
 */
import {useState} from 'react';

import {useKeyboardSpace} from '../../../../hooks/useKeyboardSpace';
import {scaleSize} from '../../../../utils/device/deviceUtils';
import {useStore} from '../../../../utils/Store';
import {clearAnswers, openNext, redo} from '../engine/moves';
import {useSession} from '../engine/useSession';
import Calculator from '../tools/Calculator';
import LastQuestionTip from '../tools/LastQuestionTip';
import MoreFunction from '../tools/MoreFunction';
import MyNote from '../tools/MyNote';
import AnswerCard from './AnswerCard';
import {CheckMultipleTip, MultilateralDialog} from './dialogs';
import HandleExam from './HandleExam';
import {Panel} from './Panel';
import StudyPlanPunchClockDialog from './StudyPlanPunchClockDialog';
import SubmitGuide from './SubmitGuide';

interface Props {
  fontLevel: number;
  handleChangeFontSize: (level: number) => void;
}

/** All that can open over the questions. */
export function AllPanels({fontLevel, handleChangeFontSize}: Props) {
  const session = useSession();
  const {params, panels} = session;
  // Wrapped, because panels.close takes a function to run: whatever a handler is called with must
  // not reach it as an argument.
  const close = () => panels.close();
  // While the session is held, closing the answer card opens "oneChoice" instead of leading back
  // to the questions.
  return (
    <>
      <Panel name="answerCard" width="100%" height="78%" onClose={() => (session.isHeld ? panels.open('oneChoice') : close())}>
        <AnswerCard />
      </Panel>
      <Panel name="handIn" width="100%" maxHeight="90%">
        <HandleExam />
      </Panel>
      <Notes />
      <Panel name="more" width="100%" onClose={session.toggleMore}>
        <MoreFunction
          entry={params.entry}
          fontLevel={fontLevel}
          handleRedo={() => redo(session)}
          handleChangeFontSize={handleChangeFontSize}
          handleCleanAnswer={() => void clearAnswers(session)}
          handleToggleMoreFunction={close}
        />
      </Panel>
      <Panel name="calculator" width="100%" height={scaleSize(326)}>
        <Calculator handleToggleVisible={close} />
      </Panel>
      <EndOfList />
      <CheckMultipleTip />
      <MultilateralDialog />
      <StudyPlanPunchClockDialog />
      <SubmitGuide />
    </>
  );
}

/**
 * Kept apart so that the keyboard and the current question re-render this panel alone, not all of
 * them.
 */
function Notes() {
  const session = useSession();
  const isTyping = useKeyboardSpace() > 0;
  // 0 while there is no current question, as at the opening, when curIndex is -1 and the list is
  // empty.
  const questionId = useStore(session, ({questions, curIndex}) => questions[curIndex]?.id ?? 0);
  const [isWriting, setWriting] = useState(false);
  // With the keyboard up the call does nothing, so the panel stays and a second tap closes it.
  // Closing also resets isWriting, which brings the height back from 320 to 378.
  const close = () => {
    // On an iPhone the tap beside the panel puts the keyboard away first.
    if (!isTyping) session.panels.close(() => setWriting(false));
  };
  return (
    <Panel name="notes" width="100%" height={scaleSize(isWriting ? 320 : 378)} onClose={close}>
      <MyNote questionId={questionId} subjectId={session.subjectID} handleToggle={setWriting} />
    </Panel>
  );
}

function EndOfList() {
  const session = useSession();
  const {params, panels, subjectID, here} = session;
  // An empty list counts as all done, too.
  const isAllDone = useStore(session, ({questions}) => questions.every(({isDone}) => isDone));
  const hasNext = useStore(session, ({nextID}) => nextID > 0);
  // Runs through panels.close when the student chooses to go on. If a check-in is offered, nothing
  // else happens here, and the way back is left to that offer. Otherwise a list opened with extra
  // params returns to where it came from, and any other moves on to the next one.
  const goOn = () => {
    if (session.offerCheckIn(here.goBack)) return;
    if (params.extra) here.goBack();
    else openNext(session);
  };
  return (
    <Panel name="lastQuestion" justifyContent="center" width={scaleSize(309)}>
      <LastQuestionTip
        params={params}
        isAllDone={isAllDone}
        hasNext={hasNext}
        handleToggle={() => panels.close()}
        handleAnswerCard={() => panels.open('answerCard')}
        handleTikuHome={() => panels.close(() => here.replace('Tiku', {subjectID}))}
        handleNext={() => panels.close(goOn)}
        handleRedirectTranscript={() => panels.close(here.goBack)}
      />
    </Panel>
  );
}
