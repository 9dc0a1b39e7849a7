import {appModel} from './models/app';
import {buildStore} from './models/storeBuilder';
import {AppRoot} from './views/Root/AppRoot';

const application = buildStore({models: [appModel]});

export const store = application.getStore();
/** The root component: the app inside the store's provider. */
export default application.start(<AppRoot />);
