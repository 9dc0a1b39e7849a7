import {useRef, type ComponentRef, type RefObject} from 'react';
import type {View} from 'react-native';

import AuthorityHoc, {type AuthorityHandle} from '../components/Authority/AuthorityHoc';
import {prepareHost} from '../components/SocialShare/shareLink';
import {PermissionsRequestTool} from '../host/PermissionsRequestTool';
import {askToWriteStorage} from '../host/storagePermission';
import {WeChat, type WeChatShareMessage} from '../host/WeChat';
import {getAppAuthority, writesFreely} from '../utils/device/appAuthority';
import {keepPicture, pictureAddress, takePicture} from '../utils/device/viewPicture';
import {harmless} from '../utils/harmless';
import {Toast} from '../utils/Toast';

interface Options {
  title: string;
  description: string;
  /** Closes the card that is shared: after a success, and before the phone is asked for a permission. */
  close: () => void;
  /** Said when no picture could be taken for a share. */
  failureText?: string;
  /** A picture of the app that is shared then, instead. */
  instead?: number;
  /** Whether the phone lets the app keep a picture. It tells the student itself when not. */
  mayKeep?: () => Promise<boolean>;
}

const FILES = 2;
const GRANTED = 0;

async function mayKeepPictures(): Promise<boolean> {
  if (writesFreely() || (await getAppAuthority())[FILES] === GRANTED) return true;
  const {requestFileWritePermission: ask} = PermissionsRequestTool;
  if (ask ? (await ask()) === '0' : await askToWriteStorage()) return true;
  Toast.show({text: '暂无文件存储权限', type: 'fail'});
  return false;
}

/**
 * Shares a card as a picture to WeChat, or keeps it in the photo library. `gate` stands beside the card, not in it:
 * it asks for the permission after the card has closed.
 */
export function usePictureShare(
  view: RefObject<ComponentRef<typeof View> | null>,
  {title, description, close, failureText = '分享失败', instead, mayKeep = mayKeepPictures}: Options,
) {
  const gate = useRef<AuthorityHandle>(null);
  // Taken before the gate opens: by then the card may have gone.
  const picture = useRef('');

  async function share(send?: (message: WeChatShareMessage) => Promise<unknown>) {
    const taken = await takePicture(view).catch(() => '');
    const imageUrl = taken || (instead && pictureAddress(instead));
    if (!imageUrl) return Toast.show({text: failureText, type: 'fail'});
    if (!(await WeChat.isWXAppInstalled?.())) return Toast.show({text: '提示：未安装微信', position: 'top', type: 'danger'});
    await prepareHost();
    await send?.({type: taken ? 'imageFile' : 'imageResource', imageUrl, title, description, mediaTagName: '', messageAction: 'meir', messageExt: 'meir'});
    close();
  }

  async function keep() {
    try {
      if (!(await mayKeep())) return;
      await keepPicture(picture.current);
      Toast.show({text: '保存成功', type: 'success'});
      close();
    } catch {
      Toast.show({text: '保存失败', type: 'fail'});
    }
  }

  return {
    // A share that the student has broken off ends without a word.
    toFriend: () => share(WeChat.shareToSession).catch(harmless),
    toTimeline: () => share(WeChat.shareToTimeline).catch(harmless),
    async save() {
      picture.current = await takePicture(view).catch(() => '');
      if (picture.current) await gate.current?.authority();
      else Toast.show({text: '保存失败', type: 'fail'});
    },
    gate: <AuthorityHoc ref={gate} type={4} hideModal={close} handleArgee={keep} />,
  };
}
