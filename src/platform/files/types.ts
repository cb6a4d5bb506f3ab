export type FileEncoding = 'base64' | 'utf8';

export interface FinishedDownload {
  path: string;
  title: string;
  description: string;
  mime: string;
  showNotification: boolean;
}

/** A path may be given with or without "file://". Names from outside go through core's safe file name first. */
export interface FileSystem {
  /** Where documents lie for the iOS preview, and nothing else. */
  documentsDir: string;
  cacheDir: string;
  /**
   * Android only. A file written here reaches the member's downloads through `registerDownload`. Each has a folder of its
   * own, since the notification of an earlier one leads there. Up to Android 9 it is in the public folder.
   */
  newDownloadsDir(): string;
  /** Removes those folders. What is in the member's own downloads stays. */
  removeDownloads(): Promise<void>;
  write(path: string, data: string, encoding: FileEncoding): Promise<void>;
  read(path: string, encoding: FileEncoding): Promise<string>;
  /** In bytes. */
  size(path: string): Promise<number>;
  exists(path: string): Promise<boolean>;
  copy(from: string, to: string): Promise<void>;
  /** A file, or a folder with all that is in it. */
  remove(path: string): Promise<void>;
  /** The names in a folder. */
  list(directory: string): Promise<string[]>;
  /** An address under which an image view can show the file. */
  toUri(path: string): string;
  /** Android only: lists the file in the downloads and has the media scanner take it in. */
  registerDownload(download: FinishedDownload): Promise<void>;
  /** An outside viewer on Android, the document preview on iOS. */
  open(path: string, mime?: string): Promise<void>;
  /** The system's share sheet. */
  share(path: string, mime?: string): Promise<void>;
}
