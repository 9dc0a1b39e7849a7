/*
 * Draws a green badge of icon and label, which heads both the written and the filmed analysis.
 */
import {Image, Text, View, type ImageSourcePropType} from 'react-native';

import {createStyles, shade} from '../../../../../components/createStyles';
import {shades} from '../../../../../components/shades';

/** Names an analysis: written or filmed. */
export function Tag({icon, label}: {icon: ImageSourcePropType; label: string}) {
  const styles = useStyles();
  return (
    <View style={styles.tag}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * The line height of 24 sets the badge's height, so a radius of 12 rounds its ends fully, save one
 * corner. Without alignSelf a column would stretch the badge to its full width.
 */
const useStyles = createStyles({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 9,
    borderRadius: 12,
    borderBottomLeftRadius: 2,
    backgroundColor: shade('#3CB43C', '#247424'),
  },
  icon: {width: 14, height: 14},
  label: {fontSize: 13, lineHeight: 24, color: shades.onColour},
});
