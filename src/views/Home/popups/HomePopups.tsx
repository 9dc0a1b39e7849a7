/*
 * Joins the chain's state to four dialogs and sends their taps back to it. Closing one clears its
 * part of the state or calls `leaveTask` or `decide`; once the dialog has gone, its hide callback
 * passes the turn on. Nothing here decides the order: that lies with the chain and its queue.
 */
import {GoForAReviewDialog} from '../../../components/GoForAReviewDialog';
import {useApp} from '../../../hooks/useApp';
import {useInFront} from '../../../hooks/useInFront';
import {tokenOverdue} from '../../../utils/request/tokenOverdue';
import {useStore} from '../../../utils/Store';
import {HomeDialog} from './HomeDialog';
import {MakeUpScheduleDialog} from './MakeUpScheduleDialog';
import type {PopupChain} from './PopupChain';
import {SignDialog} from './SignDialog';

/** Draws what the chain has come to. The app's own dialogs, and other screens, are not covered. */
export function HomePopups({chain}: {chain: PopupChain}) {
  // Needed for the agreement alone: the chain stores `signInfo` before it asks for a turn, whereas
  // `picture` and `task` are set when their turn has come.
  const turn = useStore(chain.queue, ({shown}) => shown);
  const {picture, signInfo, task, isReviewing} = useStore(chain, (state) => state);
  const isAppBusy = useApp((app) => app.nowShowDialogListName.length > 0);
  const hasExpired = useStore(tokenOverdue, ({isShown}) => isShown);
  // Turning false hides a dialog without clearing its data, so no turn is released and it returns
  // later. `useInFront()` stands first because a hook behind `&&` would be skipped in some
  // renders.
  const mayShow = useInFront() && !isAppBusy && !hasExpired;

  return (
    <>
      <HomeDialog
        picture={picture}
        isVisible={mayShow}
        onClose={() => chain.set({picture: undefined})}
        onHidden={chain.checkAgainShow}
      />
      <SignDialog
        signInfo={turn === 'singDialog' ? signInfo : undefined}
        isVisible={mayShow}
        onClose={() => chain.set({signInfo: undefined})}
        onHidden={() => chain.queue.release('singDialog')}
      />
      <MakeUpScheduleDialog
        item={task}
        isVisible={mayShow}
        dismiss={() => chain.leaveTask(false)}
        openLink={() => chain.leaveTask(true)}
        onHidden={chain.releaseTail}
      />
      <GoForAReviewDialog
        visible={isReviewing && mayShow}
        acclaimAction={() => chain.decide('praise')}
        badReviewsAction={() => chain.decide('complain')}
        dismiss={() => chain.decide('later')}
        onModalHide={isReviewing ? undefined : chain.releaseTail}
      />
    </>
  );
}
