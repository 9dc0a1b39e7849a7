/*
 * Draws the coloured block at the top of a record page: the paper's name, how many people did it,
 * and one row each for score, time and number of questions. It also renders without `info`: the
 * labels stand from the start and the values fill in once the data arrives. `Fact` draws each row,
 * and the caller's children close the block.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import ImageRes from '../../../image/ImageRes';
import {ExamType} from '../../../services/examEnums';
import type {SimplePaperInfo} from '../../../services/tikuRecords';

interface Props {
  type: ExamType;
  /** Nothing until the school has answered. */
  info?: SimplePaperInfo;
  /**
   * Record puts the start button here once there are attempts.
   */
  children?: ReactNode;
}

/** What a paper asks of the student. */
export function PaperFacts({type, info, children}: Props) {
  const styles = useStyles();
  // The gradient takes its colours as a prop, not from a style, so each pair is resolved here.
  // `useShade` is a hook: both calls must run on every render, in the same order.
  const colours = [useShade(shade(shades.accent, '#2F4E8C')), useShade(shade('#2A63E2', '#27406F'))] as const;
  // Undefined for a type without a picture; the title row then begins with the name.
  const icon = icons[type];
  return (
    <LinearGradient colors={colours} style={styles.block}>
      <Image source={ImageRes.user_pelimor_black} style={styles.logo} />
      <View style={styles.title}>
        {icon && <Image source={icon} style={styles.icon} />}
        <View style={styles.names}>
          <Text style={styles.name}>{info?.name}</Text>
          <Text style={styles.note}>
            {info && `${info.hitUserNum ?? ''} 人做过本套${type === ExamType.Homework ? '作业' : '试卷'}`}
          </Text>
        </View>
      </View>
      <View style={styles.facts}>
        <Fact icon={score} label="考试总分" value={info?.totalScore} unit="分" />
        {info?.timer ? (
          <Fact icon={time} label="考试时间" value={info.timer / 60} unit="分钟" />
        ) : (
          <Fact icon={time} label="考试时间" note={info?.timer === 0 ? '时间不限' : undefined} />
        )}
        <Fact icon={count} label="考试题量" value={info?.totalQuestion} unit="道" />
      </View>
      <Text style={styles.note}>使用电脑端答题，可以体验仿真机考模拟系统哦~</Text>
      {children}
    </LinearGradient>
  );
}

/**
 * One row of the block. `unit` wins over `note`, which serves a row without a number: a timer of 0
 * reads 时间不限, while an unknown timer leaves only the label. The timer is in seconds and its
 * minutes are not rounded, so 150 shows 2.5.
 */
function Fact({icon, label, value, unit, note}: {icon: number; label: string; value?: number; unit?: string; note?: string}) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Image source={icon} style={styles.factIcon} />
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.unit}>{unit ?? note}</Text>
    </View>
  );
}

/**
 * Partial, so a lookup may yield nothing and has to be checked. In React Native a required image
 * is a numeric asset id, hence the casts.
 */
const icons: Partial<Record<ExamType, number>> = {
  [ExamType.ModelPaper]: require('../image/paperMock.png') as number,
  [ExamType.PastPaper]: require('../image/paperPast.png') as number,
  [ExamType.SecertPaper]: require('../image/paperSecret.png') as number,
  [ExamType.Homework]: require('../image/paperHomework.png') as number,
};
const score = require('../image/score.png') as number;
const time = require('../image/time.png') as number;
const count = require('../image/count.png') as number;

/**
 * The name keeps its minimum height while it is still unknown, so the block does not jump when a
 * name of one line arrives.
 */
const useStyles = createStyles({
  block: {gap: 16, paddingTop: 16, paddingHorizontal: 20, paddingBottom: 24, borderBottomLeftRadius: 24, borderBottomRightRadius: 24},
  logo: {width: 75, height: 18, opacity: 0.7},
  title: {flexDirection: 'row', alignItems: 'center', gap: 12},
  icon: {width: 40, height: 40},
  names: {flex: 1, gap: 4},
  name: {minHeight: 26, fontSize: 18, lineHeight: 26, fontWeight: '600', color: 'white'},
  note: {fontSize: 12, lineHeight: 17, color: shade('white', '#B9C6E0')},
  facts: {paddingHorizontal: 16, borderRadius: 14, backgroundColor: '#0000001F'},
  fact: {flexDirection: 'row', alignItems: 'center', height: 46},
  factIcon: {width: 18, height: 18, marginRight: 8},
  label: {flex: 1, fontSize: 14, color: 'white'},
  value: {fontSize: 20, fontWeight: '600', fontVariant: ['tabular-nums'], color: 'white'},
  unit: {marginLeft: 4, fontSize: 12, color: shade('white', '#B9C6E0')},
});
