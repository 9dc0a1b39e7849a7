import type {RequestFailure} from './fetchRequest';

/** No connection, or a server in trouble: the same request may succeed later. Anything else is the school's answer. */
export const mayPass = ({code = 504}: Partial<RequestFailure>): boolean => code === 429 || (code >= 500 && code < 600);

/** Nothing but this answer says that nobody is signed in. */
export const isSignedOut = (refusal: unknown): boolean => (refusal as Partial<RequestFailure> | undefined)?.code === 401;

/** The school's own word on what was asked, such as that the student hasn't bought it: neither a bad line nor an expired sign-in. */
export const isRefusal = (failure: Partial<RequestFailure>): boolean => !mayPass(failure) && !isSignedOut(failure);
