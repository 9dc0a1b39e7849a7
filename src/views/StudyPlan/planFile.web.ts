import {isPdf, PDF_HEAD} from './planPdf';

/** A page has no files: the address leads to the PDF in its memory. */
export async function downloadPlan(url: string, _name: string): Promise<string> {
  const file = await (await fetch(url)).blob();
  if (!isPdf(new Uint8Array(await file.slice(0, PDF_HEAD).arrayBuffer()))) throw new Error('No plan');
  return URL.createObjectURL(file);
}
