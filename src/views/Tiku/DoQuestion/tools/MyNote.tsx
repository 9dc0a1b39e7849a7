/*
 * Lets a student read, add and delete notes on one question. `MyNote` loads the list and switches
 * between `Notes`, which shows and deletes, and `Writing`, which holds the draft. Adding a note
 * fetches the list again, while deleting one only hides its id from the list already loaded. Each
 * change between reading and writing is told to the parent through `handleToggle`.
 */
import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {Keyboard, ScrollView, Text, View} from 'react-native';

import ConfirmModal from '../../../../components/ConfirmModal';
import {createStyles} from '../../../../components/createStyles';
import NoScaleTextInput from '../../../../components/NoScaleTextInput';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {PageLoading} from '../../../../components/PageLoading';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {useFootRoom} from '../../../../hooks/useFootRoom';
import {useOnePress} from '../../../../hooks/useOnePress';
import {useRequest} from '../../../../hooks/useRequest';
import {tikuApi} from '../../../../services/tikuApi';
import type {QuestionNote} from '../../../../services/tikuRecords';
import {NETWORK_FAILURE} from '../../../../utils/request/fetchRequest';
import {Toast} from '../../../../utils/Toast';
import {TikuEmpty} from '../../components/tikuComponents';
import {ToolIcon} from './ToolIcon';

interface MyNoteProps {
  questionId: number;
  subjectId: number | string;
  /** The panel enters or leaves writing; its sheet changes its height. */
  handleToggle: (isWriting: boolean) => void;
}

/**
 * The shortest note that is accepted, counted after trimming: four characters are refused, five
 * pass. `RULE` spells the number out, so the two must change together.
 */
const SHORTEST = 5;
const RULE = '添加的笔记不能少于5个字符哦..';
const ADDED = '添加成功啦，后续可以在 ‘题库‘-‘我的笔\n记’中查看您所有的笔记哦~';
const deleting = {title: '确定删除', tip: '确定要删除该条笔记？，删除以后笔记无法恢复', btnCancelTxt: '点错了', btnSubmitText: '我要删除'};

/** The student's own notes on a question. */
export default function MyNote({questionId, subjectId, handleToggle}: MyNoteProps) {
  const styles = useStyles();
  const [isWriting, setWriting] = useState(false);
  // Ids deleted since this panel was mounted. They are filtered out of `data`, so a deletion needs
  // no new request.
  const [deleted, setDeleted] = useState<number[]>([]);
  // `data` falls back to an empty list until there is an answer, so the filter below can run on
  // it. Another question or subject makes a new request.
  const {data = [], error, fetching, reload} = useRequest(() => tikuApi.getMyQuestionNote({questionId, subjectId}), [questionId, subjectId], {
    quiet: true,
  });
  // Gives the effect the newest `handleToggle` without making it a dependency; otherwise a parent
  // that passes a new function on each render would set the effect off each time.
  const tellMode = useEffectEvent(handleToggle);
  // Runs before the screen is painted, so the parent hears of the mode before the new content
  // shows. It also runs on mount, with false.
  useLayoutEffect(() => void tellMode(isWriting), [isWriting]);

  // Sends the trimmed draft that `Writing` passes on. A draft that is too short and a failed
  // request both return before `setWriting(false)`, so the field stays open with its text and the
  // student can try again.
  const add = async (content: string) => {
    Keyboard.dismiss();
    if (content.length < SHORTEST) return Toast.showNote({text: RULE});
    try {
      await tikuApi.addMyNote({question_id: questionId, subject_id: subjectId, content});
    } catch (failure) {
      return Toast.showError(failure);
    }
    // Leaving writing unmounts `Writing` and its draft, so this waits until the server has taken
    // the note.
    setWriting(false);
    void reload();
    Toast.showNote({text: ADDED, position: 'bottom'});
  };
  // The order of the checks matters. Writing comes first, so neither a running request nor an
  // error can replace the field and lose the draft. Loading comes before the error, so a retry
  // shows that it is at work.
  const content = () => {
    if (isWriting) return <Writing onCancel={() => setWriting(false)} onAdd={add} />;
    // A note that was just added is not in the last answer.
    if (fetching) return <PageLoading />;
    // With notes 4, 7 and 9 loaded and 7 deleted, 4 and 9 are passed on. The update builds on the
    // newest list of ids, so deletions that end close together are all kept.
    if (!error) return <Notes notes={data.filter(({id}) => !deleted.includes(id))} onDeleted={(id) => setDeleted((all) => [...all, id])} />;
    return (
      <View style={styles.failed}>
        <Text style={styles.rule}>{error.msg || NETWORK_FAILURE.msg}</Text>
        <DialogButton text="重试" style={styles.write} textStyle={styles.writeText} onPress={reload} />
      </View>
    );
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.title}>{isWriting ? '写笔记' : '我的笔记'}</Text>
          <Text style={styles.rule}>{RULE}</Text>
        </View>
        {!isWriting && <DialogButton text="写笔记" style={styles.write} textStyle={styles.writeText} onPress={() => setWriting(true)} />}
      </View>
      {content()}
    </View>
  );
}

/**
 * Lists the notes and asks before it deletes one. A single dialog serves the whole list.
 */
function Notes({notes, onDeleted}: {notes: QuestionNote[]; onDeleted: (id: number) => void}) {
  const styles = useStyles();
  const room = useFootRoom();
  // The id of the note the dialog asks about; undefined keeps the dialog closed. The checks
  // compare with undefined, so an id of 0 would work too.
  const [asked, setAsked] = useState<number>();

  // Tells the parent only after the server has deleted the note, so a failed request leaves it in
  // the list.
  const remove = async (id: number) => {
    try {
      await tikuApi.deleteMyNote({id});
      onDeleted(id);
      Toast.show({text: '删除成功'});
    } catch (failure) {
      Toast.showError(failure);
    }
    // Reached after success and failure alike, so the dialog closes either way and a failed
    // deletion has to be started again from the list.
    setAsked(undefined);
  };
  return (
    <ScrollView contentContainerStyle={[styles.notes, {paddingBottom: 16 + room}]}>
      {notes.map(({id, content}) => (
        <View key={id} style={styles.note}>
          <Text style={styles.content}>{content}</Text>
          <Touchable aria-label="删除笔记" hitSlop={12} onPress={() => setAsked(id)}>
            <ToolIcon name="remove" size={18} />
          </Touchable>
        </View>
      ))}
      {!notes.length && <TikuEmpty title="暂无笔记" subTitle="当前暂无笔记，等待您的添加.." paddingVertical={24} background="transparent" />}
      <ConfirmModal
        visible={asked !== undefined}
        configText={deleting}
        handleCancel={() => setAsked(undefined)}
        handleSubmit={() => asked !== undefined && remove(asked)}
      />
    </ScrollView>
  );
}

/**
 * Keeps the draft in its own state, so cancelling drops it and the next opening starts empty.
 */
function Writing({onCancel, onAdd}: {onCancel: () => void; onAdd: (content: string) => Promise<void>}) {
  const styles = useStyles();
  const room = useFootRoom();
  const [text, setText] = useState('');
  // Spaces and line breaks at the ends count neither towards the length nor as content, though the
  // field still shows them. When nothing is left the add button turns pale but can still be
  // pressed, and `onAdd` then answers with the rule.
  const content = text.trim();
  // The button and the keyboard's own key send it, but only once.
  const {press: add} = useOnePress(() => onAdd(content));
  // `blurOnSubmit` makes the return key of a multiline field submit instead of starting a new
  // line; without it `onSubmitEditing` would not serve as a second way to send.
  return (
    <>
      <NoScaleTextInput
        multiline
        autoFocus
        numberOfLines={8}
        blurOnSubmit
        placeholder="请输入..."
        placeholderTextColor="#999999"
        style={styles.input}
        value={text}
        onChangeText={setText}
        onSubmitEditing={add}
      />
      <View style={[styles.buttons, {paddingBottom: 14 + room}]}>
        <DialogButton text="取消" style={[styles.button, styles.cancel]} textStyle={styles.cancelText} onPress={onCancel} />
        <DialogButton text="添加笔记" style={[styles.button, content ? styles.add : styles.pale]} textStyle={styles.addText} onPress={add} />
      </View>
    </>
  );
}

const useStyles = createStyles({
  sheet: {flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  failed: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
  head: {flexDirection: 'row', alignItems: 'center', paddingTop: 18, paddingBottom: 14, paddingHorizontal: 20},
  texts: {flex: 1},
  title: {fontSize: 18, fontWeight: '600', color: shades.text},
  rule: {marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
  write: {height: 32, paddingHorizontal: 16, borderRadius: 16, backgroundColor: shades.paleAccent},
  writeText: {fontSize: 13, fontWeight: '500', color: shades.accentText},
  notes: {gap: 10, paddingHorizontal: 20},
  note: {flexDirection: 'row', gap: 12, padding: 14, borderRadius: 10, backgroundColor: shades.inset},
  content: {flex: 1, fontSize: 14, lineHeight: 21, color: shades.text},
  input: {
    flex: 1,
    marginHorizontal: 20,
    padding: 12,
    borderRadius: 10,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: shades.text,
    backgroundColor: shades.inset,
  },
  buttons: {flexDirection: 'row', gap: 12, paddingTop: 14, paddingHorizontal: 20},
  button: {flex: 1, borderRadius: 22},
  cancel: {backgroundColor: shades.inset},
  cancelText: {color: shades.softText},
  add: {backgroundColor: shades.accent},
  pale: {backgroundColor: '#B0CBFF'},
  addText: {fontWeight: '600', color: '#FFFFFF'},
});
