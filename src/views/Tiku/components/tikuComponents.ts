/** What the question bank's lists are made of. */
export {default as ConfirmModal} from '../../../components/ConfirmModal';
export {BookItem} from './BookItem';
export {Countdown} from './Countdown';
export {Empty} from './Empty';
export {ExaminationItem} from './ExaminationItem';
export {KnowledgeItem} from './KnowledgeItem';
export {ProgressBar} from '../../../components/ProgressBar';
export {TikuEmpty} from './TikuEmpty';
