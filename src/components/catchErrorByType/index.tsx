import type {ComponentType} from 'react';

import {Boundary} from '../Boundary';

const nothing = () => null;

/** A card whose errors stay inside it: with type 1 its place is then empty, else it holds the note of `Boundary`. */
export const catchErrorByType =
  (type: number) =>
  <Props extends object>(Card: ComponentType<Props>) =>
    function Guarded(props: Props) {
      return (
        <Boundary renderNote={type === 1 ? nothing : undefined}>
          <Card {...props} />
        </Boundary>
      );
    };
