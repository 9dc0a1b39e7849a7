/*
 * Draws one centred line in which two pieces of plain text alternate with two article links. It
 * keeps no state and reports nothing back, so a page can't ask it whether the student agreed.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {ArticleLink} from './ArticleLink';

/** Signing in on these pages means to agree. */
export function Consent() {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.text}>同意</Text>
      <ArticleLink title="《Pelimor用户协议》" path="/i/article/12" />
      <Text style={styles.text}>及</Text>
      <ArticleLink title="《隐私条款》" path="/i/article/500" />
    </View>
  );
}

/**
 * The automatic top margin takes up the free height of a column, which pushes the line to the
 * bottom of a page with room to spare.
 */
const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 'auto', paddingBottom: 4},
  text: {fontSize: 12, lineHeight: 20, color: shades.quietText},
});
