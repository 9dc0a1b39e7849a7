import {useRoute} from '@react-navigation/native';
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import NormalHeader from '../../components/NormalHeader';
import {shades} from '../../components/shades';
import {routerConfig} from '../routerConfig';

/** Stands in for a screen that is not built yet: its title and a way back. */
export default function UnbuiltScreen() {
  const {name} = useRoute();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <NormalHeader title={routerConfig[name]?.title || name} bgColor="#fff" />
      <EmptyTip text="此页面即将开放" />
    </View>
  );
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.page}});
