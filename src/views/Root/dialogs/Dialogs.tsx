import UpdateDialog from '../../../components/UpdateDialog/UpdateDialogModal';
import {AgreementDialog} from './AgreementDialog';
import {SignStudyPlanDialog} from './SignStudyPlanDialog';
import {TokenOverdueModal} from './TokenOverdueModal';
import {UpdateTikuDialog} from './UpdateTikuDialog';

export default function Dialogs({isRouterReady}: {isRouterReady: boolean}) {
  return (
    <>
      <AgreementDialog />
      <UpdateTikuDialog />
      <SignStudyPlanDialog isReady={isRouterReady} />
      <UpdateDialog isNeedShow />
      <TokenOverdueModal />
    </>
  );
}
