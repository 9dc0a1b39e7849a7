import {useRef} from 'react';
import {View, type LayoutChangeEvent} from 'react-native';

import {VideoPlayer, type VideoPlayerRef} from '../../../components/VideoPlayer/VideoPlayerIndex';
import {useAppEvent} from '../../../utils/events';

/** Of all the small players on a page one plays at a time. */
let playing: VideoPlayerRef | null = null;

interface Props {
  url: string;
  cover?: string;
  /** A tap on the picture. */
  onOpen: () => void;
}

/** A film within a page: nothing but a play button, and a tap that opens it large. */
export function SmallVideo({url, cover, onOpen}: Props) {
  const player = useRef<VideoPlayerRef>(null);
  useAppEvent('removeVideo', () => player.current?.pause());
  const onPlay = (isPlaying: boolean) => {
    if (isPlaying && playing !== player.current) playing?.pause();
    playing = isPlaying ? player.current : null;
  };
  const fit = ({nativeEvent: {layout}}: LayoutChangeEvent) => player.current?.updateLayout(layout.width, layout.height, false);
  return (
    <View style={{width: '100%', aspectRatio: 16 / 9}} onLayout={fit}>
      <VideoPlayer
        ref={player}
        videoURL={url}
        videoCover={cover}
        initIsPaused
        canOperation={false}
        showTopControl={false}
        showBottomControl={false}
        mobileNetNeedTip={false}
        onVideoPress={onOpen}
        onTapPlayButton={onPlay}
      />
    </View>
  );
}
