import {findUpdate} from '../../../components/UpdateDialog/findUpdate';
import {Upgrade} from '../../../host/Upgrade';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';

const DAY = 86_400;

/** After more than a day away, asks whether there is a newer version; the settings show it. An iPhone's store must have it, too. */
export async function checkUpdate(): Promise<void> {
  const now = Math.floor(Date.now() / 1000);
  const last = (await Storage.get('checkUpdateTime', {time: 0}))?.time ?? 0;
  await Storage.set('checkUpdateTime', {time: now});
  if (!last || now - last <= DAY) return;
  const inStore = Upgrade.Upgrade ? await Upgrade.Upgrade(appConfig.IOS_APP_ID) : 'YES';
  if (inStore === 'YES') await findUpdate();
}
