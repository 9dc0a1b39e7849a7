import {appApi, type AppVersionInfo} from '../../services/appApi';
import {compareVersion} from '../../utils/device/compareVersion';
import {deviceFacts, isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';

/** The school's newest version of the app, if it is newer than this one. The settings and Home read what is stored here. */
export async function findUpdate(): Promise<AppVersionInfo | undefined> {
  const newest = await appApi.getLastVersion({platform: isIOS() ? 1 : 0});
  const haveUpdate = compareVersion(newest.versionCode, deviceFacts.appVersion);
  Storage.set('haveUpdate', {haveUpdate}).catch(harmless);
  return haveUpdate ? newest : undefined;
}
