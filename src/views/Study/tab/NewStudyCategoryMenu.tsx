/*
 * Shows each exam category from the tab's store as a card with its subjects as radio buttons,
 * inside the common drawer panel. A press hands the category and the subject together to
 * tab.choose, and the new choice comes back through the store to mark the button. Nothing is kept
 * here, so the marks follow the store alone.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {StudyCategory, StudySubject} from '../../../services/classRecords';
import {useStore} from '../../../utils/Store';
import {CategoryBadge} from './CategoryBadge';
import {MenuPanel} from './MenuPanel';
import type {SubjectTab} from './SubjectTab';

const VIP = 1;

/** The drawer of the new tab: the exam categories with their subjects. */
export function NewStudyCategoryMenu({tab}: {tab: SubjectTab}) {
  const {plmCategory, selectedCategory, selectedSubject, listing} = useStore(tab, (state) => state);
  // The panel can be closed only when both a category and a subject are chosen; until then onClose
  // is undefined and MenuPanel offers its way out instead. The chosen subject goes only to the
  // category with the same examID. If exams 3 and 5 both list subject 12 and it was chosen under
  // 5, the card of 3 gets undefined and marks nothing.
  return (
    <MenuPanel
      title="请选择品类"
      onClose={selectedCategory && selectedSubject ? tab.closeMenu : undefined}
      listing={listing}
      onRetry={tab.toggleMenu}
      isEmpty={plmCategory.length === 0}
    >
      {plmCategory.map((category) => (
        <Category
          key={category.examID}
          category={category}
          chosen={category.examID === selectedCategory?.examID ? selectedSubject?.subjectID : undefined}
          onPress={(subject) => tab.choose(category, subject)}
        />
      ))}
    </MenuPanel>
  );
}

function Category({category, chosen, onPress}: {category: StudyCategory; chosen?: number; onPress: (subject: StudySubject) => void}) {
  const styles = useStyles();
  // Decides the colours of the name and of the chosen subject; the badge gets the raw user_type
  // and judges for itself.
  const isVip = category.user_type === VIP;
  return (
    <Card>
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.name, isVip && styles.vipName]}>
          {category.name}
        </Text>
        <CategoryBadge type={category.user_type} />
      </View>
      <View role="radiogroup" aria-label={category.name} style={styles.subjects}>
        {category.subjects.map((subject) => {
          // With chosen undefined no subject that has an ID matches, so the whole group stays
          // unmarked.
          const isChosen = subject.subjectID === chosen;
          // The chosen style comes last in the array because later entries win in React Native;
          // placed first, its border colour would be overridden by the plain one.
          return (
            <Touchable
              key={subject.subjectID}
              role="radio"
              aria-checked={isChosen}
              style={[styles.subject, isChosen && (isVip ? styles.chosenVip : styles.chosen)]}
              onPress={() => onPress(subject)}
            >
              <Text numberOfLines={1} style={[styles.word, isChosen && (isVip ? styles.chosenVipWord : styles.chosenWord)]}>
                {subject.subjectShortName}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </Card>
  );
}

/**
 * Three subjects fit in a row: three times 30% and two gaps of 5% make 100%. As 30% is a minimum,
 * a longer name may widen its button and leave fewer in that row. Each button has its border of 1
 * from the start, so choosing it recolours the border without adding to its size.
 */
const useStyles = createStyles({
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '500', color: shades.text},
  vipName: {color: shade('#813C00', '#F0B98A')},
  subjects: {flexDirection: 'row', flexWrap: 'wrap', columnGap: '5%', rowGap: 10, marginTop: 14},
  subject: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: '30%',
    height: 34,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: shades.border,
  },
  chosen: {borderColor: shade('#B1CBFF', '#2F63CB'), backgroundColor: shade('#F5F8FF', '#242424')},
  chosenVip: {borderColor: '#813C00', backgroundColor: shade('#FFFCF0', '#242424')},
  word: {fontSize: 12, color: shades.text},
  chosenWord: {fontWeight: '500', color: shade('#2F63CB', '#A3C0FF')},
  chosenVipWord: {fontWeight: '500', color: shade('#813C00', '#F0B98A')},
});
