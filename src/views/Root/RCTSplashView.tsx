import {requireNativeComponent, type ViewProps} from 'react-native';

/** The host's splash picture. */
export default requireNativeComponent<ViewProps>('RCTSplashView');
