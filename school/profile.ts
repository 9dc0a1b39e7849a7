/*
 * Keeps a student's profile and postal addresses in the shared state. A profile change names one
 * field, and a table of small functions turns its text into the properties to store, sometimes two
 * at once. Addresses live in one list per uid; adding and updating both look up the place names
 * from the numbers sent, so the names kept come from the district data.
 */
import type {UserInfo} from '../src/models/app/types.ts';
import type {AreaProvince, PostalAddress} from '../src/services/addressApi.ts';
import {industryGroups, majors} from './data/dictionaries.ts';
import {districts} from './data/districts.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';

/**
 * Flattened so that an industry is found by its id without knowing its group.
 */
const industries = industryGroups.flatMap(({children}) => children);
const text = (field: string) => (value: string) => ({[field]: value});
const number = (field: string) => (value: string) => ({[field]: Number(value)});

/** What each field of the profile becomes. A form sends text. */
const fields: Record<string, (value: string) => Partial<UserInfo>> = {
  ...Object.fromEntries(['avatar', 'nickname', 'name'].map((field) => [field, text(field)])),
  ...Object.fromEntries(
    ['sex', 'educationLevelID', 'companyTypeID', 'jobRankID', 'planedExamTypeID'].map((field) => [field, number(field)]),
  ),
  // The form sends the day alone, so 2000-05-01 becomes 2000-05-01 00:00:00.
  birthday: (value) => ({birthday: `${value} 00:00:00`}),
  // Only year and month come in, and the first of the month fills the gap: 2020-06 becomes
  // 2020-06-01 00:00:00.
  graduationTime: (value) => ({graduationTime: `${value}-01 00:00:00`}),
  // A name that is not in the list is kept as typed, with 0 as its id.
  majorName: (majorName) => ({majorName, majorID: majors.find(({name}) => name === majorName)?.id ?? 0}),
  userIndustryID: (value) => ({userIndustryID: Number(value), userIndustryName: industries.find(({id}) => id === Number(value))?.name}),
  // Splitting an empty text would give one empty part, and so the id 0; the check gives an empty
  // list instead.
  passedExamIDList: (value) => ({passedExamIDList: value ? value.split(',').map(Number) : []}),
};

/** Provinces and cities have numbers of their own above those of the districts. */
const area = (): AreaProvince[] =>
  districts().map(({name, children}, province) => ({
    id: 1000 + province,
    name,
    cityList: children.map((city, index) => ({id: 2000 + province * 100 + index, name: city.name, districtList: city.children})),
  }));

/**
 * Makes the list on first use and returns the stored array itself, so a push or splice by the
 * caller changes the state.
 */
const own = (asked: Asked): PostalAddress[] => (asked.state.addresses[signedIn(asked).info.uid] ??= []);
function stored(body: Record<string, unknown>): PostalAddress {
  const {provinceID, cityID, districtID} = body;
  // The ids are compared strictly and must arrive as numbers. Province 3 has the id 1003, and its
  // city 5 the id 2305.
  const province = area().find(({id}) => id === provinceID) ?? refuse(400, '请选择省市区');
  const city = province.cityList.find(({id}) => id === cityID);
  const district = city?.districtList.find(({id}) => id === districtID);
  return {...body, province: province.name, city: city?.name ?? '', district: district?.name ?? ''} as PostalAddress;
}

/** What a student tells of himself, and where he lives. */
export const profile: Endpoints = {
  'GET /api/v1/users/info'(asked): UserInfo {
    const {info} = signedIn(asked);
    return {...info, currentExamType: info.current_exam_type};
  },
  'POST /api/v1/users/info/field'(asked) {
    const {field, value} = asked.body;
    // An unknown field is refused here, before anything is written.
    const change = fields[field] ?? refuse(400, `没有"${field}"这一项`);
    Object.assign(signedIn(asked).info, change(String(value)));
  },
  'POST /api/v1/users/info/delete'(asked) {
    const {state} = asked;
    // The uid is read first, because the steps below remove the student and the tokens that lead
    // to him.
    const {uid} = signedIn(asked).info;
    state.students = state.students.filter(({info}) => info.uid !== uid);
    for (const [token, owner] of Object.entries(state.tokens)) if (owner === uid) delete state.tokens[token];
  },

  'GET /api/v1/users/address/getArea': area,
  'GET /api/v1/users/address/getAddress': (asked): PostalAddress[] => own(asked),
  'POST /api/v1/users/address/addAddress'(asked) {
    const all = own(asked);
    // The new id stands after the spread and so replaces one sent in the body: an empty list
    // starts at 1, and ids 1 and 3 give 4.
    all.push({...stored(asked.body), id: Math.max(0, ...all.map(({id}) => Number(id))) + 1});
  },
  'POST /api/v1/users/address/updateAddress'(asked) {
    const address = own(asked).find(({id}) => id === asked.body.id) ?? refuse(404, '地址不存在');
    // The id stays the same, since the body's id is the one the address was found by. Fields not
    // sent keep their old values.
    Object.assign(address, stored(asked.body));
  },
  'POST /api/v1/users/address/deleteAddress'(asked) {
    const all = own(asked);
    // An unknown id gives -1, which >>> 0 turns into 4294967295, far past the end, so nothing is
    // removed. A plain -1 would take away the last address.
    all.splice(all.findIndex(({id}) => id === asked.body.id) >>> 0, 1);
  },
};
