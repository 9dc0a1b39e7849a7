/*
 * Draws the top of a managed class page: a back button with a greeting, and a panel of entries
 * that open web pages of the class. The list of notices is fetched only to decide whether the
 * notice entry bears a dot; its content is not shown here. The reload goes to a shared hook, so
 * that the dot need not rest on the first answer alone.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useFresh} from '../../../hooks/useFresh';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {goBack} from '../../../navigation';
import {classApi} from '../../../services/classApi';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {openClassPage} from './openClassPage';

/** Greets the student of a managed class, and leads to its notices and questions. */
export function ManagedHeader({classID}: {classID: number | string}) {
  const styles = useStyles();
  const username = useApp((app) => app.user.username);
  // Only the first page is asked for, so an unread notice further back brings no dot.
  const news = useRequest(() => classApi.getNewsList({id: classID, page: 1}), [classID], {quiet: true});
  useFresh(news.reload);
  // A notice without isRead counts as unread. Until the list arrives the result is undefined, and
  // no dot is drawn.
  const hasUnread = news.data?.list?.some(({isRead}) => !isRead);
  // The names double as React keys and must differ. The icons are drawn from the Ionicons set, so
  // a new entry needs a name from that set: the cast further down hides a wrong one from the
  // compiler.
  const entries: {name: string; icon: IconProps['name']; path: string; isNew?: boolean}[] = [
    {name: '公告', icon: 'megaphone-outline', path: `/i/v2/study/class/${classID}/news`, isNew: hasUnread},
    {name: '问答', icon: 'chatbubbles-outline', path: `/i/class/${classID}/qa/home`},
  ];
  return (
    <View>
      <View style={styles.greeting}>
        <Touchable aria-label="返回" hitSlop={10} onPress={goBack}>
          <Image source={ImageRes.back} style={styles.back} />
        </Touchable>
        <Text style={styles.hello}>{`${username && `${username},`}今天又努力了一点哦!`}</Text>
        <Image source={ImageRes.plmkatong} style={styles.figure} />
      </View>
      <View style={styles.panel}>
        {entries.map(({name, icon, path, isNew}) => (
          <Touchable key={name} style={styles.entry} onPress={() => openClassPage(path)}>
            <View>
              <Icon type="Ionicons" name={icon as 'megaphone-outline'} style={styles.icon} />
              {isNew && <View aria-label="有新公告" role="img" style={styles.dot} />}
            </View>
            <Text style={styles.name}>{name}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The dot is placed against the small box around the icon, not the whole entry, so it stays at the
 * icon's corner however wide the entry is. In the greeting, an empty username drops both the name
 * and its comma.
 */
const useStyles = createStyles({
  greeting: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: marginTop + 8, paddingBottom: 8, paddingHorizontal: 14, backgroundColor: shades.surface},
  back: {width: 22, height: 22, tintColor: shades.text},
  hello: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  figure: {width: 56, height: 56},
  panel: {flexDirection: 'row', paddingVertical: 16, backgroundColor: '#4459C9'},
  entry: {flex: 1, alignItems: 'center', gap: 6},
  icon: {fontSize: 26, color: 'white'},
  dot: {position: 'absolute', top: 0, right: -4, width: 8, height: 8, borderRadius: 4, backgroundColor: '#FF5A4D'},
  name: {fontSize: 13, lineHeight: 18, color: 'white'},
});
