import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useApp} from '../hooks/useApp';
import type {Failure} from '../hooks/useFailure';
import {goLogin} from '../navigation/signInGate';
import {NETWORK_FAILURE} from '../utils/request/fetchRequest';
import {isSignedOut, mayPass} from '../utils/request/mayPass';
import EmptyTip from './EmptyTip';
import {Page} from './Page';
import {PageLoading} from './PageLoading';
import {UnLogin} from './UnLogin';
import {WideButton} from './WideButton';

interface Props {
  loading: boolean;
  error?: Failure | null;
  /** The time of the newest answer, if one has come. */
  answeredAt?: number;
  reload: () => unknown;
  /** For a screen that has no header until there is something to show: its title, beside the way back. */
  title?: string;
  /** What stands here when the school has nothing, also while a newer answer gets lost. Without it "暂无数据" stands here, and a lost answer is told. */
  children?: ReactNode;
}

/**
 * Stands where a read of `useRequest` has brought nothing to show: it is on its way, it needs a sign-in, it failed and
 * can be tried again, or there is nothing.
 *
 *     if (!film.data) return <LoadState {...film} title="帮助视频" />;
 */
export function LoadState({title, ...read}: Props) {
  if (title === undefined) return <State {...read} />;
  return (
    <Page isFixed title={title}>
      <State {...read} />
    </Page>
  );
}

function State({loading, error, answeredAt = 0, reload, children}: Omit<Props, 'title'>) {
  const isSignedIn = useApp((app) => app.login);
  if (loading) return <PageLoading />;
  if (!error) return children === undefined ? <EmptyTip text="暂无数据" /> : children;
  if (children !== undefined && answeredAt > 0 && mayPass(error)) return children;
  if (isSignedOut(error) && !isSignedIn) return <UnLogin gotoLogin={() => goLogin()} />;
  return (
    <View style={styles.failed}>
      <View>
        <EmptyTip text={error.msg || NETWORK_FAILURE.msg} />
      </View>
      <WideButton label="重试" style={styles.retry} onPress={reload} />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: {flexGrow: 1, paddingBottom: 24},
  retry: {alignSelf: 'center', width: 160, marginTop: 24},
});
