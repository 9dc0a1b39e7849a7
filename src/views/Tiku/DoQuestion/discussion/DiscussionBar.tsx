/*
 * Joins one discussion store to the two views that write into it, the comment field and the
 * assistant dialog. Text and reply target are read through selectors, and what the student types,
 * sends or decides goes back through the store's own methods, so neither component keeps a draft
 * of its own.
 */
import {useEffect, useRef, type ComponentRef} from 'react';
import type {TextInput} from 'react-native';

import {useKeyboardSpace} from '../../../../hooks/useKeyboardSpace';
import {CommentTarget} from '../../../../services/commentApi';
import {useStore} from '../../../../utils/Store';
import {AssistantDialog} from './AssistantDialog';
import {Comment, type CommentProps} from './Comment';
import {draftOf, type Discussion} from './Discussion';

type VideoProps = Pick<CommentProps, 'like' | 'handleUseful' | 'handleUseless' | 'hideCallback' | 'autoFocus'>;

/** The comment bar of a discussion. */
export function DiscussionBar({discussion, ...video}: VideoProps & {discussion: Discussion}) {
  const {target, fk, fkSub} = discussion.options;
  const text = useStore(discussion, draftOf);
  const replyTo = useStore(discussion, (state) => state.replyTo);
  const bottom = useKeyboardSpace();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // Choosing a comment to reply to puts the cursor into the field. The effect depends on `replyTo`
  // alone, so typing does not focus again, and clearing the target leaves the focus where it is.
  useEffect(() => {
    if (replyTo) field.current?.focus();
  }, [replyTo]);

  return (
    <Comment
      {...video}
      handleCommentRef={field}
      text={text}
      onChangeText={(typed) => discussion.write(typed, replyTo)}
      handleSubmitComment={discussion.submit}
      isReply={Boolean(replyTo)}
      placeholder={replyTo?.entry.nickname}
      onHandleReplyComment={discussion.submitReply}
      ResetReplyStatus={() => discussion.resetReply(replyTo)}
      clickSimilarQuestion={discussion.showComment}
      pageSource={target === CommentTarget.Question ? 'QuestionType' : 'QuestionVideoType'}
      isVideoAnalysis={target === CommentTarget.Video}
      fk={fk}
      fkSub={fkSub}
      style={{bottom}}
    />
  );
}

/** Asks the assistant before a question goes out. */
export function DiscussionAssistant({discussion}: {discussion: Discussion}) {
  // The dialog needs the id of a question: that is `fk` when the target is a question, and `fkSub`
  // otherwise.
  const {target, fk, fkSub} = discussion.options;
  const commentString = useStore(discussion, (state) => state.commentString);
  // An empty string counts as no question as well, so the dialog is unmounted then.
  if (!commentString) return null;
  return (
    <AssistantDialog
      questionID={target === CommentTarget.Question ? fk : fkSub}
      pageSource="questionReply"
      commentString={commentString}
      waitTeacherAnswer={discussion.post}
      solved={(answer) => discussion.post(1, answer)}
      dismiss={discussion.dismissAssistant}
    />
  );
}
