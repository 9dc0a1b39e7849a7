/** A picture of the phone as part of a form. */
export interface FilePart {
  uri: string;
  type: string;
  name: string;
}

export const isFilePart = (value: unknown): value is FilePart =>
  typeof value === 'object' && value !== null && 'uri' in value && 'name' in value;

/** The phone reads the file itself, from its address. */
export async function appendFile(form: FormData, key: string, file: FilePart): Promise<void> {
  form.append(key, file as unknown as Blob);
}
