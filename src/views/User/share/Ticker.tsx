/*
 * Shows a vertical carousel of recently granted rewards, two rows to a slide. The fetched list is
 * cut into pairs, each pair becomes a slide, and each row shows an avatar, a masked name and the
 * reward's title.
 */
import {Text, View} from 'react-native';

import {Carousel} from '../../../components/Carousel';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import UserAvatar from '../../../components/UserAvatar';
import {useRequest} from '../../../hooks/useRequest';
import {shareQuestionApi, type TiKuShareReward} from '../../../services/shareQuestionApi';
import {inPairs, maskedName} from './banks';

/** What other students have just got, two at a time. */
export function Ticker() {
  const rewards = useRequest(() => shareQuestionApi.getShareList({type: 2}), [], {quiet: true});
  // Five rewards give slides of 2, 2 and 1; without data the list counts as empty.
  const pairs = inPairs(rewards.data ?? []);
  // With no pairs nothing is drawn, so the carousel never gets an empty slide list.
  if (!pairs.length) return null;
  return (
    <Carousel
      isVertical
      slides={pairs}
      height={64}
      renderSlide={(pair) => (
        <View>
          {pair.map((reward, index) => (
            <Line key={index} reward={reward} />
          ))}
        </View>
      )}
    />
  );
}

/**
 * The default keeps an absent title from printing as "undefined" in the template string.
 */
function Line({reward: {picture, useName, title = ''}}: {reward: TiKuShareReward}) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <UserAvatar avatar={picture} style={styles.avatar} />
      <Text style={styles.name}>{maskedName(useName)}</Text>
      <Text numberOfLines={1} style={styles.text}>{`获赠30天${title}`}</Text>
    </View>
  );
}

/**
 * Two lines of height 32 fill the carousel's 64, so change both together.
 */
const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 32},
  avatar: {width: 24, height: 24, marginLeft: 0, borderRadius: 12},
  name: {fontSize: 12, lineHeight: 18, color: shades.softText},
  text: {flex: 1, fontSize: 12, lineHeight: 18, textAlign: 'right', color: shades.quietText},
});
