import {LiveShow} from '../../host/LiveShow';
import {isSecondTap} from '../../navigation/secondTap';
import {isIOS} from '../../utils/device/deviceUtils';

/** The host's list of what the student has downloaded. */
export function openDownloads(): void {
  if (isSecondTap('downloads')) return;
  if (isIOS()) void LiveShow.DownloadList?.('');
  else void LiveShow.openDownloadAll?.();
}
