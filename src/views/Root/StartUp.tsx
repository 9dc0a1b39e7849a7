import {useEffect} from 'react';
import {useStore} from 'react-redux';

import {accessTo} from '../../models/app/appAccess';
import {start} from './start';
import {useReadsAnew} from './useReadsAnew';

/**
 * Draws nothing. It stands first in the root, so that it listens before any screen speaks,
 * and so that its back-key listener is the last to be asked.
 */
export function StartUp() {
  const store = useStore();
  useEffect(() => start(accessTo(store)), [store]);
  useReadsAnew();
  return null;
}
