/** One import for code outside Home, whose own screens name each file. */
export {default as FilterView} from '../FilterView';
export {default as Flex1View} from '../Flex1View';
export {default as NormalHeader} from '../NormalHeader';
export {default as StarRating} from '../StarRating';
export {QuestionHomeItem} from './QuestionHomeItem';
export {TeachersRecommendedItem} from './TeachersRecommendedItem';
