import {useRoute} from '@react-navigation/native';
import {useEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useApp, useAppDispatch} from '../hooks/useApp';
import {HiddenScreen} from '../hooks/useInFront';
import {closeScreen} from '../navigation/closeScreen';
import {AppReading} from './AppReading';
import {ScreenBoundary, Stand} from './ScreenBoundary';

// A screen belongs to the student who opened it. Another one finds nothing there of what he has typed or read; he himself
// finds it as he left it, also after he had to renew an expired sign-in.

/**
 * Whose a screen is: a student's uid, or his sign-in until the school has said who he is; "" while it is a visitor's,
 * which goes to whoever signs in first. `turn` counts the students who have taken the screen over from another one.
 */
function useOwner(opener = '') {
  const uid = useApp((app) => app.user.uid);
  const signIn = useApp(({signIns}) => (signIns ? `sign-in ${signIns}` : ''));
  const isSignedIn = useApp((app) => app.login);
  const present = uid || (isSignedIn ? signIn : '');
  const [{owner, turn}, setOwner] = useState({owner: present || opener, turn: 0});
  const isOwn = owner === '' || owner === signIn || owner === uid;
  if (isOwn && present && present !== owner) setOwner({owner: present, turn});
  return {
    owner,
    turn,
    /** A student uses it. Right after the start the school has still to confirm his sign-in, and `owner` is "" until then. */
    isByStudent: isSignedIn || owner !== '',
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

/** Who owns each open page, by its route's key. */
const owners = new Map<string, string>();

/**
 * A page above the tabs closes for another student, for its params may hold something of the first. The params of a page
 * that a visitor has opened don't: it is built anew, like a tab.
 */
export function StudentPage({children}: {children: ReactNode}) {
  const {key, params} = useRoute();
  // When a sign-in expires, its student's pages stay open. Whatever opens above them until somebody signs in is his as well,
  // for they may have handed it something of his in its params.
  const {owner, turn, isByStudent, isAnothers, isUnknown, giveAway} = useOwner([...owners.values()].find(Boolean));
  // An open page can get other params later: a visitor's page also from a student.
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
