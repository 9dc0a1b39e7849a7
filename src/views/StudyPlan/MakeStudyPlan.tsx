/*
 * Shows the two stages of getting a study plan: the student's application, then the plan that the
 * teachers draw up. A single yes or no, taken from the two statuses in the parameters, decides the
 * wording, the colours and which buttons appear. Nothing is loaded or stored here; both statuses
 * are passed on to the form and the preview.
 */
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {navigate} from '../../navigation';

/**
 * Either of the two statuses may carry this value, and one of them is enough.
 */
const MAKING = 5;

/** From the application to the plan that the teachers make of it. */
export default function MakeStudyPlan() {
  const styles = useStyles();
  const {status, appendStatus} = useParams<'MakeStudyPlan'>();
  // The first test rules out a missing or zero status, whatever the other one says. So 5 alone
  // counts as made, and so does 2 with an appended 5, but 0 with an appended 5 doesn't.
  const isMade = Boolean(status) && [status, appendStatus].includes(MAKING);
  // Both cards, the button at the foot and the one for changes all lead here, so the form opens
  // with the same statuses from each of them.
  const fill = () => navigate('StudyPlanApplication', {status, appendStatus});
  // The foot and the pair of small buttons exclude each other: before the application there is
  // only the start, and afterwards preview and change take its place. The second card stays dimmed
  // until then, yet a tap on it opens the form as well.
  return (
    <Page title="制定学习计划" foot={!isMade && <WideButton label="立即开始" onPress={fill} />}>
      <Card style={styles.card} onPress={fill}>
        <Head icon="document-text" title="01. 学习计划申请" state={isMade ? '已申请' : '待申请'} isMade={isMade} />
        <Text style={styles.text}>完善您的备考信息以及学籍信息</Text>
      </Card>
      {isMade && (
        <View style={styles.buttons}>
          <Touchable style={[styles.button, styles.preview]} onPress={() => navigate('Preview', {status, appendStatus})}>
            <Text style={styles.previewText}>预览</Text>
          </Touchable>
          <Touchable style={styles.button} onPress={fill}>
            <Text style={styles.changeText}>修改</Text>
          </Touchable>
        </View>
      )}
      <Card style={[styles.card, !isMade && styles.dimmed]} onPress={fill}>
        <Head icon="calendar" title="02. 专属学习计划生成" state={isMade ? '制定中..' : '待制定'} isMade={isMade} />
        <Text style={styles.text}>
          {'学习老师在收到您填写的内容后，根据您\n的实际情况，将会在 '}
          <Text style={styles.days}>3</Text>
          {' 天内给您制定学习\n计划，请耐心等待~'}
        </Text>
      </Card>
      {isMade && <Text style={styles.wait}>学习计制定中，请耐心等待..</Text>}
    </Page>
  );
}

/**
 * The words for the state come from the caller, as they differ between the two cards; the flag
 * given here only changes their weight and colour.
 */
function Head({icon, title, state, isMade}: {icon: 'document-text' | 'calendar'; title: string; state: string; isMade: boolean}) {
  const styles = useStyles();
  return (
    <View style={styles.head}>
      <Icon type="Ionicons" name={icon} style={styles.icon} />
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.state, isMade && styles.made]}>{state}</Text>
    </View>
  );
}

/**
 * The title takes all the width left in its row, which pushes the state to the right edge. The
 * preview button lays its own background over the pale one, and for that its style has to come
 * second in the array.
 */
const useStyles = createStyles({
  card: {gap: 10},
  dimmed: {backgroundColor: shades.inset},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10},
  icon: {fontSize: 24, color: shades.accentText},
  title: {flex: 1, fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  state: {fontSize: 13, color: shades.quietText},
  made: {fontWeight: '500', color: shades.accentText},
  text: {fontSize: 13, lineHeight: 21, color: shades.softText},
  days: {fontWeight: '500', color: shades.wrong},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end', gap: 10},
  button: {alignItems: 'center', justifyContent: 'center', width: 72, height: 32, borderRadius: 16, backgroundColor: shades.paleAccent},
  preview: {backgroundColor: '#B85B14'},
  previewText: {fontSize: 13, color: 'white'},
  changeText: {fontSize: 13, color: shades.accentText},
  wait: {fontSize: 13, lineHeight: 19, textAlign: 'center', color: shades.quietText},
});
