import {useRoute} from '@react-navigation/native';

import type {StudyPlanScreens} from './routes';
import {StartPage} from './StartPage';

/** Where the plan of a class that joined later stands. */
export default function StartPlan() {
  const {dataStatus} = (useRoute().params ?? {}) as Partial<StudyPlanScreens['StartPlan']>;
  return <StartPage dataStatus={dataStatus} />;
}
