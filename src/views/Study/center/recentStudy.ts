import type {RecentStudy, StudyRecordPage, StudyingCourse} from '../../../services/legacyUserApi';
import {inMilliseconds} from '../../../utils/dates/serverTime';

type Live = RecentStudy['recentStudyLive'][number]['live'][number];
type Exam = RecentStudy['recentStudyExam'][number]['exam'][number];
export interface RecentStudyDay {
  /** As the school writes the day. */
  time: string;
  course: StudyingCourse[];
  live: Live[];
  exam: Exam[];
}

/** Two services tell of one student: one list by day, the newest first. A second group of the same day adds nothing. */
export function mergeDays(record: Partial<StudyRecordPage> = {}, recent: Partial<RecentStudy> = {}): RecentStudyDay[] {
  const courses = record.count ? (record.list ?? []) : [];
  const {recentStudyLive: lives = [], recentStudyExam: exams = []} = recent;
  const days = [...new Set([...courses, ...lives, ...exams].map(({time}) => time))];
  // A day that can't be read stands last.
  const place = (time: string) => inMilliseconds(time) || 0;
  return days
    .sort((one, other) => place(other) - place(one))
    .map((day) => {
      const ofDay = ({time}: {time: string}) => time === day;
      return {time: day, course: courses.find(ofDay)?.course ?? [], live: lives.find(ofDay)?.live ?? [], exam: exams.find(ofDay)?.exam ?? []};
    });
}
