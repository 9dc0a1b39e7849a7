import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {readStatus} from './readStatus';
import {StartPage} from './StartPage';

/** Where the plan of a class that joined later stands. */
export default function StartPlan() {
  const {dataStatus} = useParams<'StartPlan'>();
  const plan = useRequest(readStatus, [], {quiet: true});
  useFresh(plan.reload);
  return <StartPage dataStatus={plan.data ?? dataStatus} />;
}
