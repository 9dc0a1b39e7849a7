import type {RendererProps} from '../renderer';

export default function Practical(_: RendererProps) {
  return null;
}
