import {TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack';
import {lazy, Suspense} from 'react';

import {borderlessHeader} from '../../components/borderlessHeader';
import {scaleSize} from '../../utils/device/deviceUtils';
import {marginTop} from '../../utils/device/statusBarRoom';

// No tab has a header, so the drawing library can wait until after the start.
const BackArrowSvg = lazy(() => import('../../components/BackArrowSvg'));

const backImage = (color: string) =>
  function BackImage() {
    return (
      <Suspense>
        <BackArrowSvg width={scaleSize(23)} height={scaleSize(23)} color={color} style={[{marginLeft: scaleSize(15)}]} />
      </Suspense>
    );
  };

const light: StackNavigationOptions = {
  headerTintColor: '#1B1B1B',
  headerTitleStyle: {fontSize: 17},
  headerStyle: [borderlessHeader, {backgroundColor: '#fff'}],
  headerBackImage: backImage('#1B1B1B'),
};

const dark: StackNavigationOptions = {
  headerTintColor: '#F3F3F3',
  headerTitleStyle: {fontSize: 17, color: '#D1D1D1'},
  headerStyle: {backgroundColor: '#323232'},
  headerBackImage: backImage('#D1D1D1'),
};

/** In a browser a page would otherwise grow with its content, and its foot slide out of sight. */
export const cardStyle = {flex: 1, overflow: 'hidden'} as const;

/** Every screen comes in from the right; its header shows only where the screen switches it on. */
export const screenOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  cardStyle,
  headerShown: false,
  headerBackButtonDisplayMode: 'minimal',
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerStatusBarHeight: marginTop,
};

export const headerLook = (isDark: boolean): StackNavigationOptions => (isDark ? dark : light);
