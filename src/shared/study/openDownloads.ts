import {LiveShow} from '../../host/LiveShow';
import {tellWhenClosed} from '../../navigation/backInApp';
import {isSecondTap} from '../../navigation/secondTap';
import {isIOS} from '../../utils/device/deviceUtils';

/** The host's list of what the student has downloaded. */
export function openDownloads(): void {
  if (isSecondTap('downloads')) return;
  tellWhenClosed(isIOS() ? LiveShow.DownloadList?.('') : LiveShow.openDownloadAll?.());
}
