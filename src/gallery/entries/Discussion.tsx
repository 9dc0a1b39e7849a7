/*
 * Shows comments as a featured item, as cards in several states, and the bar for writing one. The
 * cards are variants of a single comment, while each Bar holds its own text and vote, so the two
 * bars don't affect each other.
 */
import {useState, type ReactNode} from 'react';
import {View} from 'react-native';

import type {CommentEntry} from '../../services/commentApi';
import {Comment, CommentCard, CommentItem} from '../../views/Tiku/DoQuestion/discussion/commentComponents';
import {State} from '../State';

/**
 * The avatar and username are empty, which leaves the nickname as the name to show. The reply
 * names its addressee in targetNickname.
 */
const comment: CommentEntry = {
  id: 1,
  userID: 5001,
  avatar: '',
  nickname: '小满',
  username: '',
  createdAt: '2026-03-01 09:30:00',
  content: '这个知识点老是和前一节的弄混，有什么好的区分方法吗？',
  like: 1,
  likeNum: 8,
  children: [{id: 2, userID: 5002, nickname: '陈老师', targetNickname: '小满', content: '把两节的定义抄在同一张纸上。'}],
};

export default function DiscussionEntry() {
  return (
    <>
      <Padded name="精选">
        <CommentItem comment={comment} handpick showLine={false} />
      </Padded>
      <Padded name="全部评论">
        <CommentCard comments={[{...comment, like: 0, children: []}]} />
      </Padded>
      <Padded name="只读">
        <CommentCard comments={[comment]} hasMore={false} isDetail />
      </Padded>
      <Padded name="还没有评论">
        <CommentCard />
      </Padded>
      <Bar name="题目下的评论栏" />
      <Bar name="视频下的评论栏" isVideo />
    </>
  );
}

/**
 * Adds the side padding that the comment components are given here; the bars go without it.
 */
const Padded = ({name, children}: {name: string; children: ReactNode}) => (
  <State name={name} style={{paddingHorizontal: 15}}>
    {children}
  </State>
);

/**
 * The empty View with flex 1 takes the spare height and pushes the bar to the bottom of its 260
 * box.
 */
function Bar({name, isVideo}: {name: string; isVideo?: boolean}) {
  const [text, setText] = useState('');
  // Three states: undefined before a vote, true for useful, false for useless. Once a vote is
  // cast, the handlers can switch it but not take it back.
  const [like, setLike] = useState<boolean>();
  const nothing = () => undefined;
  return (
    <State name={name} style={{height: 260}}>
      <View style={{flex: 1}} />
      <Comment
        text={text}
        onChangeText={setText}
        handleSubmitComment={() => setText('')}
        onHandleReplyComment={() => Promise.resolve()}
        ResetReplyStatus={nothing}
        clickSimilarQuestion={nothing}
        pageSource={isVideo ? 'QuestionVideoType' : 'QuestionType'}
        fk={9239001}
        fkSub={9239}
        isVideoAnalysis={isVideo}
        like={like}
        handleUseful={() => setLike(true)}
        handleUseless={() => setLike(false)}
      />
    </State>
  );
}
