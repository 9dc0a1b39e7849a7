import {AppSet} from '../../host/AppSet';
import {debugLog} from '../../services/debugLogApi';
import {apiLevel, deviceFacts} from '../../utils/device/deviceUtils';
import type {PlayerState} from './playerState';

/** Tells the school that a video has reached its end, on which device and how the player stood. */
export async function reportEnd({captions: _, ...state}: PlayerState) {
  const {uuid} = (await AppSet.getPushDeviceInfo?.()) ?? {};
  const {brand, buildNumber, deviceId} = deviceFacts;
  const facts = {设备品牌: brand, uuid, API级别: apiLevel(), 应用程序内部版本号: buildNumber, 设备ID: deviceId};
  debugLog({module: 'videoPlayer', level: 'info', content: `视频播放结束回调：${JSON.stringify({...facts, ...state})}`});
}
