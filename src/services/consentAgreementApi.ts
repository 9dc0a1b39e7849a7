/*
 * Asks whether the given articles have been agreed to, and records the agreement; both requests
 * take the same list of ids.
 */
import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

interface Articles {
  articleIds: number[];
}

/** The account's agreement to the school's terms. */
export const consentAgreementApi = {
  isConsentAgreement: post<{isConsentAgreement: boolean}, Articles>(xhr, '/app/isConsentAgreement', ['articleIds']),
  consentAgreement: post<unknown, Articles>(xhr, '/app/consentAgreement', ['articleIds']),
};
