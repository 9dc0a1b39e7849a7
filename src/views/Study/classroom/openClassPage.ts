import {goWebview} from '../../../navigation';
import {appConfig} from '../../../utils/request/appConfig';

/** A page of the class on the school's site. */
export const openClassPage = (path: string) => void goWebview({needLogin: false, video: true, url: `${appConfig.BASE_URL}${path}`});
