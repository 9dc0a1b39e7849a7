import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import NormalHeader from '../../components/NormalHeader';
import {useParams} from '../../hooks/useParams';
import {useReturn} from '../../hooks/useReturn';
import {useStatusBar} from '../../hooks/useStatusBar';
import {LiveShow} from '../../host/LiveShow';
import ImageRes from '../../image/ImageRes';
import {tellWhenClosed} from '../../navigation/backInApp';
import {Toast} from '../../utils/Toast';

const PAUSE = 3000;
/** The make of the other rooms. */
const BAIJIAYUN = '2';

/** The last moment before a room: the phone opens it, and who leaves it is back where he came from. */
export default function LiveWelcome() {
  const room = useParams<'LiveWelcome'>();
  const navigation = useNavigation();
  useStatusBar('light-content');

  const goLive = useEffectEvent(async () => {
    // He has followed a notice meanwhile.
    if (!navigation.isFocused()) return;
    const operation = String(room.livePlatform) === BAIJIAYUN ? 'LivebaijiayunShow' : 'LiveCCShow';
    try {
      if (!LiveShow[operation]) throw new Error();
      const visit = LiveShow[operation](room);
      tellWhenClosed(visit);
      await visit;
    } catch (reason) {
      Toast.show({text: (reason as Error).message || '直播间打开失败，请稍后再试'});
    }
    if (navigation.isFocused()) navigation.goBack();
  });
  // Whoever has left it, for the room or for a notice, comes back to where he entered.
  useReturn(navigation.goBack);
  useEffect(() => {
    const timer = setTimeout(() => void goLive(), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.page}>
      {/* Not every host tells that the student has left the room: then this is his way on. */}
      <NormalHeader bgColor="transparent" arrowColor="white" needDark={false} />
      <View style={styles.body}>
        <Image source={ImageRes.liveLogo} style={styles.logo} resizeMode="contain" />
        <Text style={styles.title}>{room.Title}</Text>
        <Text style={styles.note}>即将进入</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#14244D'},
  body: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24},
  logo: {width: 250, height: 90},
  title: {fontSize: 17, lineHeight: 26, textAlign: 'center', color: 'white'},
  note: {paddingHorizontal: 24, borderWidth: 1, borderColor: 'white', borderRadius: 4, fontSize: 15, lineHeight: 38, color: 'white'},
});
