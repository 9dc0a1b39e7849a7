import {hostModule} from './hostModule';

/** Android: the package download and the app's page in the system settings. Without it an update is announced but can't be loaded. */
export const DownloadApk = hostModule<{
  downloading(url: string, fileName: string): void;
  startDownloadWebView(url: string): void;
  startAppSettings(): void;
}>('DownloadApk');
