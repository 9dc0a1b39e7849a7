/*
 * Chooses the words, icon and button of a task's row from its kind, its progress and, for a live,
 * the clock. A live that is not over is settled by its hours alone; everything else goes by
 * progress.
 */
import type {ImageKey} from '../../../image/ImageRes';
import {canReserveInPlan} from '../../../shared/lives/liveTimes';
import {readLive} from '../../../shared/lives/readLive';
import {inMilliseconds} from '../../../utils/dates/serverTime';
import type {TaskRecord} from './groups';

/** What a row calls its task, and what its button offers. */
export interface TaskCellTitle {
  name: string;
  icon: ImageKey;
  title: string;
  /** The button is for a reservation. */
  isAmber?: boolean;
  /** What the button does; without one a tap on it is a tap on the row. */
  action?: 'reserve' | 'again';
}

const kinds: Record<number, TaskCellTitle | undefined> = {
  1: {name: '练习题', icon: 'book1', title: '立即答题'},
  2: {name: '录播课', icon: 'video2', title: '立即观看'},
  3: {name: '直播课', icon: 'live_icon', title: '观看'},
  4: {name: '作业', icon: 'book1', title: '立即答题'},
  6: {name: '试卷', icon: 'exam_icon', title: '立即答题'},
  7: {name: '学习资料', icon: 'file_icon', title: '立即查看'},
};
const REPLAY = 3;

export function getCellTitle(task: TaskRecord, now = Date.now()): TaskCellTitle {
  const {resourceType, studyProgress, status, subscribeStatus} = task;
  // A kind without an entry, such as 5, gets blank words, and the row then draws no arrow.
  const kind = kinds[resourceType] ?? {name: '', icon: 'book1', title: ''};
  const cell = resourceType === 3 && status === REPLAY ? {...kind, name: '直播回放'} : kind;

  if (resourceType === 3) {
    const {start, end} = readLive(task);
    // A live without an end counts as over. Whole seconds are compared, so 400 ms before the end
    // is already over: the cut gives -0, which passes.
    const isOver = !end || Math.trunc((now - inMilliseconds(end)) / 1000) >= 0;
    if (!isOver) {
      if (!canReserveInPlan(start, end, now)) return cell;
      return subscribeStatus ? {...cell, title: '已预约', isAmber: true} : {...cell, title: '立即预约', isAmber: true, action: 'reserve'};
    }
  }
  if (studyProgress >= 100) {
    const isAnswered = [1, 4, 6].includes(resourceType);
    // A finished homework says 重练 too, but has no action, so its tap opens the row.
    const canRestart = resourceType === 1 || resourceType === 6;
    return {...cell, title: isAnswered ? '重练' : '重看', ...(canRestart && {action: 'again'})};
  }
  return studyProgress > 0 ? {...cell, title: '继续'} : cell;
}
