import {useEffect, useState} from 'react';

import {NETWORK_FAILURE} from '../utils/request/fetchRequest';
import {LoadState} from './LoadState';

const PATIENCE = 8000;

interface Props {
  /** Has the app read it again. */
  ask: () => void;
  /** See `LoadState`. */
  title?: string;
}

/** Stands in a page while the app reads what all pages share. That answer can be lost on the way: then the student may ask again. */
export function AppReading({ask, title}: Props) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);
  const reload = () => {
    setLate(false);
    ask();
  };
  return <LoadState title={title} loading={!isLate} error={NETWORK_FAILURE} reload={reload} />;
}
