import {Image} from 'react-native';

const plus = require('../image/unfold.png') as number;
const minus = require('../image/fold.png') as number;

/** Leads a row that unfolds: a plus, and a minus while what belongs to it shows. */
export const FoldMark = ({isOpen = false}: {isOpen?: boolean}) => (
  <Image source={isOpen ? minus : plus} style={{width: 16, height: 16}} />
);
