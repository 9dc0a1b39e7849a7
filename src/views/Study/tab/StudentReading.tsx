import {AppReading} from '../../../components/AppReading';
import {useAppDispatch} from '../../../hooks/useApp';
import {useWayOut} from './useWayOut';

/** Stands in a study tab until it is known who the student is. */
export function StudentReading() {
  const dispatch = useAppDispatch();
  const isPage = Boolean(useWayOut());
  return <AppReading title={isPage ? '学习中心' : undefined} ask={() => void dispatch({type: 'app/fetchUserInfo'})} />;
}
