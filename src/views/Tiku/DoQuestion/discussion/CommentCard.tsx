/*
 * Turns an array of comments into a titled list that ends in a button for more or a closing line,
 * or shows a note when there are none. It keeps no state: the comments, the reading status and
 * hasMore come from the caller, and the remaining props go unchanged to each CommentItem.
 */
import type {ComponentProps} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {LoadState} from '../../../../components/LoadState';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import type {CommentEntry} from '../../../../services/commentApi';
import {TikuEmpty} from '../../components/tikuComponents';
import {CommentItem, type CommentReports} from './CommentItem';

interface CommentCardProps extends CommentReports {
  /**
   * Left out, it counts as an empty list.
   */
  comments?: CommentEntry[];
  /** How the reading of the comments stands. */
  read?: Omit<ComponentProps<typeof LoadState>, 'children'>;
  /**
   * Left out, it counts as true, so the button for more appears.
   */
  hasMore?: boolean;
  handleMore?: () => void;
}

/** The list of comments. Its items stand directly in the view around it: that is what their offsets count from. */
export function CommentCard({comments = [], read, hasMore = true, handleMore, ...reports}: CommentCardProps) {
  // Called before the early return, since hooks must run in the same order on every render.
  const styles = useStyles();
  // `read` matters just here: with at least one comment on show, a reading that runs or fails
  // doesn't replace the list.
  if (!comments.length) {
    const empty = <TikuEmpty title="暂无评论" subTitle="还没有小伙伴加入讨论哦！" paddingVertical={24} background="#FFFFFF" />;
    return read ? <LoadState {...read}>{empty}</LoadState> : empty;
  }
  return (
    <>
      <Text style={styles.title}>全部评论</Text>
      {comments.map((comment) => (
        <CommentItem key={comment.id} {...reports} comment={comment} />
      ))}
      {hasMore ? (
        <Touchable style={styles.end} onPress={handleMore}>
          <Text style={styles.more}>点击加载更多</Text>
        </Touchable>
      ) : (
        <Text style={[styles.end, styles.none]}>暂无更多评论..</Text>
      )}
    </>
  );
}

const useStyles = createStyles({
  title: {marginTop: 16, fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  end: {paddingVertical: 16},
  more: {fontSize: 13, lineHeight: 20, textAlign: 'center', color: shades.accentText},
  none: {fontSize: 12, lineHeight: 20, textAlign: 'center', color: '#999999'},
});
