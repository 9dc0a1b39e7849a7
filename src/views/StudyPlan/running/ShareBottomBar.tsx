/*
 * Draws a row of three equal buttons, each of which calls one of the functions in share. What
 * sharing or saving involves is left to the caller; the bar shows neither progress nor result.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';

interface Props {
  /**
   * Each may return a promise, but the bar drops it with void, so a function has to deal with its
   * own failures.
   */
  share: {toTimeline: () => unknown; toFriend: () => unknown; save: () => unknown};
  timelineName?: string;
}

/** The ways in which a card leaves the app. */
export function ShareBottomBar({share, timelineName = '朋友圈'}: Props) {
  const styles = useStyles();
  // The name is the label and also the React key, so a timelineName given by the caller must
  // differ from the other two.
  const ways = [
    {name: timelineName, picture: ImageRes.wechat_circle_1, act: share.toTimeline},
    {name: '微信好友', picture: ImageRes.wechat_1, act: share.toFriend},
    {name: '本地保存', picture: ImageRes.local, act: share.save},
  ];
  return (
    <View style={styles.bar}>
      {ways.map(({name, picture, act}) => (
        <Touchable key={name} style={styles.way} onPress={() => void act()}>
          <Image source={picture} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const useStyles = createStyles({
  bar: {flexDirection: 'row', height: 84, borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: shades.surface},
  way: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4},
  icon: {width: 40, height: 40},
  name: {fontSize: 11, lineHeight: 15, color: shades.softText},
});
