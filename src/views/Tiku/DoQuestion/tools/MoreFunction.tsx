export interface MoreFunctionProps {
  entry: string;
  handleRedo: () => void;
  /** 1, 2 or 3: see `readingSize`. The screen keeps it. */
  fontLevel: number;
  handleChangeFontSize: (level: number) => void;
  handleCleanAnswer: () => void;
  /** Closes the panel. */
  handleToggleMoreFunction: () => void;
}

export default function MoreFunction(_: MoreFunctionProps) {
  return null;
}
