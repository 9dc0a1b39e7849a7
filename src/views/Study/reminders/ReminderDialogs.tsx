/*
 * Renders whichever dialog the shared `Reminders` store calls for and hands its methods to the
 * dialogs, so that each answer goes back into the store and changes what is shown here. The
 * settings, the follow and the bind dialog exclude one another through `open`; the call to study
 * has a field of its own and does not depend on it.
 */
import {useStore} from '../../../utils/Store';
import {NofollowOfficialAccountDialog} from './NofollowOfficialAccountDialog';
import type {Reminders} from './Reminders';
import {RemindToStudyDialog} from './RemindToStudyDialog';
import {StudyRemindSettingDialog} from './StudyRemindSettingDialog';
import {SubscribeDialog} from './SubscribeDialog';

/** What the reminders ask and tell above the tab. */
export function ReminderDialogs({reminders, classID}: {reminders: Reminders; classID: number}) {
  // The one field left out, `intermediateVariableModel`, is read by the settings sheet itself when
  // it mounts.
  const {studyReportRemindModel, subscribeInfo, open, subscribeDialogType} = useStore(reminders, (state) => state);
  return (
    <>
      {studyReportRemindModel && <RemindToStudyDialog model={studyReportRemindModel} classID={classID} dismiss={reminders.answerReport} />}
      {open === 'settings' && subscribeInfo && <StudyRemindSettingDialog model={subscribeInfo} reminders={reminders} />}
      {open === 'follow' && <NofollowOfficialAccountDialog follow={reminders.follow} dismiss={reminders.close} />}
      {open === 'bind' && <SubscribeDialog dialogTyp={subscribeDialogType} dismiss={reminders.close} boundWeChat={() => void reminders.boundWeChat()} />}
    </>
  );
}
