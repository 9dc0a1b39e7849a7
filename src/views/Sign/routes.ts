import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface SignScreens {
  SignSuccess: undefined;
  Sign: undefined;
}

export const signRoutes: Routes<SignScreens> = {
  SignSuccess: {title: '签约成功', needDark: true, gestureEnabled: false},
  Sign: {title: '签约'},
};
