export interface FilePart {
  name: string;
  fileName: string;
  type: string;
  /** Where the local copy lies. */
  uri: string;
}

export interface TextPart {
  name: string;
  value: string;
  type?: string;
}

/** What React Native's form does to a file's name by itself. */
export const encodeFileName = (name: string) => encodeURIComponent(name.replaceAll('/', '_'));

/** A multipart body. The platform sets its content type and boundary. */
export class MultipartForm {
  constructor(readonly parts: readonly (FilePart | TextPart)[]) {}
}
