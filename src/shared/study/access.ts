import {askFirst} from '../../navigation/askFirst';
import {tikuApi} from '../../services/tikuApi';
import {NETWORK_FAILURE, type RequestFailure} from '../../utils/request/fetchRequest';
import {isRefusal} from '../../utils/request/mayPass';
import {showNotPurchased} from './showNotPurchased';

const NOT_BOUGHT = 0;

/** What the student may use of a subject. A lost answer rejects: it says nothing of that. */
export const askAccess = (subjectID: number): Promise<number> =>
  tikuApi.checkSubjectAccess({subjectID}).then(
    (access) => access ?? Promise.reject(NETWORK_FAILURE),
    (failure: RequestFailure) => (isRefusal(failure) ? NOT_BOUGHT : Promise.reject(failure)),
  );

interface Gate {
  subjectID: number;
  /** As the page knows it, or the app, whose current subject may be another one. */
  access: number;
  isEnough: (access: number) => boolean;
  open: () => unknown;
  /** Offers to buy what would open. */
  offer: () => void;
}

/** Before anything is offered the school is asked once more: the student may have bought it, or an answer was lost. */
export async function openOrOffer({subjectID, access, isEnough, open, offer}: Gate): Promise<void> {
  if (isEnough(access)) return void open();
  await askFirst(
    () => askAccess(subjectID),
    (newest) => (isEnough(newest) ? open() : offer()),
  );
}

/** Who has not bought the subject meets the purchase prompt in place of what `open` opens. */
export const openIfBought = ({categoryID, ...subject}: Pick<Gate, 'subjectID' | 'access'> & {categoryID?: number}, open: () => unknown): Promise<void> =>
  openOrOffer({
    ...subject,
    isEnough: (access) => access !== NOT_BOUGHT,
    open,
    // Without a category the prompt offers the subject's own goods.
    offer: () => showNotPurchased({subjectID: subject.subjectID, categoryIDFromStudy: categoryID || undefined}),
  });
