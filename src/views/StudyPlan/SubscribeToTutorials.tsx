import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';

import {Page} from '../../components/Page';
import {emit} from '../../utils/events';
import {appConfig} from '../../utils/request/appConfig';

/** A short film on how to subscribe to the plan's reminders. It begins again by itself. */
export default function SubscribeToTutorials() {
  const film = useVideoPlayer(appConfig.REMINDER_FILM_URL, (player) => {
    player.loop = true;
    player.play();
  });
  useEffect(() => {
    emit('removeVideo', true);
    return () => emit('removeVideo', false);
  }, []);
  return (
    <Page isFixed title="订阅教程">
      {/* The browser's view names the same player by a type of its own. */}
      <VideoView player={film as never} nativeControls contentFit="contain" style={styles.film} />
    </Page>
  );
}

const styles = StyleSheet.create({film: {width: '100%', height: '90%'}});
