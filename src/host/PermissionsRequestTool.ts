import {hostModule} from './hostModule';

/**
 * Permission states, and the delayed start of the host's SDKs until the student has agreed to the privacy policy.
 * Without it the location is never read, push notices can't be switched on, and the app asks Android itself for the right to write files.
 */
export const PermissionsRequestTool = hostModule<{
  /** "0" means that the location may be used. */
  getLocationPermission(): Promise<string>;
  /** JSON text of a list by position: camera, photo library, storage, location, notifications; 0 granted, 2 refused for good. */
  getPermissionsListState(): Promise<string>;
  /** Asks for the right to write files; "0" when granted. */
  requestFileWritePermission(): Promise<string>;
  jumpToAppSetting(): void;
  openDelayInitSDK(): void;
  removeDelayInitSDK(): void;
  initAllLibarySDK(): void;
}>('PermissionsRequestTool');
