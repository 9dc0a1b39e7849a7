import {createContext, type ComponentRef} from 'react';
import type {View} from 'react-native';

import type {CommentEntry} from '../../../services/commentApi';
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
  /** Gets the title of the discussion while it shows; where it stands decides whether the comment bar shows. */
  handleDiscussionRef?: (title: ComponentRef<typeof View> | null) => void;
  /** Tells where each comment was laid out. */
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
  hasMore: false,
  redirectWrongFeedback: nothing as () => void,
  redirectVideoPlayer: nothing as (videoId: number) => void,
  handleReply: nothing as (commentId: number, comment: CommentEntry) => void,
  handleLike: nothing as (commentId: number) => void,
  handleMore: nothing as () => void,
});
