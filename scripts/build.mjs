// Writes the browser edition. The scripts and the page are compressed once here, better than a server has time for.
import {copyFileSync, globSync, readFileSync, writeFileSync} from 'node:fs';
import {relative} from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress} from 'node:zlib';

import {run} from './run.mjs';

// The folder, and the project where it is another: the bench compares two.
const [folder = 'dist/web', project = '.'] = process.argv.slice(2);
await run('expo', ['export', '--platform', 'web', '--output-dir', relative(project, folder), project], {show: true});
copyFileSync('NOTICE', `${folder}/NOTICE`);
const compress = promisify(brotliCompress);
await Promise.all(globSync(`${folder}/**/*.{js,css,html}`).map(async (file) => writeFileSync(`${file}.br`, await compress(readFileSync(file)))));
