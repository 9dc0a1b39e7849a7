import type {RendererProps} from '../renderer';

export default function SingleChoice(_: RendererProps) {
  return null;
}
