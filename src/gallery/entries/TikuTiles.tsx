/*
 * Shows tiles, star ratings and the filter button in their variants. Only the last rating is live:
 * its `onChange` writes the state that comes back as `rating`, starting from 0. The tiles and the
 * filter get a callback that does nothing.
 */
import {useState} from 'react';

import FilterView from '../../components/FilterView';
import StarRating from '../../components/StarRating';
import TikuTypeNew from '../../components/TikuTypeNew';
import ImageRes from '../../image/ImageRes';
import {State} from '../State';

const nothing = () => undefined;
/**
 * Shared by both tiles, so that `userIsVip` against `isVip` is the one difference between them.
 */
const tile = {img: ImageRes.tiku_bg1, name: '章节练习', title: '按章节巩固知识点', click: nothing};

export default function TikuTiles() {
  const [stars, setStars] = useState(0);
  return (
    <>
      <State name="TikuTypeNew" style={{flexDirection: 'row', gap: 10, paddingHorizontal: 16}}>
        <TikuTypeNew {...tile} userIsVip />
        <TikuTypeNew {...tile} isVip />
      </State>
      <State name="StarRating" style={{paddingHorizontal: 16}}>
        <StarRating />
        <StarRating rating={3.5} />
      </State>
      <State name="StarRating：可以打分" style={{paddingHorizontal: 16}}>
        <StarRating rating={stars} starSize={28} onChange={setStars} />
      </State>
      <State name="FilterView" style={{alignItems: 'flex-start', paddingHorizontal: 16}}>
        <FilterView onPress={nothing} />
      </State>
    </>
  );
}
