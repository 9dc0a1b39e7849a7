// Builds the browser edition, opens the school beside it and shows it in the browser.
import {spawn} from 'node:child_process';

import {run} from './run.mjs';

console.log('Building the browser edition…');
await run('npm', ['run', 'build', '--silent']);
const {address} = await import('../school/main.ts');

const opener = {darwin: 'open', win32: 'explorer', linux: 'xdg-open'}[process.platform];
const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (process.stdout.isTTY && opener && hasScreen) {
  spawn(opener, [address], {stdio: 'ignore', detached: true}).on('error', () => undefined).unref();
}
