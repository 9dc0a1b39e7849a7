/*
 * Shows the card of a finished day in a sheet and offers it as a picture. The parent opens it
 * through the ref: postData asks for the dialog and sets the day, which starts the request for the
 * encouraging words. The sheet doesn't wait for them; they replace the text when they arrive. The
 * view under `card` is what usePictureShare gets to work with, and its gate is drawn beside the
 * sheet, not inside it.
 */
import {useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Sheet} from '../../../components/Overlay/Sheet';
import Touchable from '../../../components/Touchable';
import {usePictureShare} from '../../../hooks/usePictureShare';
import {useQueuedDialog} from '../../../hooks/useQueuedDialog';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {studyPlanApi} from '../../../services/studyPlanApi';
import {shortDay} from '../../../utils/dates/calendarDays';
import {requestStoragePermission} from './requestStoragePermission';
import {ShareBottomBar} from './ShareBottomBar';

export interface FinishShareHandle {
  /** Opens the card of a day. */
  postData: (day: string) => void;
}

/** The card of a day on which everything is done, to be shared or kept. */
export function FinishShare({ref}: {ref?: Ref<FinishShareHandle>}) {
  const dialog = useQueuedDialog('finishShareDialog');
  // Points to a view marked collapsable={false}. Android may otherwise leave a plain layout view
  // out of the native tree, and there would be nothing to take a picture of.
  const card = useRef<ComponentRef<typeof View>>(null);
  const share = usePictureShare(card, {
    title: '学习计划',
    description: '学习计划。快来参加计划吧',
    close: dialog.hide,
    instead: ImageRes.plan_finish,
    mayKeep: requestStoragePermission,
  });
  const [day, setDay] = useState('');
  // Rests until the first postData, since the day is empty before it. Afterwards each other day
  // brings a new request.
  const words = useRequest(() => studyPlanApi.getStudyPlanDayCalendarInfo({day}), [day], {enabled: Boolean(day), quiet: true});
  // Without new words the last ones stay.
  const [text, setText] = useState('');
  const {encourageText} = words.data ?? {};
  // Sets state while rendering, so React renders again at once with the new words. The comparison
  // ends this after one round; without it the component would render endlessly.
  if (encourageText && encourageText !== text) setText(encourageText);

  useImperativeHandle(ref, () => ({
    postData(next) {
      dialog.ask();
      setDay(next);
      // Setting the same day again changes no state and so starts no request. After a failure the
      // words would stay missing however often the card is opened, so this case reloads by hand.
      if (next === day && words.error) void words.reload();
    },
  }));

  return (
    <>
      <Sheet
        isVisible={dialog.visible}
        label="任务完成"
        animation="fade"
        backdropOpacity={0.5}
        style={styles.sheet}
        onBackdropPress={dialog.hide}
        onBackButtonPress={dialog.hide}
        onModalHide={dialog.release}
      >
        <View ref={card} collapsable={false} style={styles.card}>
          <Image source={ImageRes.plan_finish} style={styles.ground} />
          <View style={styles.badge}>
            <Image source={ImageRes.day_share_bg} style={styles.badgeGround} />
            <Text style={styles.day}>{day && shortDay(day)}</Text>
          </View>
          <Text style={styles.text}>{text}</Text>
          <View style={styles.code}>
            <Image source={ImageRes.plan_code_day_finish} style={styles.codePicture} />
          </View>
        </View>
        <ShareBottomBar share={share} />
        <Touchable aria-label="关闭" style={styles.close} onPress={dialog.hide}>
          <Image source={ImageRes.close_circle_d8d8d8} style={styles.closePicture} />
        </Touchable>
      </Sheet>
      {share.gate}
    </>
  );
}

/**
 * The text and the code are placed by fixed distances on a ground picture of 309 by 445. A change
 * to that size needs new positions for both.
 */
const styles = StyleSheet.create({
  sheet: {alignSelf: 'center', width: 309},
  card: {width: 309, height: 445, backgroundColor: 'white', borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden'},
  ground: {position: 'absolute', width: 309, height: 445},
  badge: {alignSelf: 'center', width: 110, height: 26},
  badgeGround: {position: 'absolute', width: 110, height: 26},
  day: {fontSize: 13, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: '#00658F'},
  text: {position: 'absolute', top: 323, left: 48, width: 150, fontSize: 12, lineHeight: 20, color: '#525A69'},
  code: {position: 'absolute', right: 14, bottom: 22, padding: 4, borderRadius: 6, backgroundColor: 'white', boxShadow: '0 2px 8px #1B3A7A22'},
  codePicture: {width: 56, height: 56},
  close: {alignSelf: 'center', marginTop: 20},
  closePicture: {width: 42, height: 42},
});
