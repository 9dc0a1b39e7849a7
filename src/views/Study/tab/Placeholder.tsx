import {StyleSheet} from 'react-native';

import EmptyTip from '../../../components/EmptyTip';

/** Stands in a section that has nothing. */
export const Placeholder = ({name}: {name: string}) => <EmptyTip text={`近期没有${name}哦~`} style={styles.tip} />;

const styles = StyleSheet.create({tip: {paddingTop: 24}});
