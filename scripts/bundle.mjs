// Writes what the host app loads: bytecode and pictures, for Android and iOS.
import {copyFileSync, mkdirSync, rmSync} from 'node:fs';

import {run} from './run.mjs';

const files = {android: 'index.android.bundle', ios: 'main.jsbundle'};

for (const [platform, file] of Object.entries(files)) {
  const folder = `dist/${platform}`;
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  await run('expo', [
    'export:embed', '--platform', platform, '--dev', 'false', '--bytecode',
    '--entry-file', 'index.ts', '--bundle-output', `${folder}/${file}`, '--assets-dest', folder,
  ]);
  copyFileSync('NOTICE', `${folder}/NOTICE`);
  console.log(`${folder}/${file}`);
}
