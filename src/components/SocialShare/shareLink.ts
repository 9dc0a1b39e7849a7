/*
 * Sends a link card to a WeChat chat or timeline. Both paths first check that WeChat is installed
 * and stop with a toast if not; then they record the share, prepare the host and call WeChat, in
 * slightly different orders.
 */
import {AppSet} from '../../host/AppSet';
import {inTime} from '../../host/inTime';
import {WeChat, type WeChatShareMessage} from '../../host/WeChat';
import {lessonApi} from '../../services/lessonApi';
import {isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {Toast} from '../../utils/Toast';

export type LinkCard = Extract<WeChatShareMessage, {type: 'news'}>;

/** Records that a link was shared. Nobody waits for it, and a failure is nobody's concern. */
export function shareCreate(url: string, title: string): void {
  lessonApi.shareCreate(url, title).catch(harmless);
}

const record = ({webpageUrl = '', title}: LinkCard) => shareCreate(webpageUrl, title);

/** Android's host has to expect the answer of a share. */
export const prepareHost = async () => void (isIOS() || (await inTime(AppSet.setWXEntryTypeChange?.())));

/**
 * A host without this method yields undefined, which counts as not installed.
 */
async function hasWeChat(): Promise<boolean> {
  const isInstalled = await WeChat.isWXAppInstalled?.();
  if (!isInstalled) Toast.show({text: '提示：尚未安装微信应用,请安装后再试', position: 'top', type: 'warning'});
  return Boolean(isInstalled);
}

export async function shareToFriend(card: LinkCard): Promise<void> {
  if (!(await hasWeChat())) return;
  record(card);
  await prepareHost();
  // Only a rejected share becomes this toast; a failure in the check or the preparation reaches
  // the caller. Where the method is missing, the optional chain skips the `catch` as well.
  await WeChat.shareToSession?.(card).catch(() => Toast.show({text: '提示：分享取消', position: 'top', type: 'warning'}));
}

export async function shareToTimeline(card: LinkCard): Promise<void> {
  if (!(await hasWeChat())) return;
  await prepareHost();
  // Recorded only once the host is ready, so a failed preparation leaves no record here, unlike in
  // `shareToFriend`.
  record(card);
  await WeChat.shareToTimeline?.(card).catch(() => Toast.show({text: '提示：取消分享', position: 'top', type: 'danger'}));
}
