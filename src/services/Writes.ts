import {harmless} from '../utils/harmless';
import {currentSignIn, signedInStudent} from '../utils/storage/signIn';
import {presentStudent} from './presentStudent';

/**
 * Whose a write is, taken when he makes it: what it gives tells later whether somebody else has signed in since. Who has
 * renewed his sign-in is no one else. `uid` is for a page that knows whose it is, also while nobody is signed in.
 */
export async function authorNow(uid?: string): Promise<() => Promise<boolean>> {
  const [{holds}, author] = await Promise.all([currentSignIn(), uid || signedInStudent()]);
  return async () => {
    if (!author) return !(await holds());
    const present = await presentStudent();
    return present !== '' && present !== author;
  };
}

/**
 * Writes that reach the school one after the other, in the order of the taps, so that the last choice is what it keeps.
 * On a slow line a student may have left before the turn of his: nothing of his goes out under another one's name.
 */
export class Writes {
  private last: Promise<unknown> = Promise.resolve();

  /** Resolves when no write is under way. */
  get settled(): Promise<unknown> {
    return this.last;
  }

  /** Resolves with the school's answer, or with nothing when it doesn't count any more: the sign-in has changed. */
  add<Answer>(write: () => Promise<Answer>, author = authorNow()): Promise<{answer: Answer} | undefined> {
    const turn = this.last.then(async () => {
      const isAnothers = await author;
      if (await isAnothers()) return undefined;
      const {holds} = await currentSignIn();
      try {
        const answer = await write();
        return (await holds()) ? {answer} : undefined;
      } catch (failure) {
        if (await holds()) throw failure;
        return undefined;
      }
    });
    this.last = turn.catch(harmless);
    return turn;
  }
}
