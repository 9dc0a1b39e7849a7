import {NavigationContext} from '@react-navigation/native';
import {useContext, useSyncExternalStore} from 'react';

const always = () => true;

/** Whether the screen that holds the component is in front. What belongs to no screen always is. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = (tell: () => void) => {
    const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, navigation?.isFocused ?? always);
}
