import {StackActions, useNavigation} from '@react-navigation/native';
import {Keyboard} from 'react-native';

import {useParams} from '../../hooks/useParams';
import {goBack, navigationHelper} from '../../navigation';
import {welcomeStudent} from '../../navigation/afterSignIn';
import {openWebPage} from '../../navigation/webPage';
import {Toast} from '../../utils/Toast';

/** Signs in from a page that does nothing else; then what it was opened for comes, or the first screen. */
export function usePageSignIn() {
  const navigation = useNavigation();
  const {url, routeName} = useParams<'SMSCodeLogin'>();

  const onLoginSuccess = () => {
    if (url) {
      goBack();
      void openWebPage(url);
    } else if (routeName) {
      navigationHelper.navigate({routeName});
    } else {
      navigation.dispatch(StackActions.popToTop());
    }
  };

  return async (attempt: () => Promise<unknown>) => {
    Keyboard.dismiss();
    navigationHelper.showLoading();
    try {
      await attempt();
      await welcomeStudent();
    } catch (failure) {
      return Toast.showError(failure, 'top');
    } finally {
      navigationHelper.hideLoading();
    }
    onLoginSuccess();
  };
}
