/*
 * Shows a large spinner above a line of text and has the role of a status for screen readers.
 */
import {ActivityIndicator, StyleSheet, Text, View} from 'react-native';

/** The dark box of `LoadingView`. */
export default function LoadingIndicator({text}: {text?: string}) {
  return (
    <View role="status" style={styles.box}>
      <ActivityIndicator size="large" color="white" style={styles.spinner} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The opacity holds for the whole box, so the white spinner and text are slightly see-through too.
 */
const styles = StyleSheet.create({
  box: {alignItems: 'center', padding: 12, borderRadius: 8, backgroundColor: '#000', opacity: 0.8},
  spinner: {marginTop: 4, padding: 4},
  text: {fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: 'white'},
});
