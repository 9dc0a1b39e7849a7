import {useState} from 'react';
import {ActivityIndicator, Image, StyleSheet, View} from 'react-native';

import {createStyles, shade} from '../createStyles';
import {shades} from '../shades';

const beads = require('./loading.gif') as number;

/** Stands on a card of its own: the layer around it is clear. On a slow line a plain ring turns until the picture has come. */
export function LoadingPicture() {
  const styles = useStyles();
  const [hasCome, setCome] = useState(false);
  return (
    <View style={styles.card}>
      {!hasCome && <ActivityIndicator aria-hidden color={shades.accent} style={StyleSheet.absoluteFill} />}
      <Image source={beads} style={styles.picture} onLoad={() => setCome(true)} />
    </View>
  );
}

const useStyles = createStyles({
  card: {borderRadius: 33, backgroundColor: shade('#FFFFFF', '#3D3D3D'), boxShadow: '0 4px 16px #1F3A7A26'},
  picture: {width: 153, height: 66},
});
