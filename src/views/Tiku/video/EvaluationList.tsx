/*
 * Shows the paged evaluations of a lesson under a box with its teacher and the average handed in
 * as `star`. Rows come from the caller's paged list, which also says whether the end is reached
 * and fetches the next page on a tap. Ratings, the teacher's and the students' alike, go through
 * `Stars`, so they are rounded the same way.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import type {PagedList} from '../../../hooks/usePagedList';
import type {UserEvaluation} from '../../../services/eduApi';
import {inHalfStars, monthAndDay, type Lesson} from './evaluation';

interface Props {
  evaluations: PagedList<UserEvaluation>;
  lesson: Lesson;
  /** The teacher's rating. */
  star: number;
}

/** What students say of the lesson. */
export function EvaluationList({evaluations, lesson: {teacherId, teacherName, teacherAvatar}, star}: Props) {
  const styles = useStyles();
  // Without rows, `LoadState` gets the whole state of the list and the tip as its child, and the
  // teacher's box is left out too. This has to come before the check of `isEnd`, or an empty list
  // would get a footer.
  if (!evaluations.rows.length) {
    return (
      <LoadState {...evaluations}>
        <EmptyTip text="当前视频暂无评价" />
      </LoadState>
    );
  }
  // A `teacherId` of 0 is what `lessonOf` fills in when no teacher is known, so the box is dropped
  // instead of showing an empty name. Rows are keyed by their place, which works because
  // `Evaluation` keeps no state that could stick to the wrong row.
  return (
    <>
      {teacherId !== 0 && (
        <View style={styles.teacher}>
          <UserAvatar avatar={teacherAvatar} style={styles.portrait} />
          <View>
            <Text style={styles.name}>{`讲课老师：${teacherName}`}</Text>
            <Stars rating={star} />
          </View>
        </View>
      )}
      {evaluations.rows.map((evaluation, place) => (
        <Evaluation key={place} evaluation={evaluation} />
      ))}
      {evaluations.isEnd ? (
        <Text style={styles.end}>— 已经到底了 —</Text>
      ) : (
        <Touchable onPress={evaluations.loadMore}>
          <Text style={[styles.end, styles.more]}>点击加载更多</Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * The same 2 that the evaluation dialog stores for a point the student has understood.
 */
const UNDERSTOOD = 2;

/**
 * The defaults let a row without a name or points still render. A `userStar` below 1 hides the
 * line with the stars, and an empty comment hides its box. For a point, a `gotStatus` other than
 * `UNDERSTOOD` reads as a poor verdict.
 */
function Evaluation({evaluation: {userPic, userName = '', createTime, userStar, knowledgeList = [], userComment}}: {evaluation: UserEvaluation}) {
  const styles = useStyles();
  return (
    <View style={styles.evaluation}>
      <View style={styles.head}>
        <UserAvatar avatar={userPic} style={styles.avatar} />
        <Text style={styles.student}>{`学员：${userName}`}</Text>
        <Text style={styles.date}>{monthAndDay(createTime)}</Text>
      </View>
      {userStar >= 1 && (
        <View style={styles.given}>
          <Text style={styles.text}>评分：</Text>
          <Stars rating={userStar} />
        </View>
      )}
      {knowledgeList.map(({knowledgeName, gotStatus}, place) => (
        <Text key={place} style={styles.text}>
          {`“${knowledgeName}”知识点${gotStatus === UNDERSTOOD ? '讲的很好' : '不怎么样'}`}
        </Text>
      ))}
      {Boolean(userComment) && <Text style={[styles.text, styles.comment]}>{userComment}</Text>}
    </View>
  );
}

/**
 * Rounds to halves before drawing: 3.3 is shown as 3.5 stars and 3.7 as 4.
 */
const Stars = ({rating}: {rating: number}) => <StarRating rating={inHalfStars(rating)} starSize={15} containerStyle={{width: 84, marginTop: 0}} />;

const useStyles = createStyles({
  teacher: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 12, backgroundColor: shades.box},
  portrait: {width: 44, height: 44, marginLeft: 0},
  name: {marginBottom: 4, fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  evaluation: {gap: 6, paddingVertical: 16, borderBottomWidth: 1, borderColor: shades.line},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  avatar: {width: 28, height: 28, marginLeft: 0, borderRadius: 14},
  student: {flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  date: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  given: {flexDirection: 'row', alignItems: 'center'},
  text: {fontSize: 13, lineHeight: 20, color: shades.softText},
  comment: {padding: 10, borderWidth: 1, borderRadius: 8, borderColor: shade('#DDE6F2', '#4A4A4A')},
  end: {paddingVertical: 18, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
  more: {fontSize: 13, color: shades.accentText},
});
