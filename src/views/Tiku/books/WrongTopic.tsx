/*
 * Fetches the count and the chapters of the wrong questions separately, and shows them through
 * Book. Two tools in the header act on the book: one empties it after a confirmation, the other
 * opens a wheel for the number of right answers that removes a question. Emptying changes the
 * server first and then both local results, so that the screen never shows an emptied book the
 * server has refused to empty.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import ConfirmModal from '../../../components/ConfirmModal';
import {shade} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import Touchable from '../../../components/Touchable';
import {hideWheelPicker, openWheelPicker} from '../../../components/Wheel';
import {useFresh} from '../../../hooks/useFresh';
import {useOnePress} from '../../../hooks/useOnePress';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {fromHere} from '../../../navigation/fromHere';
import {Entry, Mode} from '../../../services/questionEnums';
import {tikuApi} from '../../../services/tikuApi';
import {Toast} from '../../../utils/Toast';
import {afterAnswers} from '../afterAnswers';
import {autoRemoveOptions, chosenTitle, rightNumOf} from './autoRemoval';
import {Book} from './Book';

const empty = {
  picture: {day: require('../image/noMistakes.png') as number, night: require('../image/noMistakesDark.png') as number},
  text: '当前暂无错题',
};
const removal = {title: '确定移除', tip: '确定要移除所有错题？移除以后 错题本无法恢复', btnSubmitText: '我要移除', btnCancelTxt: '点错了'};

/** The wrong-question book of a subject: to practise, to empty, and to have it emptied by right answers. */
export default function WrongTopic() {
  const {subjectID = 0} = useParams<'WrongTopic'>();
  const [isAsking, setAsking] = useState(false);
  const total = useRequest(() => afterAnswers(() => tikuApi.errorQuestionCount({subjectID})), [subjectID], {quiet: true});
  const chapters = useRequest(
    async () => (await afterAnswers(() => tikuApi.getErrorChapterList({subjectID}))).filter(({errorQuestion = 0}) => errorQuestion > 0),
    [subjectID],
    {quiet: true},
  );
  // Both are reloaded together, since the banner reads the count and the list reads the chapters.
  useFresh(() => Promise.all([total.reload(), chapters.reload()]));
  // A count that did not arrive empties no book whose chapters did.
  const inChapters = chapters.data?.reduce((sum, {errorQuestion = 0}) => sum + errorQuestion, 0);
  // A count of 0 that did arrive wins over the sum; only null or undefined falls through. With no
  // count and chapters of 2 and 5 the banner shows 7, and with neither result it shows a dash.
  const count = total.data ?? inChapters;
  const chooseRemoval = useRemovalChoice();

  // A refusal turns into false here, so it doesn't escape as a rejected promise.
  const removeAll = async () => {
    const isEmptied = await tikuApi.cleanErrorQuestion({subjectID}).then(
      () => true,
      () => false,
    );
    // The dialog stays open after a refusal, which leaves the student free to press again.
    if (!isEmptied) return;
    // Puts the known result in place of both old ones without asking the server again. Setting
    // only one would leave a banner that contradicts its list.
    await Promise.all([total.show(0), chapters.show([])]);
    setAsking(false);
  };
  return (
    <>
      <Book
        title="我的错题本"
        colour={shade('#FF6D57', '#593A3B')}
        picture={require('../image/mistakes.png') as number}
        label="错题数："
        note="错题按章节分类"
        total={count}
        chapters={chapters}
        empty={empty}
        mode={Mode.WrongTopic}
        all={{entry: Entry.AllErrorQuestion, mode: Mode.WrongTopic}}
      >
        <View style={styles.tools}>
          {Boolean(count) && <Tool label="移除所有错题" name="trash-outline" onPress={() => setAsking(true)} />}
          <Tool label="自动移除设置" name="settings-outline" onPress={chooseRemoval} />
        </View>
      </Book>
      <ConfirmModal visible={isAsking} configText={removal} handleCancel={() => setAsking(false)} handleSubmit={removeAll} />
    </>
  );
}

function Tool({label, name, onPress}: {label: string; name: Extract<IconProps, {type: 'Ionicons'}>['name']; onPress: () => void}) {
  return (
    <Touchable aria-label={label} hitSlop={10} onPress={onPress}>
      <Icon type="Ionicons" name={name} style={styles.icon} />
    </Touchable>
  );
}

/** Asks after how many right answers a question leaves the book. */
function useRemovalChoice() {
  const config = useRequest(() => tikuApi.getUserErrorConfig(), [], {quiet: true});
  // The effect does nothing on mount; it returns hideWheelPicker as its cleanup, so that the wheel
  // goes away with the screen.
  useEffect(() => hideWheelPicker, []);
  // The wheel hands over a list of titles, one for its single column, and rightNumOf turns the
  // title back into the number to save.
  const save = async ([title]: string[]) => {
    try {
      await tikuApi.postRecordUserErrorConfig({rightNum: rightNumOf(title)});
    } catch (failure) {
      return Toast.showError(failure);
    }
    // Reached only after a successful save; the wheel then starts at the new value when it is next
    // opened.
    await config.reload();
  };
  const {press} = useOnePress(async () => {
    // Taken before the await, because it has to remember the screen on which the button was
    // pressed.
    const here = fromHere();
    // Who confirms a wheel that stands at a guess would change what he has set.
    const {rightNum} = (config.error ? await tikuApi.getUserErrorConfig() : config.data) ?? {};
    // The student may have left while the setting was fetched, and the wheel would then open over
    // another screen.
    if (!here.isHere()) return;
    openWheelPicker({
      title: '错题本内自动移除',
      cancelText: '取消',
      confirmText: '确认',
      rowHeight: 46,
      data: autoRemoveOptions.map(({title}) => title),
      selected: [chosenTitle(rightNum)],
      onConfirm: save,
    });
  });
  return press;
}

const styles = StyleSheet.create({
  tools: {flexDirection: 'row', gap: 16, paddingRight: 16},
  icon: {fontSize: 21, color: 'white'},
});
