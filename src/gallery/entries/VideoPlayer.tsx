/*
 * Shows the player in several set-ups, and the rate, network and end views on their own. The first
 * player takes everything as props; the captioned and the fullscreen one are also driven through
 * their refs, in an effect after mounting. The callbacks given to the views do nothing.
 */
import {useEffect, useRef} from 'react';
import {ScrollView} from 'react-native';

import {MobileNetTip} from '../../components/VideoPlayer/MobileNetTip';
import {rateList} from '../../components/VideoPlayer/playerState';
import {RateChooser} from '../../components/VideoPlayer/RateChooser';
import {VideoEndView} from '../../components/VideoPlayer/VideoEndView';
import {VideoPlayer, type VideoPlayerRef} from '../../components/VideoPlayer/VideoPlayerIndex';
import {appConfig} from '../../utils/request/appConfig';
import {State} from '../State';

/** The school serves it. */
const lesson = `${appConfig.BASE_URL}/static/video/lesson`;
const inline = {height: 211};
/**
 * Goes to `updateLayout`, not into a style; the horizontal scroll view lets a narrower window
 * reach the full 812.
 */
const wide = {width: 812, height: 375};
const nothing = () => undefined;
/**
 * Both qualities are the same film; the query makes the two addresses differ, so no second file is
 * needed.
 */
const definition = [{src: `${lesson}.mp4`, label: '高清'}, {src: `${lesson}.mp4?low`, label: '标清'}];
/**
 * Used twice: as the practice data of the end view, with 4 of 10 answered, and spread beside the
 * `id` that `activeID` names.
 */
const data = {totalQuestionNum: 10, answeredQuestionNum: 4, knowledgeID: 1, subjectID: 1};

export default function VideoPlayerEntry() {
  const captioned = useRef<VideoPlayerRef>(null);
  const full = useRef<VideoPlayerRef>(null);
  // React sets refs before it runs effects, so both players are there. The empty list keeps later
  // renders from loading the video again.
  useEffect(() => {
    // This player has no props, so address, title and captions all come in by this call; the pause
    // has to follow it to fall on this video.
    captioned.current?.updateVideo(`${lesson}.mp4`, 25, '会计等式', `${lesson}.vtt`);
    captioned.current?.pause();
    full.current?.updateLayout(wide.width, wide.height, true);
  }, []);
  return (
    <>
      <State name="封面" style={inline}>
        <VideoPlayer videoURL={`${lesson}.mp4`} videoCover={`${lesson}.jpg`} videoTitle="会计等式" />
      </State>
      <State name="字幕，从上次的位置继续" style={inline}>
        <VideoPlayer ref={captioned} />
      </State>
      <State name="倍速" style={[inline, {backgroundColor: '#445566'}]}>
        <RateChooser rateList={rateList} curRate={1} isFullScreen={false} style={{width: 180}} onItemSelected={nothing} onCloseWindow={nothing} />
      </State>
      <State name="移动网络" style={inline}>
        <MobileNetTip style={inline} onTapNO={nothing} onTapYES={nothing} />
      </State>
      <State name="播放结束，有练习题" style={inline}>
        <VideoEndView
          title="会计等式"
          isFullScreen={false}
          isShowPractice={() => ({isShow: true, data})}
          onBackAction={nothing}
          againAction={nothing}
          nextAction={nothing}
        />
      </State>
      <State name="全屏：清晰度、评价、练习题">
        <ScrollView horizontal>
          <VideoPlayer
            ref={full}
            videoURL={`${lesson}.mp4`}
            videoTitle="会计等式"
            showEvaluation
            definition={definition}
            switchVideoList={{activeID: 1, videoList: [{id: 1, ...data}]}}
            onTapNextButton={nothing}
            onTabShareButton={nothing}
          />
        </ScrollView>
      </State>
    </>
  );
}
