import {useNavigation} from '@react-navigation/native';

/** Tells after a request whether the student still looks at this screen: only then may it be closed. */
export function useIsOpen(): () => boolean {
  const navigation = useNavigation();
  return () => navigation.isFocused();
}
