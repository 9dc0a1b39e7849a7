import {useRoute} from '@react-navigation/native';
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade} from '../../../components/createStyles';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../components/useDarkMode';
import {navigate} from '../../../utils/navigation';
import type {SelectModeParams} from '../params';

/** A paper that can be practised or sat: the student chooses. */
export default function SelectMode() {
  const styles = useStyles();
  const {id, entry, type, subjectID, questionConfigId = 0, name} = (useRoute().params ?? {}) as SelectModeParams;
  const paper = {id, entry, type, subjectID, questionConfigId};
  return (
    <Page title="选择模式" style={styles.body}>
      <Text style={styles.heading}>请选择答题模式</Text>
      <ModeCard
        name="练习模式"
        description="不计算分数，可随时查看解析"
        button="开始练习"
        picture={pictures.practise}
        onPress={() => navigate('DoQuestion', {...paper, startPracticingMode: true, titleOfPracticeMode: name})}
      />
      <ModeCard
        name="考试模式"
        description="答题期间不可查看解析，全部答题后可查看解析和分数"
        button="开始考试"
        picture={pictures.sit}
        onPress={() => navigate('Record', paper)}
      />
    </Page>
  );
}

interface ModeProps {
  name: string;
  description: string;
  button: string;
  picture: {day: number; night: number};
  onPress: () => void;
}

function ModeCard({name, description, button, picture, onPress}: ModeProps) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.description}>{description}</Text>
        <Text style={styles.button}>{button}</Text>
      </View>
      <Image source={isDark ? picture.night : picture.day} style={styles.picture} />
    </Card>
  );
}

const pictures = {
  practise: {day: require('../image/practise.png') as number, night: require('../image/practiseDark.png') as number},
  sit: {day: require('../image/sit.png') as number, night: require('../image/sitDark.png') as number},
};

const useStyles = createStyles({
  body: {gap: 16, paddingTop: 28},
  heading: {marginBottom: 4, fontSize: 22, lineHeight: 30, fontWeight: '600', color: shades.text},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 24, paddingLeft: 20, borderRadius: 16},
  texts: {flex: 1, alignItems: 'flex-start'},
  name: {fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  description: {minHeight: 36, marginTop: 6, marginBottom: 14, fontSize: 12, lineHeight: 18, color: shades.quietText},
  button: {
    overflow: 'hidden',
    paddingHorizontal: 18,
    borderRadius: 16,
    fontSize: 13,
    lineHeight: 32,
    fontWeight: '500',
    color: 'white',
    backgroundColor: shade(shades.accent, '#3A6CD6'),
  },
  picture: {width: 110, height: 110},
});
