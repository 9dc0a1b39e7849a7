import type {WheelData} from '../../../components/Wheel';
import type {AreaProvince, PostalAddress} from '../../../services/addressApi';

/** Provinces, their cities and districts, for the wheels. */
export const areaWheels = (area: readonly AreaProvince[] = []): WheelData =>
  area.map(({name, cityList = []}) => ({
    [name]: cityList.map((city) => ({[city.name]: (city.districtList ?? []).map((district) => district.name)})),
  }));

/** The chosen names with their ids; 0 for a name that the list doesn't have. */
export function findArea(area: readonly AreaProvince[] = [], [province = '', city = '', district = '']: string[]) {
  const itsProvince = area.find(({name}) => name === province);
  const itsCity = itsProvince?.cityList?.find(({name}) => name === city);
  const itsDistrict = itsCity?.districtList?.find(({name}) => name === district);
  return {province, city, district, provinceID: itsProvince?.id ?? 0, cityID: itsCity?.id ?? 0, districtID: itsDistrict?.id ?? 0};
}

/** What the student still has to fill in, in the order in which he is asked. */
export function missingIn({mobile, name, detail, provinceID}: PostalAddress): string | undefined {
  if (!mobile) return '请输入手机号码';
  if (!name) return '请输入收件人';
  if (!detail) return '请输入详细地址';
  return provinceID ? undefined : '请输入省市区';
}
