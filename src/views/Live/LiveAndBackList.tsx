/*
 * Places a class's coming lives and its replays on two pages of a pager. The header's tabs and the
 * pager share one `tab` state, so a swipe and a press keep each other in step. The filter's open
 * state lives here because its button is in the header while its panel is in the first page. Both
 * pages are keyed by the class and start afresh for another one.
 */
import {useState} from 'react';

import {useShade} from '../../components/createStyles';
import FilterView from '../../components/FilterView';
import {Page} from '../../components/Page';
import {Pager} from '../../components/Pager/Pager';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {HeaderTabs} from './HeaderTabs';
import {LivePreviewTab} from './ofClass/LivePreviewTab';
import {PlaybackTab} from './ofClass/PlaybackTab';

const tabs = ['直播', '回放'];

/** A class's lives to come and its replays. The weekly report of the study plan shows the replays alone, under the class's name. */
export default function LiveAndBackList() {
  const params = useParams<'LiveAndBackList'>();
  const {classId = 0, tabActive, fromStudyPlan = false, headerTitle, yearValue, isNewStudy, exam_type_id} = params;
  // From the study plan there are no header tabs and the pager is locked, so the route's
  // `tabActive` must be 1 for the replays to show.
  const [tab, setTab] = useState(Number(tabActive) === 1 ? 1 : 0);
  const [isFiltering, setFiltering] = useState(false);
  // Whether a filter is in force, apart from whether its panel is open.
  const [isFiltered, setFiltered] = useState(false);
  const quiet = useShade(shades.softText);
  // Grey while nothing is filtered; `false` adds no style, so the button then keeps its own
  // colour.
  const colour = !isFiltered && {color: quiet};

  // Only the first page can be filtered, so on the other one this is `false` and no button is
  // drawn.
  const filter = tab === 0 && (
    <FilterView text={isFiltering ? '收起' : '筛选'} filterStyle={colour} iconStyle={colour} onPress={() => setFiltering(!isFiltering)} />
  );
  const titles = () => <HeaderTabs titles={tabs} index={tab} onChange={setTab} />;
  return (
    <Page isFixed title={headerTitle} action={!fromStudyPlan && filter} header={fromStudyPlan ? undefined : {middleComponent: titles}}>
      <Pager
        count={tabs.length}
        index={tab}
        onChange={setTab}
        lock={fromStudyPlan ? 'all' : undefined}
        renderPage={(index) =>
          index === 0 ? (
            <LivePreviewTab
              key={classId}
              classId={classId}
              show={isFiltering && tab === 0}
              dismiss={(highlight) => {
                // Closing the panel and colouring the button go together: `highlight` tells
                // whether a filter remains.
                setFiltering(false);
                setFiltered(highlight);
              }}
            />
          ) : (
            <PlaybackTab
              key={classId}
              classId={classId}
              fromStudyPlan={fromStudyPlan}
              yearValue={yearValue}
              isNewStudy={isNewStudy}
              exam_type_id={exam_type_id}
            />
          )
        }
      />
    </Page>
  );
}
