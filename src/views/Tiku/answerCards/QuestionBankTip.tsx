/*
 * Explains in three pictured steps how a student gets an answer card: open a paper, scan its code,
 * hand in the answers. The first two steps carry a button, one leading to the shop for papers and
 * one starting the scanner, while the last is explanation only. The page holds no data of its own
 * and sends no request itself.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useScanner} from '../../../hooks/useScanner';
import ImageRes from '../../../image/ImageRes';
import {buy, PAPERS} from './buy';
import {CARD_TITLE, cardHeader} from './cardHeader';

const ABOUT =
  'Pelimor答题卡是Pelimor推出的新型教辅工具，在结合Pelimor纸质试卷的基础上，实现在线化考试、答题、评分、解析，自动整理错题集，随时随地查看答卷记录~';

/** What an answer card is, and the three steps to one. */
export default function QuestionBankTip() {
  const styles = useStyles();
  // One hook call supplies both parts used below: scan for the button of the second step, and
  // gate, which has to be rendered as well.
  const scanner = useScanner();
  // The gate sits beside the page and not inside it, so it is no part of the page's content. In
  // the second tip the backslash is shown as written, because JSX attribute strings know no
  // escapes.
  return (
    <>
      <Page title={CARD_TITLE} header={cardHeader}>
        <Text style={styles.about}>{ABOUT}</Text>
        <Step picture={ImageRes.paper01} title="打开Pelimor纸质试卷" tip="开始答题考试" button="还没有试卷？前去购买" onPress={() => void buy(PAPERS)} />
        <Image source={ImageRes.arrow_down} style={styles.arrow} />
        <Step
          picture={ImageRes.paper02}
          title="扫描试卷二维码"
          tip="请使用微信\APP扫描"
          button="立即扫描"
          onPress={scanner.scan}
        />
        <Image source={ImageRes.arrow_down} style={styles.arrow} />
        <Step picture={ImageRes.paper03} title="提交答题卡" tip="填入答题选项至虚拟答题卡中，并提交" />
      </Page>
      {scanner.gate}
    </>
  );
}

interface StepProps {
  picture: number;
  title: string;
  tip: string;
  /**
   * Decides whether a button is drawn at all; onPress has no effect without it.
   */
  button?: string;
  onPress?: () => void;
}

/**
 * The picture keeps its fixed size and the texts take the remaining width, so long tips wrap
 * beside it.
 */
function Step({picture, title, tip, button, onPress}: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.tip}>{tip}</Text>
        {button && (
          <Touchable style={styles.button} onPress={onPress}>
            <Text style={styles.buttonText}>{button}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * In texts, alignItems flex-start keeps a button as wide as its label instead of stretching it
 * over the column.
 */
const useStyles = createStyles({
  about: {padding: 16, borderRadius: 12, overflow: 'hidden', fontSize: 13, lineHeight: 22, color: shades.text, backgroundColor: shades.paleAccent},
  step: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 12, backgroundColor: shades.surface},
  picture: {width: 92, height: 92},
  texts: {flex: 1, alignItems: 'flex-start', gap: 6},
  title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.text},
  tip: {fontSize: 13, lineHeight: 19, color: shades.accentText},
  button: {marginTop: 4, paddingVertical: 7, paddingHorizontal: 12, borderRadius: 17, backgroundColor: shades.accent},
  buttonText: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: 'white'},
  arrow: {alignSelf: 'center', width: 28, height: 28},
});
