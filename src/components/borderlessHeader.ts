import {scaleSize} from '../utils/device/deviceUtils';
import {marginTop} from '../utils/device/statusBarRoom';

/** The navigator's header as high as ours, without its line and shadow. */
export const borderlessHeader = {
  height: marginTop + scaleSize(44),
  borderColor: 'transparent',
  borderBottomColor: 'transparent',
  shadowColor: 'transparent',
  shadowOpacity: 0,
  shadowOffset: {width: 0, height: 0},
  elevation: 0,
} as const;
