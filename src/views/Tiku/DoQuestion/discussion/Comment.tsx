/*
 * Draws an input bar whose text belongs to the caller: edits go out through onChangeText and come
 * back as `text`. The one state kept here is whether the bar is open, which focus turns on and
 * close() turns off. Open, it adds a shade behind itself and, for a new comment with some text,
 * the similar questions above the field. Sending splits on isReply: an answer is awaited and then
 * cleared here, while a new comment is handed over and its text left to the caller. Closed under a
 * video, the bar shows the rating buttons in place of the send button.
 */
import {useState, type ComponentRef, type Ref} from 'react';
import {Image, Keyboard, Pressable, StyleSheet, Text, View, type StyleProp, type TextInput, type TextStyle, type ViewStyle} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import NoScaleTextInput from '../../../../components/NoScaleTextInput';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {useBackKey} from '../../../../hooks/useBackKey';
import {useFootRoom} from '../../../../hooks/useFootRoom';
import {useOnePress} from '../../../../hooks/useOnePress';
import ImageRes from '../../../../image/ImageRes';
import {isIphoneX} from '../../../../utils/device/deviceUtils';
import {Toast} from '../../../../utils/Toast';
import {SimilarQuestions, type SimilarQuestionsProps} from './SimilarQuestions';

/**
 * `text` is left out of the inherited props because SimilarQuestions gets the trimmed text, while
 * this one may end in spaces.
 */
export interface CommentProps extends Omit<SimilarQuestionsProps, 'text'> {
  /** The owner keeps the text: a question stays in the field until the school has it. */
  text: string;
  /**
   * Gets the text without leading spaces. Trailing ones stay, or a space typed between two words
   * would vanish at once.
   */
  onChangeText: (text: string) => void;
  /** Gets a new comment, trimmed. */
  handleSubmitComment: (text: string) => void;
  /** An answer is being written: of any length, and without suggestions. */
  isReply?: boolean;
  /** Who is being answered. */
  placeholder?: string;
  /** A failure keeps the bar as it is. */
  onHandleReplyComment: (text: string) => Promise<unknown>;
  /**
   * Runs after an answer has been sent, and when the bar closes with nothing but spaces in it.
   */
  ResetReplyStatus: () => void;
  /** The field, to give it the focus. */
  handleCommentRef?: Ref<ComponentRef<typeof TextInput>>;
  /** The student's rating of the video, for the two buttons under it. */
  like?: boolean;
  handleUseful?: () => void;
  handleUseless?: () => void;
  /**
   * Runs at each close, whether or not text is left.
   */
  hideCallback?: () => void;
  /** Opens with the keyboard. */
  autoFocus?: boolean;
  /** Keeps the open bar above the keyboard. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Counted on the trimmed text: "  abcd " has 4 and is refused, "abcde" has 5 and passes. Answers
 * skip this check.
 */
const SHORTEST = 5;

/** The bar that takes a comment or an answer, over the foot of its page. */
export function Comment({
  text,
  onChangeText,
  handleSubmitComment,
  isReply = false,
  placeholder,
  onHandleReplyComment,
  ResetReplyStatus,
  handleCommentRef,
  like,
  handleUseful,
  handleUseless,
  hideCallback,
  autoFocus,
  style,
  clickSimilarQuestion,
  ...similar
}: CommentProps) {
  const styles = useStyles();
  // Added to a base padding of 10 below the bar, except where isIphoneX() holds and the bar is
  // closed: there a fixed 50 replaces both.
  const room = useFootRoom();
  // Losing the focus doesn't reset this, so a comment refused as too short leaves the bar open
  // although blurOnSubmit has taken the focus away.
  const [isOpen, setOpen] = useState(false);
  const content = text.trim();

  const close = () => {
    // A half-written answer keeps its addressee when the bar closes, so the student can go on with
    // it later. An empty one lets go of it.
    if (!content) ResetReplyStatus();
    hideCallback?.();
    setOpen(false);
    Keyboard.dismiss();
  };
  const {press: send} = useOnePress(async () => {
    if (isReply) {
      // A rejection becomes false here, so the early return skips the clearing, the reset and
      // close(): text, addressee and open bar all stay.
      const isSent = await onHandleReplyComment(content).then(() => true, () => false);
      if (!isSent) return;
      // The text is cleared before the addressee is dropped. With the order turned round, an owner
      // that files drafts by addressee could empty the wrong one.
      onChangeText('');
      ResetReplyStatus();
    } else {
      if (content.length < SHORTEST) return Toast.showNote({text: '评论内容不能少于5个字符哦', position: 'center'});
      handleSubmitComment(content);
    }
    // `content` still holds the text of the render that sent it, so close() doesn't reset the
    // reply a second time after an answer.
    close();
  });
  useBackKey(() => {
    close();
    return true;
  }, isOpen);

  return (
    <>
      {isOpen && <Pressable aria-hidden tabIndex={-1} style={styles.shadow} onPress={close} />}
      <View style={[styles.bar, {paddingBottom: isIphoneX() && !isOpen ? 50 : 10 + room}, isOpen && style]}>
        {isOpen && !isReply && content !== '' && (
          <SimilarQuestions
            {...similar}
            text={content}
            clickSimilarQuestion={(commentId) => {
              // Closing comes first, so the keyboard has been told to go and the shade is on its
              // way out before the owner reacts to the chosen comment.
              close();
              clickSimilarQuestion(commentId);
            }}
          />
        )}
        <NoScaleTextInput
          ref={handleCommentRef}
          autoFocus={autoFocus}
          multiline
          numberOfLines={1}
          blurOnSubmit
          returnKeyType="send"
          aria-label="评论"
          placeholder={placeholder ? `回复：${placeholder}` : '我来说两句..'}
          placeholderTextColor="#999999"
          style={[styles.field, grows]}
          value={text}
          onChangeText={(typed) => onChangeText(typed.trimStart())}
          onFocus={() => setOpen(true)}
          onSubmitEditing={send}
        />
        {similar.isVideoAnalysis && !isOpen ? (
          <Thumbs like={like} handleUseful={handleUseful} handleUseless={handleUseless} />
        ) : (
          <Touchable style={styles.send} onPress={send}>
            <Text style={styles.sendText}>发送</Text>
          </Touchable>
        )}
      </View>
    </>
  );
}

/** The student's rating of a video. */
export const Thumbs = ({like, handleUseful, handleUseless}: Pick<CommentProps, 'like' | 'handleUseful' | 'handleUseless'>) => (
  <>
    <Thumb label="有用" isChosen={like === true} pictures={[ImageRes.like_normal, ImageRes.like_select]} onPress={handleUseful} />
    <Thumb label="没用" isChosen={like === false} pictures={[ImageRes.dislike_normal, ImageRes.dislike_select]} onPress={handleUseless} />
  </>
);

interface ThumbProps {
  label: string;
  /**
   * Thumbs compares `like` strictly with true and false, so an undefined rating leaves both
   * buttons unchosen.
   */
  isChosen: boolean;
  pictures: [plain: number, chosen: number];
  onPress?: () => void;
}

/**
 * Keeps no state: a tap just calls onPress, and the picture changes once the owner passes a new
 * `like`.
 */
const Thumb = ({label, isChosen, pictures, onPress}: ThumbProps) => (
  <Touchable role="checkbox" aria-label={label} aria-checked={isChosen} hitSlop={8} style={{paddingLeft: 12, height: 36, justifyContent: 'center'}} onPress={onPress}>
    <Image source={pictures[isChosen ? 1 : 0]} style={{width: 24, height: 24}} />
  </Touchable>
);

/** Phones let a field grow with its text by themselves. */
const grows = {fieldSizing: 'content'} as TextStyle;

/**
 * One line of text makes the field 20 + 2 × 8 = 36 high, the same as the send button and the
 * thumbs. Aligned to the bottom, these stay beside the last line while the field grows to 80, a
 * little over three lines.
 */
const useStyles = createStyles({
  shadow: {...StyleSheet.absoluteFill, backgroundColor: '#00000066'},
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderColor: shades.line,
    backgroundColor: shades.surface,
  },
  field: {
    flex: 1,
    minHeight: 36,
    maxHeight: 80,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'center',
    color: shades.text,
    backgroundColor: shades.inset,
  },
  send: {justifyContent: 'center', height: 36, marginLeft: 10, paddingHorizontal: 16, borderRadius: 18, backgroundColor: shades.accent},
  sendText: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
});
