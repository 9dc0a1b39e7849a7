import {useContext, useDeferredValue, type ReactNode} from 'react';
import {View} from 'react-native';

import {QuestionContext, type RendererProps} from '../renderer';
import {Analysis} from './analysis/Analysis';
import {Stem} from './Stem';
import {TypeNumber} from './TypeNumber';

interface Props extends Omit<RendererProps, 'handleAnswer'> {
  /** Where the question is answered. */
  children?: ReactNode;
}

/** What the questions have in common: header line, stem, and the analysis once it may be seen. */
export function Skeleton({question, isDetail, isComprehensive, handleDiscussionRef, onLayoutCallback, children}: Props) {
  const {allAnalysisMode} = useContext(QuestionContext);
  const {id, questTypeID, content, isAnalysisMode, isMemorizationMode} = question;
  // A tap colours its option first; the analysis follows.
  const hasAnalysis = useDeferredValue(Boolean(isAnalysisMode || isMemorizationMode || allAnalysisMode));
  return (
    <View>
      {!isComprehensive && (
        <TypeNumber questionTypeID={questTypeID} questionId={id} isDetail={isDetail} isAnalysisMode={isAnalysisMode} />
      )}
      <Stem content={content} isComprehensive={isComprehensive} />
      {children}
      {hasAnalysis && (
        <Analysis question={question} isDetail={isDetail} handleDiscussionRef={handleDiscussionRef} onLayoutCallback={onLayoutCallback} />
      )}
    </View>
  );
}
