import {appModel} from './models/app';
import {buildStore} from './models/storeBuilder';
import {readAhead} from './views/Root/ahead';
import {AppRoot} from './views/Root/AppRoot';

readAhead();
const application = buildStore({models: [appModel]});

export const store = application.getStore();
/** The root component: the app inside the store's provider. */
export default application.start(<AppRoot />);
