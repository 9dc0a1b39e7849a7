// The code that leads to the school's site; without the setting SITE_DOMAIN it only says the school's name.
import {readFile} from 'node:fs/promises';
import {createRequire} from 'node:module';
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

import {group} from './draw.mjs';

const wasmBinary = await readFile(createRequire(import.meta.url).resolve('zxing-wasm/writer/zxing_writer.wasm'));
await prepareZXingModule({overrides: {wasmBinary}, fireImmediately: true});
const site = process.env.SITE_DOMAIN;
const {svg} = await writeBarcode(site ? `https://${site}` : 'Pelimor', {format: 'QRCode'});
const margin = 4;
const modules = Number(svg.match(/width="(\d+)"/)[1]) - 2 * margin;
const [dots] = svg.match(/<path[^>]*>/);

/** Leaves the light margin around it to the caller. */
export const qr = (x, y, size) => group(`translate(${x} ${y}) scale(${size / modules}) translate(-${margin} -${margin})`, dots);
