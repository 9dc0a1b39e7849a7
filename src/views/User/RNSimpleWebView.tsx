import {useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {Page} from '../../components/Page';
import {WebFrame} from '../../components/WebFrame';
import type {MessageScreens} from './messageRoutes';

/** A web page under a header of ours. */
export default function RNSimpleWebView() {
  const {url = '', title, backAction} = (useRoute().params ?? {}) as Partial<MessageScreens['RNSimpleWebView']>;
  const onClose = useEffectEvent(() => backAction?.());
  useEffect(() => () => onClose(), []);
  return (
    <Page isFixed title={title}>
      <WebFrame url={url} />
    </Page>
  );
}
