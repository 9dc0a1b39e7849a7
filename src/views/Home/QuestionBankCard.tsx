/*
 * Offers the subjects of the newest question bank as a row of tiles that scrolls sideways. The
 * exam comes from the app's state, the banks from a request keyed by that exam, and a tap goes
 * through `checkLogin` to the practice screen. Without subjects the card draws nothing, not even
 * its heading.
 */
import {ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {QuestionHomeItem} from '../../components/HomeComponent/QuestionHomeItem';
import {shades} from '../../components/shades';
import {useApp} from '../../components/useApp';
import {useRequest} from '../../components/useRequest';
import {yearSubjectApi} from '../../services/yearSubjectApi';
import {checkLogin} from '../../utils/navigation';

/** The newest question bank of the student's exam; a visitor signs in on the way there. */
export function QuestionBankCard() {
  const styles = useStyles();
  const firstCategory = useApp((app) => app.category[0]?.children?.[0]?.id ?? 0);
  // `||` also passes over 0, so a student without an exam gets the first child of the first
  // category. If that is missing too, the value is 0 and the request below stays disabled.
  const category = useApp((app) => app.user.current_exam_type) || firstCategory;
  const {data = {}} = useRequest(() => yearSubjectApi.yearSubject({examType: category}), [category], {
    enabled: category > 0,
    quiet: true,
  });
  // The keys of the answer are years: from 2023 and 2024 comes 2024. Without keys `Math.max` gives
  // -Infinity, which finds no entry, so `subjects` is empty.
  const newest = Math.max(...Object.keys(data).map(Number));
  const subjects = data[newest] ?? [];
  if (!subjects.length) return null;

  return (
    <View>
      <Text role="heading" style={styles.title}>
        智能题库
      </Text>
      <Text style={styles.note}>{newest}版，选择科目开始练习</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {subjects.map((subject, index) => (
          <QuestionHomeItem
            key={subject.id}
            item={subject}
            index={index}
            onPress={() => void checkLogin({routeName: 'Tiku', params: {subjectID: subject.id, categoryID: category}})}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles({
  title: {marginTop: 24, paddingHorizontal: 16, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  note: {marginTop: 2, marginBottom: 12, paddingHorizontal: 16, fontSize: 13, lineHeight: 18, color: shades.quietText},
  tiles: {paddingHorizontal: 16},
});
