import {defineConfig} from '@playwright/test';
import {availableParallelism} from 'node:os';

import {findBrowser} from './scripts/browser.mjs';

// The school writes its times by the clock of its machine, and the browser below has China's.
process.env.TZ = 'Asia/Shanghai';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'e2e/results',
  fullyParallel: true,
  workers: Math.max(1, availableParallelism() - 1),
  timeout: 90_000,
  expect: {timeout: 20_000},
  // A busy machine may miss a moment; what passes only the second time is listed as flaky.
  retries: 1,
  reporter: [['list']],
  use: {
    viewport: {width: 375, height: 812},
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findBrowser(),
      // A journey ends before optimised code pays for its making.
      args: ['--js-flags=--no-opt,--no-maglev'],
    },
  },
});
