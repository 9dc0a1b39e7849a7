import {File} from 'expo-file-system';

/** A picture of the phone in a form. */
export interface FormFile {
  uri: string;
  type: string;
  name: string;
}

/** The phone reads the file when the form is sent. */
export const fileContent = async ({uri, type, name}: FormFile): Promise<Blob> =>
  ({type, name, bytes: async () => new Uint8Array(await new File(uri).arrayBuffer())}) as unknown as Blob;

/** What a server that is not the school's is told of us. */
export const headersForOthers = (headers: Record<string, string>): Record<string, string> => headers;
