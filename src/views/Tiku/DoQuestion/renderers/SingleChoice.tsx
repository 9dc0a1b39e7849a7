/*
 * A tap checks one option through checkOne and clears the rest.
 */
import type {RendererProps} from '../renderer';
import {checkOne, Choices} from './Choices';

export default function SingleChoice(props: RendererProps) {
  return <Choices {...props} role="radio" check={checkOne} />;
}
