/*
 * Keeps the tick for the terms and shows a tip for a while when a sign-in is tried without it. The
 * hook owns the state, and the screen that calls it passes the result to `Agreement` for drawing
 * and uses `isAgreed` before it sends something. Asking without the tick sets a time, which shows
 * the tip and starts a timer; the timer or a toggle sets it back to zero.
 */
import {useEffect, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {ArticleLink} from './ArticleLink';

const checked = require('../image/checked.png') as number;
const TIP_TIME = 5000;

/** The tick for the school's terms. `isAgreed` says whether it stands, and asks for it when it doesn't. */
export function useAgreement() {
  const [agreeAgreement, setAgreeAgreement] = useState(false);
  // The time of the last asking, with 0 for no tip. A boolean wouldn't change on a second asking;
  // a new time runs the effect again, which clears the old timer. Asked at 0 s and again at 3 s,
  // the tip goes at 8 s and not at 5 s.
  const [askedAt, setAskedAt] = useState(0);

  useEffect(() => {
    if (!askedAt) return;
    const timer = setTimeout(() => setAskedAt(0), TIP_TIME);
    return () => clearTimeout(timer);
  }, [askedAt]);

  // Not a plain getter: without the tick it sets state, so it belongs in a press handler and not
  // in a render. It returns the tick as of the render it was made in.
  const isAgreed = () => {
    if (!agreeAgreement) setAskedAt(Date.now());
    return agreeAgreement;
  };
  const toggle = () => {
    setAgreeAgreement(!agreeAgreement);
    // Hides the tip at once on a press of the box; the effect's cleanup then drops the timer that
    // is still running.
    setAskedAt(0);
  };
  return {agreeAgreement, showTips: askedAt > 0, isAgreed, toggle};
}

/**
 * Derived from the hook, so the props of `Agreement` follow whatever it returns and its result can
 * be spread onto the component.
 */
export type AgreementTick = ReturnType<typeof useAgreement>;

export function Agreement({agreeAgreement, showTips, toggle}: AgreementTick) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View>
        {showTips && (
          <View style={styles.tip}>
            <Text role="alert" style={styles.tipText}>
              请先勾选同意协议
            </Text>
            <View style={styles.tipPoint} />
          </View>
        )}
        <Touchable
          role="checkbox"
          aria-checked={agreeAgreement}
          aria-label="同意用户服务条款和隐私政策"
          activeOpacity={0.6}
          hitSlop={20}
          style={styles.tick}
          onPress={toggle}
        >
          {agreeAgreement ? <Image source={checked} style={styles.checked} /> : <View style={styles.square} />}
          <Text style={styles.text}>同意</Text>
        </Touchable>
      </View>
      <ArticleLink title="《Pelimor用户服务条款》" path="/i/article/12" />
      <Text style={styles.text}>及</Text>
      <ArticleLink title="《隐私政策》" path="/i/article/500" />
    </View>
  );
}

/**
 * Both states of the box take the same room, so the text doesn't move on a toggle: 2.5 + 15 + 6.5
 * for the square is 24, as is 20 + 4 for the image. In height 2.5 + 15 + 2.5 makes 20 as well. The
 * tip is positioned absolutely with `bottom: '100%'`, so it floats above the box without shifting
 * the row, and its point is a small square turned by 45 degrees that sticks out below.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  tick: {flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 10},
  checked: {width: 20, height: 20, marginRight: 4},
  square: {
    width: 15,
    height: 15,
    margin: 2.5,
    marginRight: 6.5,
    borderWidth: 1.5,
    borderRadius: 2,
    borderColor: shade('#B4BBC8', '#8A8A8A'),
  },
  text: {fontSize: 12, lineHeight: 20, color: shades.quietText},
  tip: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    justifyContent: 'center',
    width: 115,
    height: 29,
    borderRadius: 6,
    backgroundColor: shades.accent,
  },
  tipText: {fontSize: 12, color: 'white', textAlign: 'center'},
  tipPoint: {
    position: 'absolute',
    bottom: -3,
    left: 15,
    width: 8,
    height: 8,
    backgroundColor: shades.accent,
    transform: [{rotate: '45deg'}],
  },
});
