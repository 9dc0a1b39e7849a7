import {AppRegistry, LogBox} from 'react-native';

import Application from './appStore';
import {keepFontScale} from './utils/device/keepFontScale';
import {runInPage} from './utils/runInPage';

const appName = {name: 'plmApp', displayName: 'plmApp'};

LogBox.ignoreAllLogs();
keepFontScale();
AppRegistry.registerComponent(appName.name, () => Application);
runInPage(appName.name);
