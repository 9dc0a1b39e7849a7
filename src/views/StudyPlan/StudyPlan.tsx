import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {shades} from '../../components/shades';
import {useApp} from '../../hooks/useApp';
import {useInFront} from '../../hooks/useInFront';
import {useRequest} from '../../hooks/useRequest';
import {useReturn} from '../../hooks/useReturn';
import {useDayTurn} from '../../hooks/useToday';
import {useWebPageClosed} from '../../hooks/useWebPageClosed';
import {studyPlanApi} from '../../services/studyPlanApi';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import {NETWORK_FAILURE} from '../../utils/request/fetchRequest';
import {Toast} from '../../utils/Toast';
import {checkMessaging} from './agreements/agreements';
import {PlanEvaluation} from './evaluation/PlanEvaluation';
import {PlanGuideDialog, useFirstVisit} from './notices/PlanGuideDialog';
import {UpdateStudyPlanDialog} from './notices/UpdateStudyPlanDialog';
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
  // The notice below comes back with each answer.
  const plan = useRequest(readStatus, [], {eachCounts: true, enabled: isLogin, onError: (failure) => Toast.showError(failure, 'top')});
  const status = plan.data?.status;
  const isRunning = isLogin && status === RUNNING;
  const open = useRequest(() => studyPlanExamApi.getUnCheckTaskNum(), [], {enabled: isRunning, quiet: true});

  const reload = () => {
    void plan.reload();
    void open.reload();
  };
  useReturn(reload);
  // What was left open counts from the next day on.
  useDayTurn(open.reload);
  const isAgreeing = status === AGREEMENTS || plan.data?.appendStatus === AGREEMENTS;
  useWebPageClosed(reload, isFocused && isAgreeing);

  const last = useRef(status);
  const onStatus = useEffectEvent(() => {
    if (isFocused && last.current === AGREEMENTS && status === APPLICATION) void checkMessaging();
    last.current = status;
  });
  useEffect(() => onStatus(), [status]);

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
      {plan.data && isFirstVisit !== undefined && <UpdateStudyPlanDialog dataStatus={plan.data} />}
      {isKnown && <PlanEvaluation />}
    </View>
  );
}

/** An answer without a status says nothing about the plan: what is known of it stays. */
async function readStatus() {
  const answer = await studyPlanApi.getStudyPlanStatus();
  return answer?.status === undefined ? Promise.reject(NETWORK_FAILURE) : answer;
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.paper}});
