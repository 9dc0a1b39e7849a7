/*
 * Draws the splash picture for the browser, where no native view provides it: the logo in the
 * middle of a paper-coloured page.
 */
import {Image, View, type ViewProps} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import ImageRes from '../../image/ImageRes';

export default function RCTSplashView({style}: ViewProps) {
  const styles = useStyles();
  return (
    <View style={[styles.page, style]}>
      <Image source={ImageRes.logo} style={styles.logo} resizeMode="contain" />
    </View>
  );
}

/**
 * The page sets no size of its own; that comes from the caller's `style`, such as the
 * `absoluteFill` of `LaunchScreen`, which is applied last and so wins.
 */
const useStyles = createStyles({
  page: {alignItems: 'center', justifyContent: 'center', backgroundColor: shades.paper},
  logo: {width: 88, height: 88},
});
