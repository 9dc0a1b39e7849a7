import {createContext, type ComponentRef, type Ref} from 'react';
import type {View} from 'react-native';

import type {Failure} from '../../../hooks/useFailure';
import type {CommentEntry, CommentReplyEntry} from '../../../services/commentApi';
import type {Question, QuestionOption} from './types';

/**
 * What every question renderer takes. It never changes the record: it reports a new answer list, made of new entries.
 * The page around it scrolls, the renderer doesn't.
 */
export interface RendererProps {
  question: Question;
  /** After each accepted change, with the whole new list. */
  handleAnswer?: (questionId: number, answers: QuestionOption[]) => void;
  /** The read-only page of one question. */
  isDetail?: boolean;
  /** A sub-question: no header line of its own. */
  isComprehensive?: boolean;
  /** Gets the discussion while it shows; where it begins decides whether the comment bar shows. */
  handleDiscussionRef?: Ref<ComponentRef<typeof View>>;
  /** Tells where in the discussion each comment was laid out. */
  onLayoutCallback?: (commentId: number, offsetY: number) => void;
}

/** What holds for the whole list of questions. It changes seldom, so that an answer redraws its own page only. */
export const QuestionContext = createContext({
  isExamMock: false,
  /** A reviewed list: every question shows its analysis. */
  allAnalysisMode: false,
  /** The next question follows an answer by itself. */
  autoAnalysisToggle: false,
  subjectID: undefined as number | undefined,
  fontSize: 15,
  lineHeight: 24,
  canCopy: false,
  questionTypeIds: [] as number[],
});

const nothing = () => undefined;

/** One question's page, for the parts below it. */
export const SlideContext = createContext({
  /** The page's own question: the parent, when a part belongs to a sub-question. */
  _question: undefined as Question | undefined,
  topComments: [] as CommentEntry[],
  comments: [] as CommentEntry[],
  /** How the reading of the comments stands. */
  read: {loading: false, reload: nothing} as {loading: boolean; error?: Failure; reload: () => unknown},
  hasMore: false,
  redirectWrongFeedback: nothing as () => void,
  redirectVideoPlayer: nothing as (videoId: number) => void,
  handleReply: nothing as (commentId: number, entry: CommentEntry | CommentReplyEntry) => void,
  handleLike: nothing as (commentId: number) => void,
  handleMore: nothing as () => void,
});
