/*
 * Draws two sections of live classes over one shared list of cards. One takes its lives out of
 * adverts, the other gets them directly and shows them only for a chosen exam. The shared list
 * adds the student's reservations to each card.
 */
import {View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import {navigate} from '../../../navigation';
import type {AdvertItem} from '../../../services/advertApi';
import type {PublicLiveItem} from '../../../services/liveRecords';
import {LiveCourseCard} from '../../../shared/lives/LiveCourseCard';
import {everything} from '../category';
import {useHomePlace} from '../place';
import {useHomeReport} from '../reports';
import {useReservations} from '../useReservations';
import {HomeSectionTitle} from './HomeSectionTitle';

/** Free classes for everybody; the school places them as adverts. */
export function FreeOpenClasses({adverts}: {adverts: AdvertItem[]}) {
  const {examtype, categories} = useHomePlace();
  const {tellCard} = useHomeReport();
  // Flattens the classes of the adverts into one list; an advert without relate_info adds nothing.
  const lives = adverts.flatMap(({relate_info}) => relate_info ?? []);
  if (!lives.length || !categories.length) return null;
  // The list page gets the entry for everything ahead of the real categories. When no exam is set,
  // that entry's id is the one passed as examID.
  const openAll = () => navigate('OpenClassList', {examID: examtype ?? everything.id, list: [everything, ...categories]});
  return (
    <View>
      <HomeSectionTitle title="免费公开课" moreText="查看往期" handleClick={openAll} />
      <Lives lives={lives} clickFunc={({id, webcastId, courseName}) => tellCard('免费公开课', {id: id ?? webcastId ?? 0, name: courseName})} />
    </View>
  );
}

/** What the famous teachers of one exam will hold. */
export function TeacherLives({lives}: {lives: PublicLiveItem[]}) {
  const {examtype, categories} = useHomePlace();
  // Unlike the open classes, this needs an exam other than 0, which then serves both as the id of
  // the list page and as the cards' category.
  if (!examtype || !lives.length) return null;
  return (
    <View>
      <HomeSectionTitle title="名师直播" moreText="更多" handleClick={() => navigate('LiveList', {id: examtype, list: categories})} />
      <Lives lives={lives} categoryID={examtype} />
    </View>
  );
}

/**
 * categoryID comes only from TeacherLives, clickFunc only from FreeOpenClasses.
 */
interface LivesProps {
  lives: PublicLiveItem[];
  categoryID?: number;
  clickFunc?: (live: PublicLiveItem) => void;
}

function Lives({lives, categoryID, clickFunc}: LivesProps) {
  const styles = useStyles();
  const {categories} = useHomePlace();
  // Both come from one call, so the marks on the cards and the updates they send belong to the
  // same reservations.
  const {marked, updateData} = useReservations();
  // The index in the key keeps two entries with the same webcastId apart.
  return (
    <View style={styles.lives}>
      {lives.map((live, index) => (
        <Boundary key={`${live.webcastId} ${index}`} of={live}>
          <LiveCourseCard item={marked(live)} index={index} categoryList={categories} categoryID={categoryID} updateData={updateData} clickFunc={clickFunc} />
        </Boundary>
      ))}
    </View>
  );
}

/**
 * Only the sides are padded here; the title row above brings its own height.
 */
const useStyles = createStyles({lives: {paddingHorizontal: 15}});
