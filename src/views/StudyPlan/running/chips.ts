/*
 * Flattens the task groups of one day into a single list of chips, where the group's type decides
 * the tone and a child's resource type the dot.
 */
import type {PlanListDay} from '../../../services/studyPlanRecords';

/** A task as the week and the month show it. */
export interface Chip {
  id: string;
  text: string;
  info?: string;
  tone: 'paper' | 'study' | 'live';
  dot?: 'practice' | 'homework';
  isChecked: boolean;
}
type Group = PlanListDay['taskList'][number];

/**
 * A type without an entry here yields no chips, not even for its children.
 */
const tones: Partial<Record<Group['type'], Chip['tone']>> = {examMock: 'paper', knowledge: 'study', live: 'live'};
const dots: Record<number, Chip['dot']> = {1: 'practice', 4: 'homework'};

/** The chips of a day, group by group. Materials have none. */
export const chipsOf = (groups: readonly Group[] = []): Chip[] =>
  groups.flatMap(({id, type, name, info, isChecked, children = []}): Chip[] => {
    const tone = tones[type];
    if (!tone) return [];
    // A live is a task itself and stands before its children; the other groups show their children
    // only.
    const own: Chip[] = type === 'live' ? [{id: String(id), text: name, info, tone, isChecked: Boolean(isChecked)}] : [];
    return [
      ...own,
      ...children.map((task) => ({
        id: String(task.id),
        text: task.resourceName,
        tone,
        dot: type === 'examMock' ? undefined : dots[task.resourceType],
        isChecked: Boolean(task.isChecked),
      })),
    ];
  });
