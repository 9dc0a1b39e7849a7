import type {RendererProps} from '../renderer';

export default function ShortAnswer(_: RendererProps) {
  return null;
}
