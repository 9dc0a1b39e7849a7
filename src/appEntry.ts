import './utils/device/keepFontScale';

import {AppRegistry, LogBox} from 'react-native';

import Application from './appStore';
import {runInPage} from './utils/runInPage';

/** The school's host asks for the first name; an app that Expo generates, for the second. */
const names = ['plmApp', 'main'];

LogBox.ignoreAllLogs();
names.forEach((name) => AppRegistry.registerComponent(name, () => Application));
runInPage(names[0]!);
