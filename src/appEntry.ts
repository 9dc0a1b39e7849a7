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
/** A host that updates its view asks again: another root would start the whole app anew in it. */
let root: ComponentType | undefined;
readAhead();
LogBox.ignoreAllLogs();
names.forEach((name) => AppRegistry.registerComponent(name, () => (root ??= whenMeasured(load))));
runInPage(names[0]!);
