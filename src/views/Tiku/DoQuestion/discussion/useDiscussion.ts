import {useState} from 'react';

import {useStore} from '../../../../utils/Store';
import {Discussion, type DiscussionOptions} from './Discussion';

/** The discussion of one question or video for as long as its page is open, and what the page publishes of it. */
export function useDiscussion(options: DiscussionOptions) {
  const [discussion] = useState(() => new Discussion(options));
  const {load, handleMore, handleLike, handleReply} = discussion;
  const loading = useStore(discussion, (state) => state.loading);
  const error = useStore(discussion, (state) => state.error);
  const published = {
    read: {loading, error, reload: load},
    topComments: useStore(discussion, ({topComments}) => topComments),
    comments: useStore(discussion, ({comments}) => comments),
    hasMore: useStore(discussion, ({hasMore}) => hasMore),
    handleMore,
    handleLike,
    handleReply,
  };
  return {discussion, published};
}
