import {ImShow} from '../../../host/ImShow';
import type {AgreementArticle} from '../../../models/app/types';
import {fromHere} from '../../../navigation/fromHere';
import {contractApi} from '../../../services/contractApi';
import {imUserApi} from '../../../services/imApi';
import {ask, emit} from '../../../utils/events';
import {Toast} from '../../../utils/Toast';

/** What waits for a student: agreements that he reads in the app, and contracts that he signs on an outside platform. */
export const splitAgreements = (waiting: readonly AgreementArticle[] | null | undefined) => ({
  articles: (waiting ?? []).filter(({id}) => id),
  contracts: (waiting ?? []).filter(({templateID}) => templateID),
});

/** Opens a contract for its signature, or the check of the student's identity that has to come first. Without a contract nothing opens. */
export async function userIsVerified(contract: AgreementArticle | undefined): Promise<void> {
  if (!contract?.templateID) return;
  const ids = {currentClassroomID: contract.classroomID ?? 0, currentTemplateID: contract.templateID};
  const here = fromHere();
  try {
    const answer = await contractApi.isVerified();
    if (!answer) return;
    const url = answer.is_verified === 0 ? (await contractApi.verifyPage(ids)).url : (await contractApi.signPage(ids)).sign_url;
    await here.goWebview({url});
  } catch (failure) {
    Toast.showError(failure);
  }
}

/** An agreement may have given the student his place among the conversations: then the tab "消息" appears. */
export async function checkMessaging(): Promise<void> {
  if (ask('isShowImIcon') !== false) return;
  try {
    await imUserApi.getUserInfo();
  } catch {
    return;
  }
  setTimeout(() => {
    emit('ImLoginStateEvent', '{"isLogin":1}');
    void ImShow.agreeAgreementGetConversationList?.();
  });
}
