import {toast} from '../components/Overlay/toast';
import {AppSet, type HostToast} from '../host/AppSet';
import {isIOS} from './device/deviceUtils';
import {NETWORK_FAILURE} from './request/fetchRequest';

type ToastRequest = Omit<HostToast, 'text'> & {text?: string};

const texts: Record<string, string> = {'not buy': '提示：您还未购买该产品,购买后即可使用~'};

function show({text, position, backgroundColor, textColor, opacity}: ToastRequest) {
  if (!text) return;
  if (isIOS() || !AppSet.showToast) toast(text, {backgroundColor, textColor, opacity});
  else void AppSet.showToast(text, position);
}

/** The one way to show a short message: centred on iOS, by the host on Android where it can. An empty text shows nothing. */
export const Toast = {
  show: ({text, position, type}: ToastRequest) => show({text: texts[text ?? ''] ?? text, position, type}),
  showForDailyPractice: show,
  showNote(request: ToastRequest) {
    if (!request.text) return;
    if (!AppSet.showToast) toast(request.text);
    else if (isIOS()) void AppSet.showToast(request as HostToast);
    else void AppSet.showToast(request.text, request.position);
  },
  /** Takes a service failure, an error or a text. */
  showError(failure: unknown, position?: HostToast['position'], type?: string) {
    Toast.show({text: messageOf(failure), position, type});
  },
};

function messageOf(failure: unknown): string | undefined {
  if (typeof failure === 'string') return failure;
  // The engine's own words tell a student nothing; the host's errors are plain ones and speak to him.
  if (failure instanceof Error && failure.name !== 'Error') return NETWORK_FAILURE.msg;
  const {msg, message} = (failure ?? {}) as {msg?: unknown; message?: unknown};
  const text = msg || message;
  return text ? String(text) : undefined;
}
