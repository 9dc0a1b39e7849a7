/*
 * Renders Writing without isLong, so the answer has one line.
 */
import type {RendererProps} from '../renderer';
import {Writing} from './Writing';

export default function Completion(props: RendererProps) {
  return <Writing {...props} />;
}
