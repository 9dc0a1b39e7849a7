/*
 * Shows the student's chapter and paper progress as two cards over a fading strip of colour. The
 * figures of the subject pass through the functions of `./progress`, which turn them into plain
 * texts, and `Card` only lays those out. Without figures the cards are placeholders during loading
 * and offer a retry once loading has ended. The button's handler is chosen by the same state, so
 * its wording and its action change together.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Button} from '../../../components/Button';
import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {navigate} from '../../../navigation';
import {openIfBought} from '../../../shared/study/access';
import {scaleSize} from '../../../utils/device/deviceUtils';
import {chapterProgress, lastChapter, lastPaper, lostProgress, paperProgress, type Progress} from './progress';
import type {Shown} from './shown';
import {Soft} from './Soft';

/** How far the student is with the chapters and the papers, over the end of the header's blue. */
export function ProgressCards({subjectID, categoryID, access, isFreeTrial, info, isLoading, reload}: Shown) {
  const styles = useStyles();
  const figures = info?.figures;
  const chapter = figures?.practiceChapterRecord;
  // Figures known from before keep a failed or running reload from counting as lost: with figures
  // present this is false whatever `isLoading` says.
  const isLost = !figures && !isLoading;
  // There are three outcomes: real figures, two retry cards, or an empty array. The empty array
  // leaves `chapters` and `papers` undefined, which `Card` takes as the sign to draw its
  // placeholder.
  const [chapters, papers] = figures
    ? [chapterProgress(figures, isFreeTrial), paperProgress(figures)]
    : isLost
      ? [lostProgress('章节练习'), lostProgress('模拟卷')]
      : [];

  // The name of the last practice decides both this path and the button's wording in
  // `chapterProgress`. With an empty name the chapter list opens directly; otherwise going on with
  // the questions is handed to `openIfBought` as a callback.
  function practise() {
    if (!chapter?.lastPracticeName) return navigate('Chapter', {subjectID, categoryID, isFreeTrial});
    void openIfBought({access, subjectID, categoryID}, () => {
      const practice = lastChapter(chapter, subjectID);
      if (practice) navigate('DoQuestion', practice);
    });
  }
  // `lastPaper` gives nothing when the record has no subject or no paper id. The list of papers
  // opens then, so a record with `practiceID` 0 still leads somewhere.
  function sitPaper() {
    const paper = figures && lastPaper(figures.practiceExamRecord, subjectID);
    if (paper) navigate('DoQuestion', paper);
    else navigate('ModelTestPaper', {subjectID, type: 2});
  }

  // The strip is tall whenever a card may carry the extra line for the last practice, and also
  // while there are no figures, because the placeholder reserves that line. Only the chapters'
  // card ever has it; `paperProgress` sets no `last`.
  return (
    <View>
      <Sky isTall={!figures || Boolean(chapter?.lastPracticeName)} />
      <View style={styles.panel}>
        <Card progress={chapters} onPress={isLost ? reload : practise} />
        <View style={styles.divider} />
        <Card progress={papers} onPress={isLost ? reload : sitPaper} />
      </View>
    </View>
  );
}

/**
 * `useStyles` has to run before the early return, since React needs the same hooks in the same
 * order on each render. `figures` and `note` exclude each other: the note appears only when the
 * list of figures is empty.
 */
function Card({progress, onPress}: {progress?: Progress; onPress: () => unknown}) {
  const styles = useStyles();
  if (!progress) return <WaitingCard />;
  const {title, isBegun, figures, note, button, last} = progress;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {isBegun && <Image source={lastBadge} aria-label="上次练习" style={styles.badge} />}
      </View>
      <View style={styles.figures}>
        {figures.length === 0 && <Text style={styles.label}>{note}</Text>}
        {figures.map(({label, value}) => (
          <Text key={label} style={styles.label}>
            {label} <Text style={styles.value}>{value}</Text>
          </Text>
        ))}
      </View>
      <Button style={styles.button} onPress={onPress}>
        <Text numberOfLines={1} style={styles.buttonText}>
          {button}
        </Text>
      </Button>
      {Boolean(last) && (
        <Text numberOfLines={1} style={styles.last}>
          {last}
        </Text>
      )}
    </View>
  );
}

/** As high as a card with a last practice. */
function WaitingCard() {
  const styles = useStyles();
  // The placeholders follow the real measures: a head of 22, a line of 16, a button of 80 by 32
  // and a last line of 16. Change them along with the styles below, or the page jumps when the
  // figures arrive.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Soft width={70} height={16} />
      </View>
      <View style={[styles.figures, styles.line]}>
        <Soft width={110} height={10} />
      </View>
      <Soft width={80} height={32} radius={16} />
      <View style={[styles.last, styles.line]}>
        <Soft width={90} height={10} />
      </View>
    </View>
  );
}

/** The header's colour runs out behind the cards. */
function Sky({isTall}: {isTall: boolean}) {
  // The two digits appended below are the alpha channel, so this must stay a six-digit hex colour.
  // D9 is 217 of 255, about 85%, 45 is about 27%, and 00 is fully transparent.
  const colour = useDarkMode() ? '#323232' : '#285DDD';
  return (
    <LinearGradient
      colors={[colour, `${colour}D9`, `${colour}45`, `${colour}00`]}
      start={{x: 0.5, y: 0.3}}
      end={{x: 0.5, y: 1}}
      style={[sky, {height: scaleSize(isTall ? 170 : 136)}]}
    />
  );
}

const lastBadge = require('../image/last.png') as number;
/**
 * Absolute placement takes the strip out of the layout, so the panel starts at the top of the same
 * parent and is drawn over it.
 */
const sky = {position: 'absolute', top: 0, right: 0, left: 0} as const;
const useStyles = createStyles({
  panel: {
    flexDirection: 'row',
    marginTop: 20,
    marginHorizontal: 15,
    borderRadius: 10,
    backgroundColor: shades.panel,
    boxShadow: shade('0 4px 16px #1B3A7A14', 'none'),
  },
  divider: {width: StyleSheet.hairlineWidth, marginVertical: 20, backgroundColor: shade('#DDE3EE', '#4A4A4A')},
  card: {flex: 1, alignItems: 'center', paddingVertical: 16, paddingHorizontal: 4},
  head: {flexDirection: 'row', alignItems: 'center', height: 22, gap: 4},
  title: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  badge: {width: 38, height: 15},
  figures: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8, marginTop: 6, marginBottom: 12},
  line: {alignItems: 'center', height: 16},
  label: {fontSize: 11, lineHeight: 16, color: '#999999'},
  value: {fontSize: 12, fontWeight: '700', color: shades.text},
  button: {width: 80, height: 32, borderRadius: 16, backgroundColor: shades.accent},
  buttonText: {fontSize: 12, color: '#FFFFFF'},
  last: {marginTop: 8, paddingHorizontal: 4, fontSize: 11, lineHeight: 16, color: '#999999'},
});
