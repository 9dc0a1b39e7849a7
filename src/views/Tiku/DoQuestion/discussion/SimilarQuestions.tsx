/*
 * Asks for up to five earlier comments that resemble the typed text and lists them in a panel
 * right above its parent. A change of text, source or ids starts a request whose answer fills
 * `found`, and an empty `found` draws no panel. A tap on a row hands the id of its comment to the
 * parent.
 */
import {useEffect, useState} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {paragraphsOf} from '../../../../components/RichText/paragraphs';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import ImageRes from '../../../../image/ImageRes';
import {commentApi, type SimilarQuestionItem} from '../../../../services/commentApi';
import {screenH} from '../../../../utils/device/deviceUtils';

export interface SimilarQuestionsProps {
  /** What has been typed so far. */
  text: string;
  pageSource: 'QuestionType' | 'QuestionVideoType';
  fk: number;
  fkSub: number;
  /** Low rows in a panel of one height. */
  isVideoAnalysis?: boolean;
  /** Gets the id of the earlier comment. */
  clickSimilarQuestion: (commentId: number) => void;
}

/** Earlier comments like the one that is being typed. Each text asks anew, and only the newest answer counts. */
export function SimilarQuestions({text, pageSource, fk, fkSub, isVideoAnalysis = false, clickSimilarQuestion}: SimilarQuestionsProps) {
  const styles = useStyles();
  const [found, setFound] = useState<SimilarQuestionItem[]>([]);
  useEffect(() => {
    // The flag belongs to one run of the effect, and the cleanup lowers it before the next run. If
    // 折 is asked first and 折旧 second, a late answer for 折 finds its own flag false and changes
    // nothing, also after unmounting.
    let isNewest = true;
    // Without a list it shows an empty one: a request that fails takes away the suggestions for
    // the text before.
    const show = (list: SimilarQuestionItem[] = []) => isNewest && setFound(list);
    commentApi
      .postSimilarQuestion({content: text, scene: pageSource, examId: 0, subjectId: 0, fk, fkSub, page: 1, pageSize: 5, display: 1})
      .then((answer) => show(answer.comment_question_list ?? []))
      .catch(() => show());
    return () => {
      isNewest = false;
    };
  }, [text, pageSource, fk, fkSub]);

  // While a new request is under way the former list stays, so the panel does not flicker between
  // two letters.
  if (!found.length) return null;
  // `runsOf` splits with one capturing group, which puts the content of font tags at the odd
  // places: "a<font>b</font>c" becomes a, b, c, and b at index 1 gets the accent colour.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Image source={require('./image/similar.png') as number} style={styles.icon} />
        <Text style={styles.title}>相似问题</Text>
      </View>
      <ScrollView style={isVideoAnalysis ? styles.low : styles.rows} keyboardShouldPersistTaps="always">
        {found.map(({id, comment_question}) => (
          <Touchable
            key={id}
            style={[styles.row, isVideoAnalysis && styles.lowRow]}
            onPress={() => clickSimilarQuestion(comment_question.id)}
          >
            <Text numberOfLines={1} style={styles.text}>
              {runsOf(comment_question.content).map((run, index) => (
                <Text key={index} style={index % 2 === 1 && styles.marked}>
                  {run}
                </Text>
              ))}
            </Text>
            <Image source={ImageRes.arrow_right} style={styles.arrow} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/** Other students wrote these texts: nothing of their HTML is drawn but paragraphs and, every second run, font tags. */
const runsOf = (html: string) => html.split(/<font\b[^>]*>(.*?)<\/font>/is).map((run) => paragraphsOf(run).join(' '));

/**
 * In the low panel the height is fixed, so it does not jump with the number of rows: at 30 a row,
 * 110 shows three and part of a fourth, 70 two and part of a third. The ordinary list grows with
 * its rows up to 120, which is three rows of 40.
 */
const useStyles = createStyles({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: '100%',
    left: 0,
    paddingTop: 14,
    paddingHorizontal: 15,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shades.surface,
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4},
  icon: {width: 18, height: 18},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.text},
  rows: {maxHeight: 120},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 40},
  low: {height: screenH > 812 ? 110 : 70},
  lowRow: {height: 30},
  text: {flex: 1, fontSize: 13, color: shades.softText},
  marked: {color: shades.accentText},
  arrow: {width: 12, height: 12},
});
