import {useApp} from './useApp';

/** Whether the app is dark now; the view redraws when that changes. */
export const useDarkMode = (): boolean => useApp((app) => app.isDarkMode);
export default useDarkMode;
