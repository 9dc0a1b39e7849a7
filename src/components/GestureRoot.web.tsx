/** A browser needs nothing round its gestures, and their library stays out of the start. */
export {View as GestureRoot} from 'react-native';
