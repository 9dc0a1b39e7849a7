import {harmless} from '../../utils/harmless';
import {storeDispatcher} from '../../utils/storeDispatcher';

interface Prompt {
  /** What has to be bought, where the app's current subject may be another one, or none. */
  subjectID?: number;
  /** Takes the place of the usual text. */
  tip?: string;
  /** The trial button only closes the prompt. */
  tryItNowNoAction?: boolean;
  /** The exam category whose goods are offered; without one the current subject's own goods. */
  categoryIDFromStudy?: number;
}

/** Tells the student, above any screen, that the question bank has to be bought, and offers to buy or to try it. */
export function showNotPurchased({subjectID, tip, ...choice}: Prompt = {}): void {
  // The prompt offers the current subject's goods and free questions.
  if (subjectID) storeDispatcher.dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID}}).catch(harmless);
  if (tip) storeDispatcher.dispatch({type: 'app/setUpdateTikuTitleDialog', payload: tip}).catch(harmless);
  storeDispatcher.dispatch({type: 'app/toggleUpdateTikuDialog', payload: {value: true, ...choice}}).catch(harmless);
}
