/*
 * Keeps one Reminders for the life of the calling component and has it load the subscription on
 * mount, through useFresh and on 'studyRefresh'; the report is asked for on mount alone.
 */
import {useEffect, useState} from 'react';

import {useFresh} from '../../../hooks/useFresh';
import {useAppEvent} from '../../../utils/events';
import {Reminders} from './Reminders';

/** A student's reminders while his tab is there. */
export function useReminders(): Reminders {
  const [reminders] = useState(() => new Reminders());
  useEffect(() => {
    void reminders.loadSubscription();
    void reminders.askForReport();
  }, [reminders]);
  useFresh(reminders.loadSubscription);
  useAppEvent('studyRefresh', reminders.loadSubscription);
  return reminders;
}
