import type {DoQuestionParams} from '../../params';
import type {Opened} from './opening';

/** What the answering screen shows. */
export interface SessionState extends Opened {
  isLoading: boolean;
  /** The chapter, the section or the practised paper. */
  name: string;
  /** The chapter, section or knowledge point that follows; 0: none. */
  nextID: number;
  /** Question types to choose from. */
  types: number[];
  /** Questions show their right answers, to be learnt. */
  isMemorizationMode: boolean;
  /** The next question follows an answer by itself. */
  isAutoNext: boolean;
  isHandingIn: boolean;
  /** The list has to be bought first: an offer lies over the empty page. */
  isForSale: boolean;
  /** Something inside the page is dragged: the page must not turn. */
  isLocked: boolean;
  /** The page has just turned: nobody has seen the question yet. */
  isTurning: boolean;
  /** Whether the student collects a question, by its id; none: not known yet. */
  favourites: Record<number, boolean>;
}

export const stateAtOpening = (params: DoQuestionParams): SessionState => ({
  questions: [],
  card: [],
  curIndex: -1,
  isFinished: false,
  parts: [],
  timer: 0,
  spentBefore: 0,
  isLoading: true,
  name: params.titleOfPracticeMode ?? '',
  nextID: 0,
  types: params.selectQuestionTypeList ?? [],
  isMemorizationMode: false,
  isAutoNext: false,
  isHandingIn: false,
  isForSale: false,
  isLocked: false,
  isTurning: false,
  favourites: {},
});
