import type {RendererProps} from '../renderer';

export default function MultiChoice(_: RendererProps) {
  return null;
}
