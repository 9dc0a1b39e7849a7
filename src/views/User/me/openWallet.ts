import {AppSet} from '../../../host/AppSet';
import type {UserInfo} from '../../../models/app/types';

/** An iPhone buys the school's coins in the App Store, by a page of the host. */
export const openWallet = ({avatar, nickname, username, name}: UserInfo): void =>
  void AppSet.goToPurchaseVC?.(avatar, nickname || username || name);
