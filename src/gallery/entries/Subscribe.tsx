/*
 * Lists a button for each `SubscribeDialogType` value and mounts the dialog of the kind last
 * pressed.
 */
import {useState} from 'react';

import {WideButton} from '../../components/WideButton';
import {SubscribeDialog, SubscribeDialogType} from '../../views/Study/reminders/SubscribeDialog';
import {State} from '../State';

/** Each kind of the dialog behind a button. */
export default function SubscribeEntry() {
  // Undefined stands for no dialog: `dismiss` writes it back, which unmounts the dialog, and
  // cancelling the plan does the same here.
  const [shown, show] = useState<SubscribeDialogType>();
  const dismiss = () => show(undefined);
  return (
    <State name="SubscribeDialog" style={{gap: 10}}>
      {Object.values(SubscribeDialogType).map((kind) => (
        <WideButton key={kind} label={kind} onPress={() => show(kind)} />
      ))}
      {shown && <SubscribeDialog dialogTyp={shown} dismiss={dismiss} cancelSubscriptionPlan={dismiss} />}
    </State>
  );
}
