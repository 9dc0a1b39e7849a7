/** What Home's screens share. */
export {default as Flex1View} from '../Flex1View';
export {default as NormalHeader} from '../NormalHeader';
export {QuestionHomeItem} from './QuestionHomeItem';
export {TeachersRecommendedItem} from './TeachersRecommendedItem';
