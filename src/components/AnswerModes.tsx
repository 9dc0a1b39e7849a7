/*
 * Offers practice or exam as two pressable cards, either large with a picture and a button, or as
 * compact boxes with an arrow. Both forms are drawn from one list, and a press hands the caller
 * the enum value of its entry. Nothing is remembered here: the caller decides what follows the
 * choice.
 */
import {Image, Text, View} from 'react-native';

import {useDarkMode} from '../hooks/useDarkMode';
import ImageRes from '../image/ImageRes';
import {AnswerModeEnum} from '../services/examEnums';
import {Card} from './Card';
import {createStyles, shade} from './createStyles';
import {shades} from './shades';

interface Props {
  /** Two plain boxes, as a dialog has room for. */
  isCompact?: boolean;
  /**
   * Called at each press, also when the same mode is pressed again.
   */
  onChoose: (mode: AnswerModeEnum) => void;
}

/** The two ways to take a paper that leaves the choice to the student. */
export function AnswerModes({isCompact = false, onChoose}: Props) {
  // Both forms are components of the module, so the choice keeps its identity between renders.
  // Turning `isCompact` over mounts the other form anew.
  const Mode = isCompact ? ModeBox : ModeCard;
  // The result is a bare array without a view around it, so the parent's layout sets the direction
  // and the space between the two.
  return modes.map((mode) => <Mode key={mode.name} {...mode} onPress={() => onChoose(mode.value)} />);
}

/**
 * The order here is the order on the screen, and `name` is also the React key, so names must
 * differ.
 */
const modes = [
  {
    value: AnswerModeEnum.PracticeMode,
    name: '练习模式',
    description: '不计算分数，可随时查看解析',
    button: '开始练习',
    picture: {day: require('./image/practise.png') as number, night: require('./image/practiseDark.png') as number},
  },
  {
    value: AnswerModeEnum.ExamMode,
    name: '考试模式',
    description: '答题期间不可查看解析，全部答题后可查看解析和分数',
    button: '开始考试',
    picture: {day: require('./image/sit.png') as number, night: require('./image/sitDark.png') as number},
  },
];
/**
 * Derived from the list, so a field added to its entries reaches both forms. `value` is left out
 * because `onPress` already carries it.
 */
type ModeProps = Omit<(typeof modes)[number], 'value'> & {onPress: () => void};

function ModeCard({name, description, button, picture, onPress}: ModeProps) {
  const styles = useStyles();
  // The styles change their colours by themselves, but a picture is a file of its own for day and
  // night and has to be picked here.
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

/**
 * It is given `button` and `picture` as well and leaves them unused; the arrow takes their place.
 */
function ModeBox({name, description, onPress}: ModeProps) {
  const styles = useStyles();
  return (
    <Card style={styles.box} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={styles.boxName}>{name}</Text>
        <Text style={styles.boxText}>{description}</Text>
      </View>
      <Image source={ImageRes.selective_answer_mode_right_arrow} style={styles.arrow} />
    </Card>
  );
}

const ink = shade('#0E2D63', '#D1D1D1');
/**
 * The description keeps room for two lines of 18, hence 36, so the buttons of a short and a long
 * text stand equally deep. The button's radius of 16 is half its line height of 32, which rounds
 * its ends fully.
 */
const useStyles = createStyles({
  texts: {flex: 1, alignItems: 'flex-start'},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 24, paddingLeft: 20, borderRadius: 16},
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
    backgroundColor: shades.accent,
  },
  picture: {width: 110, height: 110},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: shade('#B8C7E3', '#5A5A5A'),
    backgroundColor: shade('#FAFCFF', '#3D3D3D'),
    boxShadow: 'none',
  },
  boxName: {fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink},
  boxText: {marginTop: 4, fontSize: 11, lineHeight: 16, color: ink},
  arrow: {width: 20, height: 20, tintColor: ink},
});
