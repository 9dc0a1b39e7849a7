import type {AgreementArticle} from '../../../models/app/types';
import {navigate} from '../../../navigation';
import type {EnrolScreens} from '../enrolRoutes';
import {splitAgreements, userIsVerified} from './agreements';

/** Leads through the texts that wait for the student, and on to his application. Where only contracts wait, the first opens. */
export function openAgreements(waiting: AgreementArticle[] | undefined, {status, appendStatus}: Pick<EnrolScreens['Agreement'], 'status' | 'appendStatus'>) {
  const {articles, contracts} = splitAgreements(waiting);
  if (!articles.length) return userIsVerified(contracts[0]);
  navigate('Agreement', {unAgreedArticleList: articles, electronicProtocolList: contracts, status, appendStatus, link: 'MakeStudyPlan'});
}
