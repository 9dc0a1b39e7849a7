import {View} from 'react-native';

import type {RendererProps} from '../renderer';
import {Stem} from './Stem';
import {TypeNumber} from './TypeNumber';

/** The case alone: its questions stand in the sheet below, with their analyses. */
export default function Comprehensive({question: {id, questTypeID, content, isAnalysisMode}}: RendererProps) {
  return (
    <View>
      <TypeNumber questionTypeID={questTypeID} questionId={id} isAnalysisMode={isAnalysisMode} />
      <Stem content={content} />
    </View>
  );
}
