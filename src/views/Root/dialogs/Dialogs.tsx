/*
 * Puts the app-wide dialogs side by side, each within a boundary of its own, so that one that
 * fails while drawing vanishes alone and leaves the others working.
 */
import {Boundary} from '../../../components/Boundary';
import UpdateDialog from '../../../components/UpdateDialog/UpdateDialogModal';
import {AgreementDialog} from './AgreementDialog';
import {SignStudyPlanDialog} from './SignStudyPlanDialog';
import {TokenOverdueModal} from './TokenOverdueModal';
import {UpdateTikuDialog} from './UpdateTikuDialog';

export default function Dialogs({isRouterReady}: {isRouterReady: boolean}) {
  const dialogs = [
    <AgreementDialog key="agreement" />,
    <UpdateTikuDialog key="tiku" />,
    <SignStudyPlanDialog key="plan" isReady={isRouterReady} />,
    <UpdateDialog key="update" isNeedShow />,
    <TokenOverdueModal key="token" />,
  ];
  // The boundary takes over the dialog's key, since it is the outermost element of the list.
  return dialogs.map((dialog) => (
    <Boundary key={dialog.key} renderNote={nothing}>
      {dialog}
    </Boundary>
  ));
}

/**
 * In place of a broken dialog nothing is drawn, not even a note.
 */
const nothing = () => null;
