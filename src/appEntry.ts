import './utils/device/keepFontScale';

import type {ComponentType} from 'react';
import {AppRegistry, LogBox} from 'react-native';

import {whenMeasured} from './host/whenMeasured';
import {runInPage} from './utils/runInPage';
import {readAhead} from './views/Root/ahead';

/** The school's host asks for the first name; an app that Expo generates, for the second. */
const names = ['plmApp', 'main'];

// The rest of the app runs when the host shows it: the school is asked before.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const load = () => (require('./appStore') as {default: ComponentType}).default;
readAhead();
LogBox.ignoreAllLogs();
names.forEach((name) => AppRegistry.registerComponent(name, () => whenMeasured(load)));
runInPage(names[0]!);
