export {hasOpenWheelPicker, hideWheelPicker, openWheelPicker, type WheelPicker} from './openWheelPicker';
export {initSelectCityPicker} from './initSelectCityPicker';
export {Wheel} from './Wheel';
export type {WheelData} from './columns';
