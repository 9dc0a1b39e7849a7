/*
 * Shows a title that, when pressed, opens a web page inside the app. Base URL and `path` are
 * joined with nothing between them, so the slash has to come from one side; `Consent` passes paths
 * that begin with one.
 */
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {goWebview} from '../../../navigation';
import {appConfig} from '../../../utils/request/appConfig';

/** Opens terms of the school on its site. */
export function ArticleLink({title, path}: {title: string; path: string}) {
  const styles = useStyles();
  return (
    <Touchable role="link" hitSlop={8} onPress={() => void goWebview({url: `${appConfig.BASE_URL}${path}`})}>
      <Text style={styles.link}>{title}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({link: {fontSize: 12, lineHeight: 20, color: shades.accentText}});
