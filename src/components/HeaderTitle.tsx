import {Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles, shade} from './createStyles';
import Icon from './Icon';

interface Props {
  title: string;
  /** The title stands alone at the left. */
  justLeft?: boolean;
  /** Shows the link at the right. */
  visible?: boolean;
  /** Text of the link. */
  subTitle?: string;
  click?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Title of a section, with an optional link at the right. */
export default function HeaderTitle({title, justLeft = false, visible = false, subTitle, click, style}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, justLeft && styles.atLeft, style]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!justLeft && visible && (
        <Text role="link" style={styles.link} onPress={click}>
          {subTitle}
          <Icon type="Entypo" name="chevron-small-right" style={styles.arrow} />
        </Text>
      )}
    </View>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', height: 30},
  atLeft: {justifyContent: 'flex-start'},
  title: {fontSize: 16, textAlign: 'center', color: shade('#333', 'white')},
  link: {position: 'absolute', right: 15, bottom: 0, fontSize: 14, color: shade('#a0a0a0', '#8D8D92')},
  arrow: {fontSize: 14, color: shade('#a0a0a0', '#8D8D92')},
});
