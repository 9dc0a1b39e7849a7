/**
 * Turns a table into tests: each key is both the test's name and the exact request expected. The
 * replaced `fetch` notes a line such as `GET /x`, without localhost, and leaves out an absent
 * body.
 */
const sent: string[] = [];

/** Each row: what goes out (verb, address, body), and the call that sends it. */
export function testRequests(requests: Record<string, () => Promise<unknown>>) {
  globalThis.fetch = async (address, {method = 'GET', body} = {}) => {
    const form = body instanceof FormData && new URLSearchParams([...body.entries()] as [string, string][]).toString();
    const verb = form === false ? method : 'FORM';
    sent.push([verb, String(address).replace('http://localhost', ''), form === false ? body : form].filter((part) => part !== undefined).join(' '));
    return new Response('{"code":200}');
  };
  test.each(Object.entries(requests))('%s', async (request, call) => {
    sent.length = 0;
    await call();
    // Comparing the whole list also catches a second request.
    expect(sent).toEqual([request]);
  });
}
