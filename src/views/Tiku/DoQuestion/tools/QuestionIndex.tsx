export interface QuestionIndexProps {
  /** The chapter, section or practised paper. */
  info?: string;
  qIndex: number;
  qId: number;
  total: number;
  entry: string;
  mode?: number;
  isExamMock: boolean;
  startPracticingMode: boolean;
  /** "": no analysis shows. */
  isRight: 'right' | 'wrong' | 'normal' | '';
}

export default function QuestionIndex(_: QuestionIndexProps) {
  return null;
}
