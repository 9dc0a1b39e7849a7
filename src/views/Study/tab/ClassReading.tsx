import {LoadState} from '../../../components/LoadState';
import {useStore} from '../../../utils/Store';
import type {ClassTab} from './ClassTab';

/** Stands in a tab by class until it is known what the class holds. */
export function ClassReading({tab}: {tab: ClassTab}) {
  const {classID, reading, loading: isCovered} = useStore(tab, (state) => state);
  if (!classID || isCovered || (!reading.loading && !reading.error)) return null;
  return <LoadState {...reading} reload={tab.refresh} />;
}
