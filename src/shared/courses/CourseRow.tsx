import type {ReactNode} from 'react';
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';

interface Props {
  title?: string | null;
  picture?: string | null;
  /** Lies over the foot of the cover. */
  ribbon?: string;
  /** Stands in the upper left corner of the cover. */
  badge?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Lines under the title. */
  children?: ReactNode;
}

/** What all cards of courses look like: the cover at the left, the title and some facts beside it. */
export function CourseRow({title, picture, ribbon, badge, onPress, style, children}: Props) {
  const styles = useStyles();
  return (
    <Card style={[styles.card, style]} onPress={onPress}>
      <View style={styles.cover}>
        {Boolean(picture) && <Image source={{uri: picture ?? ''}} style={styles.picture} />}
        {badge && <Text style={styles.badge}>{badge}</Text>}
        {ribbon && (
          <Text numberOfLines={1} style={styles.ribbon}>
            {ribbon}
          </Text>
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
    </Card>
  );
}

const useStyles = createStyles({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 15, marginBottom: 15, padding: 12},
  cover: {width: 120, height: 74, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
  ribbon: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    fontSize: 11,
    lineHeight: 22,
    textAlign: 'center',
    color: 'white',
    backgroundColor: '#C2500AE6',
  },
  // Covers have their headline at the top.
  badge: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    paddingHorizontal: 6,
    borderTopRightRadius: 8,
    fontSize: 9,
    lineHeight: 16,
    overflow: 'hidden',
    color: 'white',
    backgroundColor: '#C2500A',
  },
  facts: {flex: 1, gap: 4},
  title: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
});
