export interface FormFile {
  uri: string;
  type: string;
  name: string;
}

export const fileContent = async ({uri, type, name}: FormFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, {type});

/** A browser first asks another site whether it takes headers of ours, and the request is lost. */
export const headersForOthers = (_headers: Record<string, string>): Record<string, string> => ({});
