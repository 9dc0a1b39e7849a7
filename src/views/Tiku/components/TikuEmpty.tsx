import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {noQuestions} from './pictures';

interface Props {
  title: string;
  subTitle: string;
  paddingVertical?: number;
  /** By day; at night it is the page's own, unless it lets through what lies behind. */
  background?: string;
}

/** What a list of the question bank shows while it is empty. */
export function TikuEmpty({title, subTitle, paddingVertical = 152, background = '#F5F7FA'}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <View style={[styles.box, {paddingVertical}, (!isDark || background === 'transparent') && {backgroundColor: background}]}>
      <Image source={isDark ? noQuestions.night : noQuestions.day} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
    </View>
  );
}

const useStyles = createStyles({
  box: {alignItems: 'center', backgroundColor: shade('#F5F7FA', '#1F1F1F')},
  picture: {width: 120, height: 120},
  title: {marginTop: 12, fontSize: 15, fontWeight: '500', textAlign: 'center', color: shades.text},
  subTitle: {marginTop: 8, fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#999999'},
});
