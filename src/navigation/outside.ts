/** Deletes a student's answers before a list opens; shows a text as the school's own. */
const ownOnly = ['isClear', 'content'];

/** What a link, a notice or an advert asks for, without what only the app's own buttons may pass on. */
export const fromOutside = <Request extends object>(request: Request): Request =>
  JSON.parse(JSON.stringify(request, (key, value: unknown) => (ownOnly.includes(key) ? undefined : value))) as Request;
