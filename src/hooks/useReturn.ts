import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent} from 'react';

interface Options {
  /** Another screen than the one that holds the component. */
  navigation?: Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>;
  onLeave?: () => unknown;
}

/**
 * Calls back each time the student returns to the screen: on a focus that follows a blur. The first focus of a screen
 * is no return, unless the screen was built unseen, as a tab is for another student.
 */
export function useReturn(onReturn: () => unknown, {navigation: given, onLeave}: Options = {}) {
  const own = useContext(NavigationContext);
  const navigation = given ?? own;
  const handleReturn = useEffectEvent(onReturn);
  const handleLeave = useEffectEvent(() => onLeave?.());
  useEffect(() => {
    // The first focus may come before the screen's code has loaded, so this follows blurs and doesn't count focuses.
    let hasLeft = navigation?.isFocused() === false;
    const stopBlur = navigation?.addListener('blur', () => {
      hasLeft = true;
      handleLeave();
    });
    const stopFocus = navigation?.addListener('focus', () => {
      if (hasLeft) handleReturn();
      hasLeft = false;
    });
    return () => {
      stopBlur?.();
      stopFocus?.();
    };
  }, [navigation]);
}
