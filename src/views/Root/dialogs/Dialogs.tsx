import UpdateDialog from '../../../components/UpdateDialog/UpdateDialogModal';
import {AgreementDialog} from './AgreementDialog';
import {SignStudyPlanDialog} from './SignStudyPlanDialog';
import {TokenOverdueModal} from './TokenOverdueModal';
import {UpdateTikuDialog} from './UpdateTikuDialog';

interface Props {
  isRouterReady: boolean;
  isTokenOverdue: boolean;
  closeTokenOverdue: () => void;
}

export default function Dialogs({isRouterReady, isTokenOverdue, closeTokenOverdue}: Props) {
  return (
    <>
      <AgreementDialog />
      <UpdateTikuDialog />
      <SignStudyPlanDialog isReady={isRouterReady} />
      <UpdateDialog isNeedShow />
      <TokenOverdueModal isVisible={isTokenOverdue} onClose={closeTokenOverdue} />
    </>
  );
}
