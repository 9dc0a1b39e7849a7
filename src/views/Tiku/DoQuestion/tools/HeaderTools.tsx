import type {DoQuestionParams} from '../../params';

export interface HeaderToolsProps {
  routeParams: DoQuestionParams;
  startPracticingMode: boolean;
  startMemorizationMode: boolean;
  /** The question that shows is done. */
  isAnalysisMode: boolean;
  handleToggleMyNote: () => void;
  handleToggleMoreFunction: () => void;
  handleToggleMemorizationMode: (isOn: boolean) => void;
}

/** The screen's whole header: a `NormalHeader` with the switch in its middle and the tools at its right. */
export default function HeaderTools(_: HeaderToolsProps) {
  return null;
}
