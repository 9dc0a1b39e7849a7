import {AppSet} from '../../host/AppSet';

let DarkMode = false;

/** The dark flag as the host answered it last. Views use `useDarkMode`, which also redraws them. */
export const getDarkMode = (): boolean => DarkMode;

/** Hands the theme type (1 follows the system, 2 dark, 3 light) to the host and keeps the resulting flag. */
export async function changeDarkModel(type: number): Promise<void> {
  if (!AppSet.setDarkModelType || !AppSet.getDarkMode) return;
  await AppSet.setDarkModelType(type);
  DarkMode = String(await AppSet.getDarkMode()) === 'true';
}
