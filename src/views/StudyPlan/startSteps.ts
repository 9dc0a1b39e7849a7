import type {StudyPlanStatus} from '../../services/studyPlanApi';

/** What the start page offers next. */
export type NextStep = 'signIn' | 'open' | 'agree' | 'apply' | 'read';

interface StartState {
  /** The teacher is making the plan. */
  isWaiting: boolean;
  /** There is a plan, or will be one. */
  hasPlan: boolean;
  button?: {label: string; step: NextStep};
}

const steps: Record<number, StartState['button']> = {
  0: {label: '立即开通学习计划', step: 'open'},
  1: {label: '立即制定学习计划', step: 'agree'},
  2: {label: '立即制定学习计划', step: 'apply'},
};

export function startStateOf(isLogin: boolean, {status, appendStatus}: Partial<StudyPlanStatus> = {}): StartState {
  const isWaiting = status === 5 || appendStatus === 5;
  const hasPlan = isLogin && !(status !== undefined && status in steps);
  if (!isLogin) return {isWaiting, hasPlan, button: {label: '立即登录，查看计划', step: 'signIn'}};
  // The first steps stay open while another class waits for its plan.
  const button = steps[status ?? -1] ?? (!isWaiting && (status === 8 || status === 10) ? {label: '查看我的计划书', step: 'read' as const} : undefined);
  return {isWaiting, hasPlan, button};
}
