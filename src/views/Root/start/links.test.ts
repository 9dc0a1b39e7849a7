/*
 * Gives links to readLink and compares the target that comes back, or undefined where none can be
 * read. The rows cover both shapes of a link, a path with a query and a body of JSON, together
 * with the escapes and the doubly encoded text that need a different way of decoding. Nothing is
 * opened here.
 */
import {readLink} from './links';

const text = JSON.stringify;
/**
 * Has neither a path nor a vivo field, so it falls through the named kinds and is read as a push
 * request.
 */
const lesson = {action: 'live', params: {resourceValue: 31}};
/**
 * encodeURI leaves the & and ? of this address as they are. The request still survives, because
 * what follows "?params=" is parsed whole and not split at &.
 */
const openPage = {action: 'webview', resourceValue: 'https://m.example.com/a?x=1&y=2'};

// decodeURI turns %22 and %7D into a quote and a brace but leaves %2F, %3F and %3D, so the inner
// address keeps its own escapes. The download query is decoded by code instead: %u7801 gives 码 and
// %20 a space, and the key fileid matches fileID.
test.each([
  ['a page of the app', `pelimor://h5/openPage?params=${encodeURI(text(openPage))}`, {kind: 'module', request: {action: 'webview', params: openPage}}],
  [
    'an address inside the request, whose reserved escapes are its own',
    `pelimor://h5/openPage?params=${encodeURI('{"action":"webview","resourceValue":"https://m.example.com/?to=').concat('%2Fgoods%3Fid%3D3', '%22%7D')}`,
    {kind: 'module', request: {action: 'webview', params: {action: 'webview', resourceValue: 'https://m.example.com/?to=%2Fgoods%3Fid%3D3'}}},
  ],
  ['a shared file', 'pelimor://h5/downloadCenter?fileid=12&checkCode=%u7801a%20b', {kind: 'download', id: '12', checkCode: '码a b'}],
  ['a shared file without its query', 'pelimor://h5/downloadCenter', {kind: 'download', id: '', checkCode: ''}],
  [
    'a page of the host',
    `pelimor://h5/openNativePage?params=${encodeURI(text({nativeModuleName: 'A', moduleFun: 'b'}))}`,
    {kind: 'host', request: {nativeModuleName: 'A', moduleFun: 'b'}},
  ],
  ['the weekly data', 'https://m.example.com/to?pelimor://h5/studyData', {kind: 'studyData'}],
  ['a page, as JSON', `pelimor://${text({path: 'openPage', param: {params: openPage}})}`, {kind: 'module', request: {action: 'webview', params: openPage}}],
  [
    'a page of the host, as JSON that keeps its escapes',
    `pelimor://${text({path: 'openNativePage', param: {params: {nativeModuleName: 'A', routeParams: '100%25'}}})}`,
    {kind: 'host', request: {nativeModuleName: 'A', routeParams: '100%25'}},
  ],
  ['the orders', `pelimor://${text({path: 'order'})}`, {kind: 'orders'}],
  ['a request', `pelimor://${text(lesson)}`, {kind: 'push', request: lesson}],
  ['a request as text of text', `pelimor://${text(text(lesson))}`, {kind: 'push', request: lesson}],
  ['a request in its own field', `pelimor://${text({vivo: text(lesson)})}`, {kind: 'push', request: lesson}],
  ['the same as text of text', `pelimor://${text({vivo: text(text(lesson))})}`, {kind: 'push', request: lesson}],
  [
    'text of text that names a marker by chance',
    `pelimor://${text(text({action: 'webview', params: {resourceValue: 'https://m.example.com/h5/openPage'}}))}`,
    {kind: 'push', request: {action: 'webview', params: {resourceValue: 'https://m.example.com/h5/openPage'}}},
  ],
  ['another scheme', 'https://m.example.com/h5/studyData', undefined],
  ['the scheme twice', `pelimor://pelimor://${text(lesson)}`, undefined],
  ['an escape that cannot be read', 'pelimor://h5/openPage?params=%E4%', undefined],
  ['nothing', 'pelimor://', undefined],
])('a link names %s', (_, link, target) => {
  // Text of text that holds "h5/openPage" first fails in readBody, since one parse gives a string
  // and not an object; the fallback then parses twice. A second scheme splits the link into three
  // parts, which is refused.
  expect(readLink(link)).toEqual(target);
});
