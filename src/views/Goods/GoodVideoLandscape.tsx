import {useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';

import {PageLoading} from '../../components/PageLoading';
import {useRequest} from '../../components/useRequest';
import {VideoPlayer, videoUtils, type VideoPlayerRef} from '../../components/VideoPlayer/VideoPlayerIndex';
import {AppSet} from '../../host/AppSet';
import {courseApi} from '../../services/courseApi';
import {isIOS, isPad} from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {goBack} from '../../utils/navigation';
import {Toast} from '../../utils/Toast';
import {useOnlyVideo} from './media/useOnlyVideo';

/** A film with the phone on its side: a product's own, or a lesson to try. */
export default function GoodVideoLandscape() {
  const {url, courseId = 0, lessonId = 0} = (useRoute().params ?? {}) as {url?: string; courseId?: number; lessonId?: number};
  const lesson = useRequest(() => courseApi.getLessonInfo({courseId, lessonId}), [courseId, lessonId], {
    enabled: !url,
    onError(failure) {
      Toast.showError(failure, 'top');
      goBack();
    },
  });
  const player = useRef<VideoPlayerRef>(null);
  const film = url || lesson.data?.url;
  useOnlyVideo();
  useLandscape();

  return (
    <View style={styles.page} onLayout={(event) => videoUtils.changeLayout(player.current, event)}>
      {film ? (
        <VideoPlayer ref={player} videoURL={film} initIsPaused={false} isLandscape showShareBtn={false} mobileNetNeedTip={false} onTapBackButton={goBack} />
      ) : (
        <PageLoading />
      )}
    </View>
  );
}

/** The phone lies on its side as long as the page is open, however it is left. */
function useLandscape() {
  useEffect(() => {
    if (isIOS()) void AppSet.setAppOrientationState?.(1);
    orientation.lockToLandscape();
    StatusBar.setHidden(true);
    return () => {
      StatusBar.setHidden(false);
      if (isPad) return;
      orientation.lockToPortrait();
      if (isIOS()) void AppSet.setAppOrientationState?.(0);
    };
  }, []);
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: 'black'}});
