import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';

/** A page of the web inside a page of the app. It gets no token; addresses that are no web page stay empty. */
export const WebFrame = ({url}: {url: string}) =>
  /^https?:\/\//i.test(url) ? <WebView source={{uri: url}} originWhitelist={['http://*', 'https://*']} style={styles.fill} /> : null;

const styles = StyleSheet.create({fill: {flex: 1}});
