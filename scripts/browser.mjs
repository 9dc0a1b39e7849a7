import {spawn} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';

import {run} from './run.mjs';

// The browser without windows comes first: it does the same for a tenth less work.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser for the journeys: the setting CHROMIUM_PATH, or one on the PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const places = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return places.find((file) => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** Installs a browser where there is none: the system's package as root on Debian, else Playwright's own. */
export async function needBrowser() {
  if (findBrowser()) return;
  console.log('No browser found; installing one');
  if (process.getuid?.() === 0 && process.platform === 'linux') {
    try {
      await run('apt-get', ['update']);
      await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium-headless-shell', 'fonts-noto-cjk']);
      return;
    } catch {
      // Not Debian: go on with Playwright's browser.
    }
  }
  await run('playwright', ['install', 'chromium'], {show: true});
}

/** Shows a page in the browser that the developer uses, where there is a screen. */
export function show(address) {
  const opener = {darwin: 'open', win32: 'explorer', linux: 'xdg-open'}[process.platform];
  const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (!process.stdout.isTTY || !opener || !hasScreen) return;
  spawn(opener, [address], {stdio: 'ignore', detached: true}).on('error', () => undefined).unref();
}
