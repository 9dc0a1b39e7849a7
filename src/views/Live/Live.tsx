/*
 * Shows the student's coming lives and replays under two tabs, or a sign-in prompt when nobody is
 * signed in. `Live` owns the chosen tab, so it survives the change between those two views.
 * `OwnLives` owns the requests and the filter, and starts them anew whenever it is mounted. Each
 * list is requested only once its tab has been shown; after that both stay mounted and one is
 * hidden.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import FilterView from '../../components/FilterView';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {UnLogin} from '../../components/UnLogin';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {usePagedList} from '../../hooks/usePagedList';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {navigationHelper} from '../../navigation';
import {liveApi} from '../../services/liveApi';
import {HeaderTabs} from './HeaderTabs';
import {LivePrevueList} from './own/LivePrevueList';
import {PlaybackFilterDialog, type ReplayFilter} from './own/PlaybackFilterDialog';
import {PlaybackList} from './own/PlaybackList';

const tabs = ['直播', '回放'];
const pageSize = 10;

/** All lives of the student: those to come, and the replays of the others. */
export default function Live() {
  const {tabActive, classId} = useParams<'Live'>();
  const dispatch = useAppDispatch();
  const login = useApp((app) => app.login);
  // `Number` accepts the parameter as text or number: "1" and 1 open the replays, anything else,
  // also a missing one, the coming lives.
  const [tab, setTab] = useState(Number(tabActive) === 1 ? 1 : 0);
  // A tab can be changed before signing in, and the later view then opens on it. Each change also
  // has the login checked, without waiting for the outcome.
  const choose = (index: number) => {
    void dispatch({type: 'app/checkLogin'});
    setTab(index);
  };
  if (login) return <OwnLives tab={tab} classId={Number(classId) || 0} onChoose={choose} />;
  return (
    <Page isFixed header={{middleComponent: () => <HeaderTabs titles={tabs} index={tab} onChange={choose} />}}>
      <UnLogin gotoLogin={() => navigationHelper.goLoginCheckWithOneKeyLogin({routeName: 'Live'})} />
    </Page>
  );
}

interface Props {
  tab: number;
  /** The class whose replays show first. */
  classId: number;
  onChoose: (tab: number) => void;
}

function OwnLives({tab, classId, onChoose}: Props) {
  const styles = useStyles();
  /** A list is asked for when it first shows. */
  const [seen, setSeen] = useState([tab]);
  // The class from the route is only the first filter. Later choices replace it, and a changed
  // `classId` does not reset it. A missing or unreadable id arrives here as 0.
  const [filter, setFilter] = useState<ReplayFilter>({sortCourse: 0, sortClassroom: classId});
  const [isFiltering, setFiltering] = useState(false);
  const {sortCourse, sortClassroom} = filter;

  const options = useRequest(() => liveApi.getLiveIdAndClassIdByReplayLive(), [], {quiet: true});
  const lives = useRequest(() => liveApi.getPrevueLive({isAllLive: 1}), [], {enabled: seen.includes(0), quiet: true});
  useFresh(lives.reload);
  const replays = usePagedList(
    async (page) => {
      // The page after the first goes on only when full: 4 lives on page 1 still ask for page 2,
      // where 10 mean more and 9 mean the end. An empty first page ends it at once.
      const list = await liveApi.getPlaybackLive({page, pageSize, sortCourse, sortClassroom, isAllLive: 1});
      // A short first page does not mean that it was the last.
      return {list, hasMore: page === 1 ? list.length > 0 : list.length === pageSize};
    },
    [sortCourse, sortClassroom],
    {enabled: seen.includes(1), quiet: true},
  );

  // The parent changes the tab, then the list behind it is started or, if it is empty, tried
  // again.
  const choose = (index: number) => {
    onChoose(index);
    // Marking the tab as seen enables its request, so it returns before the reloads below and does
    // not ask twice.
    if (!seen.includes(index)) return setSeen([0, 1]);
    // Pressing a tab whose list is empty or never arrived asks again; a filled list is left as it
    // is.
    if (index === 0 && !lives.data?.length) void lives.reload();
    if (index === 1 && !replays.rows.length) void replays.reload();
  };
  return (
    <Page
      isFixed
      action={tab === 1 && <FilterView text="筛选" onPress={() => setFiltering(true)} />}
      header={{middleComponent: () => <HeaderTabs titles={tabs} index={tab} onChange={choose} />}}
    >
      <View style={[styles.list, tab !== 0 && styles.hidden]}>
        <LivePrevueList lives={lives} />
      </View>
      <View style={[styles.list, tab !== 1 && styles.hidden]}>
        <PlaybackList list={replays} />
      </View>
      <PlaybackFilterDialog isOpen={isFiltering} options={options.data} filter={filter} onChoose={setFilter} onClose={() => setFiltering(false)} />
    </Page>
  );
}

/**
 * `hidden` takes a list out of the layout without unmounting it, so its component state outlasts a
 * change of tab.
 */
const useStyles = createStyles({
  list: {flex: 1, backgroundColor: shades.page},
  hidden: {display: 'none'},
});
