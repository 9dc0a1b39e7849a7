/*
 * Draws the end of a film from what the page says at that moment: isShowPractice is called during
 * the drawing, and its answer decides both whether the box of questions appears and how the rest
 * is spaced. Going back, replaying and the next film are handed to the callbacks. Starting the
 * questions is done here, since the screen must first leave its full-screen state.
 */
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import ImageRes from '../../image/ImageRes';
import {practisePoint} from '../../navigation/practisePoint';
import {isPad, scaleSize, setSpText} from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {StatusBar} from '../../utils/device/StatusBar';
import {Button} from '../Button';
import {shades} from '../shades';
import Touchable from '../Touchable';
import type {Practice} from './videoList';

const lxt = require('./image/lxt.png') as number;

interface Props {
  title: string;
  isFullScreen: boolean;
  /**
   * Called anew at each drawing, so it should be quick and change nothing.
   */
  isShowPractice: () => Practice;
  onBackAction: () => void;
  againAction: () => void;
  /** Without it there is no next video. */
  nextAction?: () => void;
}

/** Covers the player when a video has ended: its questions, another look, the next video. */
export function VideoEndView({title, isFullScreen, isShowPractice, onBackAction, againAction, nextAction}: Props) {
  const {isShow, data} = isShowPractice();
  // In full screen the buttons stand 30 apart from their sides when the box shares the row, 60
  // when they have it to themselves; in the small player it is 20 either way. The full-screen and
  // small values all pass through scaleSize.
  const gap = isFullScreen ? scaleSize(isShow ? 30 : 60) : scaleSize(20);
  return (
    <View style={styles.cover}>
      <Touchable aria-label="返回" style={styles.top} onPress={onBackAction}>
        <Image source={ImageRes.back} style={styles.back} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Touchable>
      <View style={[styles.body, isFullScreen && (isPad ? styles.fullPad : styles.full), !isShow && !isFullScreen && styles.alone]}>
        {isShow && data && <PracticeBox practice={data} isFullScreen={isFullScreen} />}
        <View style={styles.actions}>
          <Action picture={ImageRes.again} label="重播" isFullScreen={isFullScreen} gap={gap} onPress={againAction} />
          {nextAction && <Action picture={ImageRes.next} label="下一个" isFullScreen={isFullScreen} gap={gap} onPress={nextAction} />}
        </View>
      </View>
    </View>
  );
}

/**
 * Drawn only when isShow is true and there is data, so practice needs no check here. The count is
 * capped at the total: 12 answers to 10 questions read 10/10.
 */
function PracticeBox({practice, isFullScreen}: {practice: NonNullable<Practice['data']>; isFullScreen: boolean}) {
  const {totalQuestionNum, answeredQuestionNum, knowledgeID, subjectID} = practice;
  // The order matters: the status bar returns and the upright position is asked for before
  // practisePoint opens the questions, so that they don't start on a screen that lies on its side.
  const start = () => {
    StatusBar.setHidden(false);
    orientation.lockToPortrait();
    practisePoint(knowledgeID, subjectID, 'StudyPlayer');
  };
  return (
    <View style={[styles.practice, isFullScreen && styles.fullPractice]}>
      <Image source={lxt} style={isFullScreen ? {width: scaleSize(56), height: scaleSize(56)} : {width: 50, height: 50}} />
      <Text style={[styles.count, isFullScreen && {fontSize: setSpText(17)}]}>
        练习题 {Math.min(answeredQuestionNum, totalQuestionNum)}/{totalQuestionNum}
      </Text>
      <Button style={[styles.start, isFullScreen && {width: scaleSize(93), height: scaleSize(36)}]} onPress={start}>
        <Text style={[styles.startText, isFullScreen && {fontSize: setSpText(15)}]}>立即开始</Text>
      </Button>
    </View>
  );
}

/**
 * The gap is applied on both sides of a button, so two neighbours lie twice as far apart as the
 * number says.
 */
interface ActionProps {
  picture: ImageSourcePropType;
  label: string;
  isFullScreen: boolean;
  gap: number;
  onPress: () => void;
}

/**
 * One layout for both sizes: in full screen the label stands under a larger picture, in the small
 * player beside it.
 */
function Action({picture, label, isFullScreen, gap, onPress}: ActionProps) {
  const size = isFullScreen ? scaleSize(55) : 42;
  return (
    <Touchable style={[styles.action, {flexDirection: isFullScreen ? 'column' : 'row', marginHorizontal: gap}]} onPress={onPress}>
      <Image source={picture} style={{width: size, height: size}} />
      <Text style={isFullScreen ? styles.fullLabel : styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * In full screen a phone sets the box and the buttons side by side. fullPad names no
 * flexDirection, so a tablet keeps the default column and stacks them. alone centres the buttons
 * when the small player has no questions to show, where the even spacing of body would have
 * nothing to spread.
 */
const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, backgroundColor: '#000'},
  top: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 44, paddingHorizontal: 15},
  back: {width: scaleSize(23), height: scaleSize(23)},
  title: {flex: 1, fontSize: setSpText(15), fontWeight: '600', color: '#fff'},
  body: {flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 15},
  alone: {justifyContent: 'center', paddingBottom: scaleSize(30)},
  full: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(52),
    paddingBottom: scaleSize(44),
  },
  fullPad: {alignItems: 'center', justifyContent: 'center', gap: scaleSize(44), paddingHorizontal: scaleSize(52), paddingBottom: scaleSize(44)},
  practice: {flexDirection: 'row', alignItems: 'center', height: 81, paddingHorizontal: 15, borderRadius: 6, backgroundColor: '#2E2D2C'},
  fullPractice: {width: scaleSize(343), height: scaleSize(108), paddingHorizontal: scaleSize(18)},
  count: {flex: 1, marginHorizontal: 12, fontSize: 15, color: '#fff'},
  start: {width: 75, height: 29, borderRadius: 19, backgroundColor: shades.accent},
  startText: {fontSize: 12, color: '#fff'},
  actions: {flexDirection: 'row', justifyContent: 'center'},
  action: {alignItems: 'center'},
  label: {marginLeft: 8, fontSize: 13, color: '#fff'},
  fullLabel: {marginTop: scaleSize(12), fontSize: setSpText(15), color: '#fff'},
});
