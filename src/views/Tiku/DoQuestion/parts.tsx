import {lazy, Suspense, type ExoticComponent} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {QuestionTypeEnum} from '../../../utils/questionEnums';
import type {RendererProps} from './renderer';

/** Draws a question, by the name of its type. Each loads when a question first needs it. */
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
const renderers: Partial<Record<string, ExoticComponent<RendererProps>>> = DoQuestionComponents;

/** A question or sub-question by the renderer of its type; nothing for a type that the app does not know. */
export function QuestionBody(props: RendererProps) {
  const styles = useStyles();
  const Renderer = renderers[QuestionTypeEnum[props.question.questTypeID] ?? ''];
  return <Suspense fallback={<Text style={styles.loading}>加载中...</Text>}>{Renderer && <Renderer {...props} />}</Suspense>;
}

const useStyles = createStyles({loading: {color: shades.quietText}});
