import {Toast} from '../utils/Toast';
import {fromHere} from './fromHere';
import {navigationHelper} from './index';

/**
 * For a tap that has to ask the school before it can open anything: the app shows that it waits, and takes no further
 * tap until then. Who looks at another screen by the time of the answer stays there.
 */
export async function askFirst<Answer>(ask: () => Promise<Answer>, goOn: (answer: Answer) => unknown): Promise<void> {
  const here = fromHere();
  navigationHelper.showLoading();
  try {
    const answer = await ask();
    if (here.isHere()) goOn(answer);
  } catch (failure) {
    Toast.showError(failure);
  } finally {
    navigationHelper.hideLoading();
  }
}
