import {TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack';
import {lazy, Suspense, type ComponentProps} from 'react';

import {borderlessHeader} from '../../components/borderlessHeader';
import Touchable from '../../components/Touchable';
import {scaleSize} from '../../utils/device/deviceUtils';
import {marginTop} from '../../utils/device/statusBarRoom';

// No tab has a header, so the drawing library can wait until after the start.
const BackArrowSvg = lazy(() => import('../../components/BackArrowSvg'));

/** The navigator's own button has an English name, and another distance from the edge on each phone. */
const backButton = (color: string) =>
  function BackButton({canGoBack, onPress}: ComponentProps<NonNullable<StackNavigationOptions['headerLeft']>>) {
    if (!canGoBack) return null;
    return (
      <Touchable aria-label="返回" style={back} onPress={() => onPress?.()}>
        <Suspense>
          <BackArrowSvg width={scaleSize(23)} height={scaleSize(23)} color={color} />
        </Suspense>
      </Touchable>
    );
  };
const back = {justifyContent: 'center', height: '100%', paddingHorizontal: scaleSize(15)} as const;

const light: StackNavigationOptions = {
  headerTintColor: '#1B1B1B',
  headerTitleStyle: {fontSize: 17},
  headerStyle: [borderlessHeader, {backgroundColor: '#fff'}],
  headerLeft: backButton('#1B1B1B'),
};

const dark: StackNavigationOptions = {
  headerTintColor: '#F3F3F3',
  headerTitleStyle: {fontSize: 17, color: '#D1D1D1'},
  headerStyle: [borderlessHeader, {backgroundColor: '#323232'}],
  headerLeft: backButton('#D1D1D1'),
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
