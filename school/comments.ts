/*
 * Keeps the discussion under questions and videos and answers for the smart assistant. Comments
 * lie in one flat list in state.bank.comments, oldest first, and carry their place as a text made
 * by target; replies sit inside their comment. Reading goes through under, which picks a place,
 * and entryFor, which turns a kept comment into what one student sees. The assistant's explanation
 * is put together from the question bank, and its similar questions are found by comparing pairs
 * of characters. Likes of videos are kept apart, as marks in a set.
 */
import type {CommentEntry, CommentReplyEntry, SimilarQuestionItem, VideoLikeStats} from '../src/services/commentApi.ts';
import {points, questions} from './bank/catalog.ts';
import {TYPE} from './bank/read.ts';
import type {KeptComment} from './bank/state.ts';
import {timeText} from './clock.ts';
import {ASSISTANT} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';

const QUESTION = 3;
/**
 * Writing and reading must both build the place here. As it is text, the key 120 and the key "120"
 * both give "3:120".
 */
const target = (type: number, key: number | string) => `${type}:${key}`;
/**
 * Comments and replies share one sequence of ids. With comments 4 and 9 and a reply 12 the next is
 * 13; the 0 makes the first id 1 when there are none.
 */
const nextID = ({state}: Asked) => 1 + Math.max(0, ...state.bank.comments.flatMap((comment) => [comment, ...comment.children]).map(({id}) => id));

/**
 * Takes likes, target and isPicked out of the entry, so the app gets the number of likes and its
 * own student's like, but not the list of who liked. An avatar path that begins with a slash gets
 * the server's root in front; a full address stays as it is.
 */
const entryFor = ({student, root}: Asked, {likes, target: _, isPicked: __, ...comment}: KeptComment): CommentEntry => ({
  ...comment,
  avatar: comment.avatar.replace(/^\//, `${root}/`),
  like: likes.includes(student?.info.uid ?? '') ? 1 : 0,
  likeNum: likes.length,
});
const under = ({state}: Asked, place: string) => state.bank.comments.filter((comment) => comment.target === place);

/**
 * Paragraph borders must become line breaks before the tags are removed, or the paragraphs would
 * run together.
 */
const plain = (html = '') => html.replace(/<\/p><p>/g, '\n').replace(/<[^>]+>/g, '').replaceAll('&nbsp;', ' ');

/** What the assistant says of a question: its point, its right answer and the teacher's own explanation. */
function explain(questionID: number): string {
  const {question, knowledgeID} = questions.get(questionID) ?? refuse(404, '题目不存在');
  const point = points.find(({id}) => id === knowledgeID)?.name;
  // The position of a right answer gives its letter: if the first and third are true, the result
  // is "AC".
  const letters = (question.answers ?? []).flatMap(({isTrue}, index) => (isTrue ? ['ABCDE'.charAt(index)] : [])).join('');
  // A fill-in question has no letters to name, so the content of its first answer serves as the
  // key.
  const key = question.questTypeID === TYPE.填空题 ? question.answers?.[0]?.content : letters;
  const parts = question.subQuests?.map(({describe}, index) => `（${index + 1}）${plain(describe?.content)}`) ?? [];
  // Parts that came out empty, such as the key of a question without answers or a missing
  // explanation, are filtered out before the lines are joined.
  return [
    point ? `这道题考查的是“${point}”。` : '我们一起来看这道题。',
    key && `正确答案是 ${key}。`,
    plain(question.describe?.content),
    ...parts,
    '建议合上解析，自己再做一遍；还有疑问，可以请老师解答。',
  ]
    .filter(Boolean)
    .join('\n');
}

/** The pairs of neighbouring characters that two texts share. */
function shared(one: string, other: string): string[] {
  // "abcd" gives "ab", "bc" and "cd"; a text of one character gives none and so resembles nothing.
  // The Set counts a repeated pair once.
  const pairs = new Set(Array.from({length: Math.max(one.length - 1, 0)}, (_, index) => one.slice(index, index + 2)));
  return [...pairs].filter((pair) => other.includes(pair));
}
/** A remark as HTML, with every character of those pairs in blue. */
function marked(remark: string, pairs: string[]): string {
  // A character is blue if a pair begins at it or just before it. For the remark "xabc" and the
  // pair "ab", these are the second and third characters.
  const isMarked = [...remark].map((_, at) => pairs.some((pair) => remark.startsWith(pair, at) || (at > 0 && remark.startsWith(pair, at - 1))));
  // Escaped character by character and only after the marking, because the positions in isMarked
  // count characters of the raw remark.
  const escaped = [...remark].map((character) => ({'<': '&lt;', '&': '&amp;'})[character] ?? character);
  const text = escaped.map((character, at) => (isMarked[at] ? `<font color="#3A74FF">${character}</font>` : character)).join('');
  // Removes the seams between neighbouring blue characters, so that a run of them becomes one blue
  // piece.
  return `<p>${text.replaceAll('</font><font color="#3A74FF">', '')}</p>`;
}

/** The discussion under questions and explanation videos, and the smart assistant. */
export const comments: Endpoints = {
  'POST /api/v1/comment/list'(asked): {count: number; list: CommentEntry[]} {
    const {CommentType, Fk, page, pageSize} = asked.body;
    // Picked comments are left out, since the "top" request delivers them, and the newest come
    // first.
    const all = under(asked, target(CommentType, Fk)).filter(({isPicked}) => !isPicked).toReversed();
    // The count is taken before the page is cut. Pages start at 1: page 2 with 10 to a page takes
    // the entries from index 10 to 19.
    return {count: all.length, list: all.slice((page - 1) * pageSize, page * pageSize).map((comment) => entryFor(asked, comment))};
  },
  'POST /api/v1/comment/top': (asked): CommentEntry[] =>
    under(asked, target(asked.body.commentType, asked.body.fk))
      .filter(({isPicked}) => isPicked)
      .map((comment) => entryFor(asked, comment)),
  'POST /api/v1/comment/create'(asked): CommentEntry {
    const {uid, avatar, nickname, username} = signedIn(asked).info;
    const {type, fk, content} = asked.body;
    const author = {userID: Number(uid), avatar, nickname, username};
    const comment: KeptComment = {
      ...author,
      id: nextID(asked),
      createdAt: timeText(),
      content,
      target: target(type, fk),
      isPicked: false,
      likes: [],
      children: [],
    };
    asked.state.bank.comments.push(comment);
    return entryFor(asked, comment);
  },
  'POST /api/v1/comment/reply'(asked): CommentReplyEntry {
    const {uid, nickname} = signedIn(asked).info;
    const {commentID, content, targetUserID, fromUserId} = asked.body;
    const comment = asked.state.bank.comments.find(({id}) => id === commentID) ?? refuse(404, '评论已删除');
    // The nickname of the person answered is looked up in the comment and its earlier replies; it
    // stays empty if that person wrote neither.
    const reply = {
      id: nextID(asked),
      userID: fromUserId ?? Number(uid),
      nickname: fromUserId === ASSISTANT ? 'Pelimor智能学习助手' : nickname,
      targetNickname: [comment, ...comment.children].find(({userID}) => userID === targetUserID)?.nickname ?? '',
      content,
    };
    comment.children.push(reply);
    return reply;
  },
  'POST /api/v1/comment/likeComment'(asked): {isLike?: boolean; msg?: string} {
    const {uid} = signedIn(asked).info;
    const comment = asked.state.bank.comments.find(({id}) => id === asked.body.id) ?? refuse(404, '评论已删除');
    // A student's own comment is left unchanged, and the app gets a message to show.
    if (comment.userID === Number(uid)) return {isLike: true, msg: '不能给自己点赞哦'};
    // The same request likes and takes back: a uid already in the list is removed, otherwise it is
    // added.
    comment.likes = comment.likes.includes(uid) ? comment.likes.filter((each) => each !== uid) : [...comment.likes, uid];
    return {};
  },

  'GET /api/v1/comment/getRobot': (): {robotUserId: number} => ({robotUserId: ASSISTANT}),
  'POST /api/v1/comment/getChatGpt': ({body}): string => explain(Number(body.sceneKey)),
  'POST /api/v1/comment/getSimilarQuestion'(asked): {comment_question_list: SimilarQuestionItem[]} {
    const {scene, fk, content, pageSize} = asked.body;
    // The more different pairs a comment shares with the text, the higher it ranks, and one
    // without a shared pair is dropped. The sort is stable, so equals stay oldest first.
    const found = under(asked, target(scene === 'QuestionType' ? QUESTION : 4, fk))
      .map((comment) => ({comment, pairs: shared(content, comment.content)}))
      .filter(({pairs}) => pairs.length > 0)
      .toSorted((one, other) => other.pairs.length - one.pairs.length);
    return {
      comment_question_list: found
        .slice(0, pageSize)
        .map(({comment, pairs}) => ({id: comment.id, comment_question: {id: comment.id, content: marked(comment.content, pairs)}})),
    };
  },

  'POST /new/api/VideoLikes/show'({state, student, body}): VideoLikeStats {
    // The space after the id belongs to the comparison: without it, video 1 would also collect the
    // likes of video 12.
    const likes = [...state.bank.likedVideos].filter((mark) => mark.startsWith(`${body.video_id} `));
    const isMine = likes.includes(`${body.video_id} ${student?.info.uid}`);
    return {like_nums: likes.length, dislike_nums: 0, like_info: isMine ? {like: true} : undefined};
  },
  /** The app sends "false" to like and "true" to take the like back. */
  'POST /new/api/VideoLikes/index'(asked) {
    // Has the same form, video id, space, uid, that "show" looks for. The video comes from the
    // query here, but from the body there.
    const mark = `${asked.query.video_id} ${signedIn(asked).info.uid}`;
    // The value is text, so it is compared with "false" and not tested for truth. The set makes a
    // repeated like count once.
    if (asked.body.like === 'false') asked.state.bank.likedVideos.add(mark);
    else asked.state.bank.likedVideos.delete(mark);
  },
};
