import {useRoute} from '@react-navigation/native';
import {useEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useApp, useAppDispatch} from '../hooks/useApp';
import {HiddenScreen} from '../hooks/useInFront';
import {closeScreen} from '../navigation/closeScreen';
import {AppReading} from './AppReading';
import {ScreenBoundary, Stand} from './ScreenBoundary';

// A screen belongs to the student who opened it. Who renews an expired sign-in finds it as he left it.

/** Whose a screen is. A visitor's becomes that of whoever signs in first; `turn` counts those after him. */
function useOwner(opener = '') {
  const uid = useApp((app) => app.user.uid);
  // It stands for its student until the school has said who he is.
  const signIn = useApp(({signIns}) => (signIns ? `sign-in ${signIns}` : ''));
  const isSignedIn = useApp((app) => app.login);
  const present = uid || (isSignedIn ? signIn : '');
  const [{owner, turn}, setOwner] = useState({owner: present || opener, turn: 0});
  const isOwn = owner === '' || owner === signIn || owner === uid;
  if (isOwn && present && present !== owner) setOwner({owner: present, turn});
  return {
    owner,
    turn,
    /** Another student has signed in. */
    isAnothers: !isOwn && uid !== '',
    /** Somebody has signed in, and the school has not said yet whether he is the owner. */
    isUnknown: !isOwn && uid === '' && isSignedIn,
    giveAway: () => setOwner({owner: uid, turn: turn + 1}),
  };
}

/** A tab is built anew for another student. */
export function StudentTab({children}: {children: ReactNode}) {
  const {turn, isAnothers, isUnknown, giveAway} = useOwner();
  if (isAnothers) giveAway();
  return (
    <OwnScreen key={turn} isUnknown={isUnknown}>
      {children}
    </OwnScreen>
  );
}

/** Of the open pages, by route. */
const owners = new Map<string, string>();

/**
 * A page above the tabs closes for another student, with all that it was handed. One that a visitor has opened was
 * handed nothing of anybody: it is built anew, like a tab.
 */
export function StudentPage({children}: {children: ReactNode}) {
  const {key, params} = useRoute();
  // What opens above a student's pages after his sign-in has expired was handed something by them.
  const {owner, turn, isAnothers, isUnknown, giveAway} = useOwner([...owners.values()].find(Boolean));
  // The school may take long to confirm a sign-in, and what it tells meanwhile is the student's already.
  const isSignedIn = useApp((app) => app.login);
  const isByStudent = isSignedIn || owner !== '';
  // An open page can get other params from its student.
  const [handed, setHanded] = useState({params, isByStudent});
  if (params !== handed.params) setHanded({params, isByStudent});
  const isToClose = isAnothers && handed.isByStudent;
  if (isAnothers && !isToClose) giveAway();

  useEffect(() => {
    owners.set(key, owner);
    return () => void owners.delete(key);
  }, [key, owner]);
  useEffect(() => {
    if (isToClose) closeScreen(key);
  }, [isToClose, key]);
  return isToClose ? null : (
    <OwnScreen key={turn} isUnknown={isUnknown}>
      {children}
    </OwnScreen>
  );
}

/** Until the school has said who has signed in, nobody reads or sends what stands in a student's screen. */
function OwnScreen({isUnknown, children}: {isUnknown: boolean; children: ReactNode}) {
  const dispatch = useAppDispatch();
  return (
    <>
      <View style={isUnknown ? styles.hidden : styles.screen}>
        <HiddenScreen value={isUnknown}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </HiddenScreen>
      </View>
      {isUnknown && (
        <Stand>
          <AppReading ask={() => void dispatch({type: 'app/fetchUserInfo'})} />
        </Stand>
      )}
    </>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}, hidden: {display: 'none'}});
