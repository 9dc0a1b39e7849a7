import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** Calls back each time the student returns to the screen: on a focus that follows a blur. */
export function useReturn(onReturn: () => unknown) {
  const navigation = useNavigation();
  const handler = useEffectEvent(onReturn);
  useEffect(() => {
    let hasLeft = false;
    const stopBlur = navigation.addListener('blur', () => {
      hasLeft = true;
    });
    const stopFocus = navigation.addListener('focus', () => {
      if (hasLeft) handler();
      hasLeft = false;
    });
    return () => {
      stopBlur();
      stopFocus();
    };
  }, [navigation]);
}
