const {transformSync} = require('@babel/core');

process.env.TZ = 'Asia/Shanghai';

// At its end Jest compiles a file for each project at the same time. The compiler's settings load late, and one of the three
// could begin to compile them: so they load here.
for (const platform of ['web', 'android', 'ios']) transformSync('', {filename: 'jest.config.js', caller: {name: 'metro', bundler: 'metro', platform}});

const transformIgnorePatterns = [
  '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|@react-native-community|@react-native-async-storage|expo|@expo|@react-navigation|immer|@reduxjs|react-redux|reselect|redux|standard-navigation|hono|@hono|@native-html|gemoji|use-latest-callback|stringify-entities|character-entities.*)|.*expo)',
];

const browser = {
  displayName: 'browser',
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  testEnvironmentOptions: {url: 'http://localhost/'},
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/testing/phones/'],
  setupFiles: ['./src/testing/setup.js'],
  setupFilesAfterEnv: ['./src/testing/after.ts', './src/testing/loggedErrors.ts'],
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    // Only Metro finds pictures and fonts, such as "home@3x.png" for "home.png".
    '\\.(png|jpg|webp|gif|ttf)$': '<rootDir>/src/testing/picture.js',
  },
  transformIgnorePatterns,
};

/** The phone edition, as the host app runs it. */
const phone = (platform) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  // The app and its libraries load anew for each file, which takes seconds: few files, each with several tests.
  testMatch: ['<rootDir>/src/testing/phones/*.test.tsx'],
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./src/testing/phones/setup.js'],
  setupFilesAfterEnv: ['./src/testing/phones/after.ts'],
  transformIgnorePatterns,
});

module.exports = {
  projects: [browser, phone('android'), phone('ios')],
  // The first run compiles the whole app within the first test of a file.
  testTimeout: 90_000,
  testSequencer: './src/testing/longestFirst.js',
};
