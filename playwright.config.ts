import {defineConfig} from '@playwright/test';

import {findBrowser} from './scripts/browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'e2e/results',
  fullyParallel: true,
  workers: 6,
  timeout: 60_000,
  reporter: [['list']],
  use: {
    viewport: {width: 375, height: 812},
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'retain-on-failure',
    launchOptions: {executablePath: findBrowser()},
  },
});
