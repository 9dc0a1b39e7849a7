import {loginStore} from './stores';

/** The sign-in of a moment. */
export interface SignIn {
  /** null for a visitor. */
  token: string | null;
  /** False once somebody else has signed in, or the student has left. */
  holds: () => Promise<boolean>;
}

/**
 * Taken before a request, it tells afterwards whether the answer still counts:
 * what the school says to one sign-in must change nothing under another.
 */
export async function currentSignIn(): Promise<SignIn> {
  const token = await loginStore.get();
  return {token, holds: async () => (await loginStore.get()) === token};
}

/** The uid of the student who is signed in; "" for a visitor, and for a new sign-in until its record has arrived. */
export async function signedInStudent(): Promise<string> {
  return ((await loginStore.get()) && (await loginStore.getUid())) || '';
}
