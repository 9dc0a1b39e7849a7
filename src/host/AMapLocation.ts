import {hostModule} from './hostModule';

/** Where the phone is, for the report at a sign-in. Without it the school knows the place by the network address alone. */
export const AMapLocation = hostModule<{
  /** JSON text with `lng` and `lat`, also as `longitude` and `latitude`; nothing when there is no position. */
  startLocation(): Promise<string | undefined>;
}>('AMapLocation');
