/*
 * Shows how one day's practice went: the accuracy on top, then the answers by question type, a
 * study group to join and a few courses. The route's parameters drive it all, with the grade
 * report feeding both Summary and TypeTable through the helpers in grades. From the foot the
 * student goes on to the explanations or opens the share card, which stays mounted beside the page
 * and is shown through its ref.
 */
import {useRef} from 'react';
import {Image, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles, shade} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {useStatusBar} from '../../../hooks/useStatusBar';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import {openMiniProgram} from '../../../navigation/miniProgram';
import {goodsApi} from '../../../services/goodsApi';
import {questionDayApi} from '../../../services/questionDayApi';
import {Entry} from '../../../services/questionEnums';
import {ProductItem} from '../../../shared/goods/ProductItem';
import {appConfig} from '../../../utils/request/appConfig';
import {DAILY_SKY, DailyCard, dailyHeader} from './DailyCard';
import {DailyShareCard, type DailyShareCardHandle} from './DailyShareCard';
import {CustomSvg} from './gradeIcons';
import {groupOf, rateOf, talliesOf} from './grades';
import {Summary} from './Summary';
import {TypeTable} from './TypeTable';

/** The result of one day's practice, and what the student can do with it. */
export default function DayGrade() {
  const styles = useStyles();
  const {examId, subjectID, day} = useParams<'DayGrade'>();
  // Empty until DailyShareCard has mounted, hence the optional call in the share button.
  // Visibility is kept inside the card, so opening it doesn't render this page again.
  const poster = useRef<DailyShareCardHandle>(null);
  // One lookup serves two cards: the category picks the courses to recommend, and the name heads
  // the study group.
  const {category, name} = groupOf(examId);
  // The subject's id travels in the request's examId field, so the key holds subjectID and day but
  // not the exam. LoadState takes the table's place only when there is an error and no data; a
  // report that is already there stays in view if a later reading fails. Before the first answer
  // rateOf and talliesOf are called with undefined, so both must go on accepting that.
  const report = useRequest(() => questionDayApi.getGradeReport({examId: subjectID, day}), [subjectID, day], {quiet: true});
  // Asks for two courses at most. Without an answer the card keeps its heading and has no products
  // under it, and a failure here leaves the result above untouched.
  const goods = useRequest(() => goodsApi.goodDayLesson({id: category, pageSize: 2}), [category], {quiet: true});
  useStatusBar('light-content');

  // Used by the icon in the header and by the round button in the group card, so both lead to the
  // same place. The exam goes along in the path's query.
  const joinGroup = () => openMiniProgram(appConfig.STUDY_GROUP_MINI_PROGRAM, `/pages/addWechat/addWechat?examID=${examId}`);
  // Opens the same DoQuestion screen that HomeDaily uses to start a practice. The entry
  // QuestionDayRecord and isAnalysisMode set this visit apart from a fresh attempt, so both have
  // to be kept when the parameters change.
  const review = () =>
    navigate('DoQuestion', {entry: Entry.QuestionDayRecord, examId, subjectID, day, isAnalysisMode: true, notShowLastQuestion: true});
  // The share card is a sibling of Page, which keeps its Mask out of the page's own content and
  // layout.
  return (
    <>
      <Page
        title="测试结果"
        header={dailyHeader}
        style={styles.page}
        action={
          <Touchable aria-label="加入学习群" style={styles.custom} onPress={() => void joinGroup()}>
            <CustomSvg width={30} height={30} />
          </Touchable>
        }
        foot={
          <View style={styles.foot}>
            <Touchable style={[styles.button, styles.review]} onPress={review}>
              <Text style={styles.reviewText}>全部解析</Text>
            </Touchable>
            <Touchable style={[styles.button, styles.share]} onPress={() => poster.current?.setVisible(true)}>
              <Text style={styles.shareText}>分享</Text>
              <Text style={styles.shareNote}>邀请好友一起答题</Text>
            </Touchable>
          </View>
        }
      >
        <Summary rate={rateOf(report.data)} />
        <DailyCard title="本次答题">
          {report.error && !report.data ? <LoadState {...report} /> : <TypeTable tallies={talliesOf(report.data)} />}
        </DailyCard>
        <DailyCard title="进群一起学">
          <View style={styles.group}>
            <Image source={ImageRes.plan_code_day_item} style={styles.code} />
            <View style={styles.groupTexts}>
              <Text style={styles.groupName}>{name}</Text>
              <Text style={styles.groupNote}>听课·刷题·看资讯·看直播与广大考友一起交流学习</Text>
            </View>
            <Touchable style={styles.join} onPress={() => void joinGroup()}>
              <Text style={styles.joinText}>{'点击\n进群'}</Text>
            </Touchable>
          </View>
        </DailyCard>
        <DailyCard title="推荐课程" icon={require('../image/hot.png') as number}>
          <Text style={styles.success}>已有 6256 名学员学习以下课程通过考试</Text>
          <View style={styles.goods}>
            {goods.data?.map((item) => (
              <Boundary key={item.id} of={item}>
                <ProductItem item={item} />
              </Boundary>
            ))}
          </View>
        </DailyCard>
      </Page>
      <DailyShareCard ref={poster} examId={examId} subjectID={subjectID} day={day} />
    </>
  );
}

/**
 * createStyles gives a hook, so it must be called in the component's body, unlike the fixed sheet
 * of the share card. In `success` the overflow is needed because iOS doesn't clip the background
 * of a Text to its rounded corners without it.
 */
const useStyles = createStyles({
  page: {gap: 20, paddingVertical: 20, backgroundColor: DAILY_SKY},
  custom: {paddingRight: 16},
  foot: {flexDirection: 'row', gap: 10},
  button: {alignItems: 'center', justifyContent: 'center', height: 48, borderRadius: 24},
  review: {width: 125, backgroundColor: '#F7D83F'},
  reviewText: {fontSize: 15, fontWeight: '600', color: '#4A3C00'},
  share: {flex: 1, backgroundColor: '#CF3F17'},
  shareText: {fontSize: 15, lineHeight: 20, fontWeight: '600', color: 'white'},
  shareNote: {fontSize: 10, lineHeight: 13, color: 'white'},
  group: {flexDirection: 'row', alignItems: 'center', gap: 12},
  code: {width: 60, height: 60},
  groupTexts: {flex: 1, gap: 4},
  groupName: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  groupNote: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  join: {alignItems: 'center', justifyContent: 'center', width: 50, height: 50, borderRadius: 25, backgroundColor: shades.accent},
  joinText: {fontSize: 13, lineHeight: 17, fontWeight: '600', textAlign: 'center', color: 'white'},
  success: {
    marginBottom: 12,
    paddingVertical: 8,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: shade('#8A4B00', '#FFD9A8'),
    backgroundColor: shade('#FFF1DC', '#56463A'),
  },
  goods: {gap: 12},
});
