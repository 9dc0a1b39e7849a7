/*
 * Loads one knowledge point and shows its name, weight and introduction, with the related lessons,
 * questions and lives below. Everything comes from a single request, so a change of teacher is
 * saved on the server and then shown by reloading the whole point. RelatedStudy holds the open
 * state of the teacher sheet and gets that reload from the page.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import Touchable from '../../../components/Touchable';
import {useFresh} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {eduApi, type KnowledgePointDetail} from '../../../services/eduApi';
import {Toast} from '../../../utils/Toast';
import {Introduction} from './Introduction';
import {StudyItems} from './StudyItems';
import {TeacherSheet} from './TeacherSheet';

/** What a knowledge point is about, and all that teaches it. */
export default function KnowledgeDetail() {
  const styles = useStyles();
  const {id = 0} = useParams<'KnowledgeDetail'>();
  const point = useRequest(() => eduApi.detail({knowledgeID: id}), [id], {quiet: true});
  useFresh(point.reload);
  // Until there is data LoadState stands in for the page. Hooks have to stay above this return,
  // since React needs the same ones in each render.
  if (!point.data) return <LoadState {...point} title="知识点详情" />;

  const {name, weight = 0, introduction} = point.data;
  // The key on Introduction makes a new one for another point. Otherwise the unfolded state and
  // the measured height of the previous text would carry over.
  return (
    <Page title="知识点详情">
      <Card>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.weight}>
          <Text style={styles.label}>重要性</Text>
          <StarRating rating={weight} containerStyle={styles.stars} />
        </View>
        {Boolean(introduction) && <Introduction key={id} text={introduction} />}
      </Card>
      <View style={styles.heading}>
        <View style={styles.bar} />
        <Text role="heading" style={styles.title}>
          相关学习
        </Text>
      </View>
      <RelatedStudy id={id} point={point.data} reload={point.reload} />
    </Page>
  );
}

function RelatedStudy({id, point, reload}: {id: number; point: KnowledgePointDetail; reload: () => Promise<unknown>}) {
  const styles = useStyles();
  const [isChoosing, setChoosing] = useState(false);
  const {knowledgeVideo, knowledgeQuestion, knowledgeLiveList} = point;
  const teachers = knowledgeVideo?.teacherList ?? [];
  // The first teacher in list order with either mark wins. If none has one, the link shows only
  // the invitation to switch, and `trim` removes the space left in front.
  const chosen = teachers.find(({selectType}) => selectType === 1 || selectType === 2);

  // The order matters: the sheet closes only after the server has accepted the teacher. On a
  // failure the early return leaves it open, so the student can choose again.
  const change = async (recordTeacherID: number) => {
    try {
      await eduApi.changeTeacher({knowledgeID: id, recordTeacherID});
    } catch (failure) {
      return Toast.showError(failure);
    }
    Toast.show({text: '切换老师成功'});
    setChoosing(false);
    // Brings the lessons of the new teacher. It is awaited so that the promise given to the
    // pressed row lasts until they have been fetched.
    await reload();
  };
  // A missing part gets no card, but an empty array of lessons or lives still shows its heading.
  // The questions come as one object, which is wrapped in an array for StudyItems, and an object
  // without keys counts as none. The switch needs at least two teachers.
  return (
    <>
      {knowledgeVideo?.videoList && (
        <StudyItems kind="video" title="录播课" items={knowledgeVideo.videoList}>
          {teachers.length > 1 && (
            <Touchable hitSlop={10} style={styles.change} onPress={() => setChoosing(true)}>
              <Text style={styles.link}>{`${chosen?.teacherName ?? ''} 点击切换老师`.trim()}</Text>
              <Image source={ImageRes.arrow_right} style={styles.arrow} />
            </Touchable>
          )}
        </StudyItems>
      )}
      {knowledgeQuestion && Object.keys(knowledgeQuestion).length > 0 && (
        <StudyItems kind="book" title="练习题" items={[knowledgeQuestion]} />
      )}
      {knowledgeLiveList && <StudyItems kind="live" title="直播课" items={knowledgeLiveList} />}
      <TeacherSheet isVisible={isChoosing} teachers={teachers} onChoose={change} onClose={() => setChoosing(false)} />
    </>
  );
}

/**
 * The star rating is held to a width of 84 and loses its top margin to stand level with its label.
 */
const useStyles = createStyles({
  name: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  weight: {flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6},
  label: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  stars: {width: 84, marginTop: 0},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6},
  bar: {width: 4, height: 16, borderRadius: 2, backgroundColor: shades.accent},
  title: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  change: {flexDirection: 'row', alignItems: 'center', gap: 2},
  link: {fontSize: 13, lineHeight: 20, color: shades.accentText},
  arrow: {width: 12, height: 12},
});
