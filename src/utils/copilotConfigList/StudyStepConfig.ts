import type {ComponentType, PropsWithChildren} from 'react';

import {StudyWrapper} from './StudyWrapper';

/** A tip: its plain words, those that stand out, and what follows them. */
type StepText = readonly [plain: string, highlighted: string, tail?: string];

export interface TourConfig {
  /** The frame round each tip. */
  wrapper: ComponentType<PropsWithChildren>;
  /** Step n is told by the n-th text. */
  orderList: readonly StepText[];
}

export const KEY = 'StudyStep';
export const normalStudyCopilotStep = 'normalStudyCopilotStep';
/** For students with a study plan. */
export const vipStudyCopilotStep = 'vipStudyCopilotStep';

const withFourth = (fourth: StepText): TourConfig => ({
  wrapper: StudyWrapper,
  orderList: [
    ['1. 同学，点击此处', '开始学习课程'],
    ['2. 这里显示您购买的', '课程名称'],
    ['3. 购买多个课程在这里进行', '切换'],
    fourth,
    ['5. ', '所有问题和班级问答，电话答疑', '都在这里哦'],
    ['6. 点击这里可以', '查看更多直播 录播 题库'],
  ],
});

export const StudyStepConfig: Record<string, TourConfig> = {
  [normalStudyCopilotStep]: withFourth(['4. 这里是', '签署合同/阅读协议入口哦.']),
  [vipStudyCopilotStep]: withFourth(['4. 这里是签署合同，签署完合同老师布置', '学习计划的入口哦']),
};
