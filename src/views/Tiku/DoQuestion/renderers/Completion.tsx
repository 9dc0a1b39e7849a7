import type {RendererProps} from '../renderer';

export default function Completion(_: RendererProps) {
  return null;
}
