import {Image, View} from 'react-native';

import {createStyles, shade} from '../createStyles';

const beads = require('./loading.gif') as number;

/** Stands on a card of its own: the layer around it is clear. */
export function LoadingPicture() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Image source={beads} style={styles.picture} />
    </View>
  );
}

const useStyles = createStyles({
  card: {borderRadius: 33, backgroundColor: shade('#FFFFFF', '#3D3D3D'), boxShadow: '0 4px 16px #1F3A7A26'},
  picture: {width: 153, height: 66},
});
