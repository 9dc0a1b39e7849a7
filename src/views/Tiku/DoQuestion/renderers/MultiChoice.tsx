/*
 * Shows the options as checkboxes; toggle flips only the tapped one.
 */
import type {RendererProps} from '../renderer';
import {Choices, toggle} from './Choices';

export default function MultiChoice(props: RendererProps) {
  return <Choices {...props} role="checkbox" check={toggle} />;
}
