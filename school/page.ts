/**
 * Wraps a piece of HTML into a whole page with one shared style and returns it as a Response, with
 * status 200 unless told otherwise. The light-dark() colours follow the color-scheme on :root, so
 * one markup serves both modes. Title and body are put in unchanged, so callers must hand over
 * finished HTML.
 */
const style = `
  :root {color-scheme: light dark}
  body {margin: 0; padding: 12px 12px 60px; font: 15px/1.8 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif;
    color: light-dark(#2b2b2b, #d9d9d9); background: light-dark(#f5f6fa, #141414)}
  p {margin: 0 0 12px}
  .card {margin-bottom: 12px; padding: 14px 16px; border-radius: 10px; background: light-dark(#fff, #1f1f1f)}
  .row {display: flex; justify-content: space-between; align-items: baseline}
  .quiet {font-size: 13px; color: light-dark(#7a818d, #a6a6a6)}
  .empty {margin-top: 40vh; text-align: center}
  .blue {color: #3a74ff}
  button {width: 100%; padding: 12px; border: 0; border-radius: 24px; font-size: 16px; color: #fff; background: #3a74ff}
`;

/** A page of the school's site. The phone's web view shows its title. */
export const page = (title: string, body: string, status = 200): Response =>
  new Response(
    `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${style}</style>${body}</html>`,
    {status, headers: {'content-type': 'text/html; charset=utf-8'}},
  );
