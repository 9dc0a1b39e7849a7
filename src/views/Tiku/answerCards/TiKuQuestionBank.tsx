/*
 * Shows the student's answer cards with a scan and a help button handed to the list as children,
 * or the tip page when useAnswerCards reports hasNone. That flag needs a finished request without
 * an error, so a list that is loading or has failed stays on this screen.
 */
import {StyleSheet, View} from 'react-native';

import Icon from '../../../components/Icon';
import Touchable from '../../../components/Touchable';
import {useScanner} from '../../../hooks/useScanner';
import {navigate} from '../../../navigation';
import {AnswerCardList} from './AnswerCardList';
import QuestionBankTip from './QuestionBankTip';
import {useAnswerCards} from './useAnswerCards';

/** The student's answer cards; whoever has none reads how they work. */
export default function TiKuQuestionBank() {
  const cards = useAnswerCards();
  const scanner = useScanner();
  // Both hooks stand above this return because hasNone can change between renders and React needs
  // the same hooks in the same order each time.
  if (cards.hasNone) return <QuestionBankTip />;
  return (
    <>
      <AnswerCardList cards={cards}>
        <View style={styles.tools}>
          <Touchable aria-label="扫码" hitSlop={10} onPress={scanner.scan}>
            <Icon type="Ionicons" name="camera-outline" style={styles.icon} />
          </Touchable>
          <Touchable aria-label="帮助" hitSlop={10} onPress={() => navigate('QuestionBankTip')}>
            <Icon type="Ionicons" name="help-circle-outline" style={styles.icon} />
          </Touchable>
        </View>
      </AnswerCardList>
      {scanner.gate}
    </>
  );
}

const styles = StyleSheet.create({
  tools: {flexDirection: 'row', gap: 16, paddingRight: 16},
  icon: {fontSize: 22, color: 'white'},
});
