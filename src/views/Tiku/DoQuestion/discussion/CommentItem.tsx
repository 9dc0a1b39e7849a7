/*
 * Draws one comment with its author, text and the answers below it, plus buttons to like and to
 * answer. Nothing is stored here: taps and the measured position go out through the callbacks, and
 * a changed like or a new answer shows when the caller passes a new `comment`. With isDetail the
 * buttons go and the answers can't be tapped, but the position is still reported.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import UserAvatar from '../../../../components/UserAvatar';
import ImageRes from '../../../../image/ImageRes';
import type {CommentEntry, CommentReplyEntry} from '../../../../services/commentApi';

/**
 * Each handler is called with `?.`, so one that is missing makes its tap do nothing. The buttons
 * still show; isDetail is what removes them.
 */
export interface CommentReports {
  /** Read only: no likes and no answers. */
  isDetail?: boolean;
  /**
   * Gets the id alone, for liking and for taking a like back. The owner works out which of the two
   * it is.
   */
  handleLike?: (commentId: number) => void;
  /** With the comment, or the answer under it that was tapped. */
  handleReply?: (commentId: number, entry: CommentEntry | CommentReplyEntry) => void;
  /** Where the item stands in the view that holds it. */
  onLayoutCallback?: (commentId: number, offsetY: number) => void;
}

interface CommentItemProps extends CommentReports {
  /**
   * Without a comment the item renders nothing and reports no position.
   */
  comment?: CommentEntry;
  /**
   * Draws the line under the item; on unless it is set to false.
   */
  showLine?: boolean;
  /** One of the picked comments. */
  handpick?: boolean;
}

/** A comment with the answers to it. */
export function CommentItem({comment, showLine = true, handpick = false, isDetail = false, handleLike, handleReply, onLayoutCallback}: CommentItemProps) {
  // Has to stay above the return for a missing comment, or the hook would be skipped in some
  // renders.
  const styles = useStyles();
  if (!comment) return null;
  // `id` goes along with each tap, also with one on an answer, whose own id is found in the entry.
  // An empty nickname gives way to the username, but for the comment's author alone. The number of
  // likes shows only once the student has liked the comment: with likeNum 3 and like 0 the label
  // is the plain word. An undefined `children` becomes an empty list, and then the box for answers
  // is left out.
  const {id, avatar, nickname, username, createdAt, content, like, likeNum, children = []} = comment;
  return (
    <View
      style={[styles.item, showLine && styles.line]}
      onLayout={({nativeEvent: {layout}}) => onLayoutCallback?.(id, layout.y)}
    >
      <View>
        <UserAvatar avatar={avatar} style={styles.avatar} />
        {handpick && <Text style={styles.tag}>精选</Text>}
      </View>
      <View style={styles.body}>
        <Text style={styles.name}>{nickname || username}</Text>
        <Text style={styles.time}>{createdAt}</Text>
        <Text style={styles.content}>{content}</Text>
        {children.length > 0 && (
          <View style={styles.replies}>
            {children.map((reply) => (
              <Text
                key={reply.id}
                role={isDetail ? undefined : 'button'}
                style={styles.reply}
                onPress={isDetail ? undefined : () => handleReply?.(id, reply)}
              >
                <Text style={styles.link}>{reply.nickname}</Text>
                {` 回复 ${reply.targetNickname}:  ${reply.content}`}
              </Text>
            ))}
          </View>
        )}
        {!isDetail && (
          <View style={styles.buttons}>
            <Touchable hitSlop={8} style={styles.button} aria-label={like ? `取消点赞，共${likeNum}个赞` : '点赞'} onPress={() => handleLike?.(id)}>
              <Image source={like ? ImageRes.like_select : ImageRes.like_normal} style={styles.icon} />
              <Text style={[styles.label, Boolean(like) && styles.link]}>{like ? likeNum : '点赞'}</Text>
            </Touchable>
            <Touchable hitSlop={8} style={styles.button} onPress={() => handleReply?.(id, comment)}>
              <Image source={require('./image/reply.png') as number} style={styles.icon} />
              <Text style={styles.label}>回复</Text>
            </Touchable>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The tag lies over the foot of the 36 wide avatar: 3 + 30 + 3 centres it, and 25 + 14 = 39 lets
 * it reach 3 below the picture. It is positioned absolutely, so it doesn't push the column apart.
 */
const useStyles = createStyles({
  item: {flexDirection: 'row', gap: 10, paddingVertical: 14},
  line: {borderBottomWidth: 1, borderColor: shades.line},
  avatar: {width: 36, height: 36, marginLeft: 0, borderRadius: 18},
  tag: {
    position: 'absolute',
    top: 25,
    left: 3,
    width: 30,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: '#FF7A3D',
  },
  body: {flex: 1},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  time: {fontSize: 11, lineHeight: 16, color: '#999999'},
  content: {marginTop: 6, fontSize: 14, lineHeight: 22, color: shades.text},
  replies: {gap: 6, marginTop: 10, padding: 10, borderRadius: 8, backgroundColor: shades.box},
  reply: {fontSize: 13, lineHeight: 20, color: shades.softText},
  link: {color: shades.accentText},
  buttons: {flexDirection: 'row', gap: 28, marginTop: 10},
  button: {flexDirection: 'row', alignItems: 'center', gap: 5},
  icon: {width: 18, height: 18},
  label: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
