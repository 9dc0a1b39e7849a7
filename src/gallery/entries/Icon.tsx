/*
 * Shows one icon from each of the eight icon sets in a row, to tell at a glance whether a set's
 * font has loaded.
 */
import {useShade} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {shades} from '../../components/shades';
import {State} from '../State';

export default function IconEntry() {
  const color = useShade(shades.text);
  const style = {fontSize: 24, color};
  // A name is valid within its own set: the small chevron is "chevron-small-right" in Entypo,
  // while EvilIcons has "chevron-right". Change type and name together.
  return (
    <State name="八个图标库" style={{flexDirection: 'row', gap: 18, paddingHorizontal: 16}}>
      <Icon type="AntDesign" name="down" style={style} />
      <Icon type="Entypo" name="chevron-small-right" style={style} />
      <Icon type="EvilIcons" name="chevron-right" style={style} />
      <Icon type="FontAwesome" name="filter" style={style} />
      <Icon type="Ionicons" name="ios-arrow-forward" style={style} />
      <Icon type="MaterialCommunityIcons" name="school-outline" style={style} />
      <Icon type="MaterialIcons" name="arrow-back" style={style} />
      <Icon type="SimpleLineIcons" name="close" style={style} />
    </State>
  );
}
