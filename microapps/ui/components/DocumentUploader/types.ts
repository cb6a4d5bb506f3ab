export interface UploadedFile {
  id: string;
  name: string;
  /** In bytes. */
  size: number;
  /** The MIME type. */
  type: string;
  uri?: string;
}

/** Where a file comes from. */
export type SourceAction = 'camera' | 'document' | 'gallery';

export type SourceHandler = (action: SourceAction) => Promise<void>;
