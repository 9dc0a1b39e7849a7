/*
 * Reads the facts of device and app once, when the module loads, with an empty text for what the
 * platform leaves out. Only the user agent is asked for on each call, asynchronously.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';

/** What the device says of itself. */
export const deviceFacts = {
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  brand: Device.brand ?? '',
  maker: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  deviceId: Device.modelId ?? Device.designName ?? '',
  userAgent: async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
