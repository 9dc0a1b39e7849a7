// Runs every check, side by side where they do not need one another, and shows the output of those that fail.
import {needBrowser} from './browser.mjs';
import {run} from './run.mjs';

const started = Date.now();
const seconds = (since) => `${Math.round((Date.now() - since) / 1000)} s`;
let failures = 0;

async function check(name, [command, ...args], options) {
  const from = Date.now();
  try {
    const output = await run(command, args, options);
    console.log(`✓ ${name} (${seconds(from)})`);
    // What passed only the second time should not stay unseen.
    const flaky = output.match(/^ *\d+ flaky\n(?: {4}.*\n)*/m);
    if (flaky) console.log(flaky[0]);
    return true;
  } catch (failure) {
    failures += 1;
    console.log(`✗ ${name} (${seconds(from)})\n${failure.message}`);
    return false;
  }
}

/** The tests and then the journeys decide how long all this takes; the rest fills the gaps that they leave. */
const aside = {canWait: true};

async function bundles() {
  const isBuilt = await check('bundles for the host', ['node', 'scripts/bundle.mjs', 'dist/check', '-O0'], aside);
  if (isBuilt) await check('first screen of the bundles', ['node', 'scripts/firstScreen.mjs', 'dist/check']);
}

const browser = needBrowser();
const build = check('browser edition', ['npm', 'run', 'build', '--silent']);
const rest = [
  check('types, phone edition', ['tsc'], aside),
  check('types, browser edition', ['tsc', '-p', 'tsconfig.web.json'], aside),
  check('lint', ['eslint', '.', '--max-warnings=0'], aside),
  check('page for the host', ['npm', 'run', 'host-page', '--silent', '--', '--check'], aside),
  check('numbers in the school\'s answers', ['npm', 'run', 'number-fields', '--silent', '--', '--check'], aside),
  // One bundler at a time is enough.
  build.then(bundles),
];
// Each further worker has to warm up, while the rest would wait.
await check('unit and screen tests', ['jest', '--ci', '--maxWorkers=65%']);
await browser;
if (await build) await check('journeys in Chromium', ['playwright', 'test']);
await Promise.all(rest);

console.log(failures ? `\n${failures} of the checks failed after ${seconds(started)}` : `\nAll checks passed in ${seconds(started)}`);
process.exitCode = failures ? 1 : 0;
