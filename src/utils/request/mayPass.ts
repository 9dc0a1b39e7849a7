import type {RequestFailure} from './fetchRequest';

/** No connection, or a server in trouble: the same request may succeed later. Anything else is the school's answer. */
export const mayPass = ({code = 504}: Partial<RequestFailure>): boolean => code === 429 || (code >= 500 && code < 600);
