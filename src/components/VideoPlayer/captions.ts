/**
 * Turns a caption file into timed cues and finds the text for a moment of the film. An answer with
 * an error status counts as a file without cues, while a failed fetch rejects.
 */
export interface CaptionCue {
  /** In seconds. */
  start: number;
  end: number;
  text: string;
}

const TIMES = /((?:\d+:)?\d+:\d+[.,]\d+)\s*-->\s*((?:\d+:)?\d+:\d+[.,]\d+)/;
const entities: Record<string, string> = {'&lt;': '<', '&gt;': '>', '&nbsp;': ' ', '&lrm;': '', '&rlm;': '', '&amp;': '&'};

/**
 * Each part multiplies the sum so far by 60: 01:00:04,000 goes 1, 60, 3604. Number can't read a
 * decimal comma.
 */
const secondsOf = (time: string): number =>
  time
    .replace(',', '.')
    .split(':')
    .reduce((seconds, part) => seconds * 60 + Number(part), 0);

/**
 * Tags go before entities are decoded, so an escaped &lt;b&gt; stays visible as text.
 */
const plain = (line: string): string => line.replace(/<[^>]*>/g, '').replace(/&\w+;/g, (entity) => entities[entity] ?? entity);

/** Reads WebVTT and SRT: blocks with a line of times, the text below it. Every other block is a heading or a note. */
export function parseCaptions(file: string): CaptionCue[] {
  const blocks = file.replace(/\r\n?/g, '\n').split(/\n[ \t]*\n/);
  return blocks.flatMap((block) => {
    const lines = block.trim().split('\n');
    const place = lines.findIndex((line) => TIMES.test(line));
    // Without a line of times, place is -1 and the empty fallback matches nothing.
    const [, start, end] = TIMES.exec(lines[place] ?? '') ?? [];
    if (!start || !end) return [];
    return [{start: secondsOf(start), end: secondsOf(end), text: lines.slice(place + 1).map(plain).join('\n')}];
  });
}

export async function loadCaptions(url: string): Promise<CaptionCue[]> {
  const answer = await fetch(url);
  return answer.ok ? parseCaptions(await answer.text()) : [];
}

/**
 * Both ends count, and the earlier cue wins where two touch.
 */
export const findCaptionText = (cues: readonly CaptionCue[], seconds: number): string | undefined =>
  cues.find(({start, end}) => start <= seconds && seconds <= end)?.text;
