import type {CourseOverview, StudyProgressOverview} from '../../../services/studyProgressApi';

/** The whole part of "85.7%"; 0 without one. */
export const wholePart = (text = ''): number => parseInt(text, 10) || 0;

/** Whether a class has nothing in its required courses. */
export function hasNoRequired(overview: StudyProgressOverview | undefined): boolean {
  const required = (overview?.list ?? []).flatMap(({courseOverviewList}) => courseOverviewList ?? []).filter(({isMustLearn}) => isMustLearn);
  return required.every(({count}) => count === 0);
}

interface BarLook {
  /** "12.5%". */
  figure: string;
  /** Where the figure stands; a short bar has no room for it, and a middling one shows none. */
  place?: 'inside' | 'beside';
  isFlat: boolean;
}

export function barLook({studyProgress}: Pick<CourseOverview, 'studyProgress'>): BarLook {
  const value = Math.round(studyProgress * 1000) / 10;
  const figure = `${value}%`;
  if (value > 45) return {figure, place: 'inside', isFlat: false};
  if (value === 45) return {figure, isFlat: true};
  return studyProgress > 0.2 ? {figure, isFlat: false} : {figure, place: 'beside', isFlat: true};
}
