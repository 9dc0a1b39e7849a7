/*
 * Shows the student's evaluations page by page, with a detail dialog over the list. useMorePages
 * supplies the rows and the total count, and the comparison of the two decides between offering
 * more and saying that the end is reached. Pressing a card puts its item into the selected state,
 * from which the dialog takes what it shows.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import StarRating from '../../components/StarRating';
import {eduApi, type EvaluateContentItem} from '../../services/eduApi';
import {EvaluationDetailModal} from './review/EvaluationDetailModal';
import {EvaluationKind} from './review/EvaluationKind';
import {givenAt, pointsText} from './review/evaluations';
import {LoadMore} from './review/LoadMore';
import {useMorePages} from './review/useMorePages';

/** What the student said of lessons and explanations. */
export default function MyEvaluation() {
  const styles = useStyles();
  // For a count of 45, 20 rows still offer LoadMore, which calls reload; 45 rows do not. The
  // closing line then also waits until nothing is loading and no error stands.
  const {rows, count, ...read} = useMorePages((page) => eduApi.getEvaluateContentList({page, pageSize: 20}));
  // Undefined means that no evaluation is selected; dismissing the dialog goes back to it.
  const [selected, select] = useState<EvaluateContentItem>();
  return (
    <Page title="我的评价">
      {!rows.length && (
        <LoadState {...read}>
          <EmptyTip text="我的评价列表为空" />
        </LoadState>
      )}
      {rows.map((item, index) => (
        <Boundary key={index} of={item}>
          <EvaluationCard item={item} onPress={() => select(item)} />
        </Boundary>
      ))}
      {rows.length < count ? <LoadMore onPress={read.reload} /> : !read.loading && !read.error && <Text style={styles.end}>已经到底了</Text>}
      <EvaluationDetailModal selectedItem={selected} dismiss={() => select(undefined)} />
    </Page>
  );
}

/**
 * The teacher's name and the stars appear together, and only from one star up: an item with star 0
 * keeps its kind, time, points and comment. A missing teacher name becomes the general word for
 * teacher.
 */
function EvaluationCard({item, onPress}: {item: EvaluateContentItem; onPress: () => void}) {
  const styles = useStyles();
  // An empty text leaves its line out. Boolean turns it into false first, because React Native
  // wants strings inside a Text and not as bare children of a view.
  const points = pointsText(item);
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        <EvaluationKind type={item.type} />
        <Text style={styles.time}>{givenAt(item.createTime)}</Text>
      </View>
      {item.star >= 1 && (
        <>
          <Text style={styles.teacher}>{`对${item.teacherName || '老师'}的评价`}</Text>
          <View style={styles.rating}>
            <Text style={styles.text}>我的评分</Text>
            <StarRating rating={item.star} starSize={15} containerStyle={styles.stars} />
          </View>
        </>
      )}
      {Boolean(points) && <Text style={styles.text}>{points}</Text>}
      {Boolean(item.commentTeacher) && <Text style={styles.comment}>{item.commentTeacher}</Text>}
    </Card>
  );
}

const useStyles = createStyles({
  card: {gap: 10},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 10, borderBottomWidth: 1, borderColor: shades.line},
  time: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  teacher: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  rating: {flexDirection: 'row', alignItems: 'center', gap: 10},
  stars: {width: 90, marginTop: 0},
  text: {fontSize: 13, lineHeight: 20, color: shades.softText},
  comment: {padding: 10, borderWidth: 1, borderRadius: 8, borderColor: shades.border, fontSize: 13, lineHeight: 20, color: shades.text},
  end: {paddingVertical: 10, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
});
