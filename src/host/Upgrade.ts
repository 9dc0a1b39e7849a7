import {hostModule} from './hostModule';

/** Store page, volume and brightness. Levels are texts from "0" to "1". Without it a swipe in the player changes neither, and the store stays closed. */
export const Upgrade = hostModule<{
  openAPPStore(appId: string): void;
  /** iOS: "YES" when the store has a newer version. */
  Upgrade(appId: string): Promise<string>;
  GettingVolume(): Promise<string>;
  GettingBrightness(): Promise<string>;
  SettingVolume(level: number): void;
  SettingBrightness(level: number): void;
}>('Upgrade');
