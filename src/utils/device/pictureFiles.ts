import {Directory, File, Paths} from 'expo-file-system';

import {isIOS} from './deviceUtils';

const SCHEME = 'file://';
const pathOf = (uri: string) => uri.slice(SCHEME.length);
const documents = `${pathOf(Paths.document.uri).replace(/\/$/, '')}/`;

/** The address under which an image shows a downloaded picture. */
export const localPicture = (path: string): string => SCHEME + path;

/** iOS moves the documents with every update of the app, so only the rest of a path is kept there. */
export const storedPath = (path: string): string => (isIOS() ? path.slice(documents.length) : path);
export const currentPath = (path: string): string => (path.includes(documents) ? path : documents + path);

/** Saves a picture in a folder of the documents and resolves with its path; an error page is no picture. */
export async function downloadPicture(url: string, folder: string, name: string): Promise<string> {
  const directory = new Directory(Paths.document, folder);
  directory.create({intermediates: true, idempotent: true});
  const file = await File.downloadFileAsync(url, new File(directory, `${name}.jpg`), {idempotent: true});
  return pathOf(file.uri);
}

export const hasPicture = async (path: string): Promise<boolean> => new File(localPicture(path)).exists;

export async function removePicture(path: string): Promise<void> {
  new File(localPicture(path)).delete();
}

export async function removePictures(folder: string): Promise<void> {
  for (const file of new Directory(Paths.document, folder).list()) file.delete();
}
