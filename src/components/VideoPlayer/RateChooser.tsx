/*
 * Lists the speeds in a ChoicePanel and turns the tapped row's index back into its entry of
 * rateList, which the parent receives whole.
 */
import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {ChoicePanel} from './ChoicePanel';
import type {PlayRate} from './types';

interface Props {
  rateList: PlayRate[];
  curRate: number;
  isFullScreen: boolean;
  style?: StyleProp<ViewStyle>;
  onItemSelected: (item: PlayRate, index: number) => void;
  onCloseWindow: () => void;
}

export function RateChooser({rateList, curRate: firstRate, isFullScreen, style, onItemSelected, onCloseWindow}: Props) {
  // The prop gives the first mark and no more: a tap moves it at once, without waiting for the
  // parent. A speed that the list lacks gives index -1.
  const [curRate, setCurRate] = useState(firstRate);
  return (
    <ChoicePanel
      labels={rateList.map(({text}) => text)}
      chosen={rateList.findIndex(({rate}) => rate === curRate)}
      rowStyle={isFullScreen ? {height: 50} : {height: 30}}
      textStyle={isFullScreen ? {fontSize: 18} : {fontSize: 14}}
      style={style}
      onChoose={(index) => {
        const item = rateList[index]!;
        setCurRate(item.rate);
        onItemSelected(item, index);
      }}
      onClose={onCloseWindow}
    />
  );
}
