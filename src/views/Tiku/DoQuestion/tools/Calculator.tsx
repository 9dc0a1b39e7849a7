export interface CalculatorProps {
  handleToggleVisible: () => void;
}

export default function Calculator(_: CalculatorProps) {
  return null;
}
