/*
 * Draws the picked comments and then the general list from what `SlideContext` publishes. The data
 * and the like, reply and more handlers come from the context, while the layout reports come from
 * the parent as props.
 */
import {useContext, type ComponentRef, type Ref} from 'react';
import {View} from 'react-native';

import {SlideContext} from '../renderer';
import {SectionTitle} from '../renderers/analysis/SectionTitle';
import {CommentCard} from './CommentCard';
import {CommentItem, type CommentReports} from './CommentItem';

interface Props extends Pick<CommentReports, 'isDetail' | 'onLayoutCallback'> {
  ref?: Ref<ComponentRef<typeof View>>;
}

/** The discussion at the end of an analysis: the picked comments, then all others. */
export function RelatedDiscussion({ref, ...reports}: Props) {
  const {topComments, comments, read, hasMore, handleLike, handleReply, handleMore} = useContext(SlideContext);
  // One set for both lists, so a like or a reply takes the same way from a picked comment as from
  // the others.
  const all = {...reports, handleLike, handleReply};
  return (
    <View ref={ref} style={{marginTop: 22}}>
      <SectionTitle title="相关讨论" />
      {topComments.map((comment) => (
        <CommentItem key={comment.id} {...all} comment={comment} handpick showLine={false} />
      ))}
      <CommentCard {...all} comments={comments} read={read} hasMore={hasMore} handleMore={handleMore} />
    </View>
  );
}
