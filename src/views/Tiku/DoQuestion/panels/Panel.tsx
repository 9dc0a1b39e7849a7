import {useContext, type ReactNode} from 'react';

import {Boundary} from '../../../../components/Boundary';
import Mask, {type MaskProps} from '../../../../components/Mask';
import {useStore} from '../../../../utils/Store';
import type {PanelName} from '../engine/Panels';
import {SessionContext, useSession} from '../engine/useSession';
import {QuestionContext} from '../renderer';

interface Props extends Omit<MaskProps, 'visible' | 'handleToggleVisible' | 'handleHide'> {
  name: PanelName;
  /** A tap beside it or the back key; without it the panel just closes. */
  onClose?: () => void;
  children: ReactNode;
}

/** One of the panels over the questions; it exists only while it shows. */
export function Panel({name, onClose, children, ...mask}: Props) {
  const session = useSession();
  const settings = useContext(QuestionContext);
  const {panels} = session;
  const isShown = useStore(panels, ({shown}) => shown === name);
  return (
    <Mask {...mask} visible={isShown} handleToggleVisible={onClose ?? (() => panels.close())} handleHide={panels.hidden}>
      {/* What lies over the screen is drawn outside of it. */}
      <SessionContext value={session}>
        <QuestionContext value={settings}>
          <Boundary>{children}</Boundary>
        </QuestionContext>
      </SessionContext>
    </Mask>
  );
}
