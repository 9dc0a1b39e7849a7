/*
 * Lays out the home of the question bank: a header with the subjects, a scrolling column of
 * sections, and below it the trial bar where there is one. The state lives in the store from
 * useTikuHome; the page reads it, gathers what the sections need into one object and passes that
 * to each of them. Choosing a subject or an edition goes back through home.selectTiku, and the
 * changed store renders the page again. Only the open edition menu is state of the page itself.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Boundary} from '../../components/Boundary';
import {createStyles, shade} from '../../components/createStyles';
import {HeaderMenu} from '../../components/HeaderMenu';
import {useParams} from '../../hooks/useParams';
import {useStatusBar} from '../../hooks/useStatusBar';
import {navigate} from '../../navigation';
import {isPad} from '../../utils/device/deviceUtils';
import {useStore} from '../../utils/Store';
import {FreeTrialBar} from './components/FreeTrialBar';
import {editionsOf} from './editions';
import {Header, headerHeight} from './home/Header';
import {KnowledgePoints} from './home/KnowledgePoints';
import {PracticeMenu} from './home/PracticeMenu';
import {ProgressCards} from './home/ProgressCards';
import type {Shown} from './home/shown';
import {SlowLoading} from './home/SlowLoading';
import {TikuTypes} from './home/TikuTypes';
import {useContinuedPractice, useTikuHome, useWayToStudy} from './home/useTikuHome';

/** The student's home in the question bank. */
export default function Tiku() {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const params = useParams<'Tiku'>();
  const home = useTikuHome(params);
  useContinuedPractice(params);
  useWayToStudy(params);
  useStatusBar('light-content');

  // The selector takes the whole state, so any change in the store renders the page.
  const {subjectID, examID, subjects, access, isLoading, infos, trials, hasTrialBar} = useStore(home, (state) => state);
  const [isChoosingYear, setChoosingYear] = useState(false);
  const editions = editionsOf(subjects);
  // Gives -1 for a subject that is in no edition, and at(-1) then picks the last edition: of
  // three, the one at index 2. Without any editions the result is undefined, hence the fallbacks
  // to year 0 and an empty list below.
  const place = editions.findIndex((edition) => edition.subjects.some(({id}) => id === subjectID));
  // A subject that the exam no longer lists is an old one.
  const edition = editions.at(place);

  const {categoryID = 0} = params;
  const subject = subjects.find(({id}) => id === subjectID);
  const info = infos[subjectID];
  // The sections get all of this as props, so a field added to Shown must be filled here.
  // isFreeTrial compares with 0 strictly: an access that is still undefined is no trial.
  const shown: Shown = {
    subjectID,
    categoryID,
    examID,
    subject,
    access,
    info,
    isLoading,
    reload: home.refresh,
    isFreeTrial: access === 0,
    year: edition?.year ?? 0,
  };

  // Without the trial bar the column itself must clear the bottom inset: an inset of 34 gives a
  // padding of 54, with the bar it stays 20. The year menu is offered only from two editions on.
  return (
    <View style={styles.page}>
      <Header
        subjects={edition?.subjects ?? []}
        subjectID={subjectID}
        onSelect={home.selectTiku}
        onYears={editions.length > 1 ? () => setChoosingYear(true) : undefined}
      />
      <View style={styles.body}>
        <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={{paddingBottom: 20 + (hasTrialBar ? 0 : bottom)}}>
          {sections.map((Section, place) => (
            <Boundary key={place} of={info}>
              <Section {...shown} />
            </Boundary>
          ))}
        </ScrollView>
        {!info && <SlowLoading />}
      </View>
      {hasTrialBar && (
        <FreeTrialBar
          experienceNumber={trials[subjectID]?.experienceNumber ?? 0}
          freeTrialNumber={trials[subjectID]?.freeTrialNumber}
          clickBuyNow={() => navigate('GoodList', {examId: categoryID})}
        />
      )}
      <HeaderMenu
        isVisible={isChoosingYear}
        label="题库版本"
        top={headerHeight + 4}
        entries={editions.map((one) => ({text: `${one.year}版题库`, isChosen: one === edition, onPress: () => void home.selectTiku(one.subjects[0]!)}))}
        onClose={() => setChoosingYear(false)}
      />
    </View>
  );
}

/**
 * The order here is the order on the screen. The list never changes, so an index will do as the
 * key.
 */
const sections = [ProgressCards, PracticeMenu, TikuTypes, KnowledgePoints];

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shade(isPad ? '#F5F8FF' : '#F6F9FE', '#1F1F1F')},
  body: {flex: 1},
});
