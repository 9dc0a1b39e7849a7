/*
 * Reads the chosen theme from the host and changes it there and in the app's state. Until the host
 * answers, or if it can't, type 1 holds, which follows the system.
 */
import {useEffect, useState} from 'react';

import {useAppDispatch} from '../../../hooks/useApp';
import {AppSet} from '../../../host/AppSet';
import {changeDarkModel, getDarkMode} from '../../../utils/device/darkMode';
import {deviceFacts, isIOS} from '../../../utils/device/deviceUtils';

export const themes = [
  {title: '跟随系统', index: 1},
  {title: '深色主题', index: 2},
  {title: '白色主题', index: 3},
] as const;

/** Older iPhones know no dark mode. */
export const shouldShowDarkMode = (): boolean => !isIOS() || !(parseInt(deviceFacts.systemVersion, 10) < 13);

/** The theme's type, as the host keeps it. */
export function useTheme() {
  const dispatch = useAppDispatch();
  const [type, setType] = useState(1);
  useEffect(() => {
    AppSet.getDarkModeType?.().then(
      (answer) => setType(parseInt(answer, 10)),
      () => undefined,
    );
  }, []);

  async function change(next: number) {
    // Has to finish before getDarkMode is read below; if it fails, neither the app's state nor the
    // title changes.
    await changeDarkModel(next);
    dispatch({type: 'app/changeDarkMode', darkMode: getDarkMode()});
    dispatch({type: 'app/isAutoChangeDarkMode', flag: next === 1});
    setType(next);
  }
  return {title: themes.find(({index}) => index === type)?.title, change};
}
