import {ImShow, type PushNotificationPayload} from '../../../host/ImShow';
import {isSignedIn, type AppAccess} from '../../../models/app/appAccess';
import {openModule} from '../../../navigation';
import type {OpenModuleRequest} from '../../../navigation/requests';
import {appApi} from '../../../services/appApi';
import {listen} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {whenRouterReady} from './routerReady';

/** What a notice, or a link written like one, opens. With a push id the school keeps its content. */
export interface PushRequest extends Omit<OpenModuleRequest, 'params'> {
  params?: Record<string, unknown> | string;
  pushId?: number | string;
}

const wholeNumber = (value: unknown): number => parseInt(String(value), 10) || 0;

function readIfJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** A notice that cannot be read is none. */
function requestOf(payload: unknown): PushRequest | undefined {
  const custom = (payload as PushNotificationPayload | undefined)?.body?.custom;
  const request = custom ? readIfJson(custom) : undefined;
  return typeof request === 'object' && request !== null ? request : undefined;
}

/** Push notices: what they open, and the receipts that tell the school that one arrived or was read. */
export function pushNotices(app: AppAccess) {
  /** Read while nobody was signed in. */
  let pushIdArray: number[] = [];

  const sendReadPushId = (id: number) => appApi.successReadMessage({id}).catch(harmless);

  function readPushId(pushId: unknown) {
    const id = wholeNumber(pushId);
    if (id <= 0) return;
    if (isSignedIn(app.state())) void sendReadPushId(id);
    else pushIdArray.push(id);
  }

  async function openOther(request: PushRequest) {
    const {params} = request;
    const own = {...request, params: typeof params === 'string' ? readIfJson(params) : params} as OpenModuleRequest;
    const pushID = wholeNumber(request.pushId);
    const content = pushID > 0 ? await appApi.getPushContent({pushID}).catch(harmless) : undefined;
    if (!content) return openModule(own);
    openModule({action: content.type, params: {resourceValue: content.resource}});
    readPushId(pushID);
  }

  const openNotice = (payload: unknown) => {
    const request = requestOf(payload);
    if (request) whenRouterReady(() => void openOther(request));
  };

  return {
    openOther,

    /** Each receipt goes out once: a failed one is not tried again. */
    async sendQueuedReceipts() {
      const waiting = pushIdArray;
      pushIdArray = [];
      for (const id of waiting) await sendReadPushId(id);
    },

    initIosPush(): () => void {
      const subscriptions = [
        listen('pelimorReceiveNotification', (payload) => readPushId(requestOf(payload)?.pushId)),
        listen('pelimorOpenNotification', openNotice),
        listen('receiveMsg', (text) => {
          const id = wholeNumber((readIfJson(text) as PushRequest | null)?.pushId);
          if (id > 0) appApi.successReceiveMessage({id}).catch(harmless);
        }),
        // The iPhone keeps the notice that started the app until it is asked for.
        listen('notifyColdStartJump', () => ImShow.notifyColdStartJump?.().then(openNotice, harmless)),
      ];
      return () => subscriptions.forEach((subscription) => subscription.remove());
    },
  };
}
