import type {ComponentRef, Ref} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';

import type {RendererProps} from '../renderer';
import type {Question} from '../types';

export interface SubQuestionProps extends Pick<RendererProps, 'handleDiscussionRef' | 'onLayoutCallback'> {
  subQuestions: Question[];
  /** The parent shows its analysis. */
  isAnalysisMode: boolean;
  /** With the whole new list and the place of the one that was answered. Records are replaced, never written to. */
  handleAnswer: (subQuestions: Question[], subIndex: number) => void;
  /** false while the sheet is dragged: the page must not turn. */
  handleScrollEnable: (isEnabled: boolean) => void;
  /** The list inside: the page scrolls it to the top when it is left. */
  listRef?: Ref<ComponentRef<typeof ScrollView>>;
  /** Of the list inside: the page decides by it whether the comment bar shows. */
  onScroll?: ScrollViewProps['onScroll'];
}

/** The sub-questions below the case. It stands in the page's column, between the case and the bottom tools. */
export default function SubQuestion(_: SubQuestionProps) {
  return null;
}
