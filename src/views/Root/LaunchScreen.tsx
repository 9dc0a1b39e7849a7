import {StackActions, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

import {emit} from '../../utils/events';

export default function LaunchScreen() {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.dispatch(StackActions.replace('AppNavigator'));
    emit('routerOnReady');
  }, [navigation]);
  return null;
}
