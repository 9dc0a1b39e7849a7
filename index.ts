import 'expo';

/* eslint-disable @typescript-eslint/no-require-imports -- only one of them runs */
// The page of shared components opens under `/?gallery` while developing; builds leave it out.
if (__DEV__ && /[?&]gallery/.test(String(globalThis.location?.search))) require('./src/gallery');
// In a wide window `public/index.html` shows the app in a frame: the page around that doesn't run it as well.
else if (typeof window === 'undefined' || !('isDesk' in window)) require('./src/appEntry');
