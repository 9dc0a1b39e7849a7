import {Toast} from '../../../../utils/Toast';
import type {DoQuestionParams} from '../../params';
import {redoParams} from './entries';
import {clearSrv, paramsOfNext} from './opening';
import type {Session} from './Session';

/** Opens the screen anew in its own place. What was to be cleared at the first opening stays from now on. */
export function reopen(session: Session, {isClear, ...params}: DoQuestionParams = session.params): void {
  session.checkIn.waive();
  session.panels.close(() => session.here.replace('DoQuestion', params));
}

export const redo = (session: Session): void => reopen(session, redoParams(session.params));

export const chooseType = (session: Session, questionTypeID: number): void =>
  reopen(session, {...session.params, questionTypeID, selectQuestionTypeList: session.state.types});

export const openNext = (session: Session): void => {
  const {selectQuestionTypeList, ...params} = session.params;
  reopen(session, paramsOfNext(params, session.state.nextID));
};

/** Forgets the answers of the list and opens it afresh. */
export async function clearAnswers(session: Session): Promise<void> {
  try {
    await clearSrv(session.params);
  } catch {
    return Toast.show({text: '清空失败'});
  }
  Toast.show({text: '清空成功'});
  session.finish();
  reopen(session);
}
