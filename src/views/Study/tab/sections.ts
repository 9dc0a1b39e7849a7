import type {Failure} from '../../../hooks/useFailure';
import type {CourseSubjectGroups, PracticeCourseInfo, StudyCourse, StudyLearnInfo, StudyRecordCourse} from '../../../services/classRecords';
import type {StudyLiveLesson} from '../../../services/liveRecords';
import type {ContinuePracticeInfo, Subject} from '../../../services/tikuRecords';

/** Something that the school was asked for, before the first answer: on its way, or not to be had. */
export interface Reading {
  loading: boolean;
  error?: Failure;
}

/** What belongs to the chosen class or subject, and goes with it. */
export interface Sections {
  reading: Reading;
  /** The replays have a request of their own. */
  replays: Reading;
  /** 0: none. */
  classID: number;
  recentLive: StudyLiveLesson[];
  livePlayBackArr: StudyCourse[];
  studyRecordList: StudyRecordCourse[];
  subjectInfoList: Subject[];
  practiceList: PracticeCourseInfo[];
  /** The last practice, its subject (0: none) and the name of that. */
  examInfo?: ContinuePracticeInfo;
  subjectID: number;
  tikuTitle: string;
  /** 1: a managed class. */
  manageModule: number;
  deadline: string;
  /** 1 to 3. */
  userLevel: number;
  /** Questions with an unread answer. */
  unQaRead: number;
}

export const noSections: Sections = {
  reading: {loading: true},
  replays: {loading: true},
  classID: 0,
  recentLive: [],
  livePlayBackArr: [],
  studyRecordList: [],
  subjectInfoList: [],
  practiceList: [],
  examInfo: undefined,
  subjectID: 0,
  tikuTitle: '',
  manageModule: 0,
  deadline: '',
  userLevel: 3,
  unQaRead: 0,
};

export function sectionsOf({live = [], normal = [], train = [], subjectList = [], exam, class: own}: Partial<StudyLearnInfo> = {}) {
  return {
    reading: {loading: false},
    recentLive: live.slice(0, 6),
    studyRecordList: normal,
    practiceList: train,
    subjectInfoList: subjectList,
    examInfo: exam,
    subjectID: exam?.subjectID || 0,
    manageModule: own?.manageModule || 0,
    deadline: own?.deadline ?? '',
  };
}

export const replaysOf = ({subjectList = []}: CourseSubjectGroups = {}): StudyCourse[] =>
  subjectList.flatMap(({courseList}) => courseList ?? []).slice(0, 4);

const lists = {
  直播: 'recentLive',
  回放: 'livePlayBackArr',
  录播: 'studyRecordList',
  题库: 'subjectInfoList',
  实训: 'practiceList',
} as const;
export type SectionName = keyof typeof lists;
export const sectionNames = Object.keys(lists) as SectionName[];

/** How far the question stands for what a section shows. */
export const readingOfSection = ({reading, replays}: Pick<Sections, 'reading' | 'replays'>, name: SectionName): Reading =>
  name === '回放' ? replays : reading;

export const isFilled = (sections: Sections, name: SectionName): boolean => sections[lists[name]].length > 0;
/** Where a new choice opens: at the first section that has something. */
export const firstFilled = (sections: Sections): SectionName | undefined => sectionNames.find((name) => isFilled(sections, name));
/** The sections of a class: those with something in it, and beside them those that got lost. Few classes have "实训". */
export const sectionsOfClass = (sections: Sections): SectionName[] =>
  firstFilled(sections) ? sectionNames.filter((name) => isFilled(sections, name) || (name !== '实训' && readingOfSection(sections, name).error)) : [];
/** The place of the student's section among those that are there; without it the first. */
export const placeOf = (labels: readonly SectionName[], section?: SectionName): number => Math.max(0, section ? labels.indexOf(section) : 0);
