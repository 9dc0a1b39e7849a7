/*
 * Shows the options as radio rows; checkOne unchecks the others.
 */
import type {RendererProps} from '../renderer';
import {checkOne, Choices} from './Choices';

export default function Judge(props: RendererProps) {
  return <Choices {...props} role="radio" check={checkOne} />;
}
