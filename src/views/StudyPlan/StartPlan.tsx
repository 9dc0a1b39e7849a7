import {useParams} from '../../hooks/useParams';
import {StartPage} from './StartPage';

/** Where the plan of a class that joined later stands. */
export default function StartPlan() {
  const {dataStatus} = useParams<'StartPlan'>();
  return <StartPage dataStatus={dataStatus} />;
}
