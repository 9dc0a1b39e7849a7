import {useState, type ReactNode} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';

import ConfirmModal from '../../../components/ConfirmModal';
import {HeaderButton} from '../../../components/HeaderButton';
import {Page} from '../../../components/Page';
import {WideButton} from '../../../components/WideButton';
import {useOnePress} from '../../../hooks/useOnePress';

interface Props {
  title: string;
  /** What the student is told before anything is cleared. */
  tip: string;
  /** The rows are there to be chosen, not to be opened. */
  isCleanUp: boolean;
  handleCleanUp: (isCleanUp: boolean) => void;
  hasChoice: boolean;
  /** Answers whether the question may close. */
  handleClean: () => boolean | Promise<boolean>;
  /** Of the body. */
  style?: ViewStyle;
  /** Fills the page and scrolls by itself. */
  children: ReactNode;
}

/** A list whose rows can be opened or, after "清空", chosen to clear what was answered in them. */
export function CleanUpPage({title, tip, isCleanUp, handleCleanUp, hasChoice, handleClean, style, children}: Props) {
  const [isAsking, setAsking] = useState(false);
  const submit = useOnePress(async () => {
    if (await handleClean()) setAsking(false);
  });
  return (
    <>
      <Page
        isFixed
        title={title}
        style={style}
        action={<HeaderButton label={isCleanUp ? '完成' : '清空'} onPress={() => handleCleanUp(!isCleanUp)} />}
        foot={isCleanUp && hasChoice && <WideButton label="确认清空" style={styles.button} onPress={() => setAsking(true)} />}
      >
        {children}
      </Page>
      <ConfirmModal
        visible={isAsking}
        configText={{title: '确定清空', tip, btnCancelTxt: '点错了', btnSubmitText: submit.isBusy ? '正在清空...' : '我要清空'}}
        handleCancel={() => setAsking(false)}
        handleSubmit={submit.press}
      />
    </>
  );
}

const styles = StyleSheet.create({button: {height: 52, borderRadius: 26, backgroundColor: '#F75345'}});
