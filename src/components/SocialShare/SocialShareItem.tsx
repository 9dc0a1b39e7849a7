import {Image, StyleSheet, Text, TouchableOpacity} from 'react-native';

interface Props {
  img: number;
  title: string;
  itemClicked?: (title: string) => void;
  isDark?: boolean;
  isFullscreen?: boolean;
}

/** One way to share. */
export function SocialShareItem({img, title, itemClicked, isDark = false, isFullscreen = false}: Props) {
  return (
    <TouchableOpacity role="button" style={[styles.item, isFullscreen && styles.spacious]} onPress={() => itemClicked?.(title)}>
      <Image source={img} style={styles.icon} />
      <Text style={[styles.label, isDark && styles.nightLabel, isFullscreen && styles.lightLabel]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: {alignItems: 'center', width: 84, gap: 8},
  spacious: {width: 110},
  icon: {width: 45, height: 45},
  label: {fontSize: 12, color: '#2B2B2B'},
  nightLabel: {color: '#D1D1D1'},
  lightLabel: {color: 'white'},
});
