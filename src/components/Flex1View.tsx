import {StyleSheet, View} from 'react-native';

/** Takes the room that is left. */
export default function Flex1View() {
  return <View style={styles.filler} />;
}

const styles = StyleSheet.create({filler: {flex: 1}});
