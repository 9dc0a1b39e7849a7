/*
 * Draws one page for a book of questions: a coloured banner with the total, and below it the
 * chapters. BookMarks and WrongTopic fetch the data and pass it in with their texts, pictures and
 * mode; Book itself reads the subject from the route. A press on a chapter or on the practise-all
 * button builds the parameters of a practice and hands them to a single function that asks
 * openIfBought before it navigates.
 */
import type {ReactNode} from 'react';
import {FlatList, Image, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles, useShade} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {useParams} from '../../../hooks/useParams';
import type {Read} from '../../../hooks/useRequest';
import {useStatusBar} from '../../../hooks/useStatusBar';
import {navigate} from '../../../navigation';
import {Mode} from '../../../services/questionEnums';
import type {BookChapterEntry} from '../../../services/tikuRecords';
import {openIfBought} from '../../../shared/study/access';
import {BookItem, Empty} from '../components/tikuComponents';
import type {DoQuestionParams} from '../params';
import {practiceOf} from '../practice';

interface Props {
  title: string;
  /**
   * Comes from shade() with two colours; useShade turns it into the one to draw, which the header
   * and the banner share.
   */
  colour: string;
  /**
   * The number that require() gives for a bundled image in React Native.
   */
  picture: number;
  /** Before the number of questions. */
  label: string;
  note: string;
  /** Nothing while nobody knows it. */
  total?: number;
  /**
   * The whole state of the request and not just its rows, because LoadState needs it while the
   * list has nothing to show.
   */
  chapters: Read<BookChapterEntry[]>;
  empty: {picture: {day: number; night: number}; text: string};
  /** Which of a chapter's questions are kept here. */
  mode: Mode;
  /** Opens the whole book. */
  all: Pick<DoQuestionParams, 'entry' | 'mode'>;
  /** At the right of the header. */
  children?: ReactNode;
}

/** The questions that a student has in a book of a subject, by chapter. */
export function Book({title, colour, picture, label, note, total, chapters, empty, mode, all, children}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // Typed by WrongTopic but used under BookMarks too, so both routes have to carry the subject
  // under the same key. Without one it is 0.
  const {subjectID = 0, categoryID} = useParams<'WrongTopic'>();
  const access = useApp((app) => app.access);
  const backgroundColor = useShade(colour);
  useStatusBar('light-content');

  // Both ways into a practice pass through here; navigation sits in the callback, so it happens
  // only if openIfBought runs it.
  const open = (practice: DoQuestionParams) => openIfBought({access, subjectID, categoryID}, () => navigate('DoQuestion', practice));
  // Serves the button and also stands in for a chapter with a negative id among the favourites.
  // For example, id -1 in BookMark mode opens the whole book, while -1 in WrongTopic mode is still
  // asked for as a chapter.
  const openAll = () => open({...all, subjectID});
  // Favourites without a chapter can't be asked for alone.
  const openChapter = (id: number) =>
    id < 0 && mode === Mode.BookMark ? openAll() : open(practiceOf({entry: 'Chapter', id, subjectID, mode}));
  // An unknown total and a total of 0 look different: undefined shows a dash after the label, 0
  // shows "0", and neither gets the practise-all button. Using || in place of ?? would turn the 0
  // into a dash.
  return (
    <Page isFixed title={title} header={{bgColor: backgroundColor, arrowColor: 'white', needDark: false}} action={children}>
      <View style={[styles.banner, {backgroundColor}]}>
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.total}>{`${label}${total ?? '-'}`}</Text>
          <Text style={styles.note}>{note}</Text>
        </View>
        {Boolean(total) && (
          <Touchable style={styles.button} onPress={openAll}>
            <Text style={styles.buttonText}>全部练习</Text>
          </Touchable>
        )}
      </View>
      <FlatList
        data={chapters.data}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <Boundary of={item}>
            <BookItem data={item} style={styles.row} redirect={openChapter} />
          </Boundary>
        )}
        ListEmptyComponent={
          <LoadState {...chapters}>
            <Empty imageObj={isDark ? empty.picture.night : empty.picture.day} txt={empty.text} />
          </LoadState>
        }
      />
    </Page>
  );
}

/**
 * The list's flexGrow lets its content fill the height that is left, so the empty state has the
 * whole area to itself.
 */
const useStyles = createStyles({
  banner: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 22, paddingHorizontal: 16},
  picture: {width: 54, height: 54},
  texts: {flex: 1},
  total: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: 'white'},
  note: {marginTop: 2, fontSize: 12, lineHeight: 18, color: 'white'},
  button: {justifyContent: 'center', height: 34, paddingHorizontal: 16, borderRadius: 17, backgroundColor: 'white'},
  buttonText: {fontSize: 13, fontWeight: '500', color: '#2B2B2B'},
  list: {flexGrow: 1, gap: 10, padding: 15, paddingBottom: 40},
  row: {borderRadius: 12},
});
