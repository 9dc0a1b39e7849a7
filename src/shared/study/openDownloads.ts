import {LiveShow} from '../../host/LiveShow';
import {isIOS} from '../../utils/device/deviceUtils';

/** The host's list of what the student has downloaded. */
export const openDownloads = (): void => void (isIOS() ? LiveShow.DownloadList?.('') : LiveShow.openDownloadAll?.());
