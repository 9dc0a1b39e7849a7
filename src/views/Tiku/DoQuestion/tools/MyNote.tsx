export interface MyNoteProps {
  questionId: number;
  subjectId: number | string;
  keyboardSpace: number;
  /** The panel enters or leaves writing; its sheet changes its height. */
  handleToggle: (isWriting: boolean) => void;
}

export default function MyNote(_: MyNoteProps) {
  return null;
}
