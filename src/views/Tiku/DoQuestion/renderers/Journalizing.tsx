import type {RendererProps} from '../renderer';

export default function Journalizing(_: RendererProps) {
  return null;
}
