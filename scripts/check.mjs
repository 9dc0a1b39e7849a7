// Runs every check, side by side where they do not need one another, and shows the output of those that fail.
import {needBrowser} from './browser.mjs';
import {run} from './run.mjs';

const started = Date.now();
const seconds = (since) => `${Math.round((Date.now() - since) / 1000)} s`;
let failures = 0;

async function check(name, command, ...args) {
  const from = Date.now();
  try {
    await run(command, args);
    console.log(`✓ ${name} (${seconds(from)})`);
    return true;
  } catch (failure) {
    failures += 1;
    console.log(`✗ ${name} (${seconds(from)})\n${failure.message}`);
    return false;
  }
}

const browser = needBrowser();
const build = check('browser edition', 'npm', 'run', 'build', '--silent');
// Lint takes one core for long; it goes on beside the tests.
const lint = check('lint', 'eslint', '.', '--max-warnings=0');
await Promise.all([
  check('types, phone edition', 'tsc'),
  check('types, browser edition', 'tsc', '-p', 'tsconfig.web.json'),
  check('page for the host', 'npm', 'run', 'host-page', '--silent', '--', '--check'),
  build,
]);
await Promise.all([
  check('unit and screen tests', 'jest', '--ci'),
  check('bundles for the host', 'npm', 'run', 'bundle', '--silent').then(
    (isBuilt) => isBuilt && check('first screen of the bundles', 'node', 'scripts/firstScreen.mjs'),
  ),
]);
await browser;
if (await build) await check('journeys in Chromium', 'playwright', 'test');
await lint;

console.log(failures ? `\n${failures} of the checks failed after ${seconds(started)}` : `\nAll checks passed in ${seconds(started)}`);
process.exitCode = failures ? 1 : 0;
