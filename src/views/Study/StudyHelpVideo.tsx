/*
 * Plays one help film, found by the videoId of the route; LoadState fills the screen until there
 * is an address to play.
 */
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {shades} from '../../components/shades';
import {usePlayerBox, VideoPlayer} from '../../components/VideoPlayer/VideoPlayerIndex';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goBack} from '../../navigation';
import {videoInfoApi} from '../../services/videoInfoApi';
import {marginTop} from '../../utils/device/statusBarRoom';
import {Toast} from '../../utils/Toast';

/** A tutorial of the help centre. */
export default function StudyHelpVideo() {
  const styles = useStyles();
  const {videoId = 0} = useParams<'StudyHelpVideo'>();
  const film = useRequest(() => videoInfoApi.getVideoInfo({id: videoId}), [videoId], {
    onError: (failure) => Toast.showError(failure, 'top', 'warning'),
  });
  // Called before the early return, since hooks must run on each render.
  const {player, isFullScreen, onLayout} = usePlayerBox();
  // An answer without a playURL stays here as well, so the player below gets a filled address.
  if (!film.data?.playURL) return <LoadState {...film} title="帮助视频" />;

  // The room for the status bar is dropped in full screen. onLayout sits on the inner box, which
  // measures the player's own space without that padding.
  return (
    <View style={[styles.page, !isFullScreen && {paddingTop: marginTop}]}>
      <View style={styles.box} onLayout={onLayout}>
        <VideoPlayer ref={player} videoURL={film.data.playURL} videoTitle="新手上路" onTapBackButton={goBack} />
      </View>
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  box: {flex: 1},
});
