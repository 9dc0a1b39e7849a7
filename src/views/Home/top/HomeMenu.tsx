/*
 * Builds Home's menu: an optional festival strip, a fixed row of four entries, and a second row
 * for the school's own entries if it has some. The category from Home's place decides where the
 * fixed entries lead and what the second one is called. A theme can replace the picture and text
 * colour of a fixed entry, looked up by its title. Presses are reported before anything opens. The
 * strip is the exception: it only opens its address, if it has one.
 */
import {useEffect} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import ImageRes from '../../../image/ImageRes';
import {checkLogin, goWebview, navigate} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {openMiniProgram} from '../../../navigation/miniProgram';
import type {HomeDiamondItem} from '../../../services/advertApi';
import {dailyPracticeExamIds} from '../../../shared/study/dailyPracticeExamIds';
import {globalFlags} from '../../../utils/globalFlags';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {categoryStore} from '../../../utils/storage/stores';
import {useAdvertPress} from '../adverts';
import {everything, readCategories} from '../category';
import {useHomePlace} from '../place';
import {useHomeReport, visits} from '../reports';
import type {ThemeConfig} from '../skin';

/** Learners of bookkeeping have no exam to practise for: they ask. */
const BOOKKEEPING = 7;
/**
 * Sent as `exam_id` when there is no category. The `||` below lets 0 as well as null fall back to
 * it, while a category such as 5 is sent as it is.
 */
const CONTEST_WITHOUT_EXAM = 2;
/**
 * Serves both the menu entry and the address kept in `globalFlags`, so the two cannot drift apart.
 * Null becomes the id of `everything`; 0 is kept, because `??` replaces only null and undefined.
 */
const newsOf = (examtype: number | null) => `${appConfig.BASE_URL}/i/test/exam/${examtype ?? everything.id}/info`;

/** The four ways that every student finds here, and those that the school adds. */
export function HomeMenu({theme, diamonds}: {theme: ThemeConfig; diamonds: HomeDiamondItem[]}) {
  const styles = useStyles();
  const {examtype} = useHomePlace();
  const {tell} = useHomeReport();
  const openGoods = useGoGoodList();
  const openPractice = useDailyPractice();
  const openAdvert = useAdvertPress();
  // Keeps the shared news address in step with the category, also when the student never presses
  // the news entry. It runs after the first render and then only when `examtype` changes.
  useEffect(() => globalFlags.set({LessonsAddress: newsOf(examtype)}), [examtype]);

  // Only the title and picture are chosen here; where a press leads is decided in
  // `useDailyPractice`.
  const second =
    examtype === null || examtype === BOOKKEEPING ? {title: '问答指南', imgUrl: ImageRes.wenda} : {title: '每日一练', imgUrl: ImageRes.mryl};
  // The titles are more than labels: they are the React keys and the keys into `theme.menu`. Two
  // equal titles would clash, and a changed one would lose its festival picture and colour.
  const menu = [
    {title: '精选好课', imgUrl: ImageRes.xiTongclass, click: openGoods},
    {...second, click: openPractice},
    {
      title: '考试资讯',
      imgUrl: ImageRes.kaoshizixun,
      click() {
        tell(visits.news);
        void goWebview({url: newsOf(examtype)});
      },
    },
    {
      title: '模考大赛',
      imgUrl: ImageRes.mockTest,
      click() {
        tell(visits.contest);
        void openMiniProgram(appConfig.CONTEST_MINI_PROGRAM, `/pages/index/index?exam_id=${examtype || CONTEST_WITHOUT_EXAM}`);
      },
    },
  ];

  return (
    <View>
      {Boolean(theme.advertBg) && (
        <Touchable activeOpacity={1} aria-label="节日活动" onPress={() => theme.advertBgUrl && void goWebview({url: theme.advertBgUrl})}>
          <Image source={{uri: theme.advertBg}} style={styles.strip} />
        </Touchable>
      )}
      <View style={styles.row}>
        {menu.map(({title, imgUrl, click}) => (
          <HomeMenuItem
            key={title}
            title={title}
            picture={theme.menu[title] ? {uri: theme.menu[title].picture} : imgUrl}
            fontColor={theme.menu[title]?.fontColor}
            click={click}
          />
        ))}
      </View>
      {diamonds.length > 0 && (
        <View style={[styles.row, styles.second]}>
          {diamonds.map((item) => (
            <HomeMenuItem
              key={item.id}
              title={item.title}
              picture={{uri: item.icon_url}}
              click={() => {
                // The report needs only the entry's id, while the opener gets the whole item, just
                // as it gets a banner's advert.
                tell(visits.diamond(item.id));
                openAdvert(item);
              }}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Opens the shop at Home's category. */
export function useGoGoodList() {
  // The category is read at render, so the returned function opens the shop for the category of
  // the latest render, with null sent as the id of `everything`.
  const {examtype} = useHomePlace();
  const {tell} = useHomeReport();
  return () => {
    tell(visits.goods);
    navigate('GoodList', {examId: examtype ?? everything.id});
  };
}

/**
 * Returns the press handler of the second entry. Depending on the category it leads to the choice
 * of a category, to the chat, or to the daily practice with an exam id and a name to show.
 */
function useDailyPractice() {
  const {examtype, categories} = useHomePlace();
  const {tell} = useHomeReport();
  const school = useApp((app) => app.oem.train_name);

  async function open() {
    // Taken before the awaits below, so that it stands for the screen on which the student
    // pressed.
    const here = fromHere();
    if (examtype === everything.id) return checkLogin({routeName: 'SelectCategory', params: {categoryList: categories}});
    if (examtype === BOOKKEEPING) return here.navigate('ChatOnline');
    // The list in the app's state may still be empty; only then is it read separately, which can
    // fail and ends in the handler's catch.
    const known = categories.length ? categories : await readCategories();
    const kept = await categoryStore.get();
    // The name is sought in three steps: the category with this id, then the name of the kept
    // category, then the school's own name.
    const simpleName = known.find(({id}) => id === examtype)?.simpleName ?? ((kept && kept.name) || school);
    // Reading the categories and the store takes time, so the place is checked again just before
    // navigating; otherwise a late answer could pull the student away from another screen.
    if (here.isHere()) await checkLogin({routeName: 'HomeDaily', params: {examId: dailyPracticeExamIds[examtype ?? everything.id], simpleName}});
  }
  return () => {
    // Reported at once and outside `open`, so the visit counts even if the opening fails.
    tell(visits.practice);
    // Without the categories there is nothing to open.
    open().catch(harmless);
  };
}

interface ItemProps {
  title: string;
  /**
   * A number is a bundled picture from `require`, an object a remote one; `Image` takes both as
   * its source.
   */
  picture: number | {uri: string};
  /** The festival's. */
  fontColor?: string;
  click: () => void;
}

/**
 * Shared by both rows. Without a `fontColor` the undefined style leaves the usual text colour in
 * force, and long titles are cut to one line.
 */
function HomeMenuItem({title, picture, fontColor, click}: ItemProps) {
  const styles = useStyles();
  return (
    <Touchable style={styles.item} onPress={click}>
      <Image source={picture} style={styles.picture} />
      <Text numberOfLines={1} style={[styles.title, fontColor ? {color: fontColor} : undefined]}>
        {title}
      </Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  strip: {width: '100%', height: 120, resizeMode: 'stretch'},
  row: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 22, paddingBottom: 16},
  second: {paddingTop: 2},
  item: {alignItems: 'center', width: 66},
  picture: {width: 50, height: 50, borderRadius: 25, resizeMode: 'contain'},
  title: {marginTop: 6, fontSize: 12, lineHeight: 17, fontWeight: '500', color: shades.text},
});
