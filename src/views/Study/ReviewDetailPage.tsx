/*
 * Shows one week's review from two independent requests: knowledge points by review id, and wrong
 * questions by category id. Their states are joined for loading, failure and reload, while their
 * data stays separate, so either card can appear without the other. Each knowledge point is split
 * into blocks of recorded lessons, replays and exercises, which share one generic component and
 * differ in where a press leads. Wrong questions become film tiles that open the video analysis.
 */
import {ScrollView, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import Icon, {type IconProps} from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {orNone} from '../../hooks/useFailure';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {together, useRequest} from '../../hooks/useRequest';
import {enterRecordLesson, navigate, push} from '../../navigation';
import {practisePoint} from '../../navigation/practisePoint';
import {eduApi, type KnowledgeStudyItem, type ReviewKnowledgeEntry, type ReviewWrongQuestion} from '../../services/eduApi';
import {isPad} from '../../utils/device/deviceUtils';
import {stripHtmlTags} from '../../utils/texts/html';

/** One week to look back on: knowledge points with all that covers them, and films about wrong answers. */
export default function ReviewDetailPage() {
  const styles = useStyles();
  const {id = 0, cat_id = 0, date_str} = useParams<'ReviewDetailPage'>();
  // Each request depends on its own id alone, so a change of cat_id does not ask for the knowledge
  // points again.
  const knowledge = useRequest(() => eduApi.getUserReviewDetail({id}).catch(orNone), [id], {quietLater: true});
  const wrong = useRequest(() => eduApi.getErrorQuestion({cat_id}).catch(orNone), [cat_id], {quietLater: true});
  // One joined state serves the single LoadState and the single reload, so both halves are
  // refreshed together.
  const read = together(knowledge, wrong);
  useFresh(read.reload);
  const points = knowledge.data ?? [];
  const questions = wrong.data ?? [];
  // Both lists must be empty for the tip to show. One answer with content is enough to fill the
  // page, even while the other list is still empty.
  const isEmpty = !points.length && !questions.length;
  // The tiles are built once and placed in one of two frames: a sideways strip on a tablet,
  // wrapped rows elsewhere. Their keys are the question ids.
  const films = questions.map((question) => (
    <Boundary key={question.id} of={question}>
      <Film question={question} />
    </Boundary>
  ));
  return (
    <Page title="复习">
      {isEmpty && (
        <LoadState {...read}>
          <EmptyTip text="近期没有 复习详情" note="下周再来看看吧" />
        </LoadState>
      )}
      {points.length > 0 && (
        <Card style={styles.card}>
          <Text style={styles.week}>{date_str}</Text>
          <Heading title="知识点复习" note="根据你之前学过或做错过 给你推荐学习知识点.." />
          {points.map((point, index) => (
            <Boundary key={index} of={point}>
              <KnowledgePoint point={point} />
            </Boundary>
          ))}
        </Card>
      )}
      {questions.length > 0 && (
        <Card style={styles.card}>
          <Heading title="错题解析视频" note="根据历史做过错的题目给你推荐的题目解析视频" />
          {isPad ? (
            <ScrollView horizontal contentContainerStyle={styles.strip}>
              {films}
            </ScrollView>
          ) : (
            <View style={styles.tiles}>{films}</View>
          )}
        </Card>
      )}
    </Page>
  );
}

function Heading({title, note}: {title: string; note: string}) {
  const styles = useStyles();
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.note}>{note}</Text>
    </View>
  );
}

/**
 * The defaults stand in for undefined parts, so a point without knowledge still shows its name,
 * with no blocks beneath it.
 */
function KnowledgePoint({point: {name, knowledge = {}}}: {point: ReviewKnowledgeEntry}) {
  const styles = useStyles();
  const {knowledgeVideo, knowledgeLiveList = [], knowledgeQuestion: practice} = knowledge;
  // Without a knowledgeID a press does nothing. The exercise comes from the enclosing point and
  // not from the pressed item, which is the same object, as the block holds only this one.
  const practise = () => practice?.knowledgeID && practisePoint(practice.knowledgeID, practice.subjectID);
  // Each block takes a list, so the single exercise is wrapped in an array of one, and a missing
  // exercise becomes an empty array. A replay without a lessonId is opened with 0.
  return (
    <View style={styles.point}>
      <View style={styles.name}>
        <View style={styles.dot} />
        <Text numberOfLines={1} style={styles.nameText}>
          {name}
        </Text>
      </View>
      <Block
        title="录播课"
        icon="play-circle-outline"
        items={knowledgeVideo?.videoList}
        onPress={({courseID, lessonID}) => void enterRecordLesson({courseID, lessonID})}
      />
      <Block
        title="直播回放"
        icon="videocam-outline"
        items={knowledgeLiveList}
        onPress={({liveID, lessonId = 0}) => push('LiveTransition', {item: {mediaId: liveID, lessonId}})}
      />
      <Block title="练习题" icon="create-outline" items={practice ? [practice] : []} onPress={practise} />
    </View>
  );
}

/**
 * Item ties the list to its handler: onPress receives the same type that items holds, so each
 * caller can read the ids of its own kind of record.
 */
interface BlockProps<Item> {
  title: string;
  icon: IconProps['name'];
  items?: Item[];
  onPress: (item: Item) => void;
}

function Block<Item extends KnowledgeStudyItem>({title, icon, items = [], onPress}: BlockProps<Item>) {
  const styles = useStyles();
  // A block without items leaves out its heading as well. The return comes after useStyles, so the
  // hook runs whether or not there is something to show.
  if (!items.length) return null;
  // The cast on the icon name concerns the type only; the name that was passed in is the one
  // drawn. Keys are positions, so the rows must not hold state of their own.
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Icon type="Ionicons" name={icon as 'create-outline'} style={styles.icon} />
        <Text style={styles.kind}>{title}</Text>
      </View>
      {items.map((item, index) => (
        <Touchable key={index} style={styles.item} onPress={() => onPress(item)}>
          <View style={styles.facts}>
            <Text numberOfLines={1} style={styles.nameText}>
              {item.name}
            </Text>
            <Text style={styles.note}>{item.studyInfo}</Text>
          </View>
          <Text style={styles.go}>去学习</Text>
          <Icon type="Entypo" name="chevron-small-right" style={styles.go} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A question without a video still shows its stem, but the tile is disabled: the missing videoID
 * becomes 0, which disabled treats as no video. The stem is stripped of tags because a Text would
 * print them as characters.
 */
function Film({question: {id, content, describe}}: {question: ReviewWrongQuestion}) {
  const styles = useStyles();
  const videoId = describe?.videoID ?? 0;
  const open = () => navigate('VideoAnalysisPage', {videoId, questionId: id, subjectID: 0, isComprehensive: false});
  return (
    <Touchable disabled={!videoId} style={styles.film} onPress={open}>
      <View style={styles.preview}>
        <Icon type="Ionicons" name="play-circle" style={styles.play} />
      </View>
      <Text numberOfLines={1} style={styles.stem}>
        {stripHtmlTags(content)}
      </Text>
    </Touchable>
  );
}

/**
 * Off the tablet two tiles share a row: twice 47% leaves 6% for the gap of 12, which fits from an
 * inner width of 200 up. At 300 that is 141 + 12 + 141 = 294. In the sideways strip a percentage
 * would have no fixed width to refer to, hence the 180 there.
 */
const useStyles = createStyles({
  card: {gap: 14},
  week: {alignSelf: 'flex-start', paddingHorizontal: 10, borderRadius: 11, overflow: 'hidden', fontSize: 12, lineHeight: 22, color: shades.accentText, backgroundColor: shades.paleAccent},
  title: {fontSize: 17, lineHeight: 25, fontWeight: '600', color: shades.text},
  note: {marginTop: 2, fontSize: 12, lineHeight: 18, color: shades.quietText},
  point: {gap: 10},
  name: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 40, paddingHorizontal: 12, borderRadius: 8, backgroundColor: shades.inset},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: shades.accent},
  nameText: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  block: {gap: 4, paddingHorizontal: 4},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {fontSize: 16, color: shades.accentText},
  kind: {fontSize: 13, lineHeight: 19, color: shades.softText},
  item: {flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 22},
  facts: {flex: 1},
  go: {fontSize: 13, color: shades.accentText},
  strip: {gap: 12},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12},
  film: {width: isPad ? 180 : '47%'},
  preview: {alignItems: 'center', justifyContent: 'center', height: 84, borderRadius: 8, backgroundColor: '#22325C'},
  play: {fontSize: 32, color: 'white'},
  stem: {marginTop: 6, fontSize: 12, lineHeight: 18, color: shades.softText},
});
