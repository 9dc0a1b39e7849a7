import type {ReactNode} from 'react';

import Mask, {type MaskProps} from '../../../../components/Mask';
import type {PanelName} from '../engine/Panels';
import {useStore} from '../engine/Store';
import {useSession} from '../engine/useSession';

interface Props extends Omit<MaskProps, 'visible' | 'handleToggleVisible' | 'handleHide'> {
  name: PanelName;
  /** A tap beside it or the back key; without it the panel just closes. */
  onClose?: () => void;
  children: ReactNode;
}

/** One of the panels over the questions; it exists only while it shows. */
export function Panel({name, onClose, ...mask}: Props) {
  const {panels} = useSession();
  const isShown = useStore(panels, ({shown}) => shown === name);
  return <Mask {...mask} visible={isShown} handleToggleVisible={onClose ?? (() => panels.close())} handleHide={panels.hidden} />;
}
