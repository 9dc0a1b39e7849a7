import {useEffect, useState} from 'react';

import {scaleSize, setSpText} from '../../../utils/device/deviceUtils';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';

const STORED = 'TIKU_FONT_SIZE';

/** The text sizes that a student can choose from, by level 1 to 3. */
export const FONT_SIZES = [15, 17, 19] as const;
const LINE_HEIGHTS = [24, 26, 28];

/** Any other stored level is the largest. */
const placeOf = (level: number) => (level === 1 || level === 2 ? level - 1 : 2);

/** The size in which questions are read. It is kept on the phone. */
export function useReadingSize() {
  const [fontLevel, setLevel] = useState(1);

  useEffect(() => {
    Storage.getStorageValue(STORED)
      .then((level) => level && setLevel(placeOf(Number(level)) + 1))
      .catch(harmless);
  }, []);

  const handleChangeFontSize = (level: number) => {
    setLevel(level);
    Storage.setStorageValue(STORED, String(level)).catch(harmless);
  };
  const place = placeOf(fontLevel);
  return {
    fontLevel,
    fontSize: setSpText(FONT_SIZES[place] ?? 15),
    lineHeight: scaleSize(LINE_HEIGHTS[place] ?? 24),
    handleChangeFontSize,
  };
}
