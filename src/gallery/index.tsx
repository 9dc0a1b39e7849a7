/*
 * Registers and runs the gallery, or shows both themes when the window carries `isDesk`.
 */
import {AppRegistry} from 'react-native';

import {runInPage} from '../utils/runInPage';
import {showBothThemes} from './desk';
import Gallery from './Gallery';

if ('isDesk' in window) {
  showBothThemes();
} else {
  AppRegistry.registerComponent('gallery', () => Gallery);
  runInPage('gallery');
}
