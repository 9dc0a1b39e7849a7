import type {RemindSubscribeInfo, StudyReportRemindInfo} from '../src/services/eduApi.ts';
import {timeText} from './clock.ts';
import {teachers} from './data/catalogue.ts';
import {TEACHER} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {portraitOf} from './study/lessons.ts';
import {classesOf} from './study/owned.ts';
import {review} from './weeklyReviews.ts';

const noReminder: RemindSubscribeInfo = {
  type: 0,
  remind_time: 0,
  wechat_remind_status: 0,
  robot_call_remind_status: 0,
  is_vip: 0,
  is_subscribe: 0,
  bind_status: 0,
  subscribe_status: 0,
};

/** Students of managed classes may be called, too. */
const reminder = (asked: Asked): RemindSubscribeInfo => ({
  ...noReminder,
  ...asked.state.reminders[signedIn(asked).info.uid],
  is_vip: classesOf(asked).some(({isManaged}) => isManaged) ? 1 : 0,
});

/** So many days without studying bring a word. */
const IDLE = 3;
/** Nobody misses a student in his first days, nor a teacher. */
const isLate = (asked: Asked): boolean => {
  const {uid, regDate} = signedIn(asked).info;
  return regDate < timeText(IDLE) && !asked.state.mailboxes[uid]?.profile.IsTeacher;
};

/** How students are reminded to study, and the WeChat that it goes to. */
export const reminders: Endpoints = {
  'GET /api/v1/users/remind/subscribeInfo': reminder,
  'POST /api/v1/users/remind/subscribe'(asked) {
    const own = reminder(asked);
    const {type, remind_time, wechat_remind_status, robot_call_remind_status} = asked.body;
    const byWeChat = wechat_remind_status === 1;
    if (byWeChat && own.bind_status !== 1) refuse(400, '请先绑定微信');
    asked.state.reminders[signedIn(asked).info.uid] = {
      ...own,
      ...{type, remind_time, wechat_remind_status, robot_call_remind_status},
      // Without any way to be reminded the subscription has been taken back.
      is_subscribe: byWeChat || robot_call_remind_status === 1 ? 1 : 0,
      subscribe_status: byWeChat ? 1 : own.subscribe_status,
    };
  },
  'POST /api/v1/studyPlanCollect/BindWxInfoToPelimor'(asked) {
    if (!asked.body.code) refuse(400, '微信授权已失效，请重试');
    asked.state.reminders[signedIn(asked).info.uid] = {...reminder(asked), bind_status: 1};
  },
  /** Who studies gets last week's report, who has no class yet a friendly word. */
  'GET /api/v1/studyReport/remind'(asked): StudyReportRemindInfo | undefined {
    const {nickname} = signedIn(asked).info;
    const head = teachers.find(({id}) => id === TEACHER.head)!;
    const from = {u_name: nickname, teacher_name: `${head.name}老师`, avatar_url: portraitOf(head, asked.root)};
    const studied = new Set(classesOf(asked).map(({category}) => category));
    if (!studied.size) return isLate(asked) ? {...from, type: 1, day: IDLE} : undefined;
    const categories = (asked.state.categories[0]?.children ?? []).filter(({id}) => studied.has(id));
    const cat_info = categories.map(({id, name}) => {
      const {course_duration, right_rate} = review(asked, id, 1);
      return {cat_id: id, cat_name: name, course_duration, question_rate: right_rate};
    });
    return {...from, type: 3, cat_info};
  },
};
