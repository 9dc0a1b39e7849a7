/*
 * Shows a reminder from a teacher whose text and buttons depend on the type in the model. One type
 * brings a scrolling report by exam category; the others bring a note on the days without study
 * and a link to the teacher. The buttons that lead somewhere first dismiss the dialog and then
 * act. The dialog holds no open state, so the caller has to unmount it on dismiss.
 */
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import {AppSet, CacheMode} from '../../../host/AppSet';
import ImageRes from '../../../image/ImageRes';
import {askTeacher} from '../../../navigation';
import type {StudyReportRemindInfo} from '../../../services/eduApi';
import {open} from '../tab/menu';
import {weekString} from './reminder';

/**
 * classID serves only the way to the study plan; the rest of the dialog lives on the model.
 */
interface Props {
  model: StudyReportRemindInfo;
  classID: number;
  dismiss: () => void;
}

/**
 * The other types are compared as bare numbers: 1 offers the study plan, 2 offers review first and
 * the plan second. An unknown type gets the note and the teacher link, but no main button.
 */
const WEEK_REPORT = 3;
/** The host's page comes when the dialog has gone. */
const PAUSE = 800;

/** Calls a student back to his studies: with last week's report, or after days without a lesson. */
export function RemindToStudyDialog({model, classID, dismiss}: Props) {
  const styles = useStyles();
  const {type, avatar_url, teacher_name} = model;
  // Builds a press handler and runs nothing itself. The order matters: dismiss comes first, so the
  // dialog is already on its way out when the next page opens.
  const after = (act: () => void) => () => {
    dismiss();
    act();
  };
  // Only this way waits, 800 ms after the dismissal. The timer is not cleared on unmount, and must
  // not be, since the dismissal itself may unmount the dialog before it fires. Where the host has
  // no goLearnReport, the dialog just closes.
  const goStudyReport = after(() => setTimeout(() => void AppSet.goLearnReport?.(1, -1, CacheMode.CACHE), PAUSE));
  const goReviewList = after(() => open('ReviewListPage', {}));
  const goStudyPlan = after(() => open('StudyPlan', {classID}));
  // The page address and title go along with the request to the teacher, naming where the student
  // comes from.
  const goIM = after(() => askTeacher({pageUrl: '/page/study', pageTitle: '学习'}));

  return (
    <Dialog visible label="学习提醒" style={styles.card} backdropOpacity={0.4} onBackdropPress={dismiss} onBackButtonPress={dismiss}>
      <View style={styles.head}>
        <Image source={avatar_url ? {uri: avatar_url} : ImageRes.liveTeacher} style={styles.face} />
        <Text style={styles.teacher}>{teacher_name}</Text>
      </View>
      {type === WEEK_REPORT ? <WeekReport model={model} /> : <Pause model={model} />}
      {type === WEEK_REPORT && <WideButton label="查看我的学习报告" style={styles.button} onPress={goStudyReport} />}
      {type === 1 && <WideButton label="去学习计划学习" style={styles.button} onPress={goStudyPlan} />}
      {type === 2 && (
        <>
          <WideButton label="开始复习" style={styles.button} onPress={goReviewList} />
          <Touchable style={styles.second} onPress={goStudyPlan}>
            <Text style={styles.secondWord}>暂不复习，去学习计划学习</Text>
          </Touchable>
        </>
      )}
      {type !== WEEK_REPORT && (
        <Touchable role="link" style={styles.link} onPress={goIM}>
          <Text style={styles.linkWord}>联系我调整学习计划</Text>
        </Touchable>
      )}
      <Touchable aria-label="关闭" style={styles.close} onPress={dismiss}>
        <Icon type="Ionicons" name="close" style={styles.cross} />
      </Touchable>
    </Dialog>
  );
}

/**
 * The report scrolls within 350 points, and the button lies outside it, so a long list of
 * categories can't push the button away. The rate is cut, not rounded: 87.9 reads 87%, and a
 * missing one gives NaN and so 0%. A category without a picture of its own gets the one of
 * category 2.
 */
function WeekReport({model: {u_name = '', cat_info = []}}: {model: StudyReportRemindInfo}) {
  const styles = useStyles();
  return (
    <ScrollView style={styles.report}>
      <Text style={styles.text}>{`${u_name}同学~请查收上周学习报告~ 恭喜你太棒了，离拿证又近了一步，坚持下去，一定会看见胜利的曙光..`}</Text>
      <View style={styles.week}>
        <Icon type="MaterialCommunityIcons" name="clock-outline" style={styles.clock} />
        <Text style={styles.weekText}>{weekString()}</Text>
      </View>
      {cat_info.map(({cat_id, cat_name, course_duration, question_rate}) => (
        <View key={cat_id} style={styles.category}>
          <View style={styles.row}>
            <Image source={signs[cat_id] ?? ImageRes.day_cj} style={styles.sign} />
            <Text style={styles.name}>{cat_name}</Text>
          </View>
          <Text style={styles.figure}>{`听课时长：${course_duration ?? 0}分钟`}</Text>
          <View style={styles.line} />
          <Text style={styles.figure}>{`做题正确率：${Math.trunc(question_rate) || 0}%`}</Text>
        </View>
      ))}
      <Text style={styles.text}>根据你之前学习记录，准备了一些你的专属复习题目，先来巩固一下之前学过的知识点吧..</Text>
    </ScrollView>
  );
}

/** By exam category. */
const signs: Record<number, number> = {2: ImageRes.day_cj, 3: ImageRes.day_zj, 4: ImageRes.day_zk, 5: ImageRes.day_gk, 6: ImageRes.day_sws};

/**
 * Type 1 has its own wording and colour for the days; all other types share the second set. A
 * model without day reads as 0 days.
 */
function Pause({model: {type, u_name = '', day = 0}}: {model: StudyReportRemindInfo}) {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.text}>
        {`${u_name}${type === 1 ? '同学~ 过去' : '同学~ 你已经'}`}
        <Text style={type === 1 ? styles.days : styles.manyDays}>{`${day}天没有学习`}</Text>
        ，别落下进度啦!!
      </Text>
      <Text style={styles.text}>
        好不容易养成的学习习惯，可不能轻易断掉喔，快快恢复学习把遗漏的课程安排补起来吧.. 如果有问题，或需要调整学习计划，可以联系我哟.
      </Text>
    </>
  );
}

/**
 * The cross covers 48 points from the card's edge. With 20 of them in the padding, it reaches 28
 * into the content, and the head's right padding of 40 keeps a long teacher's name out from under
 * it.
 */
const useStyles = createStyles({
  card: {width: 320, padding: 20},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 40},
  face: {width: 46, height: 46, borderRadius: 23},
  teacher: {fontSize: 16, fontWeight: '500', color: shades.text},
  report: {maxHeight: 350},
  text: {marginTop: 14, fontSize: 14, lineHeight: 22, color: shades.text},
  days: {fontWeight: '600', color: shade('#B4540A', '#FFB077')},
  manyDays: {fontWeight: '600', color: shade('#D93A2B', '#F6685C')},
  week: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 14, paddingHorizontal: 10, borderRadius: 13, backgroundColor: shades.paleAccent},
  clock: {fontSize: 14, color: shades.onPaleAccent},
  weekText: {fontSize: 12, lineHeight: 26, color: shades.onPaleAccent},
  category: {gap: 8, marginTop: 12, padding: 14, borderRadius: 12, backgroundColor: shades.inset},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  sign: {width: 28, height: 28},
  name: {fontSize: 15, fontWeight: '500', color: shades.text},
  figure: {fontSize: 13, lineHeight: 18, color: shades.softText},
  line: {height: 1, backgroundColor: shades.line},
  button: {height: 44, marginTop: 18},
  second: {alignItems: 'center', justifyContent: 'center', height: 44, marginTop: 10, borderWidth: 1, borderRadius: 22, borderColor: shades.accent},
  secondWord: {fontSize: 15, color: shades.accentText},
  link: {alignSelf: 'center', marginTop: 8},
  linkWord: {fontSize: 13, lineHeight: 32, textDecorationLine: 'underline', color: shades.quietText},
  close: {position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  cross: {fontSize: 24, color: shades.quietText},
});
