import {requireNativeComponent, UIManager, View, type ViewProps} from 'react-native';

const NAME = 'RCTSplashView';

/** The host's splash picture; another host may have none. */
export default UIManager.hasViewManagerConfig(NAME) ? requireNativeComponent<ViewProps>(NAME) : View;
