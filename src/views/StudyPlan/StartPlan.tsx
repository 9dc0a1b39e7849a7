import {useApp} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {fromHere} from '../../navigation/fromHere';
import {harmless} from '../../utils/harmless';
import {readStatus} from './readStatus';
import {StartPage} from './StartPage';

/** Where the plan of a class that joined later stands. Who opens the page has just asked; after that it asks itself. */
export default function StartPlan() {
  const {dataStatus} = useParams<'StartPlan'>();
  const isLogin = useApp((app) => app.login);
  useFresh(async () => {
    const here = fromHere();
    const newest = isLogin && (await readStatus().catch(harmless));
    if (newest) here.navigate('StartPlan', {dataStatus: newest});
  });
  return <StartPage dataStatus={dataStatus} />;
}
