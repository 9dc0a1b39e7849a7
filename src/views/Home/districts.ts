import {appApi, type Province} from '../../services/appApi';
import {harmless} from '../../utils/harmless';

/** Cascading names, as a wheel picker takes them: [{province: [{city: [district]}]}]. */
type DistrictNames = Record<string, Record<string, string[]>[]>[];

/** The district tree as the server sent it; empty until then. Ids are looked up here by name. */
export let _cityList: Province[] = [];
let names: DistrictNames = [];
let asked: Promise<DistrictNames> | undefined;

/** The names of a tree; a malformed province ends the list with those before it. */
function districtNames(provinces: Province[]): DistrictNames {
  const list: DistrictNames = [];
  try {
    for (const {name, children} of provinces) {
      list.push({[name]: children.map((city) => ({[city.name]: city.children.map((district) => district.name)}))});
    }
  } catch {}
  return list;
}

/** One request serves everybody who waits; after a failure the next call asks again. */
export function loadDistricts(): Promise<DistrictNames> {
  if (names.length) return Promise.resolve(names);
  asked ??= appApi
    .getAllDistrict()
    .then(({districtList}) => {
      _cityList = districtList;
      names = districtNames(districtList);
      return names;
    })
    .finally(() => (asked = undefined));
  return asked;
}

/** The names when they are there; otherwise nothing, and they are on their way. */
export function getCityApiDataArray(): DistrictNames | undefined {
  if (names.length) return names;
  loadDistricts().catch(harmless);
  return undefined;
}
