import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import type {AppAction} from './actions';

/** Without a messaging account, or without a single conversation, the tab goes, and its list and badge with it. */
export function clearMessaging(put: (action: AppAction) => unknown): void {
  put({type: 'app/setImIcon', payload: false});
  put({type: 'app/setConversationList', payload: []});
  emit('conversationUnreadNum', {num: 0});
  Storage.setStorageValue('HAS_IM', '0').catch(harmless);
}
