/** Stands round everything that swipes are recognised in. */
export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler';
