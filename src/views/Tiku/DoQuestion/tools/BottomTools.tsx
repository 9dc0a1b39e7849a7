import type {DoQuestionParams} from '../../params';

export interface BottomToolsProps {
  /** What the screen was opened with; the share link is made of it. */
  routeParams: DoQuestionParams;
  isAnalysisMode: boolean;
  startPracticingMode: boolean;
  startMemorizationMode: boolean;
  isCollect: boolean;
  handleToggleAnswerCard: () => void;
  handleToggleCalculator: () => void;
  handleToggleExam: () => void;
  /** The page sees to double taps. */
  handleToggleAnalysisMode: () => void;
  handleToggleCollect: () => void;
  /** Takes the reviewed paper once more. */
  handleRedo: () => void;
}

/** Ends the page's column; it keeps free what the phone needs below it. */
export default function BottomTools(_: BottomToolsProps) {
  return null;
}
