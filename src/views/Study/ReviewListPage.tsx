/*
 * Lists a student's weekly reviews under one tab for each course category. The categories load
 * first; the course_cat_id at the chosen index then mounts a list keyed by it, so a switch of tab
 * starts a new list with fresh state. That list fetches its reviews page by page and draws each as
 * a card, which leads through checkLogin to the detail page of its week. Both reads fall back to
 * LoadState, with the same empty tip inside.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {Tabs} from '../../components/Pager/Tabs';
import {shades} from '../../components/shades';
import {orNone} from '../../hooks/useFailure';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {AppSet, CacheMode} from '../../host/AppSet';
import {checkLogin} from '../../navigation';
import {eduApi, type WeeklyReview} from '../../services/eduApi';
import {LoadMore} from './review/LoadMore';
import {useMorePages} from './review/useMorePages';

const WEEK = 1;
const ALL = -1;

/** What the student did week by week, and the way to look back on each. */
export default function ReviewListPage() {
  const {fromNative} = useParams<'ReviewListPage'>();
  const categories = useRequest(() => eduApi.getCat().catch(orNone), []);
  const [index, setIndex] = useState(0);
  // Without data, while loading or after a failure, there are no tabs and no category.
  const all = categories.data ?? [];
  // With an empty list this is undefined, which selects the LoadState branch below. The test there
  // is for undefined, so an id of 0 would still get its list.
  const category = all[index]?.course_cat_id;
  /** Who came from the host's report gets back to it. */
  const toReport = () => {
    // The comparison is strict: the number 1 passes, the string '1' does not. On a host without
    // goLearnReport the optional call does nothing.
    if (fromNative === 1) void AppSet.goLearnReport?.(WEEK, ALL, CacheMode.CACHE);
  };
  return (
    <Page isFixed title="复习" header={{hookLeftFunction: toReport}}>
      {all.length > 1 && <Tabs titles={all.map(({course_cat_name}) => course_cat_name)} index={index} onChange={setIndex} />}
      {category === undefined ? (
        <LoadState {...categories}>
          <NoReviews />
        </LoadState>
      ) : (
        <Reviews key={category} category={category} />
      )}
    </Page>
  );
}

/**
 * Serves both empty cases: no categories, and a category without reviews.
 */
const NoReviews = () => <EmptyTip text="本周暂无复习内容" note="下周一再来看看吧" />;

function Reviews({category}: {category: number}) {
  const styles = useStyles();
  // The hook supplies the page number. `read` holds the rest of what it returns, for LoadState and
  // the reload below.
  const {rows, count, ...read} = useMorePages((page) => eduApi.getUserReviewList({page, page_size: 20, cat_id: category}));
  // Once there are rows they are drawn whatever the state of the read, so a later page that loads
  // or fails doesn't replace them with LoadState.
  if (!rows.length) {
    return (
      <LoadState {...read}>
        <NoReviews />
      </LoadState>
    );
  }
  // With 45 reviews and 20 loaded, 20 < 45 shows LoadMore; at 45 it goes.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {rows.map((review) => (
        <Boundary key={review.id} of={review}>
          <ReviewCard review={review} />
        </Boundary>
      ))}
      {rows.length < count && <LoadMore onPress={read.reload} />}
    </ScrollView>
  );
}

function ReviewCard({review}: {review: WeeklyReview}) {
  const styles = useStyles();
  // The defaults stand in for missing figures: a record without right_rate reads 0%.
  const {id, cat_id, date_str, course_duration = 0, right_rate = 0} = review;
  // Decides the facts, the label and the colour of the pill; the card opens the detail page either
  // way.
  const hasRecord = review.is_record === 1;
  return (
    <Card style={styles.card} onPress={() => void checkLogin({routeName: 'ReviewDetailPage', params: {id, cat_id, date_str}})}>
      <View style={styles.row}>
        <Icon type="Ionicons" name="time-outline" style={styles.clock} />
        <Text style={styles.week}>{date_str}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.facts}>
          {hasRecord ? (
            <>
              <Text style={styles.text}>{`听课时长：${course_duration}分钟`}</Text>
              <Text style={styles.text}>{`做题正确率：${right_rate}%`}</Text>
            </>
          ) : (
            <Text style={styles.text}>暂无学习记录</Text>
          )}
        </View>
        <Text style={[styles.pill, !hasRecord && styles.pale]}>{hasRecord ? '开始复习' : '巩固历史学习'}</Text>
      </View>
    </Card>
  );
}

/**
 * A line height of 30 with a radius of 15 gives the pill round ends, so change both together.
 * `pale` must follow `pill` in the style array to override its colours.
 */
const useStyles = createStyles({
  list: {gap: 12, padding: 15},
  card: {gap: 10},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  clock: {fontSize: 16, color: shades.accentText},
  week: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  facts: {flex: 1, gap: 2},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  pill: {paddingHorizontal: 14, borderRadius: 15, overflow: 'hidden', fontSize: 12, lineHeight: 30, color: 'white', backgroundColor: shades.accent},
  pale: {color: shades.accentText, backgroundColor: shades.paleAccent},
});
