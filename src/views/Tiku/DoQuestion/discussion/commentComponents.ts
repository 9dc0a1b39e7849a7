/** What a discussion is made of. */
export {Comment} from './Comment';
export {CommentCard} from './CommentCard';
export {CommentItem} from './CommentItem';
