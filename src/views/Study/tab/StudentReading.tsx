import {useEffect, useState} from 'react';

import {LoadState} from '../../../components/LoadState';
import {useAppDispatch} from '../../../hooks/useApp';
import {NETWORK_FAILURE} from '../../../utils/request/fetchRequest';
import {useWayOut} from './useWayOut';

const PATIENCE = 8000;

/** Stands in a study tab until it is known who the student is. That answer can be lost on the way: then he may ask again. */
export function StudentReading() {
  const dispatch = useAppDispatch();
  const isPage = Boolean(useWayOut());
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);
  const ask = () => {
    setLate(false);
    void dispatch({type: 'app/fetchUserInfo'});
  };
  return <LoadState title={isPage ? '学习中心' : undefined} loading={!isLate} error={NETWORK_FAILURE} reload={ask} />;
}
