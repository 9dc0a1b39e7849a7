const style = `
  :root {color-scheme: light dark}
  body {margin: 0; padding: 20px 18px 60px; font: 15px/1.8 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif;
    color: light-dark(#2b2b2b, #d9d9d9); background: light-dark(#f5f6fa, #141414)}
  h1 {margin: 0 0 12px; font-size: 20px}
  p {margin: 0 0 12px}
  .card {margin-bottom: 12px; padding: 14px 16px; border-radius: 10px; background: light-dark(#fff, #1f1f1f)}
  .row {display: flex; justify-content: space-between; align-items: baseline}
  .quiet {font-size: 13px; color: light-dark(#7a818d, #a6a6a6)}
  .blue {color: #3a74ff}
`;

/** A page of the school's site, as the host's web views show it. */
export const page = (title: string, body: string, status = 200): Response =>
  new Response(
    `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${style}</style><h1>${title}</h1>${body}</html>`,
    {status, headers: {'content-type': 'text/html; charset=utf-8'}},
  );
