process.env.TZ = 'Asia/Shanghai';

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  testEnvironmentOptions: {url: 'http://localhost/'},
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  setupFiles: ['./src/testing/setup.js'],
  setupFilesAfterEnv: ['./src/testing/after.ts', './src/testing/loggedErrors.ts'],
  testTimeout: 30000,
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    // Only Metro finds pictures and fonts, such as "home@3x.png" for "home.png".
    '\\.(png|jpg|webp|gif|ttf)$': '<rootDir>/src/testing/picture.js',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|@react-native-community|@react-native-async-storage|expo|@expo|@react-navigation|immer|@reduxjs|react-redux|reselect|redux|standard-navigation|hono|@hono|@native-html|@shopify|gemoji|use-latest-callback|stringify-entities|character-entities.*)|.*expo)',
  ],
};
