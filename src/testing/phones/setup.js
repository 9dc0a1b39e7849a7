/* global jest */
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () => require('@react-native-async-storage/async-storage/jest/async-storage-mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-worklets', () => ({...require('react-native-worklets/lib/module/mock')}));
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('react-native-blob-util', () => ({fs: {dirs: {}}, config: () => ({fetch: async () => ({path: () => ''})})}));

const {Image, NativeModules} = require('react-native');
// Nobody loads pictures here.
Image.getSize = () => undefined;
// Without settings the app asks the server that its bundle came from.
NativeModules.SourceCode = {getConstants: () => ({scriptURL: 'http://school.test/index.bundle'})};
// React asks for the time with every part that it draws; the preset's clock notes each question.
performance.now = Date.now;
