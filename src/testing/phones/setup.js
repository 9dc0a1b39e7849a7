/* global jest */
require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () => require('@react-native-async-storage/async-storage/jest/async-storage-mock'));
jest.mock('react-native-safe-area-context', () => {
  const {createElement, useEffect, useState} = require('react');
  const {Platform} = require('react-native');
  const library = require('react-native-safe-area-context/jest/mock').default;
  const frame = {x: 0, y: 0, width: 402, height: 874};
  // An Android phone with three buttons below, an iPhone with its line.
  const insets = Platform.OS === 'ios' ? {top: 59, right: 0, bottom: 34, left: 0} : {top: 42, right: 0, bottom: 48, left: 0};
  /** As on a phone, they are known only once the window stands. */
  function SafeAreaProvider({initialMetrics, children}) {
    const [metrics, setMetrics] = useState(initialMetrics);
    useEffect(() => setMetrics({frame, insets}), []);
    return metrics ? createElement(library.SafeAreaProvider, {initialMetrics: metrics}, children) : null;
  }
  return {...library, initialWindowMetrics: null, SafeAreaProvider};
});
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
