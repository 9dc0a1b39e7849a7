/**
 * What a link, a notice or an advert asks for, without what only the app's own buttons may do:
 * `isClear` deletes a student's answers before the list opens.
 */
export const fromOutside = <Request extends object>(request: Request): Request =>
  JSON.parse(JSON.stringify(request, (key, value: unknown) => (key === 'isClear' ? undefined : value))) as Request;
