// Writes what the host app loads: bytecode and pictures, for Android and iOS. The scripts behind the bytecode stay
// in dist/scripts, to find the place that a crash report names.
import {copyFileSync, mkdirSync, rmSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';

import {run} from './run.mjs';

const files = {android: 'index.android.bundle', ios: 'main.jsbundle'};
// The folder, and how well the engine's compiler does its work: the checks need no fast bytecode.
const [root = 'dist', level = '-O'] = process.argv.slice(2);
const scripts = `${root}/scripts`;

/** React Native brings the compiler of the engine that it runs on. */
function findCompiler() {
  const kit = createRequire(import.meta.url).resolve('react-native/package.json');
  const folder = join(createRequire(kit).resolve('hermes-compiler/package.json'), '..', 'hermesc');
  return join(folder, {darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'}[process.platform] ?? 'linux64-bin/hermesc');
}

rmSync(scripts, {recursive: true, force: true});
mkdirSync(scripts, {recursive: true});
for (const [platform, file] of Object.entries(files)) {
  const folder = `${root}/${platform}`;
  const script = `${scripts}/${platform}.js`;
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  await run('expo', [
    'export:embed', '--platform', platform, '--dev', 'false', '--minify', 'false',
    '--entry-file', 'index.ts', '--bundle-output', script, '--assets-dest', folder,
  ]);
  await run(findCompiler(), [level, '-emit-binary', '-out', `${folder}/${file}`, script]);
  copyFileSync('NOTICE', `${folder}/NOTICE`);
  console.log(`${folder}/${file}`);
}
