import {hostModule} from './hostModule';

/** Android's package download and the app's page in the system settings. */
export const DownloadApk = hostModule<{
  downloading(url: string, fileName: string): void;
  startDownloadWebView(url: string): void;
  startAppSettings(): void;
}>('DownloadApk');
