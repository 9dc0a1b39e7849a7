/*
 * Shows a form on which a student reports an error in a question, and sends it to the school. The
 * chosen kind decides what has to be filled in: a chapter for a chapter error, a description for
 * the others. Text and chapter are kept apart from the kind, so switching back and forth loses
 * neither. A report that fails leaves the form as it was; one that arrives closes the screen.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade} from '../../../components/createStyles';
import {HeaderButton} from '../../../components/HeaderButton';
import {LoadState} from '../../../components/LoadState';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {fromHere} from '../../../navigation/fromHere';
import {WrongReportType} from '../../../services/questionEnums';
import {tikuApi} from '../../../services/tikuApi';
import {Toast} from '../../../utils/Toast';
import {readable} from './readable';

/**
 * The order here is the order on the screen. A kind without a hint shows the question's own text
 * as the placeholder; the chapter kind has no text field and so needs none.
 */
const kinds = [
  {kind: WrongReportType.Question, label: '题干错误'},
  {kind: WrongReportType.Answer, label: '答案错误', hint: '您觉得该题目正确答案是什么，说明理由:'},
  {kind: WrongReportType.Analysis, label: '解析错误', hint: '请输入您觉得更合理的解析:'},
  {kind: WrongReportType.Chapter, label: '章节错误'},
  {kind: WrongReportType.All, label: '其他错误', hint: '您有其他问题吗？'},
];

/** Tells the school of an error in a question. */
export default function WrongFeedback() {
  const styles = useStyles();
  const {question_id = 0, chapterid = '', content, ...params} = useParams<'WrongFeedback'>();
  const current = useApp((app) => app.subjectID);
  // The subject named by the opener wins; the app's current one stands in when none is named.
  const subjectID = params.subjectID ?? current;
  const [kind, setKind] = useState(WrongReportType.Question);
  const [text, setText] = useState('');
  // Stays undefined until a chapter is pressed, so that the first of the list can stand in for it.
  const [chosen, choose] = useState<number>();
  // Asked for whatever the kind, so the list may already be there when the student turns to the
  // chapter error.
  const chapters = useRequest(() => tikuApi.chapterList({subjectID}), [subjectID], {quiet: true});

  const isChapter = kind === WrongReportType.Chapter;
  // With chapters 12 and 15 and nothing pressed this is 12, and that row shows as checked. While
  // the list is loading, lost or empty it is 0, which means no chapter.
  const report_chapterid = chosen ?? chapters.data?.[0]?.id ?? 0;
  // Trimmed before it is judged and sent: a field of blanks counts as empty.
  const reportdata = text.trim();
  const canSubmit = isChapter ? report_chapterid !== 0 : reportdata !== '';

  const submit = async () => {
    // The button only turns pale and still takes a press, so the check has to stand here too.
    if (!canSubmit) return Toast.show({text: '请输入错误描述...'});
    // Taken before the request goes out, while this screen is still the one in front.
    const here = fromHere();
    try {
      // Typed text and chapter go along for each kind, so reporType is what tells the school which
      // of them is meant. Any failure ends in the catch and returns before goBack, which leaves
      // the form ready for another try.
      await tikuApi.saveReportErr({chapterid, subjectid: subjectID, question_id, reporType: kind, reportdata, report_chapterid});
    } catch {
      return Toast.show({text: '反馈失败'});
    }
    Toast.show({text: '反馈成功'});
    here.goBack();
  };
  return (
    <Page title="错题反馈" action={<HeaderButton label="提交错误" style={[styles.submit, !canSubmit && styles.pale]} onPress={submit} />}>
      <Text style={styles.title}>错误类型</Text>
      <View role="radiogroup" aria-label="错误类型" style={styles.kinds}>
        {kinds.map((each) => (
          <Kind key={each.kind} label={each.label} isChosen={each.kind === kind} onPress={() => setKind(each.kind)} />
        ))}
      </View>
      <Text style={styles.title}>{isChapter ? '章节错误描述' : '错误描述'}</Text>
      {isChapter ? (
        <Card style={styles.chapters}>
          {chapters.data?.map(({id, name}) => (
            <Touchable key={id} role="radio" aria-checked={id === report_chapterid} style={styles.chapter} onPress={() => choose(id)}>
              <Text style={styles.name}>{name}</Text>
              <View style={[styles.ring, id === report_chapterid && styles.chosenRing]}>{id === report_chapterid && <View style={styles.dot} />}</View>
            </Touchable>
          ))}
          {!chapters.data?.length && <LoadState {...chapters} />}
        </Card>
      ) : (
        <NoScaleTextInput
          multiline
          numberOfLines={10}
          aria-label="错误描述"
          placeholder={kinds.find((each) => each.kind === kind)?.hint ?? readable(content)}
          placeholderTextColor="#999999"
          style={styles.field}
          value={text}
          onChangeText={setText}
        />
      )}
    </Page>
  );
}

/**
 * One choice of the radio group. It holds no state: the form passes in whether it is chosen, so
 * two can't be chosen at once.
 */
function Kind({label, isChosen, onPress}: {label: string; isChosen: boolean; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable role="radio" aria-checked={isChosen} style={[styles.kind, isChosen && styles.chosenKind]} onPress={onPress}>
      <View style={[styles.dot, !isChosen && styles.plainDot]} />
      <Text style={[styles.kindText, isChosen && styles.chosenText]}>{label}</Text>
    </Touchable>
  );
}

const red = '#F75345';
/**
 * A kind carries a transparent border from the start, so choosing it changes colours and moves
 * nothing. The dot serves twice, as the bullet of a kind and as the filling of a chosen chapter's
 * ring; a change to its size shows in both.
 */
const useStyles = createStyles({
  submit: {color: red},
  pale: {opacity: 0.6},
  title: {marginTop: 4, fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  kinds: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    gap: 8,
    // Two beside each other; the fifth keeps their width.
    flexBasis: '45%',
    maxWidth: '48.5%',
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
    backgroundColor: shades.surface,
  },
  chosenKind: {borderColor: shade('#FFC9C4', '#71413B'), backgroundColor: shade('#FFF5F4', '#3D2B2A')},
  kindText: {fontSize: 14, color: shades.softText},
  chosenText: {fontWeight: '500', color: red},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: red},
  plainDot: {backgroundColor: shades.border},
  field: {
    minHeight: 220,
    padding: 14,
    borderRadius: 12,
    fontSize: 14,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: shades.text,
    backgroundColor: shades.surface,
  },
  chapters: {paddingVertical: 4},
  chapter: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.text},
  ring: {alignItems: 'center', justifyContent: 'center', width: 18, height: 18, borderWidth: 1, borderRadius: 9, borderColor: shades.border},
  chosenRing: {borderColor: red},
});
