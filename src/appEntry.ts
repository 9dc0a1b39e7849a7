import './utils/device/keepFontScale';

import {AppRegistry, LogBox} from 'react-native';

import Application from './appStore';
import {runInPage} from './utils/runInPage';
import {readAhead} from './views/Root/ahead';

/** The school's host asks for the first name; an app that Expo generates, for the second. */
const names = ['plmApp', 'main'];

// Metro runs `appStore`, and all that it names, only where that is first used below: the school is asked before.
readAhead();
LogBox.ignoreAllLogs();
names.forEach((name) => AppRegistry.registerComponent(name, () => Application));
runInPage(names[0]!);
