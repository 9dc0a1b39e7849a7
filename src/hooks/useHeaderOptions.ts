/*
 * Sets a screen's header options from an effect, again whenever the `options` object is another
 * one.
 */
import {useNavigation} from '@react-navigation/native';
import type {StackNavigationOptions} from '@react-navigation/stack';
import {useEffect} from 'react';

import {borderlessHeader} from '../components/borderlessHeader';

/**
 * One shared object, so that a call without options doesn't set them again on each redraw.
 */
const none: StackNavigationOptions = {};

/** Shows the navigator's own header on this screen, with these options. */
export default function useHeaderOptions(options: StackNavigationOptions = none) {
  const navigation = useNavigation();
  useEffect(() => {
    // `borderlessHeader` comes last and wins over the caller's style. Without a `headerStyle` this
    // is `false`, which spreads to nothing.
    const headerStyle = 'headerStyle' in options && {headerStyle: [options.headerStyle, borderlessHeader]};
    navigation.setOptions({headerShown: true, ...options, ...headerStyle});
  }, [navigation, options]);
}
