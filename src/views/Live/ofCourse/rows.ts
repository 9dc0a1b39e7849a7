import type {LiveRecordLesson} from '../../../services/liveRecordApi';
import {formatLessonList2} from '../../../shared/lives/lessonList';
import {scaleSize} from '../../../utils/device/deviceUtils';

export const LESSON = scaleSize(160);
const CHAPTER = scaleSize(45);

/** A line of the list: a chapter's heading, or a lesson. Their heights are fixed, so that the list can jump without measuring. */
export interface Row {
  key: string;
  /** The chapter that it belongs to, counted from 0. */
  section: number;
  chapter?: string;
  lesson?: LiveRecordLesson;
  offset: number;
  length: number;
}

export function rowsOf(lessons: readonly LiveRecordLesson[] = []): Row[] {
  let offset = 0;
  const place = (length: number) => ({length, offset: (offset += length) - length});
  return formatLessonList2(lessons).flatMap(({title, data}, section): Row[] => {
    const heading = title ? [{key: `chapter ${title.index}`, section, chapter: title.title ?? '', ...place(CHAPTER)}] : [];
    const shown = data.filter(({type, lessonType}) => lessonType !== 'unit' && type !== 'unit');
    return [...heading, ...shown.map((lesson) => ({key: `lesson ${lesson.index}`, section, lesson, ...place(LESSON)}))];
  });
}

/** How far to scroll so that the first new lesson shows under the one before it; nothing when none is new. */
export function offsetOfNew(rows: readonly Row[]): number | undefined {
  const found = rows.find(({lesson}) => lesson?.isNew);
  if (!found) return undefined;
  const ofSection = rows.filter(({section}) => section === found.section);
  const heading = ofSection[0]?.chapter === undefined ? 0 : CHAPTER;
  const place = ofSection.filter(({lesson}) => lesson).indexOf(found);
  return place < 2 ? ofSection[0]!.offset : found.offset - LESSON - heading;
}

/** "12.5"; a share that is missing is none. */
export const percent = (share?: number): string => (share ? (100 * share).toFixed(1) : '0');
