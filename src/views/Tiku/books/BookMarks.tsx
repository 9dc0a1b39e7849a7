/*
 * Feeds Book with the chapters of a subject in which something is marked. One request supplies
 * both the rows and the total, so the two can't disagree, and useFresh gets its reload to bring
 * both up to date.
 */
import {shade} from '../../../components/createStyles';
import {useFresh} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {Entry, Mode} from '../../../services/questionEnums';
import {tikuApi} from '../../../services/tikuApi';
import {Book} from './Book';

const empty = {
  picture: {day: require('../image/noFavourites.png') as number, night: require('../image/noFavouritesDark.png') as number},
  text: '当前暂无收藏',
};

/** The questions that the student has marked. */
export default function BookMarks() {
  const {subjectID = 0} = useParams<'BookMarks'>();
  const chapters = useRequest(
    async () => (await tikuApi.getCollectChapterList({subjectID})).filter(({collectQuestion = 0}) => collectQuestion > 0),
    [subjectID],
    {quiet: true},
  );
  useFresh(chapters.reload);
  // Stays undefined until the chapters are there, which Book shows as a dash. Chapters with 3 and
  // 4 marked questions give 7, an empty list gives 0.
  const total = chapters.data?.reduce((sum, {collectQuestion = 0}) => sum + collectQuestion, 0);
  return (
    <Book
      title="收藏夹"
      colour={shade('#18C0A9', '#095C50')}
      picture={require('../image/favourites.png') as number}
      label="收藏题目："
      note="收藏题目按章节分类"
      total={total}
      chapters={chapters}
      empty={empty}
      mode={Mode.BookMark}
      all={{entry: Entry.AllCollectQuestion}}
    />
  );
}
