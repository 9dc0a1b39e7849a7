import type {Failure} from '../../../../hooks/useFailure';
import {commentApi, CommentTarget, type CommentEntry, type CommentReplyEntry} from '../../../../services/commentApi';
import {harmless} from '../../../../utils/harmless';
import {Store} from '../../../../utils/Store';
import {Toast} from '../../../../utils/Toast';

export interface DiscussionOptions {
  target: CommentTarget;
  /** The question, or the video. */
  fk: number;
  /** The subject, or the video's question. */
  fkSub: number;
  /** Under a video: the subject. */
  fkSub2?: number;
  /** A full page promises another one. Otherwise the school's count tells. */
  isMoreByPage?: boolean;
  /** From a sent question to the assistant, in milliseconds: the keyboard goes first. */
  openingDelay?: number;
  /** Also says so when a question has gone to a teacher. */
  confirmsAll?: boolean;
  /** Scrolls to what lies so far below the start of the list. */
  scrollTo: (offset: number) => void;
  showBar: () => void;
}

/** Who is being answered, and the comment that it belongs to. */
interface ReplyTarget {
  commentId: number;
  entry: CommentEntry | CommentReplyEntry;
}

interface DiscussionState {
  /** The first page is on its way, or it failed: nobody knows yet whether there are comments. */
  loading: boolean;
  error?: Failure;
  topComments: CommentEntry[];
  comments: CommentEntry[];
  hasMore: boolean;
  /** What is written and not yet at the school: a question, and an answer to each. */
  drafts: Record<string, string>;
  replyTo?: ReplyTarget;
  /** The question that the assistant is shown. */
  commentString: string;
}

const draftKey = (target?: ReplyTarget): string => (target ? `${target.commentId}/${target.entry.id}` : 'question');
/** What stands in the comment bar. */
export const draftOf = ({drafts, replyTo}: DiscussionState): string => drafts[draftKey(replyTo)] ?? '';

/** 0 the assistant was not asked, 1 its answer helped, 2 a teacher is to answer. */
type DealStatus = 0 | 1 | 2;

const PAGE_SIZE = 5;
const ALL = 1000;
const APP = 2;

/** The discussion under a question or a video: the comments and what the student writes. */
export class Discussion extends Store<DiscussionState> {
  private page = 1;
  private pageSize = PAGE_SIZE;
  private isLoaded = false;
  private isPosting = false;
  private readonly offsets = new Map<number, number>();
  /** The comment to scroll to as soon as it is laid out. */
  private awaited?: number;

  constructor(readonly options: DiscussionOptions) {
    super({loading: true, topComments: [], comments: [], hasMore: false, drafts: {}, commentString: ''});
  }

  /** The picked comments and the first page, once: for when the discussion first shows. */
  readonly load = async () => {
    if (this.isLoaded) return;
    this.isLoaded = true;
    const {target, fk, fkSub} = this.options;
    if (target === CommentTarget.Question) {
      commentApi.topComment({commentType: target, fk, fkSub}).then((topComments) => this.set({topComments}), harmless);
    }
    this.set({loading: true});
    const error = await this.fetch(1).then(() => undefined, (failure: Failure) => failure);
    this.isLoaded = !error;
    this.set({loading: false, error});
  };

  readonly handleMore = async () => {
    if (this.state.hasMore) await this.fetch(this.page + 1).catch(Toast.showError);
  };

  readonly handleLike = async (commentId: number) => {
    try {
      const refusal = await commentApi.likeComment({id: commentId});
      if (refusal?.isLike) return Toast.showError(refusal.msg);
    } catch {
      return Toast.showError('点赞失败');
    }
    this.change(commentId, (comment) => ({
      ...comment,
      like: comment.like ? 0 : 1,
      likeNum: comment.likeNum + (comment.like ? -1 : 1),
    }));
  };

  /** Without a target: the question. */
  readonly write = (draft: string, target?: ReplyTarget) => this.set({drafts: {...this.state.drafts, [draftKey(target)]: draft}});

  readonly handleReply = (commentId: number, entry: CommentEntry | CommentReplyEntry) => {
    this.set({replyTo: {commentId, entry}});
    this.options.showBar();
  };
  /** An answer that has arrived late ends only itself. */
  readonly resetReply = (target?: ReplyTarget) => {
    if (this.state.replyTo === target) this.set({replyTo: undefined});
  };

  /** Rejects when the school didn't take the answer: the bar keeps it. */
  readonly submitReply = async (content: string) => {
    const {replyTo} = this.state;
    if (!replyTo) return;
    try {
      this.addReply(replyTo.commentId, await commentApi.reply({content, ...address(replyTo.commentId, replyTo.entry)}));
    } catch (failure) {
      Toast.showError(failure);
      throw failure;
    }
    Toast.show({text: '回复评论成功！'});
  };

  /** A new question goes to the assistant first. */
  readonly submit = (commentString: string) => {
    if (this.isPosting) return Toast.showNote({text: '正在发送，请稍候', position: 'center'});
    setTimeout(() => this.set({commentString}), this.options.openingDelay ?? 500);
  };
  readonly dismissAssistant = () => this.set({commentString: ''});

  /** Posts the question; with the assistant's answer, if that helped. */
  readonly post = async (status: DealStatus, answer?: string) => {
    if (this.isPosting) return;
    this.isPosting = true;
    const {commentString: content} = this.state;
    const {target, fk, fkSub, fkSub2, confirmsAll} = this.options;
    try {
      const comment = await commentApi.create({fk, fkSub, content, device: APP, type: target, fkSub2, robot_deal_status: status});
      this.set({comments: [comment, ...this.state.comments]});
      if (this.state.drafts[draftKey()]?.trim() === content) this.write('');
      this.scrollToComment(comment.id);
      if (answer) {
        const fromUserId = await assistantId();
        this.addReply(comment.id, await commentApi.robotReply({content: answer, ...address(comment.id, comment), fromUserId}));
      }
    } catch (failure) {
      return Toast.showError(failure);
    } finally {
      this.isPosting = false;
    }
    if (answer || confirmsAll) Toast.showNote({text: '发送成功', position: 'bottom'});
  };

  /** Shows an earlier comment. One that isn't loaded yet comes with all the others. */
  readonly showComment = async (commentId: number) => {
    if (!this.holds(commentId)) await this.fetch(1, ALL).catch(Toast.showError);
    if (this.holds(commentId)) this.scrollToComment(commentId);
  };

  readonly onLayoutCallback = (commentId: number, offsetY: number) => {
    this.offsets.set(commentId, offsetY);
    if (this.awaited === commentId) this.scrollToComment(commentId);
  };

  private scrollToComment(commentId: number) {
    const offset = this.offsets.get(commentId);
    this.awaited = offset === undefined ? commentId : undefined;
    if (offset !== undefined) this.options.scrollTo(offset);
  }

  /** A page counts only once it has arrived; until then the next try asks for the same one. */
  private async fetch(page: number, pageSize = this.pageSize): Promise<void> {
    const {target, fk, fkSub, isMoreByPage} = this.options;
    const request = {CommentType: target, Fk: fk, fkSub, isNewVersion: 1, page, pageSize} as const;
    const {count = 0, list = []} = (await commentApi.getCommentList(request)) ?? {};
    // What was posted meanwhile stays, and moves the school's pages on.
    const held = this.state.comments;
    const comments = page === 1 ? [...without(held, list), ...list] : [...held, ...without(list, held)];
    this.page = page;
    this.pageSize = pageSize;
    this.set({comments, hasMore: isMoreByPage ? list.length >= pageSize : count > comments.length});
  }

  private holds(commentId: number): boolean {
    return this.state.comments.some(({id}) => id === commentId);
  }

  private change(commentId: number, changed: (comment: CommentEntry) => CommentEntry) {
    const renewed = (all: CommentEntry[]) => all.map((comment) => (comment.id === commentId ? changed(comment) : comment));
    const {topComments, comments} = this.state;
    this.set({topComments: renewed(topComments), comments: renewed(comments)});
  }

  private addReply(commentId: number, reply: CommentReplyEntry) {
    this.change(commentId, (comment) => ({...comment, children: [...(comment.children ?? []), reply]}));
  }
}

const without = (comments: CommentEntry[], others: CommentEntry[]) => {
  const ids = new Set(others.map(({id}) => id));
  return comments.filter(({id}) => !ids.has(id));
};

/** An answer goes under the comment and names whom it answers. */
const address = (commentID: number, {userID, content}: CommentEntry | CommentReplyEntry) =>
  ({device: APP, targetUserID: userID, commentID, commentContent: content}) as const;

const assistantId = async (): Promise<number | null> => {
  const robot = await commentApi.getRobotID().catch(harmless);
  return parseInt(String(robot?.robotUserId), 10) || null;
};
