/*
 * Fills the place of an empty list of attempts with a picture, a headline and a hint, worded for a
 * homework or for a paper. The caller passes the start button as children, so nothing here depends
 * on navigation.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {noQuestions} from '../components/pictures';

interface Props {
  isHomework: boolean;
  /**
   * Goes below the hint. Record passes the button only when the paper's question count is known
   * and above zero.
   */
  children?: ReactNode;
}

/** Stands in for the attempts until there is one. */
export function NoRecords({isHomework, children}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <View style={styles.box}>
      <Image source={isDark ? noQuestions.night : ImageRes.sorry} style={styles.picture} />
      <Text style={styles.title}>{isHomework ? '暂无答题记录' : '暂无答卷记录'}</Text>
      <Text style={styles.tip}>{`点击开始答题，${isHomework ? '开始练习班级作业' : '即可开始答卷'}`}</Text>
      {children}
    </View>
  );
}

const useStyles = createStyles({
  box: {alignItems: 'center', paddingTop: 24},
  picture: {width: 130, height: 130},
  title: {marginTop: 10, fontSize: 15, fontWeight: '500', color: shades.text},
  tip: {marginTop: 6, marginBottom: 24, fontSize: 12, color: shades.quietText},
});
