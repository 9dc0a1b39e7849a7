import {useImperativeHandle, useRef, useState, type Ref} from 'react';

import {
  authority,
  getAppAuthority,
  isFilePermissionOld,
  jumpToAppSetting,
  type1,
  type2,
  type3,
  type4,
  type5,
  type6,
  type AuthorityInfo,
  type AuthorityType,
} from '../../utils/device/appAuthority';
import {isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import AuthorityDialog, {type AuthorityDialogHandle} from './AuthorityDialog';

/** Each type's explanation, and the places in the phone's list whose refusal for good stops it. */
const gates: Record<AuthorityType, {info: AuthorityInfo | AuthorityInfo[]; needs: number[]}> = {
  1: {info: type1, needs: [0]},
  2: {info: type2, needs: [0, 2]},
  3: {info: type3, needs: [1]},
  4: {info: type4, needs: [1, 2]},
  5: {info: type5, needs: [3]},
  6: {info: type6, needs: [2]},
};
const FILES = 2;
const REFUSED_FOR_GOOD = 2;

export interface AuthorityHandle {
  /** Runs `handleArgee` once the student may go on. */
  authority: () => Promise<void>;
}
interface Props<Content> {
  type: AuthorityType;
  /** The content comes only with a fresh consent. */
  handleArgee: (type: AuthorityType, content?: Content | '') => unknown;
  /** Closes the caller's own sheet before the explanation opens. */
  hideModal?: () => void;
  content?: Content;
  ref?: Ref<AuthorityHandle>;
}

/** The gate before an action that makes the phone ask for a permission. */
export default function AuthorityHoc<Content>({type, handleArgee, hideModal, content, ref}: Props<Content>) {
  const dialog = useRef<AuthorityDialogHandle>(null);
  const [info, setInfo] = useState<AuthorityInfo | AuthorityInfo[]>([]);

  async function pass() {
    const gate = gates[type];
    const states = await getAppAuthority();
    const needs = gate.needs.filter((place) => place !== FILES || !isFilePermissionOld());
    if (needs.some((place) => states[place] === REFUSED_FOR_GOOD)) return jumpToAppSetting();
    if (isIOS() || (await Storage.getStorageValue(authority[type]))) return void handleArgee(type);

    setInfo(gate.info);
    hideModal?.();
    if (hideModal) setTimeout(() => dialog.current?.show(), 500);
    else dialog.current?.show();
  }
  useImperativeHandle(ref, () => ({authority: () => pass().catch(harmless)}));

  return <AuthorityDialog ref={dialog} info={info} content={content} handleArgee={handleArgee} />;
}
