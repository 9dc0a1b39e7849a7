import {AppSet} from '../host/AppSet';
import type {UserInfo} from '../models/app/types';
import {tellWhenClosed} from './backInApp';
import {isSecondTap} from './secondTap';

/** An iPhone buys the school's coins in the App Store, by a page of the host. */
export function openWallet({avatar, nickname, username, name}: Partial<UserInfo> = {}): void {
  if (!isSecondTap('wallet')) tellWhenClosed(AppSet.goToPurchaseVC?.(avatar ?? '', nickname || username || name || ''));
}
