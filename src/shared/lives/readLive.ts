/** A live as the school's lists hold it: each list writes the same facts under its own names. */
interface LiveRecord {
  mediaId?: number | string | null;
  mediaID?: number | string | null;
  webcastId?: number | string | null;
  lessonTitle?: string | null;
  courseName?: string | null;
  title?: string | null;
  nickname?: string | null;
  teacherName?: string | null;
  start_time?: string | null;
  startTime?: string | null;
  end_time?: string | null;
  endTime?: string | null;
}

export interface Live {
  /** 0 when the record names none. */
  mediaId: number;
  title: string;
  teacher: string;
  /** "YYYY-MM-DD HH:mm:ss"; "" without one. */
  start: string;
  end: string;
}

/** The facts of a live under one name each. The record itself stays as it is and travels on as `item`. */
export function readLive(record: LiveRecord): Live {
  const ids = [record.mediaId, record.mediaID, record.webcastId].map(Number);
  return {
    mediaId: ids.find((id) => id > 0) ?? 0,
    title: record.lessonTitle || record.courseName || record.title || '',
    teacher: record.nickname || record.teacherName || '',
    start: record.start_time || record.startTime || '',
    end: record.end_time || record.endTime || '',
  };
}
