/*
 * Explains the plan in seven full-screen pages and notes on the phone that they have been
 * dismissed. useFirstVisit reads that note and PlanGuideDialog writes it; the two meet only in
 * storage, so a dismissal doesn't change the answer a mounted useFirstVisit has already given. The
 * dialog asks for its turn when isWanted becomes true or when the help event arrives, and passes
 * its release to the mask as the handler for hiding.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image, Pressable, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Mask from '../../../components/Mask';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useInFront} from '../../../hooks/useInFront';
import {useQueuedDialog} from '../../../hooks/useQueuedDialog';
import {useAppEvent} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';

/**
 * The hook only looks whether something is stored here, not what. Under another key, phones that
 * already hold the note would count as first visits again.
 */
const SEEN = 'GuidanceStep';

/** Nothing until the phone has said it. */
export function useFirstVisit(): boolean | undefined {
  const [isFirst, setFirst] = useState<boolean>();
  // Reads once per mount. A failed read counts as a first visit, so a caller that waits for
  // something other than undefined still gets an answer.
  useEffect(() => void Storage.getStorageValue(SEEN).then((seen) => setFirst(!seen), () => setFirst(true)), []);
  return isFirst;
}

/** Explains the plan: when the page wants it, and when it is asked for. */
export function PlanGuideDialog({isWanted}: {isWanted: boolean}) {
  const dialog = useQueuedDialog('planModelDialog');
  // A link may have opened the plan once more above this one.
  const isInFront = useInFront();
  // Every mounted copy listens, so without the check a plan covered by another one would ask for
  // its dialog as well.
  useAppEvent('showHelp', () => isInFront && dialog.ask());
  // Keeps dialog.ask out of the effect's dependencies. The effect then runs when isWanted changes,
  // not whenever a render brings another function.
  const begin = useEffectEvent(dialog.ask);
  useEffect(() => {
    if (isWanted) begin();
  }, [isWanted]);

  // Serves the button, the mask and a tap on the last page alike. The write isn't awaited: the
  // guide closes at once, and if storing fails the next mount of useFirstVisit still says true.
  const dismiss = () => {
    Storage.set(SEEN, 'true').catch(harmless);
    dialog.hide();
  };
  return (
    <Mask
      visible={dialog.visible}
      handleToggleVisible={dismiss}
      handleHide={dialog.release}
      justifyContent="center"
      width="100%"
      height="100%"
      style={{marginVertical: 0}}
      moreProps={{label: '学习计划引导', backdropOpacity: 0.86}}
    >
      <PlanGuidePages dismiss={dismiss} />
    </Mask>
  );
}

/**
 * The order here is the order of the pages. Titles double as keys of the dots, so no two may be
 * the same.
 */
const pages = [
  {picture: require('../image/guide1.png') as number, title: '每天学什么，一看就知道', text: '日历上有标记的日子都有计划。下拉展开整月，点一天就能看到当天的任务。'},
  {picture: require('../image/guide2.png') as number, title: '日、周、月，三种看法', text: '点左上角的“日计划”，随时切换到周计划或月计划。'},
  {picture: require('../image/guide3.png') as number, title: '学完就打卡', text: '点任务右上角的圆圈完成打卡。打错了，再点一次可以取消。'},
  {picture: require('../image/guide4.png') as number, title: '换个老师听听', text: '点知识点旁的老师名字，选择最适合自己的录播老师。'},
  {picture: require('../image/guide5.png') as number, title: '落下的任务都在这里', text: '“待办计划”按日期列出还没打卡的任务，有空就补上。'},
  {picture: require('../image/guide6.png') as number, title: '每周一份学习周报', text: '每周一早上九点更新，看看上一周坚持得怎么样。'},
  {picture: require('../image/guide7.png') as number, title: '准备好了，出发吧', text: '右上角的“更多”里可以保存计划，也能再次打开这份说明。'},
];

function PlanGuidePages({dismiss}: {dismiss: () => void}) {
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  const isLast = index === pages.length - 1;
  // With seven pages, a tap at index 0 to 5 moves on by one, and a tap at index 6 dismisses the
  // guide.
  const goOn = () => (isLast ? dismiss() : setIndex(index + 1));
  return (
    <>
      <Pager
        count={pages.length}
        index={index}
        onChange={setIndex}
        renderPage={(page) => {
          // The assertion relies on Pager asking only for pages from 0 to count - 1.
          const {picture, title, text} = pages[page]!;
          return (
            <Pressable style={styles.page} onPress={goOn}>
              <Image source={picture} style={styles.picture} />
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </Pressable>
          );
        }}
      />
      <View style={styles.foot}>
        <View style={styles.dots}>
          {pages.map(({title}, page) => (
            <View key={title} style={[styles.dot, page === index && styles.shown]} />
          ))}
        </View>
        <Touchable style={styles.button} onPress={dismiss}>
          <Text style={styles.label}>{isLast ? '进入APP' : '跳过'}</Text>
        </Touchable>
      </View>
    </>
  );
}

/**
 * The foot lies over the pages: 90 from the bottom plus button 40, gap 24 and dots 7 reach up to
 * 161. The page's bottom padding of 150 lifts its centred content by 75, away from the foot.
 */
const useStyles = createStyles({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40, paddingBottom: 150},
  picture: {width: 200, height: 200},
  title: {marginTop: 24, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center', color: 'white'},
  text: {marginTop: 12, fontSize: 15, lineHeight: 24, textAlign: 'center', color: '#D1D1D1'},
  foot: {position: 'absolute', right: 0, bottom: 90, left: 0, alignItems: 'center', gap: 24},
  dots: {flexDirection: 'row', gap: 8},
  dot: {width: 7, height: 7, borderRadius: 4, backgroundColor: 'white'},
  shown: {width: 14, backgroundColor: shades.accent},
  button: {alignItems: 'center', justifyContent: 'center', minWidth: 88, height: 40, paddingHorizontal: 16, borderWidth: 1, borderRadius: 20, borderColor: '#BABABA'},
  label: {fontSize: 14, color: '#F3F3F3'},
});
