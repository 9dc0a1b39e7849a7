/*
 * Loads the district names, then opens a wheel picker and passes the choice on as a place. A
 * failed load, or a student who has moved on, ends in onCancel instead.
 */
import {hasOpenWheelPicker, openWheelPicker} from '../../components/Wheel/openWheelPicker';
import {navigationRef} from '../../navigation/navigationRef';
import {Toast} from '../../utils/Toast';
import {loadDistricts} from './districts';

interface Place {
  province: string;
  city: string;
  district: string;
}

/**
 * The key tells apart two openings of the same screen, which a route name would not.
 */
const openScreen = () => navigationRef.current?.getCurrentRoute()?.key;

/** Asks for a province, city and district, starting at the given ones. */
export async function initSelectCityPicker(
  province: string,
  city: string,
  district: string,
  onConfirm: (place: Place) => unknown,
  onCancel?: () => unknown,
): Promise<void> {
  // With a picker already open the call ends here, and neither callback is run.
  if (hasOpenWheelPicker()) return;
  const screen = openScreen();
  try {
    const data = await loadDistricts();
    // The list may come after the student has left.
    if (screen !== openScreen()) return void onCancel?.();
    openWheelPicker({
      title: '城市',
      data,
      selected: [province, city, district],
      // Names come in the order of the wheels; a level without a choice becomes an empty text.
      onConfirm: ([chosen = '', itsCity = '', itsDistrict = '']) =>
        onConfirm({province: chosen, city: itsCity, district: itsDistrict}),
      onCancel,
    });
  } catch (failure) {
    Toast.showError(failure);
    onCancel?.();
  }
}
