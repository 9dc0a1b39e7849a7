/*
 * Decides between the running plan and the start page from the login and the status that
 * readStatus gives. The status also steers the rest: the count of unchecked tasks is requested
 * only for a running plan, the guide stays away during agreements and application, and the step
 * from one to the other triggers checkMessaging. Both requests are renewed together through
 * useFresh, the count also at the turn of the day.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {shades} from '../../components/shades';
import {useApp} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {useInFront} from '../../hooks/useInFront';
import {useRequest} from '../../hooks/useRequest';
import {useDayTurn} from '../../hooks/useToday';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import {Toast} from '../../utils/Toast';
import {checkMessaging} from './agreements/agreements';
import {PlanEvaluation} from './evaluation/PlanEvaluation';
import {PlanGuideDialog, useFirstVisit} from './notices/PlanGuideDialog';
import {UpdateStudyPlanDialog} from './notices/UpdateStudyPlanDialog';
import {readStatus} from './readStatus';
import {PlanMain} from './running/PlanMain';
import {StartPage} from './StartPage';

const AGREEMENTS = 1;
const APPLICATION = 2;
const RUNNING = 10;

/** The way to the student's plan: the plan itself while it runs, else where it stands and what comes next. */
export default function StudyPlan() {
  const styles = useStyles();
  const isLogin = useApp((app) => app.login);
  const isFocused = useInFront();
  const isFirstVisit = useFirstVisit();
  const plan = useRequest(readStatus, [], {enabled: isLogin, quietLater: true, onError: (failure) => Toast.showError(failure, 'top')});
  const status = plan.data?.status;
  // Needs the login as well, so a status that is still held does not open the plan for someone
  // signed out.
  const isRunning = isLogin && status === RUNNING;
  const open = useRequest(() => studyPlanExamApi.getUnCheckTaskNum(), [], {enabled: isRunning, quiet: true});

  const reload = () => {
    void plan.reload();
    void open.reload();
  };
  useFresh(reload);
  // What was left open counts from the next day on.
  useDayTurn(open.reload);

  // Remembers the status of the previous effect run. It is a ref, as changing it must not draw the
  // page again.
  const last = useRef(status);
  const onStatus = useEffectEvent(() => {
    // Only a change from 1 to 2 seen by this page counts. Opening it with status 2 does nothing,
    // because there was no 1 before.
    if (isFocused && last.current === AGREEMENTS && status === APPLICATION) void checkMessaging();
    // Updated even when the condition fails, so a change that happened while the page was not in
    // front is not made up for later.
    last.current = status;
  });
  useEffect(() => onStatus(), [status]);

  // Without a login no request runs, so waiting for data would never end; the start page is shown
  // at once.
  const isKnown = !isLogin || Boolean(plan.data);
  return (
    <View style={styles.page}>
      {!isKnown ? (
        <LoadState {...plan} title="学习计划" />
      ) : isRunning && plan.data ? (
        <PlanMain dataStatus={plan.data} unCheckTaskNum={open.data} getUnCheckTaskNum={open.reload} />
      ) : (
        <StartPage dataStatus={plan.data} />
      )}
      {status !== AGREEMENTS && status !== APPLICATION && <PlanGuideDialog isWanted={isKnown && isFirstVisit === true} />}
      {/* Who asks first is shown first: the guide. */}
      {plan.data && isFirstVisit !== undefined && <UpdateStudyPlanDialog dataStatus={plan.data} answeredAt={plan.answeredAt} />}
      {isKnown && <PlanEvaluation />}
    </View>
  );
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.paper}});
