export interface FormFile {
  uri: string;
  type: string;
  name: string;
}

export const fileContent = async ({uri}: FormFile): Promise<Blob> => (await fetch(uri)).blob();

/** A browser first asks another site whether it takes headers of ours, and the request is lost. */
export const headersForOthers = (_headers: Record<string, string>): Record<string, string> => ({});
