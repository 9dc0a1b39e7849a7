/*
 * Turns lines of text into the bytes of a PDF without embedding a font. Each text travels as
 * UTF-16 codes in hex, and a map from those codes to the same signs goes with it. The objects are
 * numbered by their place in one array, and their offsets are noted while the file grows. All
 * output is ASCII, so a string's length is also its length in bytes.
 */
import {Buffer} from 'node:buffer';

const PAGE = {width: 595, height: 842, margin: 48, lines: 34};

export interface Line {
  text: string;
  isTitle?: boolean;
}

const hex = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

/** Says that every sign stands for itself, so that a reader can show it with a font of its own. */
function signs(): string {
  // A range may vary only in its last byte, so each high byte gets a row: 78 gives <4e00> <4eff>
  // <4e00>.
  const rows = Array.from({length: 256}, (_, high) => high.toString(16).padStart(2, '0')).map((high) => `<${high}00> <${high}ff> <${high}00>`);
  // A block may hold at most 100 ranges, so the 256 rows are split into 100, 100 and 56.
  const blocks = [rows.slice(0, 100), rows.slice(100, 200), rows.slice(200)].map((block) => `${block.length} beginbfrange\n${block.join('\n')}\nendbfrange`);
  return `/CIDInit /ProcSet findresource begin 12 dict begin begincmap /CMapName /Signs def /CMapType 2 def
1 begincodespacerange <0000> <ffff> endcodespacerange
${blocks.join('\n')}
endcmap CMapName currentdict /CMap defineresource pop end end`;
}

const stream = (content: string) => `<</Length ${content.length}>>\nstream\n${content}\nendstream`;

const drawn = (lines: Line[]) =>
  lines
    .map(({text, isTitle}, index) => {
      // PDF counts y from the bottom: row 0 stands at 842 - 48 = 794, and row 33, the last of a
      // page, at 68.
      const y = PAGE.height - PAGE.margin - index * 22;
      return `BT /F1 ${isTitle ? 15 : 11} Tf ${isTitle ? '0.17 0.37 0.84' : '0.2 0.2 0.2'} rg ${PAGE.margin + (isTitle ? 0 : 14)} ${y} Td <${hex(text)}> Tj ET`;
    })
    .join('\n');

/** A PDF of plain lines. */
export function pdfOf(lines: Line[]): Uint8Array {
  // An empty list still gives one blank page; 35 lines give two pages.
  const pages = Array.from({length: Math.max(1, Math.ceil(lines.length / PAGE.lines))}, (_, page) => lines.slice(page * PAGE.lines, (page + 1) * PAGE.lines));
  // References are plain numbers, so the order matters: 1 to 6 are shared, then page n, from 0, is
  // object 7 + 2n and its content 8 + 2n.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, page) => `${7 + page * 2} 0 R`).join(' ')}]>>`,
    '<</Type/Font/Subtype/Type0/BaseFont/PlanSans/Encoding/Identity-H/DescendantFonts[4 0 R]/ToUnicode 6 0 R>>',
    '<</Type/Font/Subtype/CIDFontType2/BaseFont/PlanSans/CIDSystemInfo<</Registry(Adobe)/Ordering(Identity)/Supplement 0>>/FontDescriptor 5 0 R/DW 1000/W[32 126 520]>>',
    '<</Type/FontDescriptor/FontName/PlanSans/Flags 4/FontBBox[0 -200 1000 900]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 700/StemV 80>>',
    stream(signs()),
    ...pages.flatMap((page, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${PAGE.width} ${PAGE.height}]/Resources<</Font<</F1 3 0 R>>>>/Contents ${8 + index * 2} 0 R>>`,
      stream(drawn(page)),
    ]),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  // The template reads file.length before the text is appended, so startxref gives the offset of
  // the word xref.
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(file, 'latin1');
}
