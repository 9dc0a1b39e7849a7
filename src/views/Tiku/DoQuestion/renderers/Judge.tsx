import type {RendererProps} from '../renderer';

export default function Judge(_: RendererProps) {
  return null;
}
