import {useRoute} from '@react-navigation/native';
import {useEffect, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useApp, useAppDispatch} from '../hooks/useApp';
import {HiddenScreen} from '../hooks/useInFront';
import {closeScreen} from '../navigation/closeScreen';
import {AppReading} from './AppReading';
import {ScreenBoundary, Stand} from './ScreenBoundary';

// A screen belongs to the student who opened it. Who renews an expired sign-in finds it as he left it.

/** A tab is built anew for another student. */
export function StudentTab({children}: {children: ReactNode}) {
  const uid = useApp((app) => app.user.uid);
  const [{owner, turn}, setTurn] = useState({owner: uid, turn: 0});
  if (uid && uid !== owner) setTurn({owner: uid, turn: owner ? turn + 1 : turn});
  return (
    <OwnScreen key={turn} owner={owner}>
      {children}
    </OwnScreen>
  );
}

/** Of the open pages, by route. */
const owners = new Map<string, string>();

/** A page above the tabs closes for another student, with all that it was handed. Who has only now signed in keeps his. */
export function StudentPage({children}: {children: ReactNode}) {
  const uid = useApp((app) => app.user.uid);
  const isSignedIn = useApp((app) => app.login);
  const {key} = useRoute();
  // What opens above a student's pages after his sign-in has expired was handed something by them.
  const [owner, setOwner] = useState(() => uid || (isSignedIn ? '' : ([...owners.values()].find(Boolean) ?? '')));
  if (uid && !owner) setOwner(uid);
  const isAnothers = uid !== '' && owner !== '' && uid !== owner;

  useEffect(() => {
    owners.set(key, owner);
    return () => void owners.delete(key);
  }, [key, owner]);
  useEffect(() => {
    if (isAnothers) closeScreen(key);
  }, [isAnothers, key]);
  return isAnothers ? null : <OwnScreen owner={owner}>{children}</OwnScreen>;
}

/** Until the school has said who has signed in, nobody reads or sends what stands in a student's screen. */
function OwnScreen({owner, children}: {owner: string; children: ReactNode}) {
  const dispatch = useAppDispatch();
  const isUnknown = useApp(({login, user}) => login && !user.uid) && owner !== '';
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
