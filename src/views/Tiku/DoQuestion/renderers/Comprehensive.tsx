import type {RendererProps} from '../renderer';

export default function Comprehensive(_: RendererProps) {
  return null;
}
