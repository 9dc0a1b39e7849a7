/*
 * Describes what can pop up on the home screen and fills it with samples. `remind` changes the
 * given state in place and is meant for one call per state: popups are replaced, but the order is
 * appended, so a second call would leave two.
 */
import type {FormTask, WindowPopInfo} from '../../src/services/homeApi.ts';
import type {WaitSignInfo} from '../../src/services/waitSignApi.ts';
import {HOUR, textOf} from '../clock.ts';
import type {SchoolState} from '../state.ts';

export interface HomePopups {
  pictures: WindowPopInfo;
  forms: FormTask[];
  /** By uid: an agreement to sign. */
  toSign?: Record<string, WaitSignInfo>;
  wantsReview: boolean;
}

/**
 * The one `id` serves as the task's id and as `form_id`.
 */
const form = (id: number, title: string, page: string): FormTask => ({
  id,
  form_id: id,
  task_type: 1,
  push_num: 1,
  is_close: 1,
  form: {
    form_type: 3,
    form_link: {link_type: 1, link_url: page, link_desc: title, cover_url: '/static/pictures/form-cover.png', app_original_id: ''},
  },
});

/** Opens the school on a day on which it wants much of its students. */
export function remind(state: SchoolState) {
  // The key '1001' is a uid, so no other student finds an agreement here.
  state.popups = {
    pictures: {
      examReminder: {picture: '/static/pictures/pop-reminder.png', url: '/info/exam/101.html'},
      pop: {picture: '/static/pictures/pop-sprint.png', url: '/i/sprint'},
    },
    forms: [form(701, '补课时间登记', '/i/form/701')],
    toSign: {'1001': {sence: 2, objectId: 500, recordId: 9001}},
    wantsReview: true,
  };
  // Due 26 hours after the call.
  state.orders.push({uid: '1001', status: 1, deadTime: textOf(Date.now() + 26 * HOUR)});
}
