import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useApp, useAppDispatch} from '../hooks/useApp';
import {HiddenScreen} from '../hooks/useInFront';
import {AppReading} from './AppReading';
import {ScreenBoundary, Stand} from './ScreenBoundary';

/**
 * A screen belongs to the student who opened it. For another one it is built anew; who renews an expired sign-in finds
 * it as he left it. Until the school has said who has signed in, nobody reads or sends what stands in it.
 */
export function StudentScreen({children}: {children: ReactNode}) {
  const dispatch = useAppDispatch();
  const uid = useApp((app) => app.user.uid);
  const isSignedIn = useApp((app) => app.login);
  const [{owner, turn}, setTurn] = useState({owner: uid, turn: 0});
  if (uid && uid !== owner) setTurn({owner: uid, turn: owner ? turn + 1 : turn});
  const isUnknown = isSignedIn && !uid && Boolean(owner);
  return (
    <>
      <View key={turn} style={isUnknown ? styles.hidden : styles.screen}>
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
