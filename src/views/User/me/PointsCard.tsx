/*
 * Shows two tiles side by side, one for the bonus points and one for inviting friends. Both open a
 * page of the host, and both send a student who is not signed in to the login instead. The tiles
 * share one component, which picks its ground by day or night.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {PLMBonusPointMall} from '../../../host/services';
import {navigate} from '../../../navigation';
import {StatusBar} from '../../../utils/device/StatusBar';
import {IntegralIcon} from './IntegralIcon';

const invite = require('../image/invite.png') as number;
/**
 * `as const` keeps each a fixed pair of colours, from the gradient's start to its end.
 */
const day = ['#FFF3DC', '#FFE6BD'] as const;
const night = ['#4A4030', '#3D3527'] as const;

/** The bonus points, and the friends who bring more. */
export function PointsCard({points}: {points?: number}) {
  const styles = useStyles();
  const isSignedIn = useApp((app) => app.login);
  // Wraps an action into a press handler and decides at the press, by the login of the last
  // render. The action is not kept for after the login; the student has to press again.
  const afterSignIn = (open: () => void) => () => (isSignedIn ? open() : navigate('Login'));
  // The bar's style is set before the host is asked, so that it already suits the page that opens.
  const openMall = () => {
    // The mall has a dark head.
    StatusBar.setBarStyle('light-content');
    void PLMBonusPointMall.BonusPointCenter?.();
  };
  // Zero is a figure too and shows as 0 积分待使用; only undefined, when no points are known, leaves
  // the number out.
  return (
    <View style={styles.tiles}>
      <Tile title="积分中心" text={points === undefined ? '积分待使用' : `${points} 积分待使用`} onPress={afterSignIn(openMall)}>
        <IntegralIcon width={32} height={32} />
      </Tile>
      <Tile title="邀请好友" text="双方均得 100 积分" onPress={afterSignIn(() => void PLMBonusPointMall.BonusPointInviteFriend?.())}>
        <Image source={invite} style={styles.picture} />
      </Tile>
    </View>
  );
}

/**
 * Title and text stand to the right of whatever picture comes in as children.
 */
function Tile({title, text, onPress, children}: {title: string; text: string; onPress: () => void; children: ReactNode}) {
  const styles = useStyles();
  // The gradient takes plain colours, so they are chosen here; the texts get theirs from the
  // `shade` pairs in the styles.
  const isDark = useDarkMode();
  return (
    <Touchable style={styles.tile} onPress={onPress}>
      <LinearGradient colors={isDark ? night : day} style={styles.ground}>
        {children}
        <View style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * Equal `flex` halves the row, and `flexGrow` lets the coloured ground fill a tile that is
 * stretched to its taller neighbour.
 */
const useStyles = createStyles({
  tiles: {flexDirection: 'row', gap: 10},
  tile: {flex: 1, overflow: 'hidden', borderRadius: 12},
  ground: {flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12},
  picture: {width: 32, height: 32},
  words: {flex: 1, gap: 2},
  title: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shade('#5C3B0C', '#F2D9A8')},
  text: {fontSize: 11, lineHeight: 16, color: shade('#7D5A22', '#D3B98A')},
});
