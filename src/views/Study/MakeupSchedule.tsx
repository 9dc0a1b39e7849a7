/*
 * Lists a student's make-up lessons by day and sends him on to a WeChat mini program to follow
 * them. The route params decide which of two services is asked: one takes a class id, the other an
 * exam category with a subject. The answer goes through byDay, and each group becomes a labelled
 * run of cards. With no groups, LoadState takes the place of the list and is handed the whole
 * state of the request.
 */
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import {orNone} from '../../hooks/useFailure';
import {useFresh} from '../../hooks/useFresh';
import {useDayCount} from '../../hooks/useMoments';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {openMiniProgram} from '../../navigation/miniProgram';
import type {MakeupLesson} from '../../services/classRecords';
import {courseApi} from '../../services/courseApi';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {byDay, dayLabel, lessonTime} from './classroom/makeupTimes';

/** The lessons in which a student is taught what he has missed. They are followed in WeChat. */
export default function MakeupSchedule() {
  const styles = useStyles();
  const params = useParams<'MakeupSchedule'>();
  const {classroom_id = 0, isNewStudy, exam_type_id = 0, subject_id = 0} = params;
  // Only a literal true chooses the lookup by subject; a missing flag falls back to the one by
  // class.
  const ofSubject = isNewStudy === true;
  // Both ids must be non-zero before the lookup by subject runs, so params of 5 and 0 send
  // nothing. The lookup by class has no such guard and runs even with the default id of 0.
  // Whatever the request closes over is listed as a dependency, so new params lead to a new
  // request.
  const read = useRequest(
    () => (ofSubject ? courseApi.getStudyCourseBkList(exam_type_id, subject_id) : courseApi.getMakeupScheduleList(classroom_id)).catch(orNone),
    [classroom_id, exam_type_id, ofSubject, subject_id],
    {enabled: !ofSubject || Boolean(exam_type_id && subject_id), quietLater: true},
  );
  useFresh(read.reload);
  const now = useDayCount();
  // Until data arrives the empty list stands in for it, so the page can test days.length without a
  // null check.
  const days = byDay(read.data?.list ?? []);
  const open = ({id}: MakeupLesson) => {
    // The click is reported without waiting for the answer, and a rejected report ends in
    // harmless, so neither a slow nor a failed report holds up the mini program.
    courseApi.postMakeupScheduleCommitBukeClick(id).catch(harmless);
    void openMiniProgram(appConfig.MAKEUP_MINI_PROGRAM);
  };
  return (
    <Page title="补课安排">
      {!days.length && (
        <LoadState {...read}>
          <EmptyTip text="近期没有补课安排哦" note="可以到“学习”里面先听课刷题哦~" />
        </LoadState>
      )}
      {days.map(({date, lessons}) => (
        <View key={date} style={styles.day}>
          <Text role="heading" style={styles.label}>
            {dayLabel(lessons[0]?.start_time || date, now)}
          </Text>
          {lessons.map((lesson) => (
            <Card key={lesson.id} style={styles.card} onPress={() => open(lesson)}>
              <View style={styles.facts}>
                <Text numberOfLines={1} style={styles.title}>
                  {lesson.title}
                </Text>
                <Text style={styles.text}>{lessonTime(lesson)}</Text>
                <View style={styles.teacher}>
                  <UserAvatar avatar={lesson.teacher_avatar} style={styles.face} />
                  <Text style={styles.text}>{lesson.teacher_name}</Text>
                </View>
              </View>
              <Text style={styles.look}>查看</Text>
            </Card>
          ))}
        </View>
      ))}
      {days.length > 0 && <Text style={styles.end}>暂无更多补课安排~</Text>}
    </Page>
  );
}

/**
 * The look label is a pill: its radius of 14 is half its line height of 28, and overflow hidden
 * clips the background to that shape.
 */
const useStyles = createStyles({
  day: {gap: 12},
  label: {marginTop: 4, fontSize: 13, lineHeight: 20, fontWeight: '500', color: shades.quietText},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12},
  facts: {flex: 1, gap: 6},
  title: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  teacher: {flexDirection: 'row', alignItems: 'center', gap: 6},
  face: {width: 20, height: 20, marginLeft: 0, borderRadius: 10},
  look: {paddingHorizontal: 12, borderRadius: 14, overflow: 'hidden', fontSize: 12, lineHeight: 28, color: 'white', backgroundColor: shades.accent},
  end: {paddingVertical: 8, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
});
