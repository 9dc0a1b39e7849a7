import type {StudyLiveLesson} from '../../../services/liveRecords';
import type {Flag} from '../../../services/questionRecords';
import type {PlanTask, PlanTaskGroup} from '../../../services/studyPlanRecords';

/** A task as a row shows it, whichever part of its group it comes from. */
export interface TaskRecord
  extends Pick<PlanTask, 'id' | 'resourceType' | 'name' | 'info' | 'studyProgress' | 'isChecked' | 'isMustLearn'>,
    Partial<Pick<PlanTask, 'resourceID' | 'jumpID' | 'serviceClassroomID' | 'disabled' | 'answerType' | 'homework_accuracy'>>,
    Partial<Omit<StudyLiveLesson, 'id'>> {
  /** Of a live: 3 for one that is over and has a replay. */
  status?: number;
  /** The material is being opened. */
  isPreview?: 1;
}

/** The live or the material of a group, which is checked in under the group's own number. */
export function ownTask({id, type, isChecked, liveInfo, materialInfo}: PlanTaskGroup): TaskRecord | undefined {
  if (type === 'live' && liveInfo) return {...liveInfo, id, isChecked, resourceType: 3, name: liveInfo.lessonTitle};
  if (type === 'material' && materialInfo) return {...materialInfo, id, isChecked, resourceType: 7, resourceID: materialInfo.id};
  return undefined;
}

/** What is open comes first. The first of the finished groups has `hasTitle`: it opens their part of the list. */
export function formatList(groups: readonly PlanTaskGroup[] = []): PlanTaskGroup[] {
  const finished = groups.filter(({hasFinished}) => hasFinished);
  return [...groups.filter(({hasFinished}) => !hasFinished), ...finished].map((group) => ({...group, hasTitle: group === finished[0]}));
}

interface CheckedTask {
  id: number;
  isChecked: Flag;
}

export const hasTask = (groups: readonly PlanTaskGroup[], id: number): boolean =>
  groups.some((group) => group.id === id || group.children?.some((task) => task.id === id));

/** The groups after a check-in, or its end; nothing when it was about none of them. */
export function applyChecked(groups: readonly PlanTaskGroup[], {id, isChecked}: CheckedTask): PlanTaskGroup[] | undefined {
  if (!hasTask(groups, id)) return undefined;
  return groups.map((group) => {
    const children = group.children?.map((task) => (task.id === id ? {...task, isChecked} : task));
    return {
      ...group,
      ...(group.id === id && {isChecked}),
      children: children && [...children.filter((task) => !task.isChecked), ...children.filter((task) => task.isChecked)],
    };
  });
}

/** Counts anew what is checked in. Groups change their place only when one of them has been finished, or is so no more. */
export function recount(groups: readonly PlanTaskGroup[]): {groups: PlanTaskGroup[]; checkedNum: number} {
  let checkedNum = 0;
  const counted = groups.map((group) => {
    const hasOwn = group.type !== 'knowledge' && group.type !== 'examMock';
    const flags = [...(group.children ?? []).map((task) => Boolean(task.isChecked)), ...(hasOwn ? [Boolean(group.isChecked)] : [])];
    checkedNum += flags.filter(Boolean).length;
    return {...group, hasFinished: flags.every(Boolean) ? 1 : 0} as const;
  });
  const hasChanged = counted.some(({hasFinished}, place) => Boolean(groups[place]?.hasFinished) !== Boolean(hasFinished));
  return {groups: hasChanged ? formatList(counted) : counted, checkedNum};
}
