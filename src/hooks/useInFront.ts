import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext, useSyncExternalStore} from 'react';

const always = () => true;

/** Inside `<HiddenScreen value>` nothing is in front: whoever looks at the phone is not to see the screen, nor its dialogs. */
export const HiddenScreen = createContext(false);

/** Whether the screen that holds the component is in front. What belongs to no screen always is. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = (tell: () => void) => {
    const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => stops.forEach((stop) => stop?.());
  };
  const isFocused = useSyncExternalStore(subscribe, navigation?.isFocused ?? always);
  return !useContext(HiddenScreen) && isFocused;
}
