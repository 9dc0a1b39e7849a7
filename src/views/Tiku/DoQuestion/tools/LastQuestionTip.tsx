import type {DoQuestionParams} from '../../params';

export interface LastQuestionTipProps {
  params: DoQuestionParams;
  isAllDone: boolean;
  /** A chapter, section or knowledge point follows. */
  hasNext: boolean;
  handleToggle: () => void;
  handleAnswerCard: () => void;
  handleTikuHome: () => void;
  handleNext: () => void;
  handleRedirectTranscript: () => void;
}

export default function LastQuestionTip(_: LastQuestionTipProps) {
  return null;
}
