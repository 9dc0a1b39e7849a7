/*
 * Draws any paged list of lives as cards, whoever loads it: the caller brings the list, the
 * categories and the text for an empty one. Row keys end with the index, so a live that turns up
 * on two pages still gets two different keys.
 */
import {PagedList} from '../../components/PagedList';
import type {PagedList as Pages} from '../../hooks/usePagedList';
import type {ExamCategory} from '../../models/app/types';
import type {PublicLiveItem} from '../../services/liveRecords';
import {LiveCourseCard} from '../../shared/lives/LiveCourseCard';
import {useReservations} from './useReservations';

interface Props {
  list: Pages<PublicLiveItem>;
  /** Names the lives' categories. */
  categoryList: readonly ExamCategory[];
  categoryID?: number;
  empty: string;
}

/** A page of lives that can be watched or reserved. */
export function LivePages({list, categoryList, categoryID, empty}: Props) {
  // `marked` is applied while a row is drawn, so the loaded list itself stays as it came.
  const {marked, updateData} = useReservations();
  return (
    <PagedList
      list={list}
      empty={empty}
      contentContainerStyle={{flexGrow: 1, padding: 15}}
      keyExtractor={({webcastId, id}, index) => `${webcastId || id} ${index}`}
      renderItem={({item, index}) => (
        <LiveCourseCard item={marked(item)} index={index} categoryList={categoryList} categoryID={categoryID} updateData={updateData} />
      )}
    />
  );
}
