/*
 * Shows a product's film or its pictures on a black page, one of the two at a time, below a bar
 * with tabs and a close button. The route's parameters settle which tabs exist, which one opens
 * and which picture comes first. The chosen tab decides which page is mounted, so a change of tab
 * discards the state of the page it leaves. Among the pictures one flag goes round: a zoom gesture
 * ends, its scale is read, and the result returns to both the pager and the zoom.
 */
import {useRef, useState, type ReactNode} from 'react';
import {Image, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ResumableZoom, type ResumableZoomRefType} from 'react-native-zoom-toolkit';

import Icon from '../../components/Icon';
import {Pager} from '../../components/Pager/Pager';
import Touchable from '../../components/Touchable';
import {VideoPlayer, videoUtils, type VideoPlayerRef} from '../../components/VideoPlayer/VideoPlayerIndex';
import {useParams} from '../../hooks/useParams';
import {goBack} from '../../navigation';
import {paddingTop} from '../../utils/device/statusBarRoom';
import {useOnlyVideo} from './media/useOnlyVideo';

/** A product's film and pictures over the whole screen. */
export default function GoodsImageAndVideo() {
  const {videoUrl, imageArr = [], imageIndex = 0} = useParams<'GoodsImageAndVideo'>();
  // The titles are state values, keys and labels at once, so a text changed here must change in
  // the comparisons below too.
  const tabs = videoUrl ? ['视频', '图片'] : ['图片'];
  // An imageIndex of -1 stands for the film: with a videoUrl it opens 视频, while 2 opens the third
  // picture. Without a videoUrl, -1 falls to the pictures and is raised to 0 there.
  const [tab, setTab] = useState(videoUrl && imageIndex === -1 ? '视频' : '图片');
  /** A film may lie on its side in an upright window. */
  const [isWide, setWide] = useState(false);
  useOnlyVideo(Boolean(videoUrl));
  // Only a film in a window wider than high hides the bar: 800 by 400 does, 400 by 400 doesn't.
  return (
    <View style={styles.page} onLayout={({nativeEvent: {layout}}) => setWide(layout.width > layout.height)}>
      {(!isWide || tab === '图片') && (
        <View style={styles.bar}>
          <Touchable aria-label="关闭" style={styles.close} onPress={goBack}>
            <Icon type="Ionicons" name="close-circle" style={styles.closeIcon} />
          </Touchable>
          <View role="tablist" style={styles.tabs}>
            {tabs.map((title) => (
              <Touchable key={title} role="tab" aria-selected={title === tab} style={styles.tab} onPress={() => setTab(title)}>
                <Text style={[styles.title, title === tab && styles.active]}>{title}</Text>
                <View style={[styles.line, title === tab && styles.shown]} />
              </Touchable>
            ))}
          </View>
        </View>
      )}
      {tab === '视频' && videoUrl ? <GoodVideoPage url={videoUrl} /> : <GoodImagePage imageArray={imageArr} initPage={Math.max(Number(imageIndex) || 0, 0)} />}
    </View>
  );
}

/**
 * Each layout of the surrounding view is handed to the player through the ref, so it learns of a
 * new size when the window turns.
 */
function GoodVideoPage({url}: {url: string}) {
  const player = useRef<VideoPlayerRef>(null);
  return (
    <View style={styles.film} onLayout={(event) => videoUtils.changeLayout(player.current, event)}>
      <VideoPlayer ref={player} videoURL={url} showTopControl={false} showShareBtn={false} isNextActionDismiss mobileNetNeedTip={false} />
    </View>
  );
}

function GoodImagePage({imageArray, initPage}: {imageArray: readonly string[]; initPage: number}) {
  const {bottom} = useSafeAreaInsets();
  const {width, height} = useWindowDimensions();
  // Keeps the first page within the list: 9 of 3 pictures becomes 2, and an empty list gives 0. It
  // is read at mounting only, so coming back from the film begins at initPage again.
  const [page, setPage] = useState(Math.min(initPage, Math.max(imageArray.length - 1, 0)));
  // One flag serves the zooms of all pages, and it also tells the pager to keep still.
  const [isEnlarged, setEnlarged] = useState(false);
  return (
    <View style={styles.film}>
      <Pager
        count={imageArray.length}
        index={page}
        onChange={setPage}
        isStill={isEnlarged}
        renderPage={(index) => (
          <View style={styles.picture}>
            <Zoom isEnlarged={isEnlarged} onChange={setEnlarged}>
              <Image source={{uri: imageArray[index]}} aria-label={`图片${index + 1}`} resizeMode="contain" style={{width, height: 0.8 * height}} />
            </Zoom>
          </View>
        )}
      />
      {imageArray.length > 0 && <Text style={[styles.counter, {bottom: 40 + bottom}]}>{`${page + 1}/${imageArray.length}`}</Text>}
    </View>
  );
}

interface ZoomProps {
  isEnlarged: boolean;
  onChange: (isEnlarged: boolean) => void;
  children: ReactNode;
}

/** One finger moves a picture only while that is enlarged: else it turns the page. */
function Zoom({isEnlarged, onChange, children}: ZoomProps) {
  // Read when a gesture ends; with no zoom mounted the scale counts as 1, which is not enlarged.
  const zoom = useRef<ResumableZoomRefType>(null);
  // The last step of its animation may still lie ahead.
  const tell = () => onChange((zoom.current?.getState().scale ?? 1) > 1.01);
  return (
    <ResumableZoom ref={zoom} maxScale={4} panMode="clamp" panEnabled={isEnlarged} onGestureEnd={tell}>
      {children}
    </ResumableZoom>
  );
}

/**
 * The close button is out of the row's flow, so the tabs stay centred in the full width.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: 'black'},
  bar: {flexDirection: 'row', justifyContent: 'center', paddingTop, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#333'},
  close: {position: 'absolute', left: 0, bottom: 0, alignItems: 'center', justifyContent: 'center', width: 50, height: 50},
  closeIcon: {fontSize: 26, color: '#D1D1D1'},
  tabs: {flexDirection: 'row'},
  tab: {alignItems: 'center', justifyContent: 'center', width: 80, height: 50},
  title: {fontSize: 15, color: '#909090'},
  active: {fontWeight: '600', color: 'white'},
  line: {position: 'absolute', bottom: 4, width: 40, height: 3, borderRadius: 2},
  shown: {backgroundColor: 'white'},
  film: {flex: 1, justifyContent: 'center'},
  picture: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  counter: {position: 'absolute', right: 20, fontSize: 15, color: 'white'},
});
