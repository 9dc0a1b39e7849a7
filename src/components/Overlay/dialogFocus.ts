import {Keyboard} from 'react-native';

export const dialogFocus = {
  /** A dialog opens: the keyboard would cover it. */
  leavePage: () => Keyboard.dismiss(),
  /** The phone's screen reader goes to the dialog by itself, since the rest is hidden from it. */
  enter: (_dialog: unknown) => undefined,
};
