const signs: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  nbsp: '\u00a0',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  mdash: '—',
  hellip: '…',
  middot: '·',
  times: '×',
  divide: '÷',
  yen: '¥',
};
const beyondText = new RegExp(`<(?!/?p>|p ?/>|br ?/?>)[a-z/!]|&(?!(${Object.keys(signs).join('|')});)`, 'i');

/** Whether the HTML is nothing but paragraphs of text. */
export const isPlain = (html: string): boolean => !beyondText.test(html);

/** The text of HTML, block by block. A blank that must stay (a hard or a full-width one) does. */
export function paragraphsOf(html: string): string[] {
  const paragraphs = html
    .replace(/<(script|style)\b.*?<\/\1>/gis, '')
    .replace(/[ \t\r\n]+/g, ' ')
    .replace(/ ?<br ?\/?> ?/gi, '\n')
    .split(/<\/?(?:p|div|h\d|li|table|tr|td|th)\b[^>]*>/i)
    .map((block) => block.replace(/<[a-z/!][^>]*>/gi, '').replace(/^[ \n]+|[ \n]+$/g, ''))
    .filter(Boolean)
    .map((block) => block.replace(/&([a-z]+);/gi, (sign, name: string) => signs[name.toLowerCase()] ?? sign));
  return paragraphs.length ? paragraphs : [''];
}
