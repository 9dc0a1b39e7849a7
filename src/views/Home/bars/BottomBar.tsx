/*
 * Picks one of two bars by the sign-in state. A visitor gets a tip that leads to the login; a
 * student gets a bar that names the last thing studied and continues it on a tap. The study record
 * is requested once the student's id is known and can be read again when Home gets the focus.
 * Closing is remembered in the bar's own state, which the key ties to the student.
 */
import {useState} from 'react';
import {ActivityIndicator, Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useUnlessRefused} from '../../../hooks/useFailure';
import {useOnePress} from '../../../hooks/useOnePress';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {goLogin} from '../../../navigation/signInGate';
import {studyRecordApi} from '../../../services/studyRecordApi';
import {studyType} from '../../../services/studyType';
import {handleContinueLearn} from '../../../shared/study/handleContinueLearn';
import {useHomeFocus} from '../useHomeFocus';

/** Over the foot of Home: a student goes on with what was left, a visitor is offered the sign-in. */
export function BottomBar({isCollapsed}: {isCollapsed: boolean}) {
  const isSignedIn = useApp((app) => app.login);
  const uid = useApp((app) => app.user.uid);
  if (!isSignedIn) return <LoginTip />;
  // What he did last comes once it is known who he is, and another student begins with a bar of his own.
  return uid ? <ContinueLearn key={uid} uid={uid} isCollapsed={isCollapsed} /> : null;
}

/**
 * Typed as unknown so that `includes` takes whatever type the record's `studyType` has.
 */
const lessons: unknown[] = [studyType.LiveLesson, studyType.VideoLesson];

function ContinueLearn({uid, isCollapsed}: {uid: string; isCollapsed: boolean}) {
  const styles = useStyles();
  // Who closes the bar doesn't want it: until the next start it stays away, and the school is not asked any more.
  const [isClosed, setClosed] = useState(false);
  const read = useRequest(() => studyRecordApi.continueLearning(), [], {quiet: true, enabled: !isClosed});
  // What was studied last changes while the student is on other screens, so the first answer would
  // soon be out of date.
  useHomeFocus(read.reload);
  const last = useUnlessRefused(read);
  // Stands before the early return because React needs the same hooks in the same order on each
  // draw. `last` may still be undefined here, but then there is no bar to press.
  const learn = useOnePress(() => handleContinueLearn(last, uid));
  // Collapsing only hides the bar: the component stays mounted with its record and comes back at
  // once when `isCollapsed` turns false. Closing, in contrast, has no way back within this
  // component.
  if (isClosed || isCollapsed || !last?.haveStudyRecord) return null;

  // A live or video lesson is "学习", as in "继续学习: …"; every other type counts as practice, "练习".
  const verb = lessons.includes(last.studyType) ? '学习' : '练习';
  return (
    <View style={[styles.bar, styles.learn]}>
      <Touchable aria-busy={learn.isBusy} style={styles.way} onPress={learn.press}>
        <Text numberOfLines={1} style={styles.resource}>{`继续${verb}: ${last.resourceName ?? ''}`}</Text>
        {learn.isBusy ? <ActivityIndicator size="small" color="#692F0F" /> : <Image source={ImageRes.arrow_right2} style={styles.arrow} />}
      </Touchable>
      <Touchable aria-label="关闭" style={styles.close} onPress={() => setClosed(true)}>
        <Image source={ImageRes.close_circle} style={styles.closeIcon} />
      </Touchable>
    </View>
  );
}

/**
 * Unlike the student's bar, the tip has no close button and takes no notice of `isCollapsed`.
 */
function LoginTip() {
  const styles = useStyles();
  return (
    <View style={[styles.bar, styles.tip]}>
      <Text style={styles.tipText}>登录解锁更多学习功能</Text>
      <Touchable style={styles.signIn} onPress={() => void goLogin()}>
        <Text style={styles.signInText}>立即登录</Text>
      </Touchable>
    </View>
  );
}

/**
 * `learn` and `tip` stand after `bar` in the style arrays and override it. `bar` floats 15 from
 * the sides and 12 above the foot; `learn` sets these distances to 0 and the height from 44 to 48,
 * so it sits on the edge with only its upper corners round.
 */
const useStyles = createStyles({
  bar: {position: 'absolute', right: 15, bottom: 12, left: 15, flexDirection: 'row', alignItems: 'center', height: 44, borderRadius: 10},
  learn: {right: 0, bottom: 0, left: 0, height: 48, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, backgroundImage: 'linear-gradient(90deg, #FFE9CF, #FFD9A8)', boxShadow: '0 -2px 12px #0000001F'},
  way: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%', paddingLeft: 14},
  resource: {flexShrink: 1, fontSize: 13, fontWeight: '500', color: '#692F0F'},
  arrow: {width: 10, height: 10, tintColor: '#692F0F'},
  close: {alignItems: 'center', justifyContent: 'center', width: 44, height: '100%'},
  closeIcon: {width: 18, height: 18, tintColor: '#692F0F'},
  tip: {justifyContent: 'space-between', paddingHorizontal: 14, borderWidth: 1, borderColor: shade('transparent', '#5A5A5A99'), backgroundColor: shade('#000000CC', '#000000E6')},
  tipText: {fontSize: 13, fontWeight: '500', color: shades.onBand},
  signIn: {justifyContent: 'center', height: 28, paddingHorizontal: 12, borderWidth: 1, borderRadius: 14, borderColor: shade('#FFFFFFB3', '#8A8A8A')},
  signInText: {fontSize: 12, color: shades.onBand},
});
