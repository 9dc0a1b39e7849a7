import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

import EmptyTip from '../../components/EmptyTip';
import {Page} from '../../components/Page';
import {useParams} from '../../hooks/useParams';
import {useWebPageClosed} from '../../hooks/useWebPageClosed';
import {goBack, goWebview} from '../../navigation';
import {decorateWebUrl} from '../../navigation/webPage';

/** A web page that a notice, a link or a menu names. The phone shows it above this screen, which goes with it. */
export default function CustomWebView() {
  const {url = '', name = 'Pelimor隐私政策'} = useParams<'CustomWebView'>();
  const navigation = useNavigation();
  const isPage = decorateWebUrl(url) !== undefined;
  useEffect(() => {
    if (isPage) void goWebview({url});
  }, [isPage, url]);
  // A notice may have opened another screen meanwhile.
  useWebPageClosed(() => navigation.isFocused() && goBack(), isPage);
  return (
    <Page title={name}>
      {isPage ? <EmptyTip text="网页已打开" button={{label: '重新打开', onPress: () => goWebview({url})}} /> : <EmptyTip text="这个网页打不开" />}
    </Page>
  );
}
