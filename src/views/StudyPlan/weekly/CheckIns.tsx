/*
 * Shows the check-ins of a study summary in two parts: the overall rate as a ring with three
 * figures, and a bar for each kind of task. Both are drawn from the props alone. The second joins
 * the counts to titles, pictures and colours through the kind's number, taken from a list such as
 * `taskKinds`.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {Ring} from '../../../components/Ring';
import {shades} from '../../../components/shades';
import type {StudySummary} from '../../../services/studyPlanRecords';
import {pictures} from '../pictures';
import {wholePart} from './numbers';

/** The week's rate as a ring, with the figures behind it. */
export function PunchCardStats({studyData: {overview}}: {studyData: StudySummary}) {
  const styles = useStyles();
  // The same whole number feeds the text and the ring, so the two agree. The ring takes a share of
  // one, hence the division: 75 becomes 0.75.
  const rate = wholePart(overview.checkedRatio);
  // The labels serve as React keys below, so they must differ from each other.
  const figures: [string, number][] = [['已打卡', overview.checkedNum], ['目标数', overview.targetNum], ['最高连续日', overview.maxContinuousNum]];
  return (
    <View style={styles.stats}>
      <Ring share={rate / 100} size={92} width={10} label="打卡率">
        <Text style={styles.rate}>
          {rate}
          <Text style={styles.percent}>%</Text>
        </Text>
        <Text style={styles.caption}>打卡率</Text>
      </Ring>
      {figures.map(([name, value]) => (
        <View key={name} style={styles.figure}>
          <Text style={styles.value}>{value}</Text>
          <Text style={styles.caption}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

interface TaskKind {
  /**
   * Compared with `resourceType` of the counts.
   */
  id: number;
  title: string;
  picture: number;
  color: string;
}
/**
 * The order here does not set the order on the page, which follows the counts. There is no entry
 * for 7, the materials, so with this list their counts are left out.
 */
export const taskKinds: TaskKind[] = [
  {id: 3, title: '直播课', picture: pictures.live, color: '#F66383'},
  {id: 4, title: '做作业', picture: pictures.homework, color: shades.accent},
  {id: 2, title: '看录播', picture: pictures.video, color: '#7F86F1'},
  {id: 1, title: '练习题', picture: pictures.practice, color: '#40BBF7'},
  {id: 6, title: '试卷', picture: pictures.paper, color: '#FEBA1F'},
];

/** What was checked in of each kind of task. */
export function CheckedByTypeList({checkedNumListGroupByType = [], detailList}: Pick<StudySummary, 'checkedNumListGroupByType'> & {detailList: readonly TaskKind[]}) {
  const styles = useStyles();
  // A missing list draws nothing. `resourceType` is the key of each entry, so it should come once
  // in the list.
  return checkedNumListGroupByType.map(({resourceType, checkedNum = 0, targetNum = 0}) => {
    const kind = detailList.find(({id}) => id === resourceType);
    // A kind that `detailList` does not know is skipped, not drawn without title or picture.
    if (!kind) return null;
    // The bar's width in percent: 3 of 4 gives 75, and 5 of 4 would give 125 but is held at 100. A
    // target of 0 gives 0 and avoids the division. The figures under the bar are not capped.
    const share = targetNum > 0 ? Math.min(100, (checkedNum * 100) / targetNum) : 0;
    return (
      <View key={resourceType} style={styles.kind}>
        <Image source={kind.picture} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.title}>{kind.title}</Text>
          <View style={styles.track}>
            <View style={[styles.fill, {width: `${share}%`, backgroundColor: kind.color}]} />
          </View>
          <View style={styles.counts}>
            <Text style={styles.caption}>
              打卡<Text style={styles.strong}>{`\u00A0${checkedNum}\u00A0`}</Text>次
            </Text>
            <Text style={styles.caption}>{`共${targetNum}次`}</Text>
          </View>
        </View>
      </View>
    );
  });
}

/**
 * `track` and `fill` share the height of 12 and the radius of 6, which makes the ends round, and
 * the track's hidden overflow keeps a very short fill within its curve. `percent` and `strong` sit
 * inside other texts and take from them what they do not set.
 */
const useStyles = createStyles({
  stats: {flexDirection: 'row', alignItems: 'center', padding: 14, borderRadius: 12, backgroundColor: shade('#F2F6FF', '#3A3D45')},
  rate: {fontSize: 24, lineHeight: 30, fontWeight: '600', color: shades.text},
  percent: {fontSize: 12},
  caption: {fontSize: 12, lineHeight: 17, color: shade('#5C6370', '#B7B7B7')},
  figure: {flex: 1, alignItems: 'center'},
  value: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: shades.text},
  kind: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8},
  picture: {width: 36, height: 36},
  facts: {flex: 1, gap: 5},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  track: {height: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: shade('#E8EEFA', '#4A4A4A')},
  fill: {height: 12, borderRadius: 6},
  counts: {flexDirection: 'row', justifyContent: 'space-between'},
  strong: {fontWeight: '600', color: shades.text},
});
