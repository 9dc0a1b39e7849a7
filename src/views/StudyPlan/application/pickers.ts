import {openWheelPicker} from '../../../components/Wheel';
import {dateOfWheels, getBirthDataArray, wheelNames} from '../../../utils/dates/pickerDates';
import {optionList, type OptionField} from './options';

/** Lets the student choose one of the answers that a question has. */
export const pickOption = (field: OptionField, value: string, onPick: (label: string) => void) =>
  openWheelPicker({data: optionList(field), selected: [value], onConfirm: ([label = '']) => onPick(label)});

/** A day as "YYYY-MM-DD". */
export const pickBirthday = (value: string, onPick: (day: string) => void) =>
  openWheelPicker({data: getBirthDataArray(), selected: wheelNames(value), onConfirm: (names) => onPick(dateOfWheels(names))});
