/*
 * Keeps the accepted article ids by uid and checks them.
 */
import type {Endpoints} from './endpoint.ts';

/** The consent to the school's terms. */
export const dialogs: Endpoints = {
  'POST /api/v1/app/isConsentAgreement'({state, student, body}): {isConsentAgreement: boolean} {
    const agreed = state.consents[student?.info.uid ?? ''] ?? [];
    // An empty `articleIds` counts as agreed.
    return {isConsentAgreement: body.articleIds.every((id: number) => agreed.includes(id))};
  },
  'POST /api/v1/app/consentAgreement'({state, student, body}) {
    // Replaces the earlier list, so ids left out are forgotten.
    state.consents[student?.info.uid ?? ''] = body.articleIds;
  },
};
