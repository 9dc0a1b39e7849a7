/*
 * Plays one film across a phone turned on its side. The film's address comes with the page's
 * parameters or is asked for by course and lesson; until it is known, a header and a loading sign
 * stand in the player's place. Focus turns the screen and hides the status bar, and losing focus
 * undoes it.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import NormalHeader from '../../components/NormalHeader';
import {PageLoading} from '../../components/PageLoading';
import {usePlayerBox, VideoPlayer} from '../../components/VideoPlayer/VideoPlayerIndex';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {AppSet} from '../../host/AppSet';
import {courseApi} from '../../services/courseApi';
import {isIOS, isPad} from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {StatusBar} from '../../utils/device/StatusBar';
import {Toast} from '../../utils/Toast';
import {useOnlyVideo} from './media/useOnlyVideo';

/** A film with the phone on its side: a product's own, or a lesson to try. */
export default function GoodVideoLandscape() {
  const {url, courseId = 0, lessonId = 0} = useParams<'GoodVideoLandscape'>();
  // Another page may have opened above meanwhile: this one goes, not that.
  const {goBack} = useNavigation();
  // With an address in the parameters nothing is asked for. When a request fails there is nothing
  // to play, so the page tells why and leaves.
  const lesson = useRequest(() => filmOf(courseId, lessonId), [courseId, lessonId], {
    enabled: !url,
    onError(failure) {
      Toast.showError(failure, 'top');
      goBack();
    },
  });
  const film = url || lesson.data;
  const {player, onLayout} = usePlayerBox(Boolean(film));
  useOnlyVideo();
  // The effect is a function outside the component, so it is the same at each render. One written
  // in place would undo and redo the turning with every render.
  useFocusEffect(lieOnSide);

  return (
    <View style={styles.page} onLayout={onLayout}>
      {film ? (
        <VideoPlayer ref={player} videoURL={film} initIsPaused={false} isLandscape showShareBtn={false} mobileNetNeedTip={false} onTapBackButton={goBack} />
      ) : (
        <>
          <NormalHeader title="试听课程" bgColor="black" arrowColor="white" needDark={false} />
          <PageLoading />
        </>
      )}
    </View>
  );
}

/**
 * A lesson without an address is thrown like a failed request, so that it too ends in onError and
 * the page doesn't wait for a film that won't come.
 */
async function filmOf(courseId: number | string, lessonId: number | string): Promise<string> {
  const lesson = await courseApi.getLessonInfo({courseId, lessonId});
  if (!lesson?.url) throw {msg: '该课程暂时不能试听'};
  return lesson.url;
}

/** The phone lies on its side while the page shows, however it is left. */
function lieOnSide() {
  if (isIOS()) void AppSet.setAppOrientationState?.(1);
  orientation.lockToLandscape();
  StatusBar.setHidden(true);
  return () => {
    StatusBar.setHidden(false);
    // On a pad the lock is released and not exchanged for a portrait one.
    if (isPad) return orientation.release();
    orientation.lockToPortrait();
    if (isIOS()) void AppSet.setAppOrientationState?.(0);
  };
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: 'black'}});
