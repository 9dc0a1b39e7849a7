/*
 * Lists the definitions of a video in a ChoicePanel, marks the tapped one at once and passes it
 * on, and draws nothing for an empty list.
 */
import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {ChoicePanel} from './ChoicePanel';
import type {VideoDefinition} from './types';

interface Props {
  definition: VideoDefinition[];
  /** -1 when the video that plays is not in the list. */
  selectedIndex: number;
  style?: StyleProp<ViewStyle>;
  onItemSelected: (item: VideoDefinition, index: number) => void;
  onCloseWindow: () => void;
}

export function DefinitionView({definition, selectedIndex: firstIndex, style, onItemSelected, onCloseWindow}: Props) {
  // firstIndex counts on mounting only. A later change of the prop does not move the mark until
  // the view is mounted anew.
  const [selectedIndex, setSelectedIndex] = useState(firstIndex);
  if (definition.length === 0) return null;
  return (
    <ChoicePanel
      labels={definition.map(({label}) => label)}
      chosen={selectedIndex}
      rowStyle={{width: 120, height: 50}}
      textStyle={{fontSize: 18}}
      style={style}
      onChoose={(index) => {
        setSelectedIndex(index);
        onItemSelected(definition[index]!, index);
      }}
      onClose={onCloseWindow}
    />
  );
}
