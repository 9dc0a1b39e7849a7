/*
 * Explains in two cards, one for answer cards and one for book courses, how to get from paper to
 * app by scanning. The constants `answerCard` and `book` hold the look of each card, while the
 * page itself supplies the steps with their actions. `IntroductionCard` pairs the steps with
 * number pictures by their place, and `StepRow` draws one step. The actions lead to buying, back
 * to the scanner or to the study tab.
 */
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import Touchable from '../../../components/Touchable';
import {useStatusBar} from '../../../hooks/useStatusBar';
import ImageRes from '../../../image/ImageRes';
import {goBack} from '../../../navigation';
import {goMainTabWithName} from '../../../navigation/tabs';
import {isPad} from '../../../utils/device/deviceUtils';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {buy, COURSES, PAPERS} from '../answerCards/buy';

/**
 * One set per card: `card` lies behind the whole card, `border` and `button` belong to its rows,
 * and `text` colours the introduction as well as titles and plain tips.
 */
interface Colours {
  card: string;
  border: string;
  button: string;
  text: string;
}
/**
 * One row of a card. A step with neither `button` nor `isLink`, such as handing in the answer
 * card, is plain text.
 */
interface Step {
  title: string;
  tip: string;
  /**
   * The label; without it the row has no button.
   */
  button?: string;
  /** The tip leads somewhere itself. */
  isLink?: boolean;
  /**
   * Goes to the button if there is one, and to the tip if `isLink` is set. A step with both would
   * do the same thing from either place.
   */
  onPress?: () => void;
}
/**
 * What sets one card apart from the other, except for its steps. Pictures are numbers because
 * React Native refers to bundled images that way.
 */
interface Introduction {
  /**
   * Read out for the title, which is a picture and has no text of its own.
   */
  name: string;
  title: number;
  about: string;
  /**
   * Appears on the first step alone.
   */
  badge: number;
  /**
   * Matched to the steps by place, so there must be at least as many pictures as steps. Both cards
   * have three of each.
   */
  numbers: number[];
  colours: Colours;
}

const answerCard: Introduction = {
  name: '答题卡',
  title: ImageRes.answerSheet,
  about:
    'Pelimor答题卡是Pelimor推出的新型教辅工具，在结合Pelimor纸质试卷的基础上，实现在线化考试、答题、评分、解析、自动整理错题集，随时随地查看答卷记录',
  badge: ImageRes.noExamPapersYet,
  numbers: [ImageRes.circleNumberOne, ImageRes.circleNumberTwo, ImageRes.circleNumberThree],
  colours: {card: '#EDF4FF', border: '#B8C7E3', button: '#2776FB', text: '#0E2D63'},
};
/**
 * The same build in brown and orange; its number pictures are separate files in that colour, not
 * tinted ones.
 */
const book: Introduction = {
  name: '教辅课程',
  title: ImageRes.teachingAuxiliaryClasses,
  about: 'Pelimor结合纸质书和线上课程，在用纸质书学习的过程中，也可以随时扫描书上二维码，进入Pelimor视频课程讲解页面，随时随地查看对应课程。',
  badge: ImageRes.noCoursesYet,
  numbers: [ImageRes.circleNumberOneBrown, ImageRes.circleNumberTwoBrown, ImageRes.circleNumberThreeBrown],
  colours: {card: '#FFF6E8', border: '#FFAC64', button: '#FF8C28', text: '#5D302C'},
};

/** What the codes in the school's papers and books lead to. The scanner lies below: going back scans. */
export default function ScanScreenHelp() {
  // Light signs in the status bar, as the page is dark blue at the top.
  useStatusBar('light-content');
  const {bottom} = useSafeAreaInsets();
  // The two top pictures share one size rule and so cover each other exactly: 375 wide gives a
  // height of 280, and on a tablet 768 gives 440. The panel is pulled up 40 over the first
  // picture. The second comes later in the tree and thus lies above the panel, and it lets touches
  // through, or it would block the cards beneath it.
  return (
    <View style={styles.page}>
      <ScrollView>
        <View style={[styles.top, isPad && styles.wide]}>
          <Image source={isPad ? ImageRes.scanScreenHelpTopImageiPad : ImageRes.scanScreenHelpTopImage} style={styles.whole} />
        </View>
        <View style={[styles.panel, {marginBottom: 16 + bottom}]}>
          <IntroductionCard
            introduction={answerCard}
            steps={[
              {title: '打开Pelimor纸质试卷', tip: '开始答题考试', button: '前去购买', onPress: () => void buy(PAPERS)},
              {title: '扫描试卷二维码', tip: '请使用微信/APP扫码', button: '立即扫描', onPress: goBack},
              {title: '提交答题卡', tip: '填入答题选项至虚拟答题卡中，并提交'},
            ]}
          />
          <IntroductionCard
            introduction={book}
            steps={[
              {title: '打开Pelimor纸质教辅书', tip: '开始扫描章节二维码', button: '前去购买', onPress: () => void buy(COURSES)},
              {title: '扫描课程二维码', tip: '请使用 APP 扫码', button: '立即扫描', onPress: goBack},
              {
                title: '开始查看视频课',
                tip: '不扫码 在哪里看我购买的视频课？',
                isLink: true,
                // Leaves for the study tab instead of going back to the scanner.
                onPress: () => goMainTabWithName('Study'),
              },
            ]}
          />
        </View>
        <View style={[styles.top, styles.finger, isPad && styles.wide]}>
          <Image source={isPad ? ImageRes.scanScreenHelpTopImageFingeriPad : ImageRes.scanScreenHelpTopImageFinger} style={styles.whole} />
        </View>
      </ScrollView>
      <Touchable aria-label="返回" hitSlop={10} style={styles.back} onPress={goBack}>
        <Image source={ImageRes.back} style={styles.arrow} />
      </Touchable>
    </View>
  );
}

/**
 * Step titles serve as keys, so no two steps of one card may have the same title.
 */
function IntroductionCard({introduction: {name, title, about, badge, numbers, colours}, steps}: {introduction: Introduction; steps: Step[]}) {
  // The step at place 0 gets `numbers[0]` and the badge; the one at place 2 gets `numbers[2]` and
  // `undefined` for the badge.
  return (
    <View style={[styles.card, {backgroundColor: colours.card}]}>
      <Image source={title} aria-label={name} style={styles.title} />
      <Text style={[styles.about, {color: colours.text}]}>{about}</Text>
      {steps.map((step, place) => (
        <StepRow key={step.title} {...step} number={numbers[place]!} colours={colours} badge={place === 0 ? badge : undefined} />
      ))}
    </View>
  );
}

/**
 * `badge` is compared with `undefined` because it is a number: with a plain `&&`, a 0 would itself
 * be rendered, and React Native allows no bare text in a `View`.
 */
function StepRow({title, tip, button, isLink, onPress, number, colours, badge}: Step & {number: number; colours: Colours; badge?: number}) {
  return (
    <View style={[styles.row, {borderColor: colours.border}]}>
      <Image source={number} style={styles.number} />
      <View style={styles.texts}>
        <Text style={[styles.name, {color: colours.text}]}>{title}</Text>
        {isLink ? (
          <Text role="link" style={styles.link} onPress={onPress}>
            {tip}
          </Text>
        ) : (
          <Text style={[styles.tip, {color: colours.text}]}>{tip}</Text>
        )}
      </View>
      {button && (
        <Touchable style={[styles.button, {backgroundColor: colours.button}]} onPress={onPress}>
          <Text style={styles.buttonText}>{button}</Text>
        </Touchable>
      )}
      {badge !== undefined && <Image source={badge} style={styles.badge} />}
    </View>
  );
}

// A poster: it looks the same by day and by night.
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#0D54E6'},
  top: {width: '100%', aspectRatio: 375 / 280},
  whole: {width: '100%', height: '100%'},
  wide: {aspectRatio: 768 / 440},
  finger: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
  panel: {gap: 16, marginTop: -40, marginHorizontal: 12, padding: 12, borderRadius: 20, backgroundColor: '#FFFFFF40'},
  card: {gap: 10, padding: 14, borderRadius: 14},
  title: {width: 170, height: 28},
  about: {fontSize: 12, lineHeight: 20},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, padding: 10, borderWidth: 1, borderRadius: 10, backgroundColor: 'white'},
  number: {width: 24, height: 24},
  texts: {flex: 1, gap: 2},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '600'},
  tip: {fontSize: 12, lineHeight: 17},
  link: {fontSize: 12, lineHeight: 17, textDecorationLine: 'underline', color: '#2467DD'},
  button: {justifyContent: 'center', height: 30, paddingHorizontal: 12, borderRadius: 15},
  buttonText: {fontSize: 12, fontWeight: '600', color: 'white'},
  badge: {position: 'absolute', top: -9, right: 8, width: 80, height: 18},
  // Low enough for an iPhone's notch, and above the title in the picture. Its own ground shows it on the white cards, too.
  back: {position: 'absolute', top: marginTop, left: 16, alignItems: 'center', justifyContent: 'center', width: 28, height: 28, borderRadius: 14, backgroundColor: '#0D54E6B3'},
  arrow: {width: 20, height: 20, tintColor: 'white'},
});
