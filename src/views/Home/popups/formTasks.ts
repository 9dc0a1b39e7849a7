import {homeApi, type FormTask} from '../../../services/homeApi';
import {Storage} from '../../../utils/storage/Storage';

const DAY = 86_400_000;
const SHOWN = 1;
const MAKE_UP_LESSONS = 3;

/** Whether the student may be asked again by now. A yes is noted as if he had been asked. */
async function isDue({id, push_num: days}: FormTask, now: number): Promise<boolean> {
  if (!days) return true;
  const last = await Storage.getStorageValue(String(id));
  if (last !== null && Math.floor((now - parseInt(last, 10)) / DAY) < days) return false;
  await Storage.setStorageValue(String(id), String(now));
  return true;
}

/** The forms that the student should fill in now. */
export async function dueFormTasks(now = Date.now()): Promise<FormTask[]> {
  const {list = []} = await homeApi.getMakeupScheduleList();
  const due: FormTask[] = [];
  for (const task of list) {
    if (task.task_type === SHOWN && task.form?.form_type === MAKE_UP_LESSONS && (await isDue(task, now))) due.push(task);
  }
  return due;
}
