import {AppSet} from '../host/AppSet';
import {WeChat} from '../host/WeChat';
import {appConfig} from '../utils/request/appConfig';
import {Toast} from '../utils/Toast';

/** Which version of a mini program the host opens: the released one in production. */
const ownRelease = appConfig.IS_Product ? 2 : 0;

/** Opens a page of a WeChat mini program. False: there is no WeChat, and the student has been told. */
export async function openMiniProgram(miniProgramId: string, path = '', isRelese: 0 | 2 = ownRelease): Promise<boolean> {
  const isInstalled = WeChat.isWXAppInstalled ? await WeChat.isWXAppInstalled().catch(() => false) : true;
  if (isInstalled) void AppSet.openMiniProgram?.({miniProgramId, paramsJsonString: path, isRelese});
  else Toast.show({text: '未安装微信'});
  return isInstalled;
}
