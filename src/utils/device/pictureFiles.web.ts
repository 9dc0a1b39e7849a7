// A page cannot write files: the pictures lie in the browser's cache store under their paths.
const store = () => caches.open('pictures');
/**
 * Object addresses by path, kept in memory so that `localPicture` can answer without waiting. They
 * end with the page, while the cache store stays, so `hasPicture` has to fill the map anew after
 * each load.
 */
const addresses = new Map<string, string>();

/** Known once `hasPicture` has found the picture. */
export const localPicture = (path: string): string => addresses.get(path) ?? '';

export const storedPath = (path: string): string => path;
export const currentPath = (path: string): string => path;

export async function downloadPicture(url: string, folder: string, name: string): Promise<string> {
  const path = `/${folder}/${name}.jpg`;
  const answer = await fetch(url);
  // An error page can come with a good status; its text type gives it away.
  const isPage = answer.headers.get('content-type')?.startsWith('text/');
  if (!answer.ok || isPage) throw new Error(`${url} is no picture`);
  await (await store()).put(path, answer);
  // Enters the address, so that the picture can be shown right after the download.
  await hasPicture(path);
  return path;
}

export async function hasPicture(path: string): Promise<boolean> {
  const picture = await (await store()).match(path);
  if (picture && !addresses.has(path)) addresses.set(path, URL.createObjectURL(await picture.blob()));
  return Boolean(picture);
}

export async function removePicture(path: string): Promise<void> {
  await (await store()).delete(path);
}

export async function removePictures(folder: string): Promise<void> {
  const pictures = await store();
  // The store's keys are requests with full addresses; only their path is comparable.
  const paths = (await pictures.keys()).map(({url}) => new URL(url).pathname);
  // The closing slash keeps a folder "a" from taking "ab" along.
  await Promise.all(paths.filter((path) => path.startsWith(`/${folder}/`)).map((path) => pictures.delete(path)));
}
