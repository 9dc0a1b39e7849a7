/*
 * Opens the name dialog for a nickname or a real name. Both buttons use one dialog through its
 * ref.
 */
import {useRef} from 'react';

import {toast} from '../../components/Overlay/toast';
import {WideButton} from '../../components/WideButton';
import {ModifyUserNameModal, type ModifyUserNameHandle} from '../../views/User/me/ModifyUserNameModal';
import {State} from '../State';

export default function NameDialog() {
  const dialog = useRef<ModifyUserNameHandle>(null);
  // The first argument picks the name to edit, 0 or 1. An empty commit shows a message of its own.
  return (
    <State name="ModifyUserNameModal" style={{gap: 12, paddingHorizontal: 16}}>
      <WideButton label="昵称" onPress={() => dialog.current?.showOrDismissWithTitle(0, true)} />
      <WideButton label="真实姓名" onPress={() => dialog.current?.showOrDismissWithTitle(1, true)} />
      <ModifyUserNameModal ref={dialog} onCommitValue={(value) => toast(value || '没有输入')} />
    </State>
  );
}
