import {useEffect, useEffectEvent} from 'react';
import {DeviceEventEmitter, type EventSubscription} from 'react-native';

import type {HostEvents} from '../host/events';
import type {ConversationEntry} from '../models/app/types';
import type {Flag} from '../services/questionRecords';
import type {DailySubject} from '../services/tikuRecords';

type Answer<T> = (value: T) => unknown;

/** The notices that screens, the host and the start-up exchange, with what each carries. */
export interface AppEvents extends HostEvents {
  Login: string;
  TokenOverdue: void;
  agreement: void;
  /** The school has got answers that were on their way: what they change can be read anew. */
  answersArrived: void;
  changeCategory: void;
  /** The daily practice goes on with this subject. */
  ChoosedSubject: DailySubject;
  changeDarkMode: void;
  clickSkipImmediately: void;
  /** A task of the study plan was checked in, or taken back. */
  Checked: {id: number; isChecked: Flag};
  conversationUnreadNum: {num: number};
  goToMainTab: {name: string; params?: object};
  hardwareBackPress: void;
  /** The student is back from a player, a room or another page of the host. */
  hostPageClosed: void;
  ImageConfigRefresh: true;
  /** A live was reserved on its own page: the lists below that mark it. */
  liveReserved: {mediaId: number};
  notifyColdStartJump: void;
  onConversationPinned: ConversationEntry | string;
  onGetConversationList: string;
  refreshLoginType: number;
  /** A page with a film of its own opens (true) or closes; the films of the shop pause. */
  removeVideo: boolean;
  /** The month of the study plan that shows is out of date. */
  refreshMonthData: void;
  routerOnReady: void;
  showHelp: void;
  StudyBootstrapClickToEnd: void;
  studyRefresh: void;
  unreadNumTimerEmitter: void;
  UpdateOldStudy: string;
  updatePortList: void;
  updateTabEmitter: void;
  // Questions: the listener answers through the callback.
  getConversationUnreadNum: Answer<number>;
  getIconPosition: Answer<() => Promise<unknown>>;
  getTokenOverdue: Answer<boolean>;
  isShowImIcon: Answer<boolean>;
}

type Payload<Name extends keyof AppEvents> = AppEvents[Name] extends void ? [] : [payload: AppEvents[Name]];

export function emit<Name extends keyof AppEvents>(name: Name, ...payload: Payload<Name>): void {
  DeviceEventEmitter.emit(name, ...payload);
}

type Question = {[Name in keyof AppEvents]: AppEvents[Name] extends Answer<never> ? Name : never}[keyof AppEvents];

/** Asks a question; nothing when nobody is there to answer. */
export function ask<Name extends Question>(name: Name): Parameters<AppEvents[Name]>[0] | undefined {
  let answer: Parameters<AppEvents[Name]>[0] | undefined;
  DeviceEventEmitter.emit(name, (value: Parameters<AppEvents[Name]>[0]) => {
    answer = value;
  });
  return answer;
}

export function listen<Name extends keyof AppEvents>(
  name: Name,
  handler: (...payload: Payload<Name>) => unknown,
): EventSubscription {
  return DeviceEventEmitter.addListener(name, handler as (...args: unknown[]) => unknown);
}

/** Listens while the component is mounted; the handler always sees the newest props and state. */
export function useAppEvent<Name extends keyof AppEvents>(name: Name, handler: (...payload: Payload<Name>) => unknown) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscription = listen(name, (...payload) => onEvent(...payload));
    return () => subscription.remove();
  }, [name]);
}
