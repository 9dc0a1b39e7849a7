/*
 * Shows the categories that have a daily practice and opens the practice of the one tapped. The
 * list comes from the route or, if that brings none, from `readCategories`. `dailyPracticeExamIds`
 * both decides which rows appear and supplies the exam id for the next screen.
 */
import {Image, Text} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import ImageRes from '../../image/ImageRes';
import {navigate} from '../../navigation';
import {dailyPracticeExamIds} from '../../shared/study/dailyPracticeExamIds';
import {readCategories} from './category';

/**
 * Keyed by category id, as `dailyPracticeExamIds` is; a category added there needs an entry here
 * too, or its row has no picture.
 */
const icons: Record<number, number> = {2: ImageRes.day_cj, 3: ImageRes.day_zj, 4: ImageRes.day_zk, 5: ImageRes.day_gk, 6: ImageRes.day_sws};

/** Asks for which exam the student wants his daily practice. */
export default function SelectCategory() {
  const styles = useStyles();
  const {categoryList: given = []} = useParams<'SelectCategory'>();
  // Read only if the route gave nothing; until the answer arrives the page has no rows.
  const {data: kept = []} = useRequest(readCategories, [], {quiet: true, enabled: given.length === 0});
  // The practice has exam ids of its own, so the category's id serves just as the key to look one
  // up.
  const categories = (given.length ? given : kept).filter(({id}) => dailyPracticeExamIds[id]);
  return (
    <Page title="选择品类">
      {categories.map(({id, name, simpleName}) => (
        <Card key={id} style={styles.row} onPress={() => navigate('HomeDaily', {examId: dailyPracticeExamIds[id], simpleName})}>
          <Image source={icons[id]} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
          <Image source={ImageRes.arrow_right2} style={styles.arrow} />
        </Card>
      ))}
    </Page>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 60, paddingVertical: 0},
  icon: {width: 32, height: 32},
  name: {flex: 1, fontSize: 16, fontWeight: '500', color: shades.text},
  arrow: {width: 12, height: 12},
});
