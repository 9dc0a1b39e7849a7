import {useEffect, useEffectEvent} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';

const SHOWN = 5000;

/** Points a new student to the button that takes the answer of a multiple choice. */
export function SubmitPointer({isVisible, onEnd}: {isVisible: boolean; onEnd: () => void}) {
  const styles = useStyles();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => end(), SHOWN);
    return () => clearTimeout(timer);
  }, [isVisible]);

  if (!isVisible) return null;
  return (
    <View pointerEvents="none" style={styles.box}>
      <Text style={styles.text}>点我提交答案</Text>
      <View style={styles.tip} />
    </View>
  );
}

const useStyles = createStyles({
  box: {position: 'absolute', bottom: 66, alignSelf: 'center', alignItems: 'center'},
  text: {overflow: 'hidden', paddingVertical: 9, paddingHorizontal: 16, borderRadius: 20, fontSize: 14, fontWeight: '500', color: '#FFFFFF', backgroundColor: '#3A74FF'},
  tip: {width: 12, height: 12, marginTop: -7, transform: [{rotate: '45deg'}], backgroundColor: '#3A74FF'},
});
