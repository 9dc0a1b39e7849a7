import type {RequestFailure} from '../../utils/request/fetchRequest';
import {mayPass} from '../../utils/request/mayPass';
import {network} from '../../utils/request/network';
import {currentSignIn} from '../../utils/storage/signIn';
import type {AppAction, EffectTools} from './actions';

/** What a bad line has lost may arrive at the next try. A dead spot or a failing server lasts longer, and its end isn't told. */
const [FIRST_PAUSE, LATER_PAUSE] = [3_000, 30_000];
let pause = FIRST_PAUSE;

/** The questions that the school hasn't answered yet, by the type of their action. */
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

/** The school answers again: what still waits, and what gets lost from now on, is asked for after the short pause. */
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
  /** Everybody needs the answer, also a visitor: where the sign-in has changed meanwhile, it is asked for again. */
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

/** For who has the answer already. Tells whether the action was still going to ask for it. */
export const stopAsking = (action: AppAction['type']): boolean => waiting.delete(action);
