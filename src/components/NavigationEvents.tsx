import {useReturn} from '../hooks/useReturn';

interface Props {
  navigation?: NonNullable<Parameters<typeof useReturn>[1]>['navigation'];
  /** Runs when the student comes back, not when the screen first shows. */
  onDidFocus?: () => unknown;
  onDidBlur?: () => unknown;
}

/** `useReturn` as an element. */
export default function NavigationEvents({navigation, onDidFocus, onDidBlur}: Props) {
  useReturn(() => onDidFocus?.(), {navigation, onLeave: onDidBlur});
  return null;
}
