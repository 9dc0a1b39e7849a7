/*
 * Asks for an answer mode and passes it on with the task. The parent opens the dialog through
 * `showOrDismiss`, which stores the task; a choice hides the dialog and, after `PAUSE`, calls
 * `onPress` with both. Dismissing reports nothing.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Text} from 'react-native';

import {AnswerModes} from '../../../components/AnswerModes';
import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import type {AnswerModeEnum} from '../../../services/examEnums';
import type {TaskRecord} from './groups';

export interface AnswerModeDialogHandle {
  showOrDismiss: (visible: boolean, item?: TaskRecord) => void;
}
interface Props {
  onPress: (mode: AnswerModeEnum, item: TaskRecord) => void;
  ref?: Ref<AnswerModeDialogHandle>;
}

/** The dialog goes before the paper comes. */
const PAUSE = 1000;

/** Asks how a paper or a homework shall be taken. */
export function SelectiveAnswerModeDialog({onPress, ref}: Props) {
  const styles = useStyles();
  const navigation = useNavigation();
  const [isVisible, setVisible] = useState(false);
  const [item, setItem] = useState<TaskRecord>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A choice still pending when the component unmounts is dropped.
  useEffect(() => () => clearTimeout(timer.current), []);

  const dismiss = () => setVisible(false);
  useImperativeHandle(
    ref,
    () => ({
      showOrDismiss(visible, task) {
        setVisible(visible);
        // A call without a task keeps the last one, so `false` alone is enough to hide the dialog.
        if (task) setItem(task);
      },
    }),
    [],
  );
  const choose = (mode: AnswerModeEnum) => {
    dismiss();
    timer.current = setTimeout(() => {
      // Focus is checked after the pause, not at the tap: a student who has left the screen within
      // that second gets no paper. `item` is the one held when the mode was tapped.
      if (item && navigation.isFocused()) onPress(mode, item);
    }, PAUSE);
  };

  return (
    <Dialog visible={isVisible} label="请选择答题模式" style={styles.card} onBackdropPress={dismiss} onBackButtonPress={dismiss}>
      <Text style={styles.title}>请选择答题模式</Text>
      <AnswerModes isCompact onChoose={choose} />
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {gap: 14, width: 318, padding: 20, paddingBottom: 24},
  title: {fontSize: 18, lineHeight: 25, fontWeight: 'bold', textAlign: 'center', color: shades.text},
});
