const entities: Record<string, string> = {lt: '<', gt: '>', nbsp: ' ', amp: '&', quot: '"'};

/** In one pass: what an escaped "&amp;lt;" stands for is text, not a tag. */
export const escape2Html = (text: string): string =>
  text.replace(/&(lt|gt|nbsp|amp|quot);/gi, (_, name: string) => entities[name.toLowerCase()] ?? '');

/** A rich text without its tags, line by line as it was written. */
export const withoutTags = (text = ''): string => text.replace(/<[a-z/!][^>]*>/gi, '');

/** The plain text of a rich one, on one line. */
export const stripHtmlTags = (text?: string): string => withoutTags(text).replace(/[\n\t]|&emsp;|&nbsp;/gi, '');

const styleValue = /\bstyle\s*=\s*("[^"]*"|'[^']*')/gi;
/** Empty cells hold a table's columns in place, and players are always empty. */
const emptyPair = /<(?!(?:td|th|video|audio|iframe)\b)([a-z]+)(?:\s[^>]*)?>\s*<\/\1>/gi;

/** The HTML of a question stem without what disturbs its lines. */
export function formatQuestionStem(html?: string): string {
  if (!html) return '<p />';
  let stem = html.replace(styleValue, (style) => style.replace(/line-height.*;/i, '')).replace(/<br \/>/gi, '');
  for (let before = ''; before !== stem; ) {
    before = stem;
    stem = stem.replace(emptyPair, '');
  }
  return stem;
}
