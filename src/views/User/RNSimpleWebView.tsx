/*
 * Shows the page at the route's url and runs the route's backAction on leaving.
 */
import {useEffect, useEffectEvent} from 'react';

import {Page} from '../../components/Page';
import {WebFrame} from '../../components/WebFrame';
import {useParams} from '../../hooks/useParams';

/** A web page under a header of ours. */
export default function RNSimpleWebView() {
  const {url = '', title, backAction} = useParams<'RNSimpleWebView'>();
  const onClose = useEffectEvent(() => backAction?.());
  // Only the cleanup matters; it calls the latest backAction, though the effect runs once.
  useEffect(() => () => onClose(), []);
  return (
    <Page isFixed title={title}>
      <WebFrame url={url} />
    </Page>
  );
}
