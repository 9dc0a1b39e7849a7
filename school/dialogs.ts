import {refuse, type Endpoints} from './endpoint.ts';

/** What the app-wide dialogs ask: the consent to the school's terms, and the way to buy a question bank. */
export const dialogs: Endpoints = {
  'POST /api/v1/app/isConsentAgreement'({state, student, body}): {isConsentAgreement: boolean} {
    const agreed = state.consents[student?.info.uid ?? ''] ?? [];
    return {isConsentAgreement: body.articleIds.every((id: number) => agreed.includes(id))};
  },
  'POST /api/v1/app/consentAgreement'({state, student, body}) {
    state.consents[student?.info.uid ?? ''] = body.articleIds;
  },
  'GET /api/v1/subjects/:subjectID/getOrderGoodID': ({state, path}): number =>
    state.goodsOfSubject[path.subjectID ?? ''] ?? refuse(404, '该科目没有可购买的商品'),
};
