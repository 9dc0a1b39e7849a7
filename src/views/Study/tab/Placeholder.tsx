import {StyleSheet} from 'react-native';

import EmptyTip from '../../../components/EmptyTip';
import type {Failure} from '../../../hooks/useFailure';
import {NETWORK_FAILURE} from '../../../utils/request/fetchRequest';

interface Props {
  name: string;
  /** Whether the section has anything could not be read. */
  error?: Failure;
  onRetry?: () => void;
}

/** Stands in a section that has nothing to show. */
export function Placeholder({name, error, onRetry}: Props) {
  if (!error) return <EmptyTip text={`近期没有${name}哦~`} style={styles.tip} />;
  return <EmptyTip text={error.msg || NETWORK_FAILURE.msg} button={{label: '重试', onPress: () => onRetry?.()}} style={styles.tip} />;
}

const styles = StyleSheet.create({tip: {paddingTop: 24}});
