/*
 * Shows how many days are left until an exam and turns through several exams by sliding one text
 * out and the next one in. The ticker hook owns the timers and two animated values, and the bar
 * turns those values into opacity and offset. Timers run only in front and with at least two
 * exams; leaving stops them and puts the text back in its resting place.
 */
import {useEffect, useState} from 'react';
import {Animated, Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useInFront} from '../../../hooks/useInFront';
import type {ExamCountdown} from '../../../services/noticeApi';

const picture = require('../img/countdown.png') as number;

/**
 * Keyed by examID and read only on the day of the exam. An id that isn't listed gives an empty
 * name.
 */
const fullNames: Record<number, string> = {2: '初级会计职称', 3: '中级会计职称', 4: '注会延考地区', 5: '管理会计', 6: '税务师', 7: '会计实操'};
/**
 * Inclusive: the tag shows at 15 days left, but not at 16.
 */
const SOON = 15;

// Milliseconds: the first turn, a slide, when the next exam takes the place of the one that goes, and how long it stays.
const FIRST = 3000;
/**
 * Must stay shorter than SHAKE, so that the new text has settled before its tag shakes.
 */
const SLIDE = 450;
/**
 * Slightly shorter than SLIDE: the texts change 50 ms before the outgoing slide would end, when
 * the old one has almost faded.
 */
const CHANGE = 400;
/**
 * Counted from the moment the text starts to come in, so a full turn takes 4300 + 400 = 4700 ms.
 */
const STAY = 4300;
const SHAKE = 1400;
/**
 * The distance that one unit of slide or shake moves the text.
 */
const WAY = 20;

/** The days until the exam; of several exams one after the other. */
export function ExamCountdownBar({exams}: {exams: ExamCountdown[]}) {
  const styles = useStyles();
  const {index, slide, shake} = useTicker(exams);
  // The index can lie beyond a list that has become shorter: index 2 in a list of two falls back
  // to the first exam. An empty list gives undefined and hides the bar.
  const exam = exams[index] ?? exams[0];
  if (!exam) return null;

  const isToday = exam.leftDay === 0;
  // slide runs from -1, left and invisible, over 0, at rest, to 1, right and invisible. At 0.5 the
  // text is half faded and 10 to the right.
  const moved = {
    opacity: slide.interpolate({inputRange: [-1, 0, 1], outputRange: [0, 1, 0]}),
    transform: [{translateX: Animated.multiply(slide, WAY)}],
  };
  // The tag adds shake to slide for its offset but takes its opacity from slide alone, so it
  // doesn't fade while it shakes.
  return (
    <View style={styles.bar}>
      <Image source={picture} style={styles.picture} />
      <Animated.View style={[styles.words, moved]}>
        {isToday ? (
          <Text numberOfLines={1} style={styles.text}>
            <Text style={styles.name}>{`${fullNames[exam.examID] ?? ''} `}</Text>开考啦！
          </Text>
        ) : (
          <Text numberOfLines={1} style={styles.text}>
            {`距离 ${exam.examSimpleName} 考试还有 `}
            <Text style={styles.days}>{exam.leftDay}</Text> 天
          </Text>
        )}
      </Animated.View>
      {exam.leftDay <= SOON && (
        <Animated.View style={[styles.tag, isToday && styles.today, {opacity: moved.opacity, transform: [{translateX: Animated.multiply(Animated.add(slide, shake), WAY)}]}]}>
          <Text style={styles.tagText}>{isToday ? '放松心情加油哦 ~' : '快要考试了哦 ~'}</Text>
        </Animated.View>
      )}
    </View>
  );
}

/** Turns from exam to exam while Home is in front. Another list begins with its first one. */
function useTicker(exams: ExamCountdown[]) {
  const isFocused = useInFront();
  const count = exams.length;
  const [index, setIndex] = useState(0);
  // The initialiser runs once, so the same animated value lasts through every render.
  const [slide] = useState(() => new Animated.Value(0));
  const [shake] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A single exam stays still, and nothing runs while Home is out of sight.
    if (count < 2 || !isFocused) return;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const after = (time: number, act: () => void) => void timers.add(setTimeout(act, time));
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {toValue, duration, useNativeDriver: false});

    const goOut = () => {
      move(slide, 1, SLIDE).start();
      after(CHANGE, comeIn);
    };
    const comeIn = () => {
      // The earlier timers have fired by now, the shake's at 1400 included, so this only forgets
      // their ids and keeps the set from growing.
      timers.clear();
      // Counts on from the latest index, so the effect needn't depend on it and restart at each
      // turn. With three exams, 2 is followed by 0.
      setIndex((shown) => (shown + 1) % count);
      // setValue also stops the outgoing slide, then puts the new text on the left.
      slide.setValue(-1);
      move(slide, 0, SLIDE).start();
      // A jump to the left, then back, half as far, and back again: three steps of 150 ms.
      after(SHAKE, () => {
        shake.setValue(-1);
        Animated.sequence([move(shake, 0, 150), move(shake, -0.5, 150), move(shake, 0, 150)]).start();
      });
      after(STAY, goOut);
    };
    after(FIRST, goOut);
    // Without the reset, leaving in the middle of a slide would keep the text faded and shifted.
    return () => {
      timers.forEach(clearTimeout);
      slide.stopAnimation();
      slide.setValue(0);
      shake.setValue(0);
    };
  }, [count, exams, isFocused, shake, slide]);

  return {index, slide, shake};
}

/**
 * The picture ends at 12 + 44 = 56, so the left padding of 66 leaves 10 before the text. Negative
 * tops let the picture and the tag stick out over the bar, which therefore must not clip its
 * content.
 */
const useStyles = createStyles({
  bar: {
    justifyContent: 'center',
    height: 50,
    marginTop: 6,
    marginBottom: 18,
    marginHorizontal: 15,
    paddingLeft: 66,
    borderRadius: 10,
    backgroundImage: shade('linear-gradient(#FDF3E2, #FFEAD1)', 'linear-gradient(#FDF3E2E5, #FFEAD1E5)'),
  },
  picture: {position: 'absolute', left: 12, top: -2, width: 44, height: 44},
  words: {paddingRight: 12},
  text: {fontSize: 13, lineHeight: 20, fontWeight: '500', color: '#745626'},
  name: {color: shades.accent},
  days: {fontSize: 17, fontWeight: '700'},
  tag: {position: 'absolute', right: 21, top: -8, height: 18, paddingHorizontal: 8, borderRadius: 9, borderBottomLeftRadius: 0, backgroundColor: '#F34F41'},
  today: {backgroundColor: '#37C45A'},
  tagText: {fontSize: 9, lineHeight: 18, color: 'white'},
});
