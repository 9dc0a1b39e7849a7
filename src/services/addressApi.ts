/*
 * Reads and changes the postal addresses of a student, and fetches the tree of areas that an
 * address is chosen from. Adding and updating share one list of fields; updating puts the `id` in
 * front, and deleting takes the `id` alone.
 */
import {xhr} from '../utils/request/clients';
import {getList, post} from '../utils/request/service';
import type {Named} from './userApi';

/** Where the school sends books to. */
export interface PostalAddress {
  id?: number | string;
  name: string;
  mobile: string;
  qq?: string;
  province: string;
  city: string;
  district: string;
  provinceID?: number;
  cityID?: number;
  districtID?: number;
  detail: string;
}
export interface AreaCity extends Named {
  districtList: Named[];
}
export interface AreaProvince extends Named {
  cityList: AreaCity[];
}
/**
 * Without the three area names: an area is sent by its ID only, while a received address carries
 * the names too.
 */
type Sent = Omit<PostalAddress, 'province' | 'city' | 'district'>;
/**
 * `as const` keeps the names as literal types instead of plain strings.
 */
const fields = ['name', 'mobile', 'qq', 'provinceID', 'cityID', 'districtID', 'detail'] as const;

export const addressApi = {
  getArea: getList<AreaProvince>(xhr, '/users/address/getArea'),
  getAddress: getList<PostalAddress>(xhr, '/users/address/getAddress'),
  updateAddress: post<unknown, Sent>(xhr, '/users/address/updateAddress', ['id', ...fields]),
  deleteAddress: post<unknown, {id: number | string}>(xhr, '/users/address/deleteAddress', ['id']),
  addAddress: post<unknown, Sent>(xhr, '/users/address/addAddress', fields),
};
