import {useRoute} from '@react-navigation/native';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {goBack} from '../../utils/navigation';
import {routerConfig} from '../routerConfig';

/** Stands in for a screen that is not built yet: its title and a way back. */
export default function UnbuiltScreen() {
  const {name} = useRoute();
  return (
    <View style={styles.page}>
      <Text style={styles.title}>{routerConfig[name]?.title || name}</Text>
      <Text style={styles.note}>此页面即将开放</Text>
      <Pressable role="button" onPress={goBack} style={styles.back}>
        <Text style={styles.backText}>返回</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff'},
  title: {fontSize: 18, fontWeight: '600', color: '#2B2B2B'},
  note: {marginTop: 8, fontSize: 14, color: '#7A818D'},
  back: {marginTop: 24, paddingHorizontal: 32, paddingVertical: 10, borderRadius: 20, backgroundColor: '#3A74FF'},
  backText: {fontSize: 15, color: '#fff'},
});
