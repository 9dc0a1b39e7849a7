import {AMapLocation} from '../../host/AMapLocation';
import {inTime} from '../../host/inTime';
import {PermissionsRequestTool} from '../../host/PermissionsRequestTool';
import {locationApi, type LocationReport} from '../../services/locationApi';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';

const LAST_PLACE = 'SAVE_LOCATION_INFO';
type Visit = NonNullable<LocationReport['visitType']>;
/** The host names both numbers twice, and may write them as text. */
type Position = Record<'lng' | 'lat' | 'longitude' | 'latitude', number | string | undefined>;

export const mayLocate = async (): Promise<boolean> => (await inTime(PermissionsRequestTool.getLocationPermission?.())) === '0';
export const keepPlace = (place: LocationReport): Promise<unknown> => Storage.setStorageValue(LAST_PLACE, JSON.stringify(place));

/** The phone's position when it may be read, else the district chosen by hand, else none: then the school looks at the network address. */
async function whereAmI(visitType: Visit): Promise<LocationReport | undefined> {
  if (await mayLocate()) {
    const text = await AMapLocation.startLocation?.();
    if (!text) return visitType === 'login' ? {visitType, locationType: 'ip'} : undefined;
    const {lng, lat, longitude = lng, latitude = lat} = JSON.parse(text) as Position;
    return {visitType, locationType: 'geo', lng: parseFloat(String(longitude)), lat: parseFloat(String(latitude))};
  }
  const stored = await Storage.getStorageValue(LAST_PLACE);
  const last = stored ? (JSON.parse(stored) as LocationReport) : undefined;
  return last?.locationType === 'manual' ? {visitType, locationType: 'manual', districtId: last.districtId} : {visitType, locationType: 'ip'};
}

/** Tells the school where the student is, for the exam news of his place. Nobody waits for it, and nobody hears of a failure. */
export async function reportPlace(visitType: Visit): Promise<void> {
  const place = await whereAmI(visitType);
  if (!place) return;
  const isSaved = await locationApi.saveLocation(place).then(
    () => true,
    () => false,
  );
  if (isSaved || visitType === 'login') await keepPlace(place).catch(harmless);
}
