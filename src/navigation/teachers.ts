import {ask} from '../utils/events';
import {goCustomer} from './customerService';
import type {CustomerServiceRequest} from './requests';
import {Tim} from './routeNames';
import {goMainTabWithName} from './tabs';

/** Opens the conversations with the teachers. Customer service helps who has none. */
export function askTeacher(from: CustomerServiceRequest): void {
  if (ask('isShowImIcon')) goMainTabWithName(Tim);
  else void goCustomer(from);
}
