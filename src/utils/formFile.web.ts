export interface FilePart {
  uri: string;
  type: string;
  name: string;
}

export const isFilePart = (value: unknown): value is FilePart =>
  typeof value === 'object' && value !== null && 'uri' in value && 'name' in value;

/** A browser would send the record as text: fetch the picture and append it as a file. */
export async function appendFile(form: FormData, key: string, {uri, name}: FilePart): Promise<void> {
  form.append(key, await (await fetch(uri)).blob(), name);
}
