import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

/** The order of the fields is that of the stored copy. */
export interface LocationReport {
  visitType?: 'login' | 'visit';
  locationType: 'geo' | 'ip' | 'manual';
  lng?: number;
  lat?: number;
  districtId?: number;
}

export const locationApi = {
  saveLocation: post<unknown, LocationReport>(xhr, '/users/saveLocation', ['lng', 'lat', 'locationType', 'visitType', 'districtId']),
};
