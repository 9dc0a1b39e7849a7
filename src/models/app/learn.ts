import type {RequestFailure} from '../../utils/request/fetchRequest';
import {mayPass} from '../../utils/request/mayPass';
import {network} from '../../utils/request/network';
import {currentSignIn} from '../../utils/storage/signIn';
import type {AppAction, EffectTools} from './actions';

/** One request in ten gets lost on a bad line; a dead spot or a failing server passes later, without a word from the phone. */
const [FIRST_PAUSE, LATER_PAUSE] = [3_000, 30_000];
let pause = FIRST_PAUSE;

/** By type: what could not be asked yet. */
const waiting = new Map<string, () => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function askAgain() {
  clearTimeout(timer);
  timer = undefined;
  if (!network.isOnline()) return;
  const questions = [...waiting.values()];
  waiting.clear();
  questions.forEach((ask) => ask());
}
network.subscribe(askAgain);

function waitToAsk() {
  timer ??= setTimeout(() => {
    pause = LATER_PAUSE;
    askAgain();
  }, pause);
}

/** The school answers again: what is left, or gets lost from now on, need not wait as long as in a dead spot. */
function askSoon() {
  pause = FIRST_PAUSE;
  clearTimeout(timer);
  timer = undefined;
  if (waiting.size) waitToAsk();
}

interface Question<Answer> {
  request: () => Promise<Answer>;
  /** Sent again once the school can be reached, when it can't be now. */
  action: AppAction;
  /** Visitors get this answer too: when the sign-in has changed meanwhile, it is asked for anew. */
  isForAll?: boolean;
}

/**
 * Asks the school for something that the app must know in the end. Resolves with nothing when there is no answer yet,
 * or none for the sign-in that holds by now; rejects with what the school itself refuses.
 */
export async function learn<Answer>({request, action, isForAll}: Question<Answer>, {put}: EffectTools): Promise<{answer: Answer} | undefined> {
  const signIn = await currentSignIn();
  const outcome = await request().then(
    (answer) => ({answer}),
    (failure: RequestFailure) => ({failure}),
  );
  if (!(await signIn.holds())) {
    if (isForAll) put(action);
    return undefined;
  }
  if ('answer' in outcome) {
    if (pause === LATER_PAUSE) askSoon();
    return outcome;
  }
  if (!mayPass(outcome.failure)) throw outcome.failure;
  waiting.set(action.type, () => put(action));
  waitToAsk();
  return undefined;
}

/** Somebody else has read what the action was to ask for. False: it was not going to. */
export const stopAsking = (action: AppAction['type']): boolean => waiting.delete(action);
