/*
 * Looks up a tour by its key, picks the text for the current step and draws it inside that tour's
 * own wrapper, with the shared controls below.
 */
import {Image, Text, View} from 'react-native';

import {findTour} from '../../utils/copilotConfigList';
import {CommonFn, styles, type TourControls} from '../../utils/copilotConfigList/StudyWrapper';

const stepIcon = require('../image/step_icon.png') as number;

interface Props extends TourControls {
  currentStep: {tourKey: string; order: number};
}

/** What the tour says about the control that it points at. */
export function TooltipComponent({currentStep: {tourKey, order}, ...controls}: Props) {
  const tour = findTour(tourKey);
  // Orders count from 1: order 1 reads index 0. An order past the end gives undefined, and then
  // nothing is drawn, controls included.
  const text = tour?.orderList[order - 1];
  if (!tour || !text) return null;
  const [plain, highlighted, tail] = text;
  return (
    <tour.wrapper>
      <View style={{flexDirection: 'row'}}>
        <Image source={stepIcon} style={styles.stepIcon} />
        <Text style={styles.text}>
          {plain}
          <Text style={styles.highlighted}>{highlighted}</Text>
          {tail}
        </Text>
      </View>
      <CommonFn {...controls} />
    </tour.wrapper>
  );
}
