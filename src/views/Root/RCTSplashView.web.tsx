import {Image, View, type ViewProps} from 'react-native';

import {createStyles, shade} from '../../components/createStyles';
import {ImageRes} from '../../utils/styleResources';

export default function RCTSplashView({style}: ViewProps) {
  const styles = useStyles();
  return (
    <View style={[styles.page, style]}>
      <Image source={ImageRes.logo} style={styles.logo} resizeMode="contain" />
    </View>
  );
}

const useStyles = createStyles({
  page: {alignItems: 'center', justifyContent: 'center', backgroundColor: shade('#fff', '#1F1F1F')},
  logo: {width: 88, height: 88},
});
