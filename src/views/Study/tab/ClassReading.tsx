import {LoadState} from '../../../components/LoadState';
import {useStore} from '../../../utils/Store';
import type {ClassTab} from './ClassTab';
import {isFilled, sectionNames} from './sections';
import {StudyEmptyView} from './StudyEmptyView';

/** Stands in a tab by class until it is known what the class holds, and when that is nothing. */
export function ClassReading({tab}: {tab: ClassTab}) {
  const shown = useStore(tab, (state) => state);
  const {classID, reading, loading: isCovered} = shown;
  if (!classID || isCovered) return null;
  if (reading.loading || reading.error) return <LoadState {...reading} reload={tab.refresh} />;
  return sectionNames.some((name) => isFilled(shown, name)) ? null : <StudyEmptyView />;
}
