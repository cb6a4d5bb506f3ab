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

/** A multipart body. The platform sets its content type and boundary. */
export class MultipartForm {
  constructor(readonly parts: readonly (FilePart | TextPart)[]) {}
}
