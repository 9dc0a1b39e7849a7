/*
 * Draws a wrapping grid of practice entries from one constant table. Each table row holds a label,
 * a picture name, an optional flag and an `open` function that picks the navigation parameters its
 * screen gets. A press hands that function the subject, the category and the trial mark as one
 * object, with the year beside it. Pictures are looked up at render time, so a change of dark mode
 * swaps them without touching the table.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import {Entry} from '../../../services/questionEnums';
import {isPad} from '../../../utils/device/deviceUtils';
import type {Shown} from './shown';

type Picture = 'chapter' | 'modelTest' | 'knowledge' | 'easyWrong' | 'errorBook' | 'bookmark' | 'noteBook';
interface MenuEntry {
  text: string;
  picture: Picture;
  flag?: {picture: 'flag1' | 'flag2'; width: number};
  /**
   * The year stands apart from the list so that entries which pass `list` on whole do not send it
   * along. Only the knowledge entry reads it.
   */
  open: (list: {subjectID: number; categoryID: number; isFreeTrial: boolean}, year: number) => void;
}

/**
 * The order here is the order on the screen. `text` also serves as the React key, so two entries
 * must not share a label.
 */
const menu: MenuEntry[] = [
  {text: '章节练习', picture: 'chapter', flag: {picture: 'flag1', width: 38}, open: (list) => navigate('Chapter', list)},
  {
    text: '模拟卷',
    picture: 'modelTest',
    flag: {picture: 'flag2', width: 42},
    open: ({subjectID}) => navigate('ModelTestPaper', {subjectID, type: 2}),
  },
  {text: '知识点', picture: 'knowledge', open: ({subjectID}, year) => navigate('Knowledge', {subjectID, year})},
  {
    text: '易错题',
    picture: 'easyWrong',
    open: ({subjectID, categoryID}) => navigate('DoQuestion', {subjectID, categoryID, questionType: -1, entry: Entry.EasyWrong}),
  },
  {text: '错题本', picture: 'errorBook', open: (list) => navigate('WrongTopic', list)},
  {text: '收藏夹', picture: 'bookmark', open: (list) => navigate('BookMarks', list)},
  {text: '我的笔记', picture: 'noteBook', open: (list) => navigate('NoteBook', list)},
];

/** The seven ways to practise. Each is open to everybody: the screens behind them ask for the purchase. */
export function PracticeMenu({subjectID, categoryID, isFreeTrial, year}: Shown) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // `as const` keeps the template's literal type, so `ImageRes` is indexed with exact names. Each
  // picture and flag therefore needs two entries there, such as `flag1` and `flag1Dark`.
  const pictureOf = (name: Picture | 'flag1' | 'flag2') => ImageRes[isDark ? (`${name}Dark` as const) : name];
  return (
    <View style={styles.panel}>
      {menu.map(({text, picture, flag, open}) => (
        <Touchable key={text} style={styles.entry} onPress={() => open({subjectID, categoryID, isFreeTrial}, year)}>
          <Image source={pictureOf(picture)} style={styles.picture} />
          {flag && <Image source={pictureOf(flag.picture)} style={[styles.flag, {width: flag.width}]} />}
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * An entry takes 100 / 4 = 25% of the row on a phone, so seven wrap into four and three; on a pad
 * 100 / 7 puts all seven side by side.
 */
const useStyles = createStyles({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: shades.panel,
  },
  entry: {alignItems: 'center', width: `${100 / (isPad ? 7 : 4)}%`, paddingVertical: 6},
  picture: {width: 54, height: 54},
  flag: {position: 'absolute', top: 2, left: '50%', height: 14, marginLeft: 6},
  text: {marginTop: 4, fontSize: 12, lineHeight: 17, fontWeight: '500', color: shades.text},
});
