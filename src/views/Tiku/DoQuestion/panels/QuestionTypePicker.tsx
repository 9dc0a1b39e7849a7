/*
 * Lists the question types to choose from in a sheet, with a row for all types on top and a cancel
 * row at the end. It keeps no state: the parent holds `visible` and reacts to the two callbacks.
 */
import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../../components/createStyles';
import Mask from '../../../../components/Mask';
import {shades} from '../../../../components/shades';
import {QuestionTypeEnum, QuestionTypeString} from '../../../../services/questionEnums';

interface Props {
  visible: boolean;
  /** The types that the whole list holds. */
  selectQuestionTypeList: number[];
  /**
   * Gets the tapped type, `All` included. The sheet doesn't close itself after it, so the parent
   * has to.
   */
  changeQuestionType: (type: number) => void;
  onClose: () => void;
}

export function QuestionTypePicker({visible, selectQuestionTypeList, changeQuestionType, onClose}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The cast widens the enum member to a number, so that plain type numbers can be pushed after
  // it.
  const types = [{type: QuestionTypeEnum.All as number, name: '全部题型'}];
  // The type is the row's React key, so the list should hold neither duplicates nor `All` itself.
  selectQuestionTypeList.forEach((type) => types.push({type, name: QuestionTypeString[type] ?? ''}));
  return (
    <Mask visible={visible} handleToggleVisible={onClose} width="100%">
      <View style={[styles.sheet, {paddingBottom: 8 + bottom}]}>
        {types.map(({type, name}) => (
          <Pressable key={type} role="button" style={styles.row} onPress={() => changeQuestionType(type)}>
            <Text style={styles.name}>{name}</Text>
          </Pressable>
        ))}
        <Pressable role="button" style={[styles.row, styles.cancel]} onPress={onClose}>
          <Text style={styles.quiet}>取消</Text>
        </Pressable>
      </View>
    </Mask>
  );
}

/**
 * The cancel row is 58 high because its height includes the 6 of the top border, which leaves the
 * usual 52.
 */
const useStyles = createStyles({
  sheet: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  row: {alignItems: 'center', justifyContent: 'center', height: 52, borderBottomWidth: 1, borderColor: shades.line},
  name: {fontSize: 16, color: shades.text},
  cancel: {borderTopWidth: 6, borderBottomWidth: 0, height: 58},
  quiet: {fontSize: 16, color: shades.quietText},
});
