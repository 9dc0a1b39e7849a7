import {Image} from 'react-native';

import {useDarkMode} from '../../../hooks/useDarkMode';

/** By `user_type`. */
const badges = [
  {name: '免费', width: 53, day: require('./image/free.png') as number, night: require('./image/free_dark.png') as number},
  {name: 'VIP', width: 63, day: require('./image/vip.png') as number, night: require('./image/vip_dark.png') as number},
  {name: '已购', width: 53, day: require('./image/bought.png') as number, night: require('./image/bought_dark.png') as number},
];

/** What the student is in an exam category: a guest, a member, or the owner of classes. */
export function CategoryBadge({type}: {type: number}) {
  const isDark = useDarkMode();
  const badge = badges[type];
  if (!badge) return null;
  return <Image aria-label={badge.name} source={isDark ? badge.night : badge.day} style={{width: badge.width, height: 24}} />;
}
