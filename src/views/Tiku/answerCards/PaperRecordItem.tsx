/*
 * Draws one handed-in paper as a card with its score, the chapters where mistakes were made and
 * two ways onward. Viewing the card or the record opens the same web page with a different tab
 * number, while practising the mistakes is left to the list through goErrorBook, because that
 * needs an access check. A long chapter list starts shortened and can be opened once; nothing
 * folds it up again.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade, useShade} from '../../../components/createStyles';
import DashLine from '../../../components/DashLine';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {goWebview} from '../../../navigation';
import type {PaperSnapshotItem} from '../../../services/tikuRecords';
import {TimeUtil} from '../../../utils/dates/TimeUtil';
import {screenW} from '../../../utils/device/deviceUtils';
import {appConfig} from '../../../utils/request/appConfig';

interface Props {
  item: PaperSnapshotItem;
  /**
   * Receives the whole item, from which the list takes the subject.
   */
  goErrorBook: (item: PaperSnapshotItem) => Promise<unknown>;
}

/**
 * The number of chapters shown before the rest is asked for.
 */
const FIRST = 3;
/** The two views of a card on the school's site. */
const CARD = 0;
/**
 * Sent as the active value in the page address, like the one above.
 */
const RECORD = 1;

/** A handed-in answer card: its score and where the mistakes are. */
export function PaperRecordItem({item, goErrorBook}: Props) {
  const styles = useStyles();
  const {name, score, createdAt, chapterList = [], maxErrQuesNum, examMockID, snapshotID} = item;
  // With three chapters or fewer everything counts as shown from the start, so no button for more
  // appears. The length is read on the first render only; afterwards just the press changes the
  // state.
  const [showAll, setShowAll] = useState(chapterList.length <= FIRST);
  // The first colour has zero alpha in both themes, so the rows under it seem to fade into the
  // card's surface.
  const fade = [useShade(shade('#FFFFFF00', '#32323200')), useShade(shades.surface)] as const;
  // The address carries both the paper and the snapshot, so it points to this attempt at the paper
  // and not to the paper in general.
  const goWeb = (active: 0 | 1) =>
    void goWebview({url: `${appConfig.BASE_URL}/tiku/v2/wap/exam/${examMockID}/paper?snapshotID=${snapshotID}&active=${active}`});

  // Bars are relative to maxErrQuesNum: 3 mistakes with a maximum of 4 fill 75%. A missing or zero
  // maximum gives 0% instead of a division by zero. The position can serve as key because the
  // short list is the start of the full one, so the first three rows keep their keys when it
  // opens.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.facts}>
            得分：<Text style={styles.score}>{score}</Text>
            {` | ${TimeUtil.formatTime(createdAt, 'YYYY.MM.DD HH:mm:ss')}`}
          </Text>
        </View>
        <Touchable style={styles.pill} onPress={() => goWeb(CARD)}>
          <Text style={styles.pillText}>答题卡</Text>
        </Touchable>
      </View>
      <DashLine sWidth={screenW - 62} style={styles.line} />
      <Text style={styles.caption}>错题分布</Text>
      {(showAll ? chapterList : chapterList.slice(0, FIRST)).map((chapter, place) => (
        <View key={place} style={styles.chapter}>
          <Text numberOfLines={1} style={styles.chapterName}>
            {chapter.name}
          </Text>
          <View style={styles.bar}>
            <View style={[styles.filled, {width: `${maxErrQuesNum ? (100 * chapter.errorQuestionNum) / maxErrQuesNum : 0}%`}]} />
          </View>
          <Text style={styles.count}>{chapter.errorQuestionNum}</Text>
        </View>
      ))}
      {!showAll && (
        <Touchable style={styles.more} onPress={() => setShowAll(true)}>
          <LinearGradient pointerEvents="none" colors={fade} style={layout.fade} />
          <Text style={styles.moreText}>查看更多</Text>
        </Touchable>
      )}
      <View style={styles.buttons}>
        <Button label="答题记录" icon={ImageRes.book} onPress={() => goWeb(RECORD)} />
        <DashLine isVer sWidth={24} />
        <Button label="练习错题" icon={ImageRes.paint} onPress={() => void goErrorBook(item)} />
      </View>
    </Card>
  );
}

/**
 * One of the two equal halves of the card's lower edge; flex 1 shares the width between them.
 */
function Button({label, icon, onPress}: {label: string; icon: number; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable style={styles.button} onPress={onPress}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.buttonText}>{label}</Text>
    </Touchable>
  );
}

/**
 * The fade hangs directly above the button for more, 34 high and ending at its top edge, and so
 * covers the last visible chapter row, which is 30 high. It ignores touches. It needs no theme
 * shade, so it can live in a plain style sheet.
 */
const layout = StyleSheet.create({fade: {position: 'absolute', top: -34, right: 0, left: 0, height: 34}});
/**
 * The card gives up its bottom padding and the button row has side margins of -16, so that the
 * row's top border can run past the card's padding.
 */
const useStyles = createStyles({
  card: {paddingBottom: 0},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1, gap: 6},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  facts: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  score: {fontWeight: '600', color: shade('#D8392B', '#F6887A')},
  pill: {justifyContent: 'center', height: 30, paddingHorizontal: 14, borderRadius: 15, backgroundColor: shades.accent},
  pillText: {fontSize: 13, fontWeight: '500', color: 'white'},
  line: {marginVertical: 14, overflow: 'hidden'},
  caption: {marginBottom: 4, fontSize: 13, lineHeight: 18, fontWeight: '500', color: shades.text},
  chapter: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 30},
  chapterName: {width: 132, fontSize: 12, color: shades.softText},
  bar: {flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: shades.inset},
  filled: {height: 6, borderRadius: 3, backgroundColor: '#F75345'},
  count: {width: 22, fontSize: 12, textAlign: 'right', color: shades.softText},
  more: {alignItems: 'center', justifyContent: 'center', height: 30},
  moreText: {fontSize: 12, color: shades.accentText},
  buttons: {flexDirection: 'row', alignItems: 'center', marginTop: 10, marginHorizontal: -16, borderTopWidth: 1, borderColor: shades.line},
  button: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 48},
  icon: {width: 18, height: 18},
  buttonText: {fontSize: 14, color: shades.text},
});
