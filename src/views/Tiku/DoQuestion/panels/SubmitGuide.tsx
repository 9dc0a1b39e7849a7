/*
 * Shows a hint at the bottom of the screen, with an arrow to a picture of the button it speaks of.
 * The picture is a plain view and takes no taps. Only the confirming button stores the `GUIDED`
 * mark and closes the panel.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import Icon from '../../../../components/Icon';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {shades} from '../../../../components/shades';
import {harmless} from '../../../../utils/harmless';
import {Storage} from '../../../../utils/storage/Storage';
import {GUIDED} from '../engine/Session';
import {useSession} from '../engine/useSession';
import {Panel} from './Panel';

/** Shows a new student, once, where a multiple choice of a practice is handed in. */
export default function SubmitGuide() {
  const styles = useStyles();
  const {panels} = useSession();
  // The one way out of the guide. The panel's `onClose` does nothing on purpose: without it
  // `Panel` would fall back to closing on a tap beside it or the back key, and the mark would not
  // be stored.
  const understand = () => {
    // Not awaited, so the guide closes at once even if the phone is slow to store the mark or
    // fails to.
    Storage.setStorageValue(GUIDED, '1').catch(harmless);
    panels.close();
  };
  return (
    <Panel name="guide" justifyContent="flex-end" onClose={() => undefined} moreProps={{animation: 'fade'}}>
      <View style={styles.guide}>
        <View style={styles.bar}>
          <Icon type="Ionicons" name="bulb-outline" style={styles.icon} />
          <Text style={styles.text}>点查看解析提交答案哦！</Text>
          <DialogButton text="我知道了" style={styles.button} textStyle={styles.buttonText} onPress={understand} />
        </View>
        <Icon type="Ionicons" name="arrow-down" style={styles.arrow} />
        <View style={styles.target}>
          <Icon type="Ionicons" name="eye-outline" style={styles.targetIcon} />
          <Text style={styles.targetText}>查看解析</Text>
        </View>
      </View>
    </Panel>
  );
}

/**
 * The dark bar and its white text are fixed colours, the same by day and night; the pictured
 * button follows the shades.
 */
const useStyles = createStyles({
  guide: {alignItems: 'center', gap: 8, paddingBottom: 2},
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingLeft: 16, paddingRight: 8, borderRadius: 24, backgroundColor: '#2B2F38'},
  icon: {fontSize: 18, color: '#FFD166'},
  text: {fontSize: 14, color: '#FFFFFF'},
  button: {height: 32, paddingHorizontal: 14, borderRadius: 16, backgroundColor: shades.accent},
  buttonText: {fontSize: 13, color: '#FFFFFF'},
  arrow: {fontSize: 24, color: '#FFFFFF'},
  target: {alignItems: 'center', justifyContent: 'center', width: 68, height: 52, borderRadius: 8, backgroundColor: shades.surface},
  targetIcon: {fontSize: 24, color: shades.accentText},
  targetText: {fontSize: 10, color: shades.accentText},
});
