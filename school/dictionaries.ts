import type {IndustryGroup, Province} from '../src/services/appApi.ts';
import type {InfoDict} from '../src/services/userApi.ts';
import {industryGroups, majors, profile} from './data/dictionaries.ts';
import {districts} from './data/districts.ts';
import type {Endpoints} from './endpoint.ts';

/** Lists that students choose from. */
export const dictionaries: Endpoints = {
  'GET /api/v1/common/getAllDistrict': (): {districtList: Province[]} => ({districtList: districts()}),
  'GET /api/v1/common/getAllUserIndustry': (): {userIndustry: IndustryGroup[]} => ({userIndustry: industryGroups}),
  'GET /api/v1/common/getMajor': ({query}): {list: {name: string}[]} => ({list: majors.filter(({name}) => name.includes(query.keyword ?? ''))}),
  'GET /api/v1/users/infoDict': (): InfoDict => profile,
};
