/** Steers the line to the school of `useSchool`: parts of a path whose requests fail, or wait until they are let through. */
export function steerLine() {
  const answer = globalThis.fetch;
  const waiting: {path: string; pass: () => void}[] = [];
  const line = {
    refused: '',
    held: '',
    /** How many requests wait. */
    get waiting() {
      return waiting.length;
    },
    release: () => waiting.splice(0).forEach(({pass}) => pass()),
  };
  globalThis.fetch = async (address, init) => {
    const path = String(address);
    // What was asked for before the release shows what the school said then.
    const told = line.refused && path.includes(line.refused) ? new Response('{"code":500,"msg":"服务繁忙"}') : await answer(address, init);
    if (line.held && path.includes(line.held)) await new Promise<void>((pass) => waiting.push({path, pass}));
    return told;
  };
  return line;
}
