import {useEffect, useState, type ComponentType} from 'react';
import {Text} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {QuestionTypeEnum} from '../../../services/questionEnums';
import {harmless} from '../../../utils/harmless';
import type {RendererProps} from './renderer';
import type {Question} from './types';

type Renderer = ComponentType<RendererProps>;

/** Draws a question, by the name of its type. Each loads when a question first needs it. */
export const DoQuestionComponents: Partial<Record<string, () => Promise<{default: Renderer}>>> = {
  SingleChoice: () => import('./renderers/SingleChoice'),
  MultiChoice: () => import('./renderers/MultiChoice'),
  ShortAnswer: () => import('./renderers/ShortAnswer'),
  Judge: () => import('./renderers/Judge'),
  Comprehensive: () => import('./renderers/Comprehensive'),
  Journalizing: () => import('./renderers/Journalizing'),
  Completion: () => import('./renderers/Completion'),
  Practical: () => import('./renderers/Practical'),
};

/** What has loaded draws at once. `lazy` would show its fallback first, and React keeps that up for 300 ms. */
const loaded: Partial<Record<string, Renderer>> = {};

/** Further on in a list there may be no connection: the code of all its types comes with it. */
export const loadRenderers = (questions: Question[]): void =>
  questions.forEach(({questTypeID, subQuests = []}) => {
    loadRenderer(questTypeID).catch(harmless);
    loadRenderers(subQuests);
  });

const nameOf = (questTypeID: number) => QuestionTypeEnum[questTypeID] ?? '';

export async function loadRenderer(questTypeID: number): Promise<Renderer | undefined> {
  const name = nameOf(questTypeID);
  return (loaded[name] ??= (await DoQuestionComponents[name]?.())?.default);
}

/**
 * A question or sub-question by the renderer of its type; nothing for a type that the app does not know. One that can't
 * be drawn leaves its page the tools, so that a paper can still be handed in.
 */
export const QuestionBody = (props: RendererProps) => (
  <Boundary of={props.question}>
    <TypedBody key={props.question.questTypeID} {...props} />
  </Boundary>
);

function TypedBody(props: RendererProps) {
  const styles = useStyles();
  const {questTypeID} = props.question;
  const name = nameOf(questTypeID);
  const [Renderer, setRenderer] = useState(() => loaded[name]);

  useEffect(() => {
    if (!Renderer) loadRenderer(questTypeID).then((found) => setRenderer(() => found), harmless);
  }, [Renderer, questTypeID]);

  if (Renderer) return <Renderer {...props} />;
  return DoQuestionComponents[name] ? <Text style={styles.loading}>加载中...</Text> : null;
}

const useStyles = createStyles({loading: {color: shades.quietText}});
