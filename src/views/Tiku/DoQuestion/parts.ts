import {lazy} from 'react';

import {QuestionTypeEnum} from '../../../utils/questionEnums';

/** Draws a question, by the name of its type. Each loads when a question first needs it: show "加载中..." until then. */
export const DoQuestionComponents = {
  SingleChoice: lazy(() => import('./renderers/SingleChoice')),
  MultiChoice: lazy(() => import('./renderers/MultiChoice')),
  ShortAnswer: lazy(() => import('./renderers/ShortAnswer')),
  Judge: lazy(() => import('./renderers/Judge')),
  Comprehensive: lazy(() => import('./renderers/Comprehensive')),
  Journalizing: lazy(() => import('./renderers/Journalizing')),
  Completion: lazy(() => import('./renderers/Completion')),
  Practical: lazy(() => import('./renderers/Practical')),
};

/** Nothing for a type that the app does not know. */
export const rendererOf = (questTypeID: number) =>
  (DoQuestionComponents as Partial<typeof DoQuestionComponents>)[QuestionTypeEnum[questTypeID] as keyof typeof DoQuestionComponents];
