/*
 * Lists the rewards that came to the student through friends, with the friend's masked name, the
 * date, the days gained and the bank's title. The list is requested on mount, and LoadState covers
 * loading, failure and an empty result. Rows have one fixed height, which lets the list work out
 * positions without measuring.
 */
import {FlatList, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import {useRequest} from '../../hooks/useRequest';
import {shareQuestionApi} from '../../services/shareQuestionApi';
import {maskedName} from './share/banks';

/**
 * Shared by the row style and getItemLayout, which have to agree: were they to differ, the list
 * would place rows wrongly while scrolling. With 81, the row at index 10 starts at 810.
 */
const HEIGHT = 81;

/** The days that friends have brought the student. */
export default function TiKuShareRecord() {
  const styles = useStyles();
  // An empty array has length 0 and so falls to LoadState, just like data that has not come yet.
  const rewards = useRequest(() => shareQuestionApi.getShareList({type: 1}), [], {quiet: true});
  return (
    <Page isFixed title="获赠记录">
      {rewards.data?.length ? (
        <FlatList
          data={rewards.data}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({index, length: HEIGHT, offset: HEIGHT * index})}
          renderItem={({item: {picture, useName, date, title}}) => (
            <View style={styles.row}>
              <UserAvatar avatar={picture} style={styles.avatar} />
              <View style={styles.words}>
                <Text style={styles.name}>{maskedName(useName)}</Text>
                <Text style={styles.quiet}>{date}</Text>
              </View>
              <View style={styles.gain}>
                <Text style={styles.days}>+30</Text>
                <Text style={styles.quiet}>{title}</Text>
              </View>
            </View>
          )}
        />
      ) : (
        <LoadState {...rewards} />
      )}
    </Page>
  );
}

/**
 * The row's height includes its bottom border, as React Native counts borders inside a given
 * height. Nothing has to be added to HEIGHT for the line, and a margin or a separator between rows
 * would have to be added to the offsets.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: HEIGHT, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: shades.line, backgroundColor: shades.surface},
  avatar: {width: 44, height: 44, marginLeft: 0, borderRadius: 22},
  words: {flex: 1, gap: 4},
  name: {fontSize: 15, lineHeight: 21, color: shades.text},
  quiet: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  gain: {alignItems: 'flex-end', gap: 4},
  days: {fontSize: 17, lineHeight: 23, fontWeight: '600', color: shades.accentText},
});
