import type {Routes} from '../../navigation/routes';

export interface StudyTabParams {
  /** Opens the drawer. */
  showMenu?: boolean;
  /** 1: to the top, where the recorded courses stand. Links also ask for 2 to 4, which changes nothing. */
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
