/*
 * Frames the evaluation dialogs: a titled sheet with a note, a close button and room for the
 * caller's content. Its size follows the window on each render, so turning the device moves it
 * from below the film to the right half of the screen. The backdrop, the back button and the cross
 * all end in the same `dismiss`.
 */
import type {ReactNode} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {isPad} from '../../../utils/device/deviceUtils';

interface Props {
  title: string;
  note: string;
  dismiss: () => void;
  children: ReactNode;
}

/** Stays free while the keyboard takes its part. */
const HEAD = 64;

/** Stands below the film, or beside it when that fills the screen. */
export function EvaluationPanel({title, note, dismiss, children}: Props) {
  const styles = useStyles();
  const {width, height} = useWindowDimensions();
  const isUpright = height > width;
  // Upright, the panel gets what a 16:9 film of full width leaves, less a margin. On a phone
  // window of 400 by 800 that is 800 - 225 - 40 = 535. Lying, it takes the full height and half
  // the width.
  const own = isUpright ? height - (9 / 16) * width - (isPad ? 20 : 40) : height;
  return (
    <Sheet
      isVisible
      label={title}
      animation="fade"
      backdropOpacity={0.2}
      onBackdropPress={dismiss}
      onBackButtonPress={dismiss}
      style={{justifyContent: 'flex-end', alignItems: 'flex-end', margin: 0, paddingTop: isUpright ? HEAD : 0}}
    >
      <View style={[styles.panel, {width: isUpright ? '100%' : '50%', height: own}]}>
        <View style={styles.head}>
          <Icon type="Ionicons" name="star-half" style={styles.icon} />
          <Text style={styles.title}>{title}</Text>
          <Touchable aria-label="关闭" hitSlop={12} onPress={dismiss}>
            <Icon type="Ionicons" name="close" style={styles.close} />
          </Touchable>
        </View>
        <Text style={styles.note}>{note}</Text>
        {children}
      </View>
    </Sheet>
  );
}

/**
 * `flexShrink` lets the panel give way when the sheet has less room than the computed height.
 */
const useStyles = createStyles({
  panel: {flexShrink: 1, paddingTop: 16, paddingHorizontal: 16, borderTopLeftRadius: 6, borderTopRightRadius: 6, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {fontSize: 20, color: '#FFB02E'},
  title: {flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  close: {fontSize: 24, color: shades.quietText},
  note: {marginTop: 4, paddingBottom: 12, borderBottomWidth: 1, borderColor: shades.line, fontSize: 12, lineHeight: 18, color: shades.quietText},
});
