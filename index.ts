import 'expo';

// The desk around the phone shows the app in a frame and does not run it a second time.
// eslint-disable-next-line @typescript-eslint/no-require-imports
if (typeof window === 'undefined' || !('isDesk' in window)) require('./src/appEntry');
