/*
 * Passes isLong to Writing, which gives room for several lines.
 */
import type {RendererProps} from '../renderer';
import {Writing} from './Writing';

export default function ShortAnswer(props: RendererProps) {
  return <Writing {...props} isLong />;
}
