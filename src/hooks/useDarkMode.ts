import {createContext, useContext} from 'react';

import {useApp} from './useApp';

/** Inside `<AlwaysDay value>` the day's colours stay by night, too: for a poster, whose ground is a picture. */
export const AlwaysDay = createContext(false);

/** Whether the view is dark now; it redraws when that changes. */
export function useDarkMode(): boolean {
  const isAlwaysDay = useContext(AlwaysDay);
  return useApp((app) => app.isDarkMode && !isAlwaysDay);
}
export default useDarkMode;
