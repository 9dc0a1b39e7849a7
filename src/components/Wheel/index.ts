export {hasOpenWheelPicker, hideWheelPicker, openWheelPicker, type WheelPicker} from './openWheelPicker';
export {Wheel} from './Wheel';
export type {WheelData} from './columns';
