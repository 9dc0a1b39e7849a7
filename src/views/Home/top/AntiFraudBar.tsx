/*
 * Draws a slim bar with a warning against fraud that opens the full statement on a tap. The press
 * goes through Home's debouncePress, and the way the document is opened depends on the platform.
 */
import {Image, Text} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {AppSet} from '../../../host/AppSet';
import ImageRes from '../../../image/ImageRes';
import {goWebview} from '../../../navigation';
import {isIOS} from '../../../utils/device/deviceUtils';
import {appConfig} from '../../../utils/request/appConfig';
import {useHomePlace} from '../place';

/**
 * Metro turns the literal path into an asset number, which Image takes as its source.
 */
const notice = require('../img/notice.gif') as number;

/**
 * Reads the address at the time of the tap, not when the module loads.
 */
const openStatement = () => {
  const url = appConfig.ANTI_FRAUD_URL;
  // The web view is told not to ask for a login, so the warning can be read signed out.
  if (isIOS()) return goWebview({url, video: false, needLogin: false});
  // Where the host has no such method, the optional call does nothing and gives undefined.
  return AppSet.goDocumentLookPdf?.(url, 1);
};

/** The school's warning of people who pretend to be the school. */
export function AntiFraudBar() {
  const styles = useStyles();
  const {debouncePress} = useHomePlace();
  // openStatement is handed over uncalled, so debouncePress decides whether it runs.
  return (
    <Touchable style={styles.bar} onPress={() => debouncePress(openStatement)}>
      <Image source={notice} style={styles.picture} />
      <Text numberOfLines={1} style={styles.text}>
        Pelimor防止诈骗公告：快来点击查看
      </Text>
      <Image source={ImageRes.arrow_right2} style={styles.arrow} />
    </Touchable>
  );
}

const useStyles = createStyles({
  bar: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 30, paddingHorizontal: 15, backgroundColor: shade('#F2F9FF', '#323232')},
  picture: {width: 18, height: 18},
  text: {flex: 1, fontSize: 11, fontWeight: '500', color: shades.softText},
  arrow: {width: 10, height: 10},
});
