import {useEffect, useState} from 'react';

import {useReturn} from '../../../hooks/useReturn';
import {useAppEvent} from '../../../utils/events';
import {Reminders} from './Reminders';

/** A student's reminders while his tab is there. */
export function useReminders(): Reminders {
  const [reminders] = useState(() => new Reminders());
  useEffect(() => {
    void reminders.loadSubscription();
    void reminders.askForReport();
  }, [reminders]);
  useReturn(reminders.loadSubscription);
  useAppEvent('studyRefresh', reminders.loadSubscription);
  return reminders;
}
