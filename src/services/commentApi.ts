import {xhr, xhr2} from '../utils/request/clients';
import {get, post, postList} from '../utils/request/service';

/** An answer under a comment. */
export interface CommentReplyEntry {
  id: number;
  userID: number;
  nickname: string;
  /** Who was answered. */
  targetNickname: string;
  content: string;
}
export interface CommentEntry {
  id: number;
  userID: number;
  avatar: string;
  nickname: string;
  username: string;
  /** As the school writes it. */
  createdAt: string;
  content: string;
  like: 0 | 1;
  likeNum: number;
  children?: CommentReplyEntry[];
}
/** An earlier comment that resembles the text being typed; it may hold paragraph and font tags. */
export interface SimilarQuestionItem {
  id: number;
  comment_question: {id: number; content: string};
}
export interface VideoLikeStats {
  like_nums: number;
  dislike_nums: number;
  /** Once the student has rated it. */
  like_info?: {like: boolean};
}

/** What a comment belongs to: a question (keys: question, subject) or an explanation video (video, question). */
export enum CommentTarget {
  Question = 3,
  Video = 4,
}

interface ListPage {
  CommentType: CommentTarget;
  Fk: number;
  fkSub: number;
  isNewVersion: 1;
  page: number;
  pageSize: number;
}
interface NewComment {
  fk: number;
  fkSub: number;
  content: string;
  device: 2;
  type: CommentTarget;
  /** Under a video: the subject. */
  fkSub2?: number;
  /** 0 the assistant was not asked, 1 its answer helped, 2 a teacher is to answer. */
  robot_deal_status: 0 | 1 | 2;
}
interface NewReply {
  content: string;
  targetUserID: number;
  commentID: number;
  device: 2;
  commentContent: string;
}
interface Typed {
  content: string;
  scene: 'QuestionType' | 'QuestionVideoType';
  examId: 0;
  subjectId: 0;
  fk: number;
  fkSub: number;
  page: 1;
  pageSize: 5;
  display: 1;
}

const replyFields = ['content', 'targetUserID', 'commentID', 'device', 'commentContent'] as const;

/** The discussion under questions and explanation videos. The spellings of the fields differ by request. */
export const commentApi = {
  getCommentList: post<{count: number; list: CommentEntry[]}, ListPage>(xhr, '/comment/list', [
    'CommentType',
    'Fk',
    'fkSub',
    'isNewVersion',
    'page',
    'pageSize',
  ]),
  getVideoLikes: ({video_id}: {video_id: number}) =>
    xhr2<VideoLikeStats>({method: 'post', json: false, url: `/new/api/VideoLikes/show?video_id=${video_id}`, data: {video_id}}),
  setVideoLikes: ({video_id, like}: {video_id: number; like: boolean}) =>
    xhr2<unknown>({method: 'post', json: false, url: `/new/api/VideoLikes/index?video_id=${video_id}`, data: {like}}),
  /** `isLike`: refused, `msg` says why. */
  likeComment: post<{isLike?: unknown; msg?: string}, {id: number}>(xhr, '/comment/likeComment', ['id']),
  create: post<CommentEntry, NewComment>(xhr, '/comment/create', [
    'fk',
    'fkSub',
    'content',
    'device',
    'type',
    'fkSub2',
    'robot_deal_status',
  ]),
  getRobotID: get<{robotUserId?: number | string}>(xhr, '/comment/getRobot'),
  postSimilarQuestion: post<{comment_question_list?: SimilarQuestionItem[]}, Typed>(xhr, '/comment/getSimilarQuestion', [
    'content',
    'scene',
    'examId',
    'subjectId',
    'fk',
    'fkSub',
    'page',
    'pageSize',
    'display',
  ]),
  /** The smart assistant's answer. */
  postChatGpt: post<string, {ask: string; scene: 'questionReply'; sceneKey: string}>(xhr, '/comment/getChatGpt', [
    'ask',
    'scene',
    'sceneKey',
  ]),
  /** An answer in the assistant's name. */
  robotReply: post<CommentReplyEntry, NewReply & {fromUserId: number | null}>(xhr, '/comment/reply', [...replyFields, 'fromUserId']),
  reply: post<CommentReplyEntry, NewReply>(xhr, '/comment/reply', replyFields),
  /** The picked comments of a question. */
  topComment: postList<CommentEntry, {commentType: CommentTarget; fk: number; fkSub: number}>(xhr, '/comment/top', ['commentType', 'fk', 'fkSub']),
};
