/** Most browsers can't read codes themselves: a reader loads with the first scan, from beside the app. */
export async function prepareReader(): Promise<void> {
  const {prepareZXingModule} = await import('barcode-detector/ponyfill');
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- gives the file's address, as for pictures
  const file = require('zxing-wasm/reader/zxing_reader.wasm') as string;
  prepareZXingModule({overrides: {locateFile: () => file}});
}
/** Few computers can be held over a page. */
export const canTypeCode: boolean = true;
