// Draws every picture of the app and of the local school from the tables in scripts/pictures, and lists the
// app's named pictures in src/image/ImageRes.ts. `npm run pictures -- welcome tiku` draws these tables alone.
import {Buffer} from 'node:buffer';
import {mkdir, writeFile} from 'node:fs/promises';
import {dirname, relative} from 'node:path';
import {chdir} from 'node:process';
import {fileURLToPath} from 'node:url';
import sharp from 'sharp';

import tables from './pictures/tables.mjs';

// The tables give their folders from the root of the repository, so every path below holds only
// after this step, from wherever the script is started.
chdir(fileURLToPath(new URL('..', import.meta.url)));
/**
 * Bytes, for one file; `allowed` is for the sum of the tables drawn in this run.
 */
const largest = 300_000;
const allowed = 6_000_000;

// Drawn twice as large and reduced: the soft inner shadows of some sources leave hard edges otherwise.
const render = async ({width, height}, body, scale) => {
  // Points become pixels here: the cover of 345 by 150 points at density 3 gets 1035 by 450, and
  // its SVG is drawn at 2070 by 900.
  const [w, h] = [Math.round(width * scale), Math.round(height * scale)];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * w}" height="${2 * h}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  const large = await sharp(Buffer.from(svg), {limitInputPixels: false}).png({compressionLevel: 1}).toBuffer();
  return sharp(large).resize(w, h);
};

const fileOf = async (picture) => {
  const {body, frames, delay, density = 3} = picture;
  // Without a density of its own a picture gets three pixels to the point; `doubled` asks for two.
  if (!frames) return ['png', await (await render(picture, body, density)).png({palette: true, quality: 95, effort: 8}).toBuffer()];
  const drawn = await Promise.all(frames.map(async (frame) => (await render(picture, frame, density)).png().toBuffer()));
  // The frames become the pages of one GIF, each with the same delay, and `loop: 0` repeats them
  // without end.
  return ['gif', await sharp(drawn, {join: {animated: true}}).gif({delay: frames.map(() => delay), loop: 0, dither: 0, colours: 16}).toBuffer()];
};

const wanted = process.argv.slice(2);
let total = 0;
for (const [name, {folder, pictures}] of Object.entries(tables)) {
  if (wanted.length && !wanted.includes(name)) continue;
  // The pictures of one table are drawn side by side, the tables one after another.
  const sizes = await Promise.all(
    Object.entries(pictures).map(async ([key, picture]) => {
      const [type, bytes] = await fileOf(picture);
      const file = `${folder}/${key}.${type}`;
      // Checked before writing, so a file that is too large never replaces the one on disk; others
      // of its table may already be written.
      if (bytes.length > largest) throw new Error(`${file} has ${bytes.length} bytes, ${largest} are allowed`);
      // A key may hold folders of its own, as 'NormalHeader/dark-back' does, so the folder is
      // taken from the whole path.
      await mkdir(dirname(file), {recursive: true});
      await writeFile(file, bytes);
      return bytes.length;
    }),
  );
  const bytes = sizes.reduce((sum, size) => sum + size, 0);
  total += bytes;
  console.log(`${name}: ${sizes.length} pictures, ${Math.round(bytes / 1000)} kB`);
}
// By now the pictures are on disk, but the error still keeps ImageRes.ts from being rewritten.
if (total > allowed) throw new Error(`All pictures have ${total} bytes, ${allowed} are allowed`);

const home = 'src/image/ImageRes.ts';
/**
 * Reads all tables and not just the wanted ones, so that drawing a single table leaves the list
 * complete.
 */
const keys = Object.values(tables)
  .filter(({isShared}) => isShared)
  .map(({folder, pictures}) => {
    // From src/image, the folder src/image itself gives '.', src/image/day gives './day', and
    // src/components/VideoPlayer/image gives '../components/VideoPlayer/image'.
    const path = relative(dirname(home), folder) || '.';
    const from = path.startsWith('.') ? path : `./${path}`;
    // Keys stand unquoted in one object, so in shared tables they must be plain identifiers and
    // differ across all of these tables. The ending is fixed too: a picture with frames is written
    // as .gif and would not be found here.
    return [`  // ${folder}`, ...Object.entries(pictures).map(([key, {width, height}]) => `  ${key}: require('${from}/${key}.png') as number, // ${width} × ${height}`)].join('\n');
  });
await writeFile(
  home,
  [
    '/*',
    ' * The named pictures, written by `npm run pictures` from the tables in scripts/pictures. Behind each stands the',
    ' * size in points that it is drawn for; the files are larger, so every view gives its own size.',
    ' */',
    'const ImageRes = {',
    ...keys,
    '};',
    '',
    'export type ImageKey = keyof typeof ImageRes;',
    'export default ImageRes;',
    '',
  ].join('\n'),
);
