import type {Routes} from '../../utils/navigation/routes';

export interface StudyTabParams {
  /** Opens the drawer. */
  showMenu?: boolean;
  /** Scrolls to 1 recorded courses, 2 question bank, 3 lives, 4 replays. */
  toTab?: number;
  /** The student comes back from the sign-in. */
  refresh?: boolean;
}

/** The study tab in its two forms, which open above the tabs as well. */
export interface StudyTabScreens {
  Study: StudyTabParams | undefined;
  NewStudy: StudyTabParams | undefined;
}

export const studyTabRoutes: Routes<StudyTabScreens> = {
  Study: {title: '个人学习', screen: () => import('./Study')},
  NewStudy: {title: '个人学习', screen: () => import('./NewStudy')},
};
