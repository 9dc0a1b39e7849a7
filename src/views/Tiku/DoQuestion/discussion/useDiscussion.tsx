import type {CommentEntry, CommentTarget} from '../../../../services/commentApi';

export interface DiscussionOf {
  target: CommentTarget;
  /** The question, or the video. */
  fk: number;
  /** The subject, or the video's question. */
  fkSub: number | string;
  pageSize?: number;
  /** Scrolls the page that holds the list. */
  scrollTo: (offset: number) => void;
}

/** What a page gets for the parts below it, and hands on to `DiscussionBar`. */
export interface Discussion {
  topComments: CommentEntry[];
  comments: CommentEntry[];
  hasMore: boolean;
  /** Loads the picked comments and the first page, once: call it when the discussion first shows. */
  load: () => void;
  handleMore: () => void;
  handleLike: (commentId: number) => void;
  handleReply: (commentId: number, comment: CommentEntry) => void;
  /** Where each comment was laid out. */
  onLayoutCallback: (commentId: number, offsetY: number) => void;
}

export function useDiscussion(_: DiscussionOf): Discussion {
  const nothing = () => undefined;
  return {
    topComments: [],
    comments: [],
    hasMore: false,
    load: nothing,
    handleMore: nothing,
    handleLike: nothing,
    handleReply: nothing,
    onLayoutCallback: nothing,
  };
}
