import 'expo';

/* eslint-disable @typescript-eslint/no-require-imports -- only one of them runs */
// The page of shared components opens under `/?gallery` while developing; builds leave it out.
if (__DEV__ && /[?&]gallery/.test(String(globalThis.location?.search))) require('./src/gallery');
// The desk around the phone shows the app in a frame and does not run it a second time.
else if (typeof window === 'undefined' || !('isDesk' in window)) require('./src/appEntry');
