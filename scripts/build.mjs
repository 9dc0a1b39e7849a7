// Writes the browser edition. The scripts and the page are compressed once here, better than a server has time for.
import {copyFileSync, globSync, readFileSync, writeFileSync} from 'node:fs';
import {promisify} from 'node:util';
import {brotliCompress} from 'node:zlib';

import {run} from './run.mjs';

const folder = 'dist/web';
await run('expo', ['export', '--platform', 'web', '--output-dir', folder], {show: true});
copyFileSync('NOTICE', `${folder}/NOTICE`);
const compress = promisify(brotliCompress);
await Promise.all(globSync(`${folder}/**/*.{js,css,html}`).map(async (file) => writeFileSync(`${file}.br`, await compress(readFileSync(file)))));
