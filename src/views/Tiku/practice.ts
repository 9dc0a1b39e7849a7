import {fromHere} from '../../navigation/fromHere';
import {Entry, Mode, QuestionTypeEnum} from '../../services/questionEnums';
import {tikuApi} from '../../services/tikuApi';
import {showNotPurchased} from '../../shared/study/showNotPurchased';
import {NETWORK_FAILURE, type RequestFailure} from '../../utils/request/fetchRequest';
import {isSignedOut, mayPass} from '../../utils/request/mayPass';
import {Toast} from '../../utils/Toast';
import type {DoQuestionParams} from './params';

interface Practice extends Pick<DoQuestionParams, 'subjectID' | 'categoryID' | 'niceChapterConfigId' | 'mode'> {
  entry: 'Chapter' | 'Section' | 'Knowledge' | 'Free';
  /** The chapter, section or knowledge point; the free questions have none. */
  id?: number;
}

/** What the answering screen takes to show the questions of a chapter, section or knowledge point, or the free ones. */
export function practiceOf({entry, id, ...choice}: Practice): DoQuestionParams {
  const all = {entry, questionTypeID: QuestionTypeEnum.All, mode: Mode.All, ...choice};
  if (entry === Entry.Free) return all;
  return {...all, version: 2, ...(entry === Entry.Knowledge ? {knowledgeID: id} : {chapterID: id, sectionID: id})};
}

const NOT_BOUGHT = 0;

/** Whether a failure is the school's own word on what the student has bought. */
export const isRefusal = (failure: Partial<RequestFailure>): boolean => !mayPass(failure) && !isSignedOut(failure);

/** What the student may use of a subject. A lost answer rejects: it says nothing of that. */
export const askAccess = (subjectID: number): Promise<number> =>
  tikuApi.checkSubjectAccess({subjectID}).then(
    (access) => access ?? Promise.reject(NETWORK_FAILURE),
    (failure: RequestFailure) => (isRefusal(failure) ? NOT_BOUGHT : Promise.reject(failure)),
  );

interface Gate {
  subjectID: number;
  /** As the page knows it. */
  access: number;
  isEnough: (access: number) => boolean;
  open: () => void;
  /** Offers to buy what would open. */
  offer: () => void;
}

/** Before anything is offered the school is asked once more: the student may have bought it, or an answer was lost. */
export async function openOrOffer({subjectID, access, isEnough, open, offer}: Gate): Promise<void> {
  if (isEnough(access)) return open();
  const here = fromHere();
  try {
    const newest = await askAccess(subjectID);
    if (!here.isHere()) return;
    if (isEnough(newest)) open();
    else offer();
  } catch (failure) {
    Toast.showError(failure);
  }
}

/** Who has not bought the subject meets the purchase prompt in place of what `open` opens. */
export function openIfBought({categoryID, ...subject}: Pick<Gate, 'subjectID' | 'access'> & {categoryID?: number}, open: () => void): void {
  void openOrOffer({
    ...subject,
    isEnough: (access) => access !== NOT_BOUGHT,
    open,
    // Without a category the prompt offers the subject's own goods.
    offer: () => showNotPurchased({categoryIDFromStudy: categoryID || undefined}),
  });
}
