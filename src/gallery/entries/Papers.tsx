/*
 * Shows the small marks used on exam papers, and the choice of answer mode at full size and in the
 * compact form for a dialog.
 */
import {View} from 'react-native';

import {AnswerModes} from '../../components/AnswerModes';
import {toast} from '../../components/Overlay/toast';
import {AnswerModeEnum} from '../../services/examEnums';
import {AnswerModeTag} from '../../views/Tiku/components/AnswerModeTag';
import {DoneMark} from '../../views/Tiku/components/DoneMark';
import {FoldMark} from '../../views/Tiku/components/FoldMark';
import {State} from '../State';

/**
 * Without as const, flexDirection would widen to string and no longer fit a view style.
 */
const row = {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16} as const;
/**
 * Indexing the numeric enum by its value gives the member's name, so the message tells which mode
 * was pressed.
 */
const choose = (mode: AnswerModeEnum) => toast(AnswerModeEnum[mode]);

export default function Papers() {
  // The tags are drawn for the answer types 1, 2 and 3; a further type has to be added to that
  // list by hand.
  return (
    <>
      <State name="AnswerModeTag" style={row}>
        {[1, 2, 3].map((type) => <AnswerModeTag key={type} answerType={type} />)}
      </State>
      <State name="DoneMark 和 FoldMark" style={row}>
        <DoneMark isDone />
        <DoneMark isDone={false} />
        <FoldMark />
        <FoldMark isOpen />
      </State>
      <State name="AnswerModes">
        <View style={{gap: 16, paddingHorizontal: 16}}>
          <AnswerModes onChoose={choose} />
        </View>
      </State>
      <State name="AnswerModes：对话框里" style={{gap: 14, paddingHorizontal: 28}}>
        <AnswerModes isCompact onChoose={choose} />
      </State>
    </>
  );
}
